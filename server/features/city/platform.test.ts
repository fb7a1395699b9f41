/*
 * Checks the platform, whose slots let a seated hero fight at a level set by the elders, through
 * requests to a test server. Each test joins with its own prepared account and gets helpers that
 * add heroes, seat them and read their battle level. The tests cover the borrowed level, the life
 * of a slot, the price of new slots, and the break-through after which the level is bought. Steps
 * within a test build on each other, so their order matters.
 */
import { expect, it } from 'vitest';
import { Item } from '../../../content/tables/goods/itemIds';
import { XtwdCostType } from '../../../protocol/enums/platform';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  HeroLevelUpRequest,
  HeroStarUpRequest,
  PlatformUpAddRequest,
  PlatformUpBrokenRequest,
  PlatformUpClearCdRequest,
  PlatformUpLvUpRequest,
  PlatformUpPanelRequest,
  PlatformUpRemoveRequest,
  PlatformUpUnlockRequest,
} from '../../../protocol/messages';
import { teamOf } from '../../battle/team';
import { DAY, MINUTE } from '../../game/time/periods';
import { eldersOf, platformOf } from '../../rules/city/platform';
import { owned } from '../../rules/goods/goods';
import { isFree } from '../../rules/hero/consume';
import { addHero, emptyFormat } from '../../rules/hero/heroes';
import { testServer } from '../../testServer';

const server = testServer();
const HUMAN = 2140105;

async function join(account: string) {
  const client = await server.join(account);
  const { onServer } = client;
  return {
    client,
    onServer,
    // All pupils are the same hero form, so two of them differ in nothing but code and level.
    pupil: (level = 1) => onServer((player) => Object.assign(addHero(player, HUMAN), { level }).code),
    seat: async (index: number, heroCode: string) =>
      (await client.ask(PlatformUpAddRequest, { index, heroCode })).result.number,
    // Places the hero alone in a formation and reads it from the battle team, where the platform
    // takes effect; its stored level is unchanged.
    fighter: (code: string) => onServer((player) => teamOf(player, { ...emptyFormat(), FU: code }).heroes[0]!),
    isLit: () => client.isLit(RedPointId.主城_仙台悟道),
  };
}

it('a seated hero fights at the level of the lowest elder, and can be neither levelled nor consumed', async () => {
  const { client, onServer, pupil, seat, fighter } = await join('rich.seated');
  const [code, twin] = [pupil(20), pupil(180)];
  expect(await seat(0, code)).toBe(0);
  // The seated hero of level 20 must match an unseated twin of level 180 in everything but the
  // code.
  expect(fighter(code)).toEqual({ ...fighter(twin), code });
  expect((await client.ask(HeroLevelUpRequest, { code, times: 1 })).result.number).toBe(Result.PlatUpIsStudent);
  // A nine-star hero serves as the one to be raised, with the seated hero offered as its material.
  const raised = onServer(({ roster }) => roster.heroes.find(({ star }) => star === 9)!.code);
  const starUp = await client.ask(HeroStarUpRequest, { code: raised, expend: [code] });
  expect(starUp.result.number).toBe(Result.PlatUpIsStudent);
  expect(onServer((player) => [code, twin].map((one) => isFree(player, player.hero(one))))).toEqual([false, true]);

  // Gives levels by place in the roster, skipping the seated hero; heroes beyond the list drop to
  // level 1.
  const levelBelow = (levels: number[]) => {
    onServer(({ roster }) => {
      for (const [place, hero] of roster.heroes.entries()) if (hero.code !== code) hero.level = levels[place] ?? 1;
    });
    return fighter(code).level;
  };
  // The six highest are 90, 80, 70, 60, 50 and 45, so the lowest elder stands at 45 and the 30
  // doesn't count.
  expect(levelBelow([90, 30, 80, 70, 45, 60, 50])).toBe(45);
  // With five levels given, the sixth elder is at level 1. The seated hero then keeps its own 20,
  // as the platform never lowers it here.
  expect(levelBelow([90, 80, 70, 60, 50])).toBe(20);
});

