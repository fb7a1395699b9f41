/*
 * Plays the campaign's timed rewards as a client would: the idle chest, sweeps, online rewards and
 * the first stage reward. Each test joins under a name of its own, sends requests and compares the
 * replies or result codes, and reaches into the player on the server only to set up or read state.
 * One server serves them all, so the time that a test passes stays passed for the tests after it.
 */
import { expect, it } from 'vitest';
import { intelBands, produce } from '../../../content/tables/campaign/campaign';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  ActLimitExchangeConquestIdleBonusAskRequest,
  ActLimitExchangeConquestSweepOnceRequest,
  ConquestBonusReceiveRequest,
  ConquestDataUpdateRequest,
  ConquestIdleBonusAskRequest,
  ConquestIdleBonusRequest,
  ConquestOnlineRecvRequest,
  ConquestSweepOnceAskRequest,
  ConquestSweepOnceRequest,
  ConquestSweepRequest,
  type RewardRecord,
} from '../../../protocol/messages';
import { daily, HOUR, MINUTE } from '../../game/time/periods';
import { campaignOf } from '../../rules/campaign/campaign';
import { runGmOrder } from '../../rules/player/gmOrders';
import { codeOf, TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();

async function join(name: string) {
  const client = await server.join(name);
  return { client, onServer: client.onServer };
}
/**
 * Gives undefined when no reward of this kind came, and only the first record when there are
 * several.
 */
const amountOf = (rewards: readonly RewardRecord[], kind: number) => rewards.find(({ type }) => type === kind)?.number;

it('a full chest pays once, all drops of its band, and intelligence only up to its cap', async () => {
  const { client, onServer } = await join('new.chest');
  expect(await codeOf(client.ask(ConquestIdleBonusAskRequest))).toBe(Result.ConquestIdleTimeTooClosed);
  onServer(({ purse }) => {
    // Seven short of the cap, so a chest of any greater yield may add just 7.
    purse[RewardType.TYPE_情报] = intelBands.rows[0]!.resourcecap - 7;
  });
  // Far more than the chest holds: the reply below reports 8 hours, not 30.
  server.pass(30 * HOUR);
  // Refused before anything is claimed, so the plain claim that follows still finds the chest
  // full.
  expect(await codeOf(client.ask(ActLimitExchangeConquestIdleBonusAskRequest))).toBe(Result.ActNoOpen);
  const { time, level, exp, rewards, rndRewards } = await client.ask(ConquestIdleBonusRequest);
  expect([time, amountOf(rewards, RewardType.TYPE_情报)]).toEqual([8 * HOUR, 7]);
  expect(onServer(({ profile }) => [profile.level > 1, profile.level, profile.exp])).toEqual([true, level, exp]);
  expect(rndRewards.map(({ type, dataId, number }) => ({ type, id: dataId, count: number }))).toEqual(
    produce.rows[0]!.itemValue,
  );
  // The first claim moved the start of the idle time up to now, so the shortest time has to pass
  // again.
  expect(await codeOf(client.ask(ConquestIdleBonusRequest))).toBe(Result.ConquestIdleTimeTooClosed);
});

it('the privilege adds two free sweeps and eight to buy, also after some were bought', async () => {
  const { client, onServer } = await join('rich.sweeps');
  const { rndRewards } = await client.ask(ActLimitExchangeConquestSweepOnceRequest);
  expect(amountOf(rndRewards, RewardType.TYPE_限时兑换积分)).toBe(60);
  // The exchange sweep before used the free one, so this is the first that is bought; two of the
  // day's four are left.
  expect(await client.ask(ConquestSweepOnceRequest)).toMatchObject({ time: 2 * HOUR, releaseTimes: 2, times: 2 });

  onServer((player) => runGmOrder(player, player.turn, 'sweepPrivilege_1'));
  // The privilege lifts the day's total from 4 to 14. Two are used, which leaves 12, and times is
  // back at 0 because two of those are free.
  expect(await client.ask(ConquestSweepRequest)).toMatchObject({ privilege: true, releaseTimes: 12, times: 0 });
  const diamonds = () => client.diamonds();
  const before = diamonds();
  for (let left = 12; left > 0; left--) await client.ask(ConquestSweepOnceRequest);
  // Of the twelve sweeps two were free, and the other ten cost 50 each.
  expect(before - diamonds()).toBe(10 * 50);
  expect(await codeOf(client.ask(ConquestSweepOnceAskRequest))).toBe(Result.ConquestSweepNoTimes);
  expect(await codeOf(client.ask(ConquestSweepOnceRequest))).toBe(Result.ConquestSweepNoTimes);
  // Long enough for the privilege to lapse and for a new day's count to begin.
  server.pass(25 * HOUR);
  expect(await client.ask(ConquestSweepRequest)).toMatchObject({ privilege: false, releaseTimes: 4, times: 0 });
});

it('online time counts while connected and since midnight, and its rewards go in order', async () => {
  server.pass(daily);
  const first = await TestPlayer.join(server, 'new.online');
  expect((await first.ask(ConquestDataUpdateRequest)).onlineTime).toBeGreaterThan(0);
  server.pass(2 * MINUTE);
  first.leave();
  // The server handles the leaving in its own time. Without this wait the hour below could still
  // count as time online.
  await expect.poll(() => server.game.turn(({ online }) => online.includes(first.code))).toBe(false);
  server.pass(HOUR);
  const { client } = await join('new.online');
  server.pass(MINUTE);
  const codes = [];
  // Reward 2 is early while 1 is not received, 1 is then paid and refused when repeated, 2 has its
  // turn, 3 is still early, and 99 is no row at all.
  for (const id of [2, 1, 1, 2, 3, 99]) codes.push(await codeOf(client.ask(ConquestOnlineRecvRequest, { id })));
  const { ConquestOnlineCannotReward: early, ConquestOnlineRewarded: taken, Success, ParamError } = Result;
  expect(codes).toEqual([early, Success, taken, Success, early, ParamError]);
  const today = async () => {
    const { onlineTime, onlineReceived } = await client.ask(ConquestDataUpdateRequest);
    return [Math.round(onlineTime / MINUTE), onlineReceived];
  };
  // Two minutes of the first stay and one of the second; the hour between them does not count.
  expect(await today()).toEqual([3, [1, 2]]);
  server.pass(daily);
  server.pass(MINUTE);
  // The client stayed connected over midnight, yet only the minute since then counts, and the
  // received list is empty again.
  expect(await today()).toEqual([1, []]);
});

it('the first stage reward needs three victories, and is paid once', async () => {
  const { client, onServer } = await join('new.stages');
  const codes = [];
  // The map id is the stage still to be beaten, so 3 stands for two victories and 4 for three.
  for (const mapId of [3, 4, 4]) {
    onServer((player) => Object.assign(campaignOf(player), { mapId }));
    codes.push(await codeOf(client.ask(ConquestBonusReceiveRequest, { id: 1 })));
  }
  expect(codes).toEqual([Result.ConquestBonusForbid, Result.Success, Result.ConquestBonusRewarded]);
});
