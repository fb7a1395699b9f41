/*
 * Plays the ladder through its views and compares what they show with the requests sent and the
 * goods held on the server. Most tests begin with `onTheLadder`, which enters by the hub card with
 * no ladder points in hand. Time is moved by leaps, each followed by a short pass in which the
 * open view can catch up. Amounts owned are read on the server, so a wrong label cannot confirm
 * itself.
 */
import { expect, test } from 'vitest';
import { money } from '../../../../content/tables/values';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  StairwayChanllengeQuickRequest,
  StairwayChanllengeRequest,
  StairwayPurchaseRequest,
  StairwayUIRequest,
  StairwayUIResponse,
} from '../../../../protocol/messages';
import { HOUR } from '../../../../server/game/time/periods';
import { ladderBoard } from '../../../../server/rules/contest/ladder';
import { grant, owned, pay } from '../../../../server/rules/goods/goods';
import { type TestGame, testGame } from '../../../../tests/testGame';
import type { Button } from '../../../engine/controls/button';
import { cityOpeners } from '../city/main/cityOpeners';

const LADDER = 'TianTiLayer';
const points = (count: number) => money(RewardType.TYPE_天梯积分, count);
const card = (index: number) => `KuaFuZhanLayer list_modes[${index}]`;
/**
 * The order matters to the expectations: rank, tries left, purchases left.
 */
const labels = (game: TestGame) => ['rank', 'times', 'buytimes'].map((name) => game.text(`${LADDER} lab_${name}`));
const held = (game: TestGame, type: RewardType) => game.onServer((player) => owned(player, type, 0));

async function onTheLadder() {
  const game = await testGame('rich');
  // Pays away all ladder points of the account, so that the tests start from zero.
  game.onServer((player) => pay(player, [points(owned(player, RewardType.TYPE_天梯积分, 0))]));
  await game.open('KuaFuZhanLayer');
  await game.tap(`${card(0)} img_bg`);
  await game.see(LADDER);
  await game.settle();
  return game;
}

/**
 * Each sweep ends in a rewards popup, which has to be closed before the button is tapped again.
 */
async function quickly(game: TestGame, times: number): Promise<void> {
  for (let done = 0; done < times; done++) {
    await game.tap(`${LADDER} btn_quick`);
    await game.closeRewards();
  }
}

test('the hub tells what a closed card asks for, and leads nowhere from it', async () => {
  const game = await testGame('middle');
  await game.gm('levelUp_92');
  cityOpeners.openKuafu();
  await game.see('KuaFuZhanLayer');
  await game.settle();
  // At level 92 the first card is open and has no such label, while the second asks for level 95.
  expect([0, 1].map((index) => game.text(`${card(index)} lab_notopen`))).toEqual([undefined, '修士等级95级开启']);
  // Tapping the locked card brings up a prompt instead of the contest.
  await game.tap(`${card(1)} img_bg`);
  await game.see('PromptBoardLayer');
});