it('a slot takes one hero that is no elder, and cools for a day when it is left', async () => {
  const { client, onServer, pupil, seat, isLit } = await join('rich.slots');
  // Leaves two slots, 0 and 1, so that index 2 is locked.
  onServer((player) => platformOf(player).slots.splice(2));
  const [first, second, elder] = [pupil(), pupil(), onServer((player) => eldersOf(player)[5]!.code)];
  const remove = async (index: number) => (await client.ask(PlatformUpRemoveRequest, { index })).result.number;
  const clear = async (type: number) => (await client.ask(PlatformUpClearCdRequest, { index: 0, type })).result.number;
  // The calls are awaited one after another, so each sees what the ones before it did.
  expect([await seat(2, first), await seat(-1, first), await seat(0, elder), await remove(0)]).toEqual([
    Result.PlatUpBoxLock,
    Result.PlatUpBoxLock,
    Result.PlatUpIsTeacher,
    Result.PlatUpBoxNoUse,
  ]);
  expect([await seat(0, first), await seat(0, second), await seat(1, first), await seat(1, second)]).toEqual([
    0,
    Result.PlatUpBoxUsed,
    Result.PlatUpHeroAlreadyUp,
    0,
  ]);
  expect([await remove(0), await seat(0, first), await clear(2)]).toEqual([0, Result.PlatUpBoxCd, Result.ParamError]);
  // One minute short of a day slot 0 still cools and slot 1 is taken, so no slot is open and the
  // red point stays dark.
  server.pass(DAY - MINUTE);
  expect(isLit()).toBe(false);
  server.pass(MINUTE);
  // Once the day is full there is nothing left to clear, and the same hero may return to the slot.
  expect([isLit(), await clear(XtwdCostType.TYPE_ITEM), await seat(0, first)]).toEqual([true, Result.PlatUpNotCd, 0]);
});

it('unlocking takes stones, else diamonds, and ends with the prices', async () => {
  const { client, onServer } = await join('rich.unlocks');
  const unlock = async () => (await client.ask(PlatformUpUnlockRequest)).result.number;
  const means = () =>
    onServer((player) => [
      owned(player, RewardType.TYPE_ITEM, Item.platformStone),
      player.purse[RewardType.TYPE_DIAMOND],
    ]);
  onServer(({ bag, purse }) => {
    bag[RewardType.TYPE_ITEM]![Item.platformStone] = 1000;
    purse[RewardType.TYPE_DIAMOND] = 1500;
  });
  // The first slot costs 900 stones. The 100 left don't cover the second, which takes 1200
  // diamonds instead; after that neither means is enough.
  expect([await unlock(), means()]).toEqual([0, [100, 1500]]);
  expect([await unlock(), means()]).toEqual([0, [100, 300]]);
  expect(await unlock()).toBe(Result.CostFail);
  // Moves the count of bought slots past the last price instead of buying them all.
  onServer((player) => Object.assign(platformOf(player), { unlockedIndex: 60 }));
  expect(await unlock()).toBe(Result.PlatUpMaxBox);
});

it('six elders at the top break through once; then the level is bought, and the elders may sit', async () => {
  const { client, onServer, seat, fighter } = await join('all');
  const breakThrough = async () => (await client.ask(PlatformUpBrokenRequest)).result.number;
  const raise = async () => (await client.ask(PlatformUpLvUpRequest)).result.number;
  const elder = onServer((player) => eldersOf(player)[0]!.code);
  // One elder a single level short is enough to block the break-through, and without that the
  // level can't be bought.
  onServer((player) => player.hero(elder).level--);
  expect([await breakThrough(), await raise()]).toEqual([Result.PlatUpBrokenLvLimit, Result.PlatUpNotBroken]);
  onServer((player) => player.hero(elder).level++);
  expect([await breakThrough(), await breakThrough()]).toEqual([0, Result.PlatUpAlreadyBroken]);
  // After the break-through an elder may sit, here in the last of 18 slots, and the bought level
  // of 351 applies to it.
  expect([await seat(17, elder), await raise(), fighter(elder).level]).toEqual([0, 0, 351]);
  expect(await client.ask(PlatformUpPanelRequest)).toMatchObject({ heros: [], unlockedNum: 18, unlockedIndex: 10 });
  // Starts one below the top, so that the first raise succeeds and the second is refused.
  onServer((player) => Object.assign(platformOf(player), { ownLevel: 409 }));
  expect([await raise(), await raise()]).toEqual([0, Result.PlatUpMaxLevel]);
});
