/*
 * Tests what concerns a player's heroes as a whole: the room for them, the rewards of the hero
 * book, and the fetters. Most tests start from the emptied character that join makes, so each hero
 * in play is one that the test has added. Setup is done directly on the server and the behaviour
 * under test is reached by requests. The characters share one server but have names of their own.
 */
import { expect, it } from 'vitest';
import { AttrType, HeroCollectState } from '../../../protocol/enums/hero';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  HeroCollectionInfoRequest,
  HeroCollectionReceiveRequest,
  HeroFetterActivateRequest,
  HeroFetterInfoRequest,
  HerosUpperRequest,
} from '../../../protocol/messages';
import { tipsOf } from '../../game/redPoints';
import { armyOf } from '../../rules/battle/army';
import { heroBagOf } from '../../rules/hero/heroBag';
import { addHero, heroRoom } from '../../rules/hero/heroes';
import { testServer } from '../../testServer';

const server = testServer();
const [GUAN_YU, ZHANG_FEI, LU_BU] = [2140105, 2140205, 2140605];

/** A player of level 45 without any hero. */
async function join(name: string) {
  const client = await server.join(`middle.${name}`);
  const { onServer } = client;
  onServer((player) => {
    // The formation is deleted along with the heroes, as it could still name some that are gone.
    player.roster.heroes = [];
    delete player.formats[1];
  });
  return { client, onServer };
}

it('sells room for heroes at rising prices, to who can pay, and not beyond the last step', async () => {
  const { client, onServer } = await join('room');
  const buy = () => client.ask(HerosUpperRequest);
  // The cost in the answer is the price of the next purchase, not of the one just made. 59
  // diamonds cover the first, and what remains is less than the 40 for the second.
  onServer(({ purse }) => Object.assign(purse, { [RewardType.TYPE_DIAMOND]: 59 }));
  expect(await buy()).toMatchObject({ upper: 155, cost: 40 });
  expect((await buy()).result.number).toBe(Result.CostFail);
  expect(onServer(heroRoom)).toBe(155);
  // Sets the count of purchases directly, to get to the end of the price steps without buying each
  // one.
  onServer((player) => Object.assign(heroBagOf(player), { bought: 150 }));
  expect((await buy()).result.number).toBe(Result.HeroPackUpper);
});

it('pays for an entry of the book once, also when its hero is gone or comes again', async () => {
  const { client, onServer } = await join('book');
  const claim = async (hero_id: number) => (await client.ask(HeroCollectionReceiveRequest, { hero_id })).result.number;
  // The first entry is still waiting although the roster was emptied, so the book does not depend
  // on the heroes being there. The second is in the table but not activated, and 7 is not in the
  // table.
  expect([await claim(21401), await claim(26401), await claim(7)]).toEqual([
    0,
    Result.TaskCantReward,
    Result.ParamError,
  ]);
  onServer((player) => addHero(player, GUAN_YU));
  // Having the hero again does not open his entry a second time. The first -1 takes all that is
  // waiting; the second finds nothing and gets the general refusal.
  expect([await claim(21401), await claim(-1), await claim(-1)]).toEqual([
    Result.TaskRewarded,
    0,
    Result.TaskCantReward,
  ]);
  const { heros } = await client.ask(HeroCollectionInfoRequest);
  expect(heros.filter(({ status }) => status === HeroCollectState.TYPE_RECEIVED)).toHaveLength(36);
});

it('gives a fetter level for different heroes of its star, from the lowest up, to its own heroes, for good', async () => {
  const { client, onServer } = await join('fetter');
  const gain = (dataId: number, star: number) =>
    onServer((player) => Object.assign(addHero(player, dataId), { star }).code);
  const take = async (attributeId: number) =>
    (await client.ask(HeroFetterActivateRequest, { attributeId })).result.number;
  const isLit = () => onServer((player) => tipsOf(player)[RedPointId.武将_英雄羁绊]);
  // Two heroes of the same line and one from outside the fetter: at seven stars each, they still
  // earn nothing, as the next check shows.
  const heroes = [gain(GUAN_YU, 7), gain(GUAN_YU, 7), gain(LU_BU, 7)];
  const lives = () =>
    onServer((player) => heroes.map((code) => armyOf(player).valuesOf(player.hero(code)).get(AttrType.LIFE)!));
  const before = lives();
  expect([await take(1001205), isLit()]).toEqual([Result.HeroFetterCannotActive, false]);

  gain(ZHANG_FEI, 6);
  // One more member at six stars earns two levels at once. Both are listed, though the higher one
  // cannot be taken before the lower.
  expect((await client.ask(HeroFetterInfoRequest)).fetters[0]!.canAttributeId).toEqual([1001205, 1001206]);
  expect(isLit()).toBe(true);
  const { HeroFetterCannotActive: early, HeroFetterActived: twice, ParamError } = Result;
  // The rows are tried in this order on the same player: 1001206 is refused at first and accepted
  // once 1001205 is taken. 1001207 was not in the list of earned levels, and 1001204 has no row.
  const tries = [
    [1001206, early],
    [1001205, 0],
    [1001205, twice],
    [1001206, 0],
    [1001207, early],
    [1001405, early],
    [1001204, ParamError],
  ];
  for (const [id, result] of tries) expect([id, await take(id!)]).toEqual([id, result]);
  expect(isLit()).toBe(false);

  // The hero added last is the one who completed the fetter. He is removed before the lives are
  // measured, so the gain shows that taken levels stay.
  onServer(({ roster }) => roster.heroes.pop());
  // The middle value is left out, since it belongs to the twin of the first hero.
  const [gained, , stranger] = lives().map((life, index) => life - before[index]!);
  // The second level alone, and what the hero's own skills make of it.
  expect(gained).toBeGreaterThanOrEqual(320);
  expect(gained).toBeLessThan(480);
  expect(stranger).toBe(0);
});

it('keeps the fetters closed to a beginner', async () => {
  const client = await server.join('new');
  const { result } = await client.ask(HeroFetterActivateRequest, { attributeId: 1001205 });
  expect(result.number).toBe(Result.FunctionNotOpen);
});