test('a place is won after a look at the line-up, and found in the records, the ranking and the rewards', async () => {
  const game = await onTheLadder();
  expect(labels(game)).toEqual(['未上榜', '5', '20']);
  // Remembers the opponent of the last slot before the fight, because the player is to take over
  // exactly this rank.
  const { rank, playerInfo } = game.received(StairwayUIResponse)[0]!.show[4]!;
  await game.tap(`${LADDER} slot_4 btn_fight`);
  await game.settle();
  expect(game.text('TianTiPlayerLayer lab_name')).toBe(playerInfo!.nickname);
  await game.tap('TianTiPlayerLayer btn_fight', 2);
  (await game.view('TianTiFightLayer')).ctrl.endFight();
  await game.see('ArenaResultLayer', 300_000);
  await game.tap('ArenaResultLayer img_click');
  await game.seeNoMore('ArenaResultLayer');
  await game.settle();
  // One challenge was sent, and the line-up dialog has closed behind the fight.
  expect([game.sent(StairwayChanllengeRequest).length, game.find('TianTiPlayerLayer')]).toEqual([1, undefined]);
  // The win brings the opponent's rank and uses one of the five tries; the purchases are
  // untouched.
  expect(labels(game)).toEqual([`${rank}`, '4', '20']);

  for (const [button, view, label] of [
    ['btn_reward', 'TianTiRewardLayer', 'lab_rankOwn'],
    ['btn_rank', 'TianTiRankLayer', 'panel_self lab_rank'],
  ]) {
    await game.tap(`${LADDER} ${button}`);
    await game.settle();
    expect(game.text(`${view} ${label}`)).toBe(`${rank}`);
    // Each view is closed, and its closing awaited, before the next button of the ladder is
    // tapped.
    await game.tap(`${view} close`);
    await game.seeNoMore(view!);
  }
  await game.tap(`${LADDER} btn_log`);
  await game.settle();
  const row = 'TianTiLogLayer list_records[0]';
  expect([game.text(`${row} lab_outcome`), game.text(`${row} lab_rank`)]).toEqual(['进攻成功', `排名升至${rank}名`]);
  await game.tap(`${row} btn_replay`);
  await game.see('ReplayLayer');
});

test('without a try the challenge asks for the price and buys by itself; the button buys the next, dearer', async () => {
  const game = await onTheLadder();
  // Looks at the card in the hub, which lies beneath the ladder; a hint that is not shown is not
  // found.
  const isLit = () => game.find(`${card(0)} img_red`) !== undefined;
  expect(isLit()).toBe(true);
  // Uses up the five free tries, which also puts out the red hint.
  await quickly(game, 5);
  expect(isLit()).toBe(false);
  const before = held(game, RewardType.TYPE_DIAMOND);
  await game.tap(`${LADDER} btn_quick`);
  await game.tap('PromptBoardLayer btn_ok');
  await game.closeRewards();
  // No purchase request went out, so the challenge itself bought the try and used it at once: the
  // tries stay at 0 and the purchases fall from 20 to 19.
  expect([game.sent(StairwayPurchaseRequest), labels(game)]).toEqual([[], ['未上榜', '0', '19']]);
  await game.tap(`${LADDER} btn_buy`);
  await game.tap('PromptBoardLayer btn_ok');
  await game.settle();
  // The button only buys, so the new try remains and the purchases fall to 18.
  expect([game.toasts.at(-1), labels(game)]).toEqual(['购买成功', ['未上榜', '1', '18']]);
  // The first purchase costs 50 diamonds and the second 80.
  expect(before - held(game, RewardType.TYPE_DIAMOND)).toBe(50 + 80);
  expect(game.text(`${LADDER} lab_points`)).toBe(`${held(game, RewardType.TYPE_天梯积分)}`);
});

test('the opponents stay as time passes, and only the refreshing brings others', async () => {
  const game = await onTheLadder();
  const places = () => [0, 1, 2, 3, 4].map((slot) => game.text(`${LADDER} slot_${slot} lab_place`));
  const first = places();
  await game.tap(`${LADDER} slot_1`);
  await game.leap('day');
  await game.pass(3000);
  // The change of day neither replaces the opponents nor closes the dialog that was open over
  // them.
  expect([places(), game.find('TianTiPlayerLayer') !== undefined]).toEqual([first, true]);
  await game.tap('TianTiPlayerLayer close');
  await game.tap(`${LADDER} btn_refresh`);
  expect(places()).not.toEqual(first);
});

