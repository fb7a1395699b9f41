/*
 * Plays the stall against a test server, through taps, and checks what was sent, shown and paid.
 */
import { expect, test } from 'vitest';
import { RewardType } from '../../../../../protocol/enums/reward';
import { MerchantBuyRequest } from '../../../../../protocol/messages';
import { testGame } from '../../../../../tests/testGame';

const VIEW = 'MarketLayer';

test('an offer is bought after the question, and only once', async () => {
  const game = await testGame('rich');
  const market = await game.open(VIEW);
  const third = `${VIEW} list_shop[2]`;
  await game.tap(`${third} btn_buy`);
  await game.tap('PromptBoardLayer btn_no');
  // Called directly after the no, it must send nothing; the single request expected below proves
  // that the refused offer was forgotten.
  market.BuyShop();
  await game.pass(300);
  await game.tap(`${third} btn_buy`);
  await game.tap('PromptBoardLayer btn_ok');
  await game.tap('RewardLayer img_click');
  await game.see(`${third} img_none`);
  // The offer is sold by now, so this tap brings the toast instead of a question.
  await game.tap(`${third} btn_buy`);
  expect(game.sent(MerchantBuyRequest)).toMatchObject([{ id: market.list_shop.array![2].id, index: 2 }]);
  expect(game.toasts).toEqual(['已售完']);

  await game.tap(`${VIEW} btn_vipshop`);
  await game.tap('ShopLayer close');
  await game.see(`${third} img_none`);
});

test('six refreshes are free, the seventh costs diamonds, and the countdown brings another', async () => {
  const game = await testGame('middle');
  const diamonds = () => game.onServer(({ purse }) => purse[RewardType.TYPE_DIAMOND]!);
  const before = diamonds();
  await game.open(VIEW);
  // Six rounds cost nothing and the seventh takes 20 diamonds, hence `before - 20`.
  for (let refreshes = 0; refreshes < 7; refreshes++) {
    await game.pass(300);
    await game.tap(`${VIEW} btn_flush`);
  }
  const shown = ['lab_cost', 'lab_flushnum'].map((name) => game.text(`${VIEW} ${name}`));
  expect([shown, diamonds()]).toEqual([['20 刷新', '7/100'], before - 20]);
  // Stops 30 seconds short of four hours; the 35 seconds that follow then let the countdown run
  // out while the stall is open.
  await game.leap(4 * 3_600_000 - 30_000);
  await game.pass(35_000);
  expect(game.text(`${VIEW} lab_free`)).toBe('刷新（1/6）');
});
