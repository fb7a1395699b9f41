/*
 * Tests the treasure hunt through its page and by requests sent straight to the server. Taps show
 * what the page allows and when it displays a result, while direct requests reach the server's own
 * refusals that the page would stop earlier. Together they cover the spin and its timing, rare
 * prizes and luck boxes, the refresh with its countdown, and the log.
 */
import { expect, it } from 'vitest';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  ActTurnTableDrawBoxRequest,
  ActTurnTableHandleRequest,
  ActTurnTableHandleResponse,
  ActTurnTableRefreshRequest,
} from '../../../../protocol/messages';
import { type TestGame, testGame } from '../../../../tests/testGame';
import { getIsRed } from '../../../core/general/redPoints';
import { GameData } from '../../../core/state/GameData';
import { HOUR } from '../../../core/utils/durations';
import { stage } from '../../../engine/nodes/stage';

/**
 * The view opens before its records arrive, so the tests wait for `info`.
 */
async function openHunt(game: TestGame) {
  const view = await game.open('ActXUNBAOLayer');
  await game.until(() => view.info);
  return view;
}
/**
 * Goes past the page, and so past its VIP check and its lock during a spin.
 */
const draw = (game: TestGame, type: number, num: number) => game.ask(ActTurnTableHandleRequest, { type, num });
const claim = (game: TestGame, boxid: number) => game.ask(ActTurnTableDrawBoxRequest, { type: 1, boxid });

it('lands on the prize, is deaf meanwhile, repeats without a spin, and shows at once what a closing cuts short', async () => {
  const game = await testGame('new');
  await game.gm('levelUp_18');
  await game.gm('addGoods_5_1033_3');
  const view = await openHunt(game);
  await game.tap('ActXUNBAOLayer btn_num15');
  await game.until(() => game.toasts.includes('VIP2才能使用'));
  await expect(draw(game, 1, 15)).rejects.toThrow(`${Result.NoViplv}`);
  // Two draws at once is a count the server does not accept.
  await expect(draw(game, 1, 2)).rejects.toThrow(`${Result.ParamError}`);
  const before = game.sent(ActTurnTableHandleRequest).length;

  await game.tap('ActXUNBAOLayer btn_num1', 2);
  // These taps fall within the spin: the tab stays, nothing more is sent, and the luck still reads
  // 0 although the draw is done.
  for (const button of ['img_type2', 'btn_free', 'btn_num1']) await game.tap(`ActXUNBAOLayer ${button}`);
  expect([view.selectIndex, view.lab_luckynum.text]).toEqual([0, '0/1000']);
  await game.until(() => !view.spin.beginTurn);
  const { rollpoint, display } = game.received(ActTurnTableHandleResponse).at(-1)!;
  // The light counts slots from 0, the server from 1.
  expect(view.spin.rewardSelectIndex + 1).toBe(rollpoint[0]);
  expect(view.info![0]!.randominfo[rollpoint[0]! - 1]!.cur).toEqual(display[0]);
  expect(game.sent(ActTurnTableHandleRequest)).toHaveLength(before + 1);
  expect(game.sent(ActTurnTableRefreshRequest)).toEqual([]);

  await game.tap('RewardLayer btn_10times');
  // Two draws in all have used two of the three tickets and added 10 luck each; the repeat shows
  // its result with no spin.
  expect([view.spin.beginTurn, view.lab_luckynum.text, view.lab_itemnum.text]).toEqual([false, '20/1000', '1']);
  await game.pass(600);
  await game.tap('RewardLayer btn_ok');

  await game.tap('ActXUNBAOLayer btn_num1');
  expect(view.spin.beginTurn).toBe(true);
  // Closing in the middle of a spin brings up the reward at once, without the button to repeat.
  await game.tap(view.btn_close);
  expect((await game.view('RewardLayer')).btn_10times.visible).toBe(false);
});

