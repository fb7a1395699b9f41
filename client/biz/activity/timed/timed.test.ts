/*
 * Takes the timed packs from the offer that pops up to the purchase, with the client's windows and
 * the server's rules running together. Levels and stars are set on the server, `leap` moves the
 * clock, and `purchase` buys through a button. The tests lean on a life of twelve hours for a
 * level pack, so the leaps within a test add up.
 */
import { expect, test } from 'vitest';
import { ActType } from '../../../../protocol/enums/activity';
import { Result } from '../../../../protocol/enums/result';
import { RewardType } from '../../../../protocol/enums/reward';
import { ActPayLevelPackageInfoRequest } from '../../../../protocol/messages';
import { HOUR } from '../../../../server/game/time/periods';
import { buy } from '../../../../server/rules/activity/testActivity';
import { owned } from '../../../../server/rules/goods/goods';
import { type TestGame, testGame } from '../../../../tests/testGame';
import { purchase } from '../../../../tests/testPurchase';
import { getActState } from '../../../core/general/activities';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { GameData } from '../../../core/state/GameData';
import { dialogs } from '../../../engine/dialogs/dialogs';
import type { ItemRecord } from '../../common/component/itemRenders';

const POPUP = 'ActRecommendLayer';
/**
 * Buys straight on the server, past the windows, and gives back its result.
 */
const order = (game: TestGame, goodsid: number) => buy(game.server.game, GameData.gameData.playerCode, goodsid);

test('each new level pack pops up, is sold once, and never comes back after its own end', async () => {
  const game = await testGame('new');
  const reach = async (level: number) => {
    game.onServer(({ profile }) => (profile.level = level));
    await game.settle();
    return game.view(POPUP);
  };
  // At the start no level pack is unlocked.
  expect(order(game, 93026)).toBe(Result.ActNoOpen);
  const popup = await reach(25);
  await purchase(game, `${POPUP} btn_price`);
  expect([popup.visible, popup.btn_price.disabled]).toEqual([true, true]);
  // The first is refused because it has been bought, the second because level 35 is not reached
  // yet.
  expect([order(game, 93026), order(game, 93027)]).toEqual([Result.PayCannotBuy, Result.PayCannotBuy]);
  popup.close();
  await game.seeNoMore(POPUP);

  await game.leap(6 * HOUR);
  await reach(35);
  // The pop-up is the same object that was disabled by the purchase above, so this also proves
  // that a new offer enables the button again.
  expect([game.text(`${POPUP} btn_price`), popup.btn_price.disabled]).toEqual(['30元', false]);
  popup.close();

  // Twelve hours less ten seconds since level 25: the window opens on a pack that is about to end,
  // and closes with it.
  await game.leap(6 * HOUR - 10_000);
  await game.open('ActDJLB2Layer');
  await game.seeNoMore('ActDJLB2Layer');
  expect((await game.ask(ActPayLevelPackageInfoRequest)).plpackages.map(({ level }) => level)).toEqual([35]);

  // Now the pack of level 35 has had about thirteen hours, so it is over too.
  await game.leap(7 * HOUR);
  expect([getActState(ActType.TYPE_等级礼包限时), order(game, 93027)]).toEqual([false, Result.ActNoOpen]);
  // The kept pop-up's last countdown is long over.
  await reach(45);
  await game.pass(2000);
  expect(game.text(`${POPUP} lab_time`)).toMatch(/^11:59:5\d后礼包消失$/);
});

test('a hero’s stars lead through the pop-up to the growth packs, where a bought one stays listed', async () => {
  const game = await testGame('new');
  game.onServer(({ profile, roster }) => {
    profile.level = 15;
    roster.heroes[0]!.star = 8;
  });
  await game.tap(`${POPUP} btn_price`);
  const view = await game.view('ActYCLBLayer');
  // Read anew at each call: the old price, the price to pay and how many are left.
  const shown = () => [view.lab_base.text, game.text('ActYCLBLayer btn_buy'), view.lab_left.text];
  expect(shown()).toEqual(['150元', '30元', '1']);
  await game.tap('ActYCLBLayer list_type[1] img_frame');
  await purchase(game, 'ActYCLBLayer btn_buy');
  // The second pack is still the chosen one after the purchase, now with none left.
  expect([...shown(), view.btn_buy.disabled]).toEqual(['340元', '68元', '0', true]);
});

