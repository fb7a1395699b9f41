/*
 * Plays the weekly event through a joined client and server, moving the game's clock forward
 * instead of waiting. Each test starts on the first day of a round and mixes direct requests,
 * which skip the pages, with taps, which go through them. Between them they follow a whole round
 * of tasks, boxes and targets into the next one, the timing of the tree's animation, and the daily
 * letters of a card bought late.
 */
import { expect, test } from 'vitest';
import { treeTasks, water } from '../../../../../content/tables/activity/cards/treeTasks';
import { CanGet } from '../../../../../protocol/enums/activity';
import { WeeklyTab } from '../../../../../protocol/enums/cardEvents';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { Result } from '../../../../../protocol/enums/result';
import {
  ActWeeklyCardActiveBoxDrawRewardRequest,
  ActWeeklyCardActiveInfoRequest,
  ActWeeklyCardActiveTaskCurrencyRequest,
  ActWeeklyCardActiveTaskDrawRewardRequest,
  ActWeeklyCardPayInfoRequest,
  ActWeeklyCardTargetDrawRewardRequest,
  ActWeeklyCardTargetDrawRewardResponse,
} from '../../../../../protocol/messages';
import { Deed, did } from '../../../../../server/game/deeds';
import { DAY } from '../../../../../server/game/time/periods';
import { buy } from '../../../../../server/rules/activity/testActivity';
import { grant } from '../../../../../server/rules/goods/goods';
import { mailboxOf } from '../../../../../server/rules/social/letters';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { purchase } from '../../../../../tests/testPurchase';
import { getIsRed } from '../../../../core/general/redPoints';
import { GameData } from '../../../../core/state/GameData';

/**
 * The later leaps count from here: six more days reach the last day of the round.
 */
async function onFirstDay() {
  const game = await testGame('middle');
  await game.leap(14 * DAY);
  return game;
}
const give = (game: TestGame, ...goods: Parameters<typeof grant>[1]) => game.onServer((player) => grant(player, goods));
/**
 * Waters by request alone, so no animation plays and an open page is not told to refresh.
 */
const pour = (game: TestGame) => game.ask(ActWeeklyCardActiveTaskCurrencyRequest, {});

test('five days of tasks grow the tree and reach targets, and the next round begins bare', async () => {
  const game = await onFirstDay();
  const { game: held } = GameData.gameData;
  const takeTask = (id: number) => game.ask(ActWeeklyCardActiveTaskDrawRewardRequest, { id });
  for (let day = 0; day < 6; day++) {
    // Checked at the start of each day, so from the second day on it also proves that the tasks
    // were reset overnight.
    await expect(takeTask(treeTasks[0]!.id)).rejects.toThrow(`${Result.ActNOFinish}`);
    game.onServer((player) => {
      for (const { goal, target } of treeTasks) did(player, Deed[goal as keyof typeof Deed], target);
    });
    for (const { id } of treeTasks) await takeTask(id);
    await expect(takeTask(treeTasks[0]!.id)).rejects.toThrow(`${Result.ActHadGet}`);
    // The sixth day's water is kept. The refusal below is then due to the grown tree and not to a
    // lack of water.
    if (day < 5) while (held.yysNum > 0) await pour(game);
    await game.leap('day');
  }
  await expect(pour(game)).rejects.toThrow(`${Result.ActTreeGrown}`);
  const { wcabs } = await game.ask(ActWeeklyCardActiveInfoRequest, {});
  expect(getIsRed(RedPointId.活动_周卡_活跃任务)).toBe(true);
  for (const { id } of wcabs) await game.ask(ActWeeklyCardActiveBoxDrawRewardRequest, { id });
  // The eight waters of the sixth day are still there, so the refused watering cost nothing.
  expect([held.yysNum, getIsRed(RedPointId.活动_周卡_活跃任务)]).toEqual([8, false]);

  await game.open('Act_ZKMainLayer', [WeeklyTab.TARGETS]);
  const page = await game.view('Act_ZKTargetLayer');
  await game.tap('Act_ZKTargetLayer btn_get');
  await game.view('RewardLayer');
  await game.closeRewards();
  expect(game.received(ActWeeklyCardTargetDrawRewardResponse)[0]!.display).toHaveLength(3);
  // One tap took the three reached targets, and the list moved them behind the open ones.
  expect(page.list_array.array!.map(({ id }) => id)).toEqual([4, 5, 6, 1, 2, 3]);
  expect([page.lab_num.text, getIsRed(RedPointId.活动_周卡_目标任务奖励)]).toEqual(['240', false]);
  // The targets that are left have not been reached, so the answer is "not finished" and not
  // "already taken".
  await expect(game.ask(ActWeeklyCardTargetDrawRewardRequest, {})).rejects.toThrow(`${Result.ActNOFinish}`);
  await game.tap('Act_ZKTargetLayer btn_go');
  await game.tap('Act_ZKTaskLayer btn_tree');
  // Water is still held here, so the button gets past its check for water and reports the
  // full-grown tree.
  expect(game.toasts).toContain('成长值已达上限，无法继续浇灌');

  await game.leap(15 * DAY);
  const fresh = await game.ask(ActWeeklyCardActiveInfoRequest, {});
  // Growth, boxes, water and crystals all start from nothing in the new round.
  expect([fresh.keynum, fresh.wcabs[0]!.canget, held.yysNum, held.sssjNum]).toEqual([0, CanGet.NOT_YET, 0, 0]);
});