test('refreshing pauses for three seconds; a closed ladder tells when it opens, and then does', async () => {
  const game = await onTheLadder();
  const asked = game.sent(StairwayUIRequest).length;
  await game.tap(`${LADDER} btn_refresh`);
  await game.pass(1000);
  await game.tap(`${LADDER} btn_refresh`);
  const { length } = game.sent(StairwayUIRequest);
  // Of the two taps one got through: after one second of the three the button counts 2, and a
  // single new request was sent.
  expect([game.text(`${LADDER} btn_refresh lab_text`), length]).toEqual(['2', asked + 1]);
  await game.leap('week');
  await game.pass(3000);
  const opening = game.text(`${LADDER} slot_0 lab_note`)!;
  expect([opening, game.text(`${LADDER} slot_0 lab_name`)]).toEqual([
    expect.stringMatching(/^\d\d月\d\d日\d\d:00开启$/),
    '虚位以待',
  ]);
  for (const target of ['slot_1', 'btn_refresh', 'btn_quick', 'btn_buy']) await game.tap(`${LADDER} ${target}`);
  // All four targets answer with the opening time, and no sweep reaches the server.
  expect([game.toasts.slice(-4), game.sent(StairwayChanllengeQuickRequest)]).toEqual([Array(4).fill(opening), []]);

  // The leap to the new week landed before the opening, and eight hours later the slot shows a
  // player's power instead.
  await game.leap(8 * HOUR);
  await game.pass(1100);
  expect(game.text(`${LADDER} slot_0 lab_note`)).toMatch(/^战力:\d+$/);
});

test('a like earns points, which the shop takes; a row of the ranking opens its player, but not oneself', async () => {
  const game = await onTheLadder();
  game.onServer((player) => {
    // Puts the player in first place, so that the first row of the ranking is the player's own.
    ladderBoard.win(player, 1);
    grant(player, [points(5000)]);
  });
  const before = held(game, RewardType.TYPE_天梯积分);
  await game.tap(`${LADDER} btn_top`);
  await game.tap('TianTiTopLayer btn_like1');
  await game.closeRewards();
  expect([game.toasts.at(-1), game.text('TianTiTopLayer btn_like1 lab_fans')]).toEqual(['获得20点天梯积分', '1']);
  expect(game.find<Button>('TianTiTopLayer btn_like1')!.disabled).toBe(true);
  await game.tap('TianTiTopLayer close');

  await game.tap(`${LADDER} btn_shop`);
  await game.tap('TianTiShopLayer list_shop[2] img_buy');
  await game.tap('ShopShowLayer btn_max');
  await game.tap('ShopShowLayer btn_ok');
  await game.closeRewards();
  // The largest purchase leaves less than one price of 1000: from 5020 points, five are bought and
  // 20 remain.
  expect([game.text('TianTiShopLayer lab_curgold'), game.find('ShopShowLayer')]).toEqual([
    `${(before + 20) % 1000}`,
    undefined,
  ]);
  await game.tap('TianTiShopLayer close');

  await game.tap(`${LADDER} btn_rank`);
  await game.tap('TianTiRankLayer list_rank[0] img_row');
  await game.settle();
  expect(game.find('PersonalInfoLayer')).toBeUndefined();
  await game.tap('TianTiRankLayer list_rank[1] img_row');
  await game.settle();
  expect(game.text('PersonalInfoLayer lab_name')).toBe(game.text('TianTiRankLayer list_rank[1] lab_nickname'));
});

test('the open view closes on Sunday at 23:00, and opens again on Monday at 8:00', async () => {
  const game = await testGame('rich');
  await game.leapToWeekday(6, 22);
  await game.open(LADDER);
  const isOpen = [];
  // The leaps add up from Sunday 22:00 to 22:30, 23:00, then Monday 7:30 and 8:00. Both limits are
  // hit exactly: at 23:00 the ladder is already closed, and at 8:00 already open.
  for (const hours of [0.5, 0.5, 8.5, 0.5]) {
    await game.leap(hours * HOUR);
    await game.pass(1100);
    // A closed ladder shows the placeholder name in its slots, which tells the two states apart.
    isOpen.push(game.text(`${LADDER} slot_0 lab_name`) !== '虚位以待');
  }
  expect(isOpen).toEqual([true, false, false, true]);
});