test('a second offer waits until the first and the packs that it led to are closed', async () => {
  const game = await testGame('new');
  game.onServer(({ profile, roster }) => {
    // A level and a star at once, so two offers are due.
    profile.level = 25;
    roster.heroes[0]!.star = 6;
  });
  const popup = await game.view(POPUP);
  await game.pass(4000);
  // The level pack comes first, and four seconds later the growth offer has not taken its place.
  expect(game.text(`${POPUP} btn_price`)).toBe('6元');
  popup.close();
  await game.tap(`${POPUP} btn_price`);
  const packs = await game.view('ActYCLBLayer');
  game.onServer(({ profile }) => (profile.level = 35));
  await game.pass(2000);
  // The growth packs are still open, so the offer for level 35 has to wait.
  expect(game.find(POPUP)).toBeUndefined();
  packs.close();
  await game.see(POPUP);
  expect(game.text(`${POPUP} btn_price`)).toBe('30元');
});

test('a pack that is bought stays the chosen one when those before it have ended', async () => {
  const game = await testGame('new');
  for (const level of [25, 35]) {
    game.onServer(({ profile }) => (profile.level = level));
    (await game.view(POPUP)).close();
    // Puts six hours between the two packs, so that the first ends well before the second.
    if (level === 25) await game.leap(6 * HOUR);
  }
  // Index 1 is the pack of level 35.
  await game.open('ActDJLB2Layer', 1);
  await game.leap(7 * HOUR);
  await purchase(game, 'ActDJLB2Layer btn_buy');
  await game.settle();
  const { tabs, btn_buy } = await game.view('ActDJLB2Layer');
  // After thirteen hours the first pack has left the list, so the chosen one has moved from 1 to
  // 0.
  expect([tabs.selectIndex, btn_buy.disabled]).toEqual([0, true]);
});

test('a lack of gold leads to its pack in the hub, and the offer goes when that is sold out', async () => {
  const game = await testGame('middle');
  const lack = { acttype: ActType.TYPE_材料特惠, item: { type: RewardType.TYPE_GOLD, id: -1 } };
  const popup = await game.open(POPUP, lack);
  expect(popup.list_reward.array).toContainEqual(expect.objectContaining({ type: RewardType.TYPE_GOLD }));
  await game.tap(`${POPUP} btn_price`);
  await game.view('ActionDataDiscountLayer');
  await game.seeNoMore(POPUP);
  // Opened once more, since the button has led away from the first one.
  await game.open(POPUP, lack);
  // The condition does the work: each pass buys one pack, and the loop ends at the first refusal.
  while (order(game, 93040) === Result.Success);
  await game.until(() => !dialogs.open().includes(popup));
});

test('the pop-up closes when it has nothing to offer, or is refused', async () => {
  const game = await testGame('middle');
  const { ui } = ServiceHub;
  // Longer than the twelve hours of a level pack, so one unlocked before has ended.
  await game.leap(13 * HOUR);
  await game.gm('activity_123_0');
  for (const acttype of [ActType.TYPE_等级礼包限时, ActType.TYPE_养成礼包, ActType.TYPE_材料特惠]) {
    // Called without waiting for the view, since the pop-up is expected to close by itself.
    ui.showView(POPUP, { acttype });
    await game.pass(1000);
    expect(dialogs.top()).toBeUndefined();
  }
});

test.each([
  [101, 3],
  [102, 5],
])('the pack %i plays its battle, and gives just what its window shows', async (id, rewards) => {
  const game = await testGame('middle');
  const view = await game.open('ActGYXSLayer', [id]);
  // The list is as wide as its rewards, 330 for three and 550 for five. Six would make 550 as
  // well, so the length is checked below.
  expect(view.list_reward.width).toBe(rewards * 110);
  await game.tap('ActGYXSLayer btn_look');
  await game.view('ActFightLayer');
  // The battle plays to its end and closes its own window, so it gets up to a minute.
  await game.seeNoMore('ActFightLayer', 60_000);

  const shown = [...view.list_cjsc.array!, ...view.list_reward.array!] as ItemRecord[];
  // Asks the server what the player owns of each reward shown. Each is counted by itself, so the
  // same thing must not be shown twice.
  const counts = () =>
    game.onServer((player) => shown.map((one) => owned(player, one.type as never, one.dataId ?? one.id!)));
  const before = counts();
  await purchase(game, 'ActGYXSLayer btn_buy');
  // Two more than the pack holds, for the activation rewards.
  expect(shown).toHaveLength(rewards + 2);
  // What was gained must equal what was shown, one by one and in the same order.
  expect(counts().map((count, i) => count - before[i]!)).toEqual(shown.map((one) => one.number ?? one.count));
  expect([game.text('ActGYXSLayer btn_buy'), view.btn_buy.disabled, view.ui_effect2.visible]).toEqual([
    '已购买',
    true,
    false,
  ]);
});
