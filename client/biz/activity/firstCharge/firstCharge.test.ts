/*
 * Plays both payment windows through a test game, with taps, payments and leaps in time, and
 * checks what they show against what the server grants. Server requests are also sent directly, to
 * prove a refusal or to skip steps that the window need not take. The texts and red points are
 * those that the player would see.
 */
import { expect, test } from 'vitest';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { ActMrscDrawRewardRequest, ActMrscInfoRequest, SupFirstDrawRewardRequest } from '../../../../protocol/messages';
import { testGame } from '../../../../tests/testGame';
import { getIsRed } from '../../../core/general/redPoints';

/**
 * Keyed by the price in yuan; the values are the ids that `pay` takes.
 */
const PACK_OF = { 6: 90003, 18: 90004, 198: 90007 };
const SUPER = 'ActCJSCLayer';
const DAILY = 'ActShouChongLayer';

test('a payment opens the first day at once, and a later claim takes the days that have come', async () => {
  const game = await testGame('middle');
  const days = () => [0, 1, 2].map((day) => game.text(`${SUPER} list_reward[${day}] lab_day`));
  await game.tap('MainCityView btn_firstcharge');
  await game.see(`${SUPER} btn_go`);
  const view = await game.view(SUPER);
  // Nothing is paid, so the button leads to the recharge, and the first tier's lone hero stands in
  // the middle.
  expect([view.btn_go.skin, view.ani_effect1.x]).toEqual(['tongyong/btn_chongzhi.png', 300]);
  // Opening the window is enough to put out this point, which `initView` reports as seen.
  expect(getIsRed(RedPointId.活动_超值首充显示一次)).toBe(false);
  // The server refuses by itself, whatever the button would have allowed.
  await expect(game.ask(SupFirstDrawRewardRequest, { sfid: 100 })).rejects.toThrow(`${Result.ActCannotGet}`);

  await game.leap('day');
  await game.pay(PACK_OF[6]);
  await game.closeRewards();
  await game.settle();
  // The 6 yuan open day one at once; the other two still name the day on which they come.
  expect([view.lab_gold.text, ...days()]).toEqual(['已充值:6元', '奖励可领取', '第2天免费领', '第3天免费领']);
  expect(getIsRed(RedPointId.活动_超值首充奖励)).toBe(true);
  await game.tap(`${SUPER} btn_go`, 2);
  await game.closeRewards();
  // With day one taken and day two not yet come, the tier is reached but has nothing to claim.
  expect([view.btn_go.disabled, getIsRed(RedPointId.活动_超值首充奖励)]).toEqual([true, false]);

  await game.leap('day');
  await game.until(() => getIsRed(RedPointId.活动_超值首充奖励));
  await game.leap('day');
  // Two more days have come and neither was claimed, so a single request pays both.
  expect((await game.ask(SupFirstDrawRewardRequest, { sfid: 100 })).display).toHaveLength(3);
});

test('the last gift ends the activity, and the window still shows it as taken', async () => {
  const game = await testGame('middle');
  await game.pay(PACK_OF[198]);
  await game.closeRewards();
  // Two leaps bring the third day, so that one claim can empty a whole tier.
  await game.leap('day');
  await game.leap('day');
  // Three tiers are claimed by request, which leaves the one at index 3 as the last gift, to be
  // taken in the window.
  for (const sfid of [100, 200, 300]) await game.ask(SupFirstDrawRewardRequest, { sfid });
  await game.open(SUPER, 3);
  await game.tap(`${SUPER} btn_go`);
  await game.closeRewards();
  expect(game.findAll(`${SUPER} img_complete`)).toHaveLength(3);
  // The entry is gone from the city, yet the open window has raised no message.
  expect([game.find('MainCityView btn_firstcharge'), game.toasts]).toEqual([undefined, []]);
});

test('the window keeps its tier, takes the first for an unknown one, and leads to the book', async () => {
  const game = await testGame('middle');
  const view = await game.open(SUPER);
  await game.tap(`${SUPER} list_btn[2] btn_tab1`);
  await game.tap(`${SUPER} close`);
  await game.seeNoMore(SUPER);
  await game.open(SUPER);
  await game.settle();
  // The tier at index 2 was kept over the closing. It has two heroes, so the first stands at 150.
  expect([view.lab_name1.text, view.lab_name2.text, view.ani_effect1.x]).toEqual(['吕洞宾', '白素贞', 150]);
  await game.tap(`${SUPER} close`);
  await game.seeNoMore(SUPER);
  await game.open(SUPER, 9);
  // Polled, since the unknown 9 gives way to the first tier only when the reply arrives.
  await game.until(() => view.lab_name1.text === '赵云');
  await game.tap(`${SUPER} img_look`);
  await game.see('RoleBookLayer');
});

test("the daily tiers count the day's payments, and begin anew at midnight", async () => {
  const game = await testGame('middle');
  await game.pay(PACK_OF[18]);
  const view = await game.open(DAILY);
  await game.see(`${DAILY} img_red1`);
  await game.tap(`${DAILY} img_btn2`);
  // The 18 paid cover the first tier of 6 and leave 30 - 18 = 12 for the second.
  expect([view.fot_cost.value, game.text(`${DAILY} btn_go`)]).toEqual(['12', '前往充值']);
  await expect(game.ask(ActMrscDrawRewardRequest, { rewardid: 200 })).rejects.toThrow(`${Result.ActNOFinish}`);

  await game.tap(`${DAILY} img_btn1`);
  await game.tap(`${DAILY} btn_go`);
  await game.closeRewards();
  expect([game.text(`${DAILY} btn_go`), view.img_red1.visible]).toEqual(['已领取', false]);
  // One question in all: the changes of tab and the claim were drawn from replies already held.
  expect([getIsRed(RedPointId.活动_每日首充奖励), game.sent(ActMrscInfoRequest).length]).toEqual([false, 1]);

  await game.leap('day');
  // At the new day no gift counts as taken, and the full sums of 6 and 30 are due again.
  expect(await game.ask(ActMrscInfoRequest)).toMatchObject({
    getid: [],
    needtopupexp: [{ needexp: 6 }, { needexp: 30 }],
  });
});
