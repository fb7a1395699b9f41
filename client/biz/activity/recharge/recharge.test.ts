/*
 * Plays the recharge window and the gold conversion through a test game: taps and purchases go in,
 * texts and visible nodes are read back. Each test starts a game with a named account, so the
 * figures expected hold for that account and for the tables as they are.
 */
import { expect, test } from 'vitest';
import { RewardType } from '../../../../protocol/enums/reward';
import { testGame } from '../../../../tests/testGame';
import { purchase } from '../../../../tests/testPurchase';
import { RechargeTabType } from '../../../core/enums/tabs';
import { ViewMgr } from '../../../ui/view/ViewMgr';

const VIEW = 'ChongZhiLayer';
const PACK = `${VIEW} list_congzhi[0]`;
const SHOP = `${VIEW} list_tqsd_tqsdlist`;

test('six yuan bring the first bonus and VIP 1, whose lines and gift the next tab shows', async () => {
  const game = await testGame('new');
  await game.tap('btn_chongzhi');
  await game.see(`${PACK} img_first`);
  const strip = () => [`${VIEW} fot_vip`, `${VIEW} prg_vip lab_num`, `${PACK} lab_givenum`].map((at) => game.text(at));
  expect(strip()).toEqual(['0', '0/60', '60']);
  await purchase(game, `${PACK} img_frame`);
  // The bonus mark goes in the same render that turns the given number from 60 to 6, so the wait
  // for it comes before the reading.
  await game.seeNoMore(`${PACK} img_first`);
  expect(strip()).toEqual(['1', '0/120', '6']);

  await game.see(`${VIEW} list_type[1] img_red`);
  await game.tap(`${VIEW} list_type[1] img_frame`);
  await game.seeNoMore(`${VIEW} list_type[1] img_red`);
  // Tags become blanks, so that digits inside the markup do not count and figures of neighbouring
  // lines stay apart.
  const lines = ViewMgr.isViewInStage(VIEW)!.html_vip_content.innerHTML.replace(/<[^>]*>/g, ' ');
  expect(lines.match(/\d+/g)?.join()).toBe('10,10,10,2,20,50,1');
  await game.tap(`${VIEW} list_vip_viplist[0] img_frame`);
  await game.tap(`${VIEW} btn_vip_buy`);
  await game.closeRewards();
  await game.see(`${VIEW} img_vip_buy`);
});

test('privileges are bought for money and for diamonds, and the next account sees none of them', async () => {
  const game = await testGame('middle');
  await game.tap('MainCityView btn_tqsc');
  await purchase(game, `${SHOP}[1] btn_buy`);
  await game.seeNoMore(`${SHOP}[1] btn_buy`);
  const view = await game.open(VIEW, [RechargeTabType.TYPE_TQSC]);
  view.list_tqsd_tqsdlist.scrollTo(2);
  await game.tap(`${SHOP}[2] btn_buy`);
  await game.closeRewards();
  await game.see(`${SHOP}[2] img_none`);

  // The game goes on with another account, so a list kept from the first would show up here.
  await game.logOut();
  await game.logIn('new');
  const next = await game.open(VIEW, [RechargeTabType.TYPE_MRLB]);
  // Eleven levels are what the displaylv of a new player lets listedLevels show.
  expect([next.img_vip.visible, next.list_vip_viplist.array?.length]).toEqual([true, 11]);
  await game.tap(`${VIEW} list_type[2] img_frame`);
  expect(next.list_tqsd_tqsdlist.array?.some(({ canbuy }) => !canbuy)).toBe(false);
});

test('gold conversion pays what it shows until the free times are gone, and a tap beside it closes it', async () => {
  const game = await testGame('middle');
  const gold = () => game.onServer(({ purse }) => purse[RewardType.TYPE_GOLD]!);
  const before = gold();
  const calls = () => game.find('img_goldred')?.visible ?? false;
  expect(calls()).toBe(true);
  const view = await game.open('JinBiLayer');
  for (let times = 0; times < 3; times++) {
    await game.tap('JinBiLayer btn_gold1');
    await game.closeRewards();
  }
  // The label shows 184240 shortened to 18万, while the purse must have grown by three full
  // amounts, 552720.
  expect([gold() - before, view.lab_gold1.text, calls()]).toEqual([3 * 184_240, '18万', false]);
  expect([view.lab_left1.text, view.btn_gold1.disabled, view.btn_gold2.disabled]).toEqual(['剩余:0', true, false]);
  // The point is left of the rays and the panel, which both begin at x 20, so the tap reaches the
  // background.
  await game.tap({ x: 8, y: 580 });
  await game.seeNoMore('JinBiLayer');
});
