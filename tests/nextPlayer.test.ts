/** Two players share a phone: the second must meet nothing of the first. */
import { expect, test } from 'vitest';
import { closePopups } from '../client/app/dev/play/enterGame';
import { prepareStop } from '../client/app/dev/play/tours';
import { AddItemConst } from '../client/biz/module/arena/AddItemConst';
import { currFights } from '../client/biz/module/fight/ctrl/fightRecords';
import { GameData } from '../client/core/state/GameData';
import { classes } from '../client/engine/base/classes';
import { Node } from '../client/engine/nodes/node';
import { BaseMgr } from '../client/net/BaseMgr';
import { ChatChannel } from '../protocol/enums/social';
import { ChatSendRequest, TestFightRequest } from '../protocol/messages';
import { differences } from './monkey/knowledge';
import { type TestGame, testGame } from './testGame';

/** Views that fill a service with the player's data, or that are kept for their next opening. */
const WALK = [
  'RoleBagLayer',
  'RoleLayer',
  'RoleBookLayer',
  'BagLayer',
  'ShenQiLayer',
  'ShenQiForgingLayer',
  'ShenQiFormationLayer',
  'XiuLianTaLayer',
  'SummonLayer',
  'TaskLayer',
  'ActionBgLayer',
  'ChongZhiLayer',
  'ActCJSCLayer',
  'PlayerInfoLayer',
];
/** New at each log-in, or the engine's own; and invented players talk meanwhile, in all channels but the guild's. */
const PASSING = /token$|chatList\.(world|server|sheng|system)|chatRed\w+\.[^3]|\._heard\./i;
const CLOCK = /\d+(:\d\d)+/g;

type Facts = Record<string, unknown>;

/** Every plain value within it, by its path. Nodes are told by what they show. */
function factsOf(value: unknown, path: string, above: readonly unknown[] = []): [string, unknown][] {
  if (typeof value === 'function' || value instanceof Node || above.includes(value)) return [];
  if (typeof value !== 'object' || value === null) return [[path, value]];
  const parts = value instanceof Map || value instanceof Set ? [...value.entries()] : Object.entries(value);
  return parts.flatMap(([key, part]) => factsOf(part, `${path}.${key}`, [...above, value]));
}

/** All fields of all services, found by themselves so that a new one is among them, and the game's state. */
function kept(): Facts {
  const services = classes.names().flatMap((name) => {
    const of = classes.get(name)!;
    if (!(of.prototype instanceof BaseMgr)) return [];
    return [[name, { ...of, ...GameData.gameBaseLayer!.script(of as typeof BaseMgr) }]];
  });
  const state = { ...GameData, webManager: null, AddItemConst, currFights, ...Object.fromEntries(services) };
  return Object.fromEntries(factsOf(state, 'kept').filter(([path]) => !PASSING.test(path)));
}

/** What the client keeps on entering, and what the player then reads on each view. */
async function walk(game: TestGame): Promise<Facts> {
  const facts = kept();
  for (const name of WALK) {
    await (await prepareStop(game, name)).show();
    facts[name] = game.text(name)!.replace(CLOCK, '');
    await closePopups(game);
  }
  return facts;
}

test('who logs in after somebody else finds all as on a fresh page', { timeout: 240_000 }, async () => {
  const game = await testGame('all');
  await walk(game);
  await game.ask(ChatSendRequest, { channel: ChatChannel.TYPE_GANG, text: '只说给同门听' });
  // A fight goes on behind the city.
  const { battleResp } = await game.ask(TestFightRequest, { id: '1' });
  GameData.gameLayer!.addFight(battleResp!.playback!);
  await game.logOut();

  await game.logIn('middle');
  const second = await walk(game);
  await game.reload();
  expect(differences(second, await walk(game))).toEqual([]);
});
