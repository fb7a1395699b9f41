/*
 * Checks the daily dungeons from the client's side: who may fight or sweep which stage, what a
 * sweep costs and when the badge is lit. The prepared players matter for the numbers. The middle
 * one has cleared four stages of theme 1, so 105 is the next there, and nothing of theme 5.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../content/tables/goods/itemIds';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  DungeonChanllengeRequest as Challenge,
  DungeonSweepOneButtonRequest as OneKey,
  DungeonProgressAcquireRequest as Progress,
  DungeonSweepRequest as Sweep,
} from '../../../protocol/messages';
import { Deed, doneEver } from '../../game/deeds';
import { daily } from '../../game/time/periods';
import { testServer } from '../../testServer';

const server = testServer();
const { TYPE_DIAMOND, TYPE_GOLD } = RewardType;

async function join(name: string) {
  const client = await server.join(name);
  const { onServer } = client;
  // Free tries, paid tries and the price of the next paid one. The themes count from 1 and the
  // list from 0.
  const tries = async (type: number) => {
    const { freetimes, paytimes, cost } = (await client.ask(Progress)).dungeons[type - 1]!;
    return [freetimes, paytimes, cost!.number];
  };
  return { client, onServer, tries };
}

test('only the next stage is fought and only a cleared one swept, by who is fit for it', async () => {
  const { client, onServer, tries } = await join('middle.fit');
  // The rows run in order against one player. Starting the fight at 105 does not clear it, so the
  // sweep of 105 after it is still refused, and 116 is no stage at all.
  for (const [request, id, result] of [
    [Challenge, 104, Result.DungeonCantChanllenge],
    [Challenge, 106, Result.DungeonCantChanllenge],
    [Challenge, 116, Result.ParamError],
    [Challenge, 105, Result.Success],
    [Sweep, 105, Result.DungeonCantSweep],
    [Sweep, 501, Result.DungeonCantSweep],
  ] as const)
    expect(
      (await client.ask<{ id: number }, { result: { number: number } }>(request, { id })).result.number,
      `${id}`,
    ).toBe(result);
  expect((await client.ask(OneKey, { type: 5 })).result.number).toBe(Result.DungeonNoStageCanSweep);
  // The refusals and the fight that was started have used up no tries.
  expect(await tries(1)).toEqual([2, 2, 30]);

  // At this level the stage asks for more, and theme 4 is closed altogether.
  onServer(({ profile }) => Object.assign(profile, { level: 20 }));
  expect((await client.ask(Challenge, { id: 105 })).result.number).toBe(Result.DungeonChanllengeLowLevel);
  expect((await client.ask(Sweep, { id: 401 })).result.number).toBe(Result.FunctionNotOpen);
  // Now the level is high enough, and the weakened heroes leave the power as the reason for the
  // refusal.
  onServer(({ profile, roster }) => {
    profile.level = 45;
    for (const hero of roster.heroes) Object.assign(hero, { level: 1, stage: 0 });
  });
  expect((await client.ask(Challenge, { id: 105 })).result.number).toBe(Result.DungeonChanllengeLowPower);
});

test('one key spends the free tries on the highest stage, and paid ones as far as the purse goes', async () => {
  const { client, onServer, tries } = await join('middle.key');
  const oneKey = async (usePayTimes: boolean) => {
    const { result, rewards } = await client.ask(OneKey, { type: 1, usePayTimes });
    // Success has the number 0, so a refusal comes back as its code and a success as the gold it
    // brought.
    return result.number || rewards.find(({ type }) => type === TYPE_GOLD)!.number;
  };
  const own = (diamonds: number) => onServer(({ purse }) => Object.assign(purse, { [TYPE_DIAMOND]: diamonds }));
  // Two free tries at 115,000 each make 230,000, and without leave to pay the second call has
  // nothing to spend.
  expect([await oneKey(false), await oneKey(false)]).toEqual([230_000, Result.DungeonSweepTimesLack]);
  // The first paid try costs 30 and leaves 39, one short of the 40 for the second, so a single
  // sweep is made.
  own(69);
  expect([await oneKey(true), await tries(1), await tries(2)]).toEqual([115_000, [0, 1, 40], [2, 2, 30]]);
  // The 39 diamonds do not cover the price. The request fails at its first try and brings no
  // goods.
  expect((await client.ask(OneKey, { type: 1, usePayTimes: true })).rewards).toEqual([]);
  own(500);
  expect([await oneKey(true), await oneKey(true)]).toEqual([115_000, Result.DungeonSweepTimesLack]);
  // Of the 500 diamonds 40 went for the last paid try. The four deeds are two free sweeps and two
  // paid ones.
  expect(onServer((player) => [player.purse[TYPE_DIAMOND], doneEver(player, Deed.fightDungeons)])).toEqual([460, 4]);
});

test('the red point goes out with the last free try, and a new day brings the tries back', async () => {
  const { client, tries } = await join('rich');
  const isLit = () => client.isLit(RedPointId.历练_每日副本切页);
  // Theme 4 is left out, and its free tries alone must keep the badge lit.
  for (const type of [1, 2, 3, 5]) expect((await client.ask(OneKey, { type })).result.number).toBe(Result.Success);
  expect(isLit()).toBe(true);
  const { rewards } = await client.ask(OneKey, { type: 4 });
  expect(rewards.map(({ dataId }) => dataId)).toEqual([Item.artifactIron, Item.forgingFlame, Item.talentSpirit]);
  expect(isLit()).toBe(false);
  server.pass(daily);
  // Free tries, paid tries and the first price are all back.
  expect([isLit(), await tries(4)]).toEqual([true, [2, 5, 30]]);
});
