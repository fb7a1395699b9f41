/** Two players share a phone: the second must meet nothing of the first. */
import { expect, test } from 'vitest';
import { closePopups } from '../client/app/dev/play/enterGame';
import { isView, loadTours, prepareStop } from '../client/app/dev/play/tours';
import { layerIsInStage } from '../client/core/general/layerIsInStage';
import { GameData } from '../client/core/state/GameData';
import { classes } from '../client/engine/base/classes';
import { dialogs } from '../client/engine/dialogs/dialogs';
import { Node } from '../client/engine/nodes/node';
import { BaseMgr } from '../client/net/BaseMgr';
import { NoticeMgr } from '../client/ui/popups/notice/NoticeMgr';
import type { Tour } from '../client/ui/view/tour';
import { ChatChannel } from '../protocol/enums/social';
import { ChatSendRequest, TestFightRequest } from '../protocol/messages';
import { differences } from './monkey/knowledge';
import { type TestGame, testGame } from './testGame';

/** Their words are compared too: they show what a service keeps. That no view itself stays is told by views.test.ts. */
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
/** Not the player's: the line, who listens, what is known of views, where an animation stopped, and the seconds that pass between the two log-ins. */
const MACHINERY =
  /^(GameData\.webManager|(Data|System)Events|View(Cache|Mgr))\.|\.__\w+$|^CityActTimers\.\w+Time$|\.line\._now$/;
const CLOSING = 100;
const tours = (await loadTours()).filter(({ name }) => isView(name));
const CLOCK = /\d+(:\d\d)+/g;

type Facts = Record<string, unknown>;

/** Every plain value within it, by its path. Nodes are told by what they show. */
function factsOf(value: unknown, path: string, above: readonly unknown[] = []): [string, unknown][] {
  if (typeof value === 'function' || value instanceof Node || above.includes(value)) return [];
  if (typeof value !== 'object' || value === null) return [[path, value]];
  const parts = value instanceof Map || value instanceof Set ? [...value.entries()] : Object.entries(value);
  return parts.flatMap(([key, part]) => factsOf(part, `${path}.${key}`, [...above, value]));
}

const modules = import.meta.glob<object>(
  ['../client/{core,net,ui,biz}/**/*.ts', '!**/*.{test,tour,page,bench}.ts', '!**/test*.ts'],
  { eager: true },
);

/** All that any module exports, the statics of its classes and all fields of all services: what is new is among them by itself. */
function kept(): Facts {
  const exported = Object.values(modules).flatMap((module) =>
    Object.entries(module).flatMap(([name, value]) =>
      factsOf(typeof value === 'function' ? { ...value } : value, name),
    ),
  );
  const services = classes.names().flatMap((name) => {
    const of = classes.get(name)!;
    return of.prototype instanceof BaseMgr ? factsOf(GameData.gameBaseLayer!.script(of as typeof BaseMgr), name) : [];
  });
  return Object.fromEntries(
    [...exported, ...services].filter(([path]) => !PASSING.test(path) && !MACHINERY.test(path)),
  );
}

/** The account opens all views that are toured with it and need nothing prepared. */
async function visitAll(game: TestGame, account: string): Promise<void> {
  await game.logIn(account);
  for (const { name } of tours.filter((tour) => tour.account === account && isAtHand(tour))) {
    await (await prepareStop(game, name)).reach();
    layerIsInStage(name)?.close();
    dialogs.closeAll();
    await game.pass(CLOSING);
  }
}
const isAtHand = ({ prepare, args, standing }: Tour) => !prepare && typeof args !== 'function' && !standing;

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
  const game = await testGame();
  for (const account of ['new', 'middle', 'rich']) {
    await visitAll(game, account);
    await game.logOut();
  }
  await visitAll(game, 'all');
  await walk(game);
  await game.ask(ChatSendRequest, { channel: ChatChannel.TYPE_GANG, text: '只说给同门听' });
  // A fight goes on behind the city.
  const { battleResp } = await game.ask(TestFightRequest, { id: '1' });
  GameData.gameLayer!.addFight(battleResp!.playback!);
  NoticeMgr.toastTop('成就达成', '前一位的功绩', '', { name: 'TaskLayer' });
  expect(game.text('lab_msg')).toBe('前一位的功绩');
  await game.logOut();
  expect(game.text('lab_msg')).toBeUndefined();

  await game.logIn('middle.next');
  const second = await walk(game);
  await game.reload();
  expect(differences(second, await walk(game))).toEqual([]);
});
