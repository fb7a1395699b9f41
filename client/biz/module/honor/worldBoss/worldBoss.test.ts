/*
 * Checks the boss's lair from the goal of its damage bar to the end of a day's tries. The first
 * test calls `damageGoal` directly; the others start a game, leap to a weekday and hour, and enter
 * the lair through the hub. Weekdays count from Monday as 0, so day 1 is Tuesday. The clock has to
 * be set before the lair is entered, because the labels and buttons are judged by the hour.
 */
import { expect, test } from 'vitest';
import { RewardType } from '../../../../../protocol/enums/reward';
import { WorldBossChanllengeQuickRequest } from '../../../../../protocol/messages';
import { grant } from '../../../../../server/rules/goods/goods';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { isRed } from '../../../common/redPoint/isRed';
import { damageGoal } from './damageGoal';

async function enter(game: TestGame) {
  await game.open('HonorMainLayer');
  await game.tap('HonorMainLayer list_modes[1] img_bg');
  const lair = await game.view('WorldBossLayer');
  await game.settle();
  return lair;
}

/** Buttons ignore a second tap that follows at once. */
async function tap(game: TestGame, path: string): Promise<void> {
  await game.pass(1000);
  await game.tap(path);
}

// Equality does not pass a threshold: 100 finds no row below it and falls back to the last one,
// 100. With 101 the match is index 2, so the row before it gives 200. With 501 the match is index
// 0, which is clamped there and stays at 500.
test.each([
  [0, 100],
  [100, 100],
  [101, 200],
  [201, 500],
  [501, 500],
])('a damage of %d is measured against %d', (damage, goal) => {
  expect(damageGoal([{ condition: 500 }, { condition: 200 }, { condition: 100 }], damage)).toBe(goal);
});

test('while the boss is away the lair names its next day, and the shop sells', async () => {
  const game = await testGame('rich');
  await game.leapToWeekday(1, 23);
  const lair = await enter(game);
  expect(lair.lab_notice.text).toBe('魔王将在周四8:00降临');
  expect([lair.btn_fight.disabled, lair.btn_quick.disabled, isRed('荣耀战场_七擒孟获')]).toEqual([true, true, false]);
  expect(game.text('WorldBossLayer list_top[2] lab_damage')).toBe('暂无');

  await game.tap('WorldBossLayer btn_shop');
  const shop = await game.view('WorldBossShopLayer');
  // The balance is emptied first, so that the 2500 granted next is the whole of it.
  game.onServer(({ purse }) => (purse[RewardType.TYPE_平叛积分] = 0));
  game.onServer((player) => grant(player, [{ type: RewardType.TYPE_平叛积分, id: -1, count: 2500 }]));
  // The purchase has to wait until the client shows the granted points.
  await game.until(() => shop.lab_curgold.text === '2500');
  await game.tap('WorldBossShopLayer list_shop[0] img_buy');
  await game.tap('ShopShowLayer btn_ok');
  await game.closeRewards();
  // One purchase costs 2400 of the 2500.
  expect(shop.lab_curgold.text).toBe('100');
});

test('the open lair follows the hours of the boss', async () => {
  const game = await testGame('rich');
  await game.leapToWeekday(1, 7);
  const { btn_fight: fight } = await enter(game);
  const isClosed = [fight.disabled];
  // The leaps add up: 7:00 is closed, one hour later at 8:00 the boss is there, and 14 hours after
  // that, at 22:00, it is gone again.
  for (const hours of [1, 14]) {
    await game.leap(hours * 3_600_000);
    await game.pass(3000);
    isClosed.push(fight.disabled);
  }
  expect([isClosed, game.text('WorldBossLayer lab_notice')]).toEqual([[true, false, true], '魔王将在周四8:00降临']);
});

test('a player fights, sweeps until nothing more is sold, and worships the champion', async () => {
  const game = await testGame('rich');
  await game.leapToWeekday(1, 21);
  const lair = await enter(game);
  expect([lair.lab_times.text, lair.img_dead.visible, isRed('荣耀战场_七擒孟获')]).toEqual(['2/2', false, true]);
  await game.tap('WorldBossLayer img_leaders');
  const ranking = await game.view('WorldBossRankLayer');
  await game.tap('WorldBossRankLayer btn_worship');
  expect([ranking.lab_fans.text, ranking.btn_worship.disabled]).toEqual(['人气:1', true]);
  // The worship comes before the first fight, so the player has no place and no score yet.
  expect([ranking.lab_rank.text, ranking.lab_score.text]).toEqual(['未上榜', '']);
  await game.tap('WorldBossRankLayer close');

  await game.tap('WorldBossLayer btn_fight');
  await game.view('GangBossFightLayer');
  await game.see('XiuLianTaWinLayer', 180_000);
  await game.tap('XiuLianTaWinLayer btn_ok');
  // The fight used one of the two tries and the first sweep uses the other. The next three sweeps
  // each need a bought try.
  for (let sweep = 0; sweep < 4; sweep++) {
    await tap(game, 'WorldBossLayer btn_quick');
    if (sweep > 0) {
      await game.tap('PromptBoardLayer btn_ok');
      // Confirming the purchase does not sweep by itself: at `sweep` 1 only the earlier request
      // has been sent, so the button has to be tapped once more.
      expect(game.sent(WorldBossChanllengeQuickRequest)).toHaveLength(sweep);
      await tap(game, 'WorldBossLayer btn_quick');
    }
    await game.tap('XiuLianTaWinLayer btn_ok');
  }
  await tap(game, 'WorldBossLayer btn_fight');
  await game.tap('WorldBossLayer btn_buy');
  expect(game.toasts.slice(-2)).toEqual(['挑战次数不足', '购买次数已达上限']);
  expect(isRed('荣耀战场_七擒孟获')).toBe(false);
});
