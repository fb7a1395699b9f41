/*
 * Plays two scenarios on one shared test server and checks which letters bring a player the
 * rewards left unclaimed. In the first, a player buys and earns for 35 days and claims little, so
 * the letters gathered after each day show what was handed over. In the second, a player pays,
 * claims once and leaves before the days pass. Both move the clock with `server.pass`, which has
 * to come after the earning.
 */
import { expect, test } from 'vitest';
import { chargesOf, rechargePacks } from '../../../content/tables/goods/charges';
import { wholeHero } from '../../../content/tables/goods/debris';
import { Goal } from '../../../content/tables/tasks';
import { ActType } from '../../../protocol/enums/activity';
import { RewardType } from '../../../protocol/enums/reward';
import {
  ActMonthCardDrawRewardRequest,
  ActSigninDrawRewardRequest,
  ActSigninInfoRequest,
  UnionContributeRequest,
} from '../../../protocol/messages';
import { Deed, did } from '../../game/deeds';
import { DAY, daily } from '../../game/time/periods';
import { testServer } from '../../testServer';
import { buy } from '../activity/testActivity';
import { seasonOf } from '../contest/arena/arena';
import { plainsSeason } from '../contest/plains/plains';
import { raidOf } from '../contest/raid/raid';
import { runOf } from '../trial/gauntlet';
import type { Letter } from './letters';

const server = testServer();

test('what was earned and not claimed in time comes by letter', async () => {
  const me = await server.join('all.careless');
  const letters = new Map<string, Letter>();
  const paid = [rechargePacks.at(-1)!, ...chargesOf(ActType.TYPE_日常战令), ...chargesOf(ActType.TYPE_一元礼包)];
  for (let day = 0; day < 35; day++) {
    for (const { id } of paid) buy(server.game, me.code, id);
    const [next] = JSON.parse((await me.ask(ActSigninInfoRequest)).canget);
    await me.ask(ActSigninDrawRewardRequest, { day: next });
    await me.ask(UnionContributeRequest, { type: 1 });
    // Done anew on each round because some of this state lasts a day: `runOf`, for one, starts
    // empty again in the next daily period.
    me.onServer((player) => {
      for (const goal of Object.values(Goal)) did(player, goal, 50);
      did(player, Deed.gainVitality, 150);
      player.purse[RewardType.TYPE_树神水晶] = 1200;
      seasonOf(player).fights = 120;
      Object.assign(plainsSeason(player), { level: 2, win: 10 });
      Object.assign(raidOf(player), { stage: 5, passStage: 5 });
      Object.assign(runOf(player), { type: 1, finish: 9 });
    });
    server.pass(daily);
    // A letter can still be there on later days, so the map by code counts it once. The text is
    // the one that `sendEarnings` writes, which keeps other letters out.
    for (const letter of me.letters('')) if (letter.content.includes('尚未领取')) letters.set(letter.code, letter);
  }

  const titles = [...letters.values()].map(({ title }) => title);
  const goodsOf = (name: string) => [...letters.values()].find(({ title }) => title === name)!.goods;
  expect(new Set(titles)).toEqual(
    new Set([
      ...['一元礼包', '七日目标', '等级礼包', '每日签到', '每日首充', '每日累充', '累充好礼', '修行达标', '征战日志'],
      ...['点金冲榜', '副本冲榜', '奇遇冲榜', '扫荡冲榜', '翻牌寻宝', '神魔降临', '超值周卡', '日常战令', '月卡'],
      ...['论道会', '修罗试炼', '宝库探险', '仙境闯关', '日常任务', '宗门捐献'],
    ]),
  );
  // Earnings that end together under one name share a letter, so a second one here would mean a
  // split or another ending within the 35 days.
  expect(titles.filter((title) => title === '日常战令')).toHaveLength(1);
  expect(goodsOf('日常战令').find(({ type }) => type === RewardType.TYPE_DIAMOND)!.count).toBeGreaterThan(1400);
  expect(goodsOf('超值周卡')).toEqual(expect.arrayContaining([wholeHero('曹操'), wholeHero('烛龙')]));
});

test('the days of a month card that was paid for come by letter, also to who is away', async () => {
  const me = await server.join('new.away');
  buy(server.game, me.code, rechargePacks.at(-1)!.id);
  // This takes one card's share out of the first letter, which brings 200 + 110. On the two later
  // days nothing is claimed and 320 + 110 comes.
  await me.ask(ActMonthCardDrawRewardRequest, { group: 1 });
  me.leave();
  // The server learns of the leaving with a delay. Without the wait, the days could pass while the
  // player still counts as online.
  await expect.poll(() => me.onServer(({ turn, code }) => turn.online.includes(code))).toBe(false);
  server.pass(3 * DAY);
  const diamonds = me
    .letters('月卡')
    .map(({ goods }) => goods.find(({ type }) => type === RewardType.TYPE_DIAMOND)!.count);
  // The second card's, and for both what the VIP level adds.
  expect(diamonds).toEqual([200 + 110, 320 + 110, 320 + 110]);
});