test('the tree takes each stage while it is unseen, and a change of tabs loses no watering', async () => {
  const game = await onFirstDay();
  await game.open('Act_ZKMainLayer', [WeeklyTab.TASKS]);
  const page = await game.view('Act_ZKTaskLayer');
  const { img_tree, tab_type } = page;
  await game.tap('Act_ZKTaskLayer btn_tree');
  expect(game.toasts).toContain('缺少营养水！');

  // Twenty are poured by request and the other two by the taps on the button.
  give(game, water(22));
  // The open page does not follow these waterings. The next tap therefore brings several stages at
  // once, and the tree has to pass through huoyue2 before huoyue3.
  for (let done = 0; done < 20; done++) await pour(game);
  await game.tap('Act_ZKTaskLayer btn_tree');
  for (const picture of ['huoyue2', 'huoyue3']) {
    await game.until(() => img_tree.skin.includes(picture));
    // The swap happens at alpha 0, but the check may come a moment later, when the tree has begun
    // to fade in. The margin allows for that.
    expect(img_tree.alpha).toBeLessThan(0.2);
  }
  await game.until(() => img_tree.alpha === 1);

  await game.tap('Act_ZKTaskLayer btn_tree');
  await game.until(() => page.ani_water.visible);
  // Leaves the tab while the can is still pouring, so the animation never completes. The value of
  // 220, ten for each of 22 waterings, can only arrive through the request that changeTab sends.
  tab_type.selectedIndex = 1;
  await game.until(() => page.info!.keynum === 220);
  tab_type.selectedIndex = 0;
  // Back on the tab, the tree stands at its new stage without any growth effect, and the water is
  // used up.
  expect([img_tree.skin, page.ani_lvup.visible, page.lab_valuenum.text]).toEqual(['res/ui/huoyue4_bg.png', false, '0']);

  await game.tap('Act_ZKTaskLayer box_1 img_box', 2);
  await game.view('RewardLayer');
  expect(game.sent(ActWeeklyCardActiveBoxDrawRewardRequest)).toHaveLength(1);
});

test('a card of the last day sends its seven letters after the end, and is sold again in the next round', async () => {
  const game = await onFirstDay();
  await game.leap(6 * DAY);
  await game.open('Act_ZKMainLayer', [WeeklyTab.CARDS]);
  const page = await game.view('Act_ZKCardLayer');
  await game.tap('Act_ZKCardLayer img_type2');
  expect([page.fot_num.value, page.lab_limit.text]).toEqual(['14', '限购:0/1']);
  await purchase(game, 'Act_ZKCardLayer btn_buy');
  await game.until(() => page.btn_buy.disabled);
  expect(page.lab_limit.text).toBe('限购:1/1');
  // The limit is also kept on the server: a second purchase in the same round fails without the
  // page being involved.
  expect(buy(game.server.game, GameData.gameData.playerCode, 92612)).not.toBe(Result.Success);

  // Counts by title, so other mail in the box does not matter.
  const letters = () =>
    game.onServer((player) => mailboxOf(player).letters.filter(({ title }) => title.startsWith('点将周卡')).length);
  expect(letters()).toBe(1);
  await game.leap(2 * DAY);
  // One letter came with the purchase and one with each of the two days since, although the round
  // is over by now.
  expect(letters()).toBe(3);
  await game.restartServer(13 * DAY);
  // Thirteen more days and a restart bring the count to seven and no further, so letters are
  // neither lost nor sent twice.
  expect(letters()).toBe(7);
  const { wcs } = await game.ask(ActWeeklyCardPayInfoRequest, {});
  expect(wcs.map(({ canget }) => canget)).toEqual([1, 1, 1]);
});