// Slot 6 lies five slots beyond slot 1 and takes 2000 ms longer, so each of these steps adds 400
// ms.
it.each([
  [1, 1950],
  [6, 3950],
])('from the top, the light takes its time to slot %i', async (slot, ms) => {
  const game = await testGame('middle');
  const { spin } = await openHunt(game);
  const start = stage.now;
  spin.ShowSelect(0);
  // Played without a request or prizes, so that just the movement of the light is timed.
  spin.play([], slot);
  await game.until(() => !spin.beginTurn);
  expect(spin.rewardSelectIndex).toBe(slot - 1);
  expect(stage.now - start).toBeGreaterThanOrEqual(ms - 1);
  expect(stage.now - start).toBeLessThan(ms + 300);
});

it('gives rare prizes once, and begins the luck bar anew when all five boxes are taken', async () => {
  const game = await testGame('middle');
  await game.gm('addGoods_5_1033_84');
  await expect(claim(game, 101)).rejects.toThrow(`${Result.ActCannotGet}`);
  const points = [];
  // Seven batches of 15 are 105 draws, which at 10 luck each give the 1050 expected below.
  for (let batch = 0; batch < 7; batch++) points.push(...(await draw(game, 1, 15)).rollpoint);
  const view = await openHunt(game);
  const gone = view.info![0]!.randominfo.filter(({ hadget }) => hadget).map(({ sequence }) => sequence);
  expect(points).toHaveLength(105);
  // `gone` names each slot once, so the lists match only if neither rare slot was hit twice.
  expect(points.filter((point) => point === 1 || point === 5).sort()).toEqual(gone);
  expect([view.lab_luckynum.text, getIsRed(RedPointId.活动_夺宝宝箱奖励)]).toEqual(['1050/1000', true]);

  // The boxes may be taken in any order, here the highest first. Box 104 is left for the tap, and
  // 201 belongs to the other table.
  for (const box of [105, 101, 102, 103]) await claim(game, box);
  await expect(claim(game, 105)).rejects.toThrow(`${Result.ActHadGet}`);
  await expect(claim(game, 201)).rejects.toThrow(`${Result.ParamError}`);
  await game.tap('ActXUNBAOLayer img_box4 img_bg');
  await game.view('RewardLayer');
  // The fifth box takes 1000 off the luck and empties the list of boxes taken: 1050 becomes 50,
  // and the bar stands at 50/1000 = 0.05.
  expect([view.lab_luckynum.text, view.prg_box.value, view.info![0]!.getboxid]).toEqual(['50/1000', 0.05, []]);
  expect(getIsRed(RedPointId.活动_夺宝宝箱奖励)).toBe(false);
});

it('refreshes once for nothing and then for diamonds, and its countdown survives a change of tabs', async () => {
  const game = await testGame('middle');
  const view = await openHunt(game);
  const diamonds = GameData.getDiamond();
  const refresh = async () => {
    await game.tap('ActXUNBAOLayer btn_free');
    expect(game.find('ActXUNBAOLayer img_reward8')).toBeUndefined();
    await game.until(() => !view.beginFlush);
    // Counted from the start of the test, so the results add up: 0, then 30, and still 30 after a
    // third refresh that is free again.
    return diamonds - GameData.getDiamond();
  };
  expect([await refresh(), await refresh()]).toEqual([0, 30]);
  expect(game.text('ActXUNBAOLayer btn_free lab_text')).toBe('30 刷新');
  await game.leap(HOUR);
  view.SelectTab(1);
  view.SelectTab(0);
  // One hour of three has passed. Changing tabs redraws the countdown from the noted time and does
  // not start it over.
  expect(view.lab_time.text).toMatch(/^01:59:/);
  await game.leap(2 * HOUR);
  expect(await refresh()).toBe(30);
});

it('tells of another player in the log, whose name is no markup', async () => {
  const game = await testGame('middle');
  await game.gm('addGoods_5_1033_1');
  // The name is changed on the server to hold markup; another account then reads it in the log,
  // where the tag must appear as plain text.
  game.onServer(({ profile }) => Object.assign(profile, { nickname: '<b>寻' }));
  await draw(game, 1, 1);
  await game.logOut();
  await game.logIn('rich');
  const { html_content } = await openHunt(game);
  expect(html_content.innerHTML).toContain('&lt;b&gt;寻获得了');
});
