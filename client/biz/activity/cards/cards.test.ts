/*
 * Plays the card events from the player's side: drawing with a favourite hero, wishing with
 * lanterns, buying up to a limit and following links into an event. Layers are tapped by their
 * paths, while `onServer` reads or changes the player's goods where the truth lies. Which event
 * runs depends on the days since the game began, so a test leaps to the right day before it opens
 * a host.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../../content/tables/goods/itemIds';
import { item } from '../../../../content/tables/values';
import { FlipTab, GhostTab, WeeklyTab } from '../../../../protocol/enums/cardEvents';
import { RewardType } from '../../../../protocol/enums/reward';
import { ActWeeklyCardWishSelectRequest } from '../../../../protocol/messages';
import { DAY } from '../../../../server/game/time/periods';
import { owned, pay } from '../../../../server/rules/goods/goods';
import { mailboxOf } from '../../../../server/rules/social/letters';
import { testGame } from '../../../../tests/testGame';
import { purchase } from '../../../../tests/testPurchase';
import type { Button } from '../../../engine/controls/button';
import type { RichText } from '../../../engine/text/richText';
import { LinkGo } from '../../../ui/helper/LinkGo';

// Both events go through one scenario, and even share the preview and choice pop-ups; only the
// host, the starting day, the charm and the second hero in the list differ.
test.for([
  {
    host: 'Act_FPMainLayer',
    day: 0,
    tab: FlipTab.GACHA,
    page: 'Act_FPLuckDrawLayer',
    shop: 'Act_FPShopLayer',
    charm: Item.destinyCharm,
    hero: '六耳猕猴',
  },
  {
    host: 'Act_ZKMainLayer',
    day: 14,
    tab: WeeklyTab.GACHA,
    page: 'Act_ZKLuckDrawLayer',
    shop: 'Act_ZKShopLayer',
    charm: Item.prayerCharm,
    hero: '白泽',
  },
] as const)(
  '$page takes a favourite, then the last charm, then diamonds',
  async ({ host, day, tab, page, shop, charm, hero }) => {
    const game = await testGame('middle');
    if (day > 0) await game.leap(day * DAY);
    // Takes all charms but one: of 5 owned, 4 are paid away. The first summon then uses the last
    // charm and the next must cost diamonds.
    game.onServer((player) => pay(player, [item(charm, owned(player, RewardType.TYPE_ITEM, charm) - 1)]));
    const diamonds = () => game.onServer((player) => owned(player, RewardType.TYPE_DIAMOND, -1));
    // In order: charms in hand, price of one summon, price of ten.
    const prices = () =>
      ['lab_value', 'btn_summon1 lab_num', 'btn_summon10 lab_num'].map((path) => game.text(`${page} ${path}`));
    const before = diamonds();
    await game.open(host, [tab]);
    // Without a favourite the tap only brings a toast, and the prices stay in charms.
    await game.tap(`${page} btn_summon1`);
    expect(game.toasts).toContain('请先选择一个心仪英雄！');
    expect(prices()).toEqual(['1', '1', '10']);

    // The choice is made from the preview: both that and the page below follow.
    await game.tap(`${page} btn_lookreward`);
    await game.tap('Act_ZKRewardPreviewLayer img_add');
    await game.tap('Act_ZKSettingLayer list_array[1] img_bg');
    await game.tap('Act_ZKSettingLayer btn_ok');
    await game.see('Act_ZKRewardPreviewLayer img_bigreward');
    await game.tap('Act_ZKRewardPreviewLayer close');
    expect(game.text(`${page} lab_name`)).toBe(hero);

    await game.tap(`${page} btn_summon1`);
    await game.closeRewards();
    // The single summon took the charm and no diamonds. With none left, both buttons change to
    // diamond prices.
    expect([prices(), diamonds()]).toEqual([['0', '220', '2000'], before]);
    await game.tap(`${page} btn_summon10`);
    await game.closeRewards();
    expect(diamonds()).toBe(before - 2000);
    // Eleven summons are made by now, 1 + 10, and the tip counts 39 more, which makes 50.
    expect(game.find<RichText>(`${page} html_tip2`)?.innerHTML).toContain('>39<');

    await game.tap(`${page} btn_lookreward`);
    await game.see('Act_ZKRewardPreviewLayer img_bigreward');
    expect(game.text('Act_ZKRewardPreviewLayer list_reward[0] lab_rate')).toBe('4%');
    await game.tap('Act_ZKRewardPreviewLayer close');

    await game.tap(`${page} btn_add`);
    await game.see(`${shop} list_array[0]`);
    // The plus button changes the tab, so the shop takes the place of the draw page.
    expect(game.find(page)).toBeUndefined();
  },
);

test('three lanterns make a wish, and that of the last day comes after the event', async () => {
  const WISH = 'Act_ZKWishLayer';
  const game = await testGame('middle');
  await game.leap(20 * DAY);
  await game.open('Act_ZKMainLayer', [WeeklyTab.WISH]);
  // One tap after the other, since the order of lighting is the order in which the ids are sent.
  const light = async (...lanterns: number[]) => {
    for (const number of lanterns) await game.tap(`${WISH} img_gift${number}`);
  };
  const lit = () => [1, 2, 3, 4, 5, 6, 7, 8].filter((number) => game.find(`${WISH} img_gift${number} img_light`));
  const dot = `Act_ZKMainLayer list_type[${WeeklyTab.WISH}] img_red`;
  await game.see(dot);

  // Lanterns 4 and 2 light up, while 5 and 7 are locked and give the first two toasts. Two are too
  // few for a wish, which gives the third. Then 1 is lit as the third lantern, and 3 is refused as
  // a fourth.
  await light(4, 2, 5, 7);
  await game.tap(`${WISH} btn_wish`);
  await light(1, 3);
  expect(game.toasts.slice(-4)).toEqual([
    '日常任务活跃值达到40解锁',
    '活动期间进行任意充值可解锁',
    '最少选择3个道具才能进行许愿',
    '最多只能选择3个道具进行许愿',
  ]);
  // A tap on a lit lantern puts it out: 2 leaves, 3 takes its place, and 4, 1, 3 are sent.
  await light(2, 3);
  await game.tap(`${WISH} btn_wish`);
  await game.seeNoMore(dot);
  await game.until(() => game.find<Button>(`${WISH} btn_wish`)?.disabled);
  expect(game.sent(ActWeeklyCardWishSelectRequest)).toMatchObject([{ selectids: [4, 1, 3] }]);
  expect(lit()).toEqual([1, 3, 4]);

  await game.restartServer(3 * DAY);
  // The second restart must not deliver the wish again: one letter with three goods is expected.
  await game.restartServer();
  const letters = game.onServer((player) => mailboxOf(player).letters.filter(({ title }) => title === '心愿达成'));
  expect(letters.map(({ goods }) => goods.length)).toEqual([3]);
});

test('a shop sells up to the limit', async () => {
  const ROW = 'Act_FPShopLayer list_array[0]';
  const game = await testGame('middle');
  await game.open('Act_FPMainLayer', [FlipTab.SHOP]);
  for (let times = 0; times < 3; times++) await purchase(game, `${ROW} btn_buy`);
  await game.until(() => game.text(`${ROW} lab_limit`) === '剩余:0');
  expect(game.find<Button>(`${ROW} btn_buy`)?.disabled).toBe(true);
});

test('the way to an item leads into its event only while that runs', async () => {
  const game = await testGame('middle');
  const go = (linktype: string, tab: number) => LinkGo({ linktype, linkref: [tab, -1, -1] });
  // This event is not running on the first day, so the link ends in a toast and opens nothing.
  go('Act_SMKCMainLayer', GhostTab.SHOP);
  await game.until(() => game.toasts.includes('活动已关闭'));
  expect(game.find('Act_SMKCMainLayer')).toBeUndefined();

  go('Act_FPMainLayer', FlipTab.WISH);
  await game.see('Act_FPWishLayer');
  // The host is open already; the second link must change its tab and not put another host on top.
  go('Act_FPMainLayer', FlipTab.SHOP);
  await game.see('Act_FPShopLayer');
  expect(game.findAll('Act_FPMainLayer')).toHaveLength(1);
});
