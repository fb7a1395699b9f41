/*
 * Plays the bag and its pop-ups through a test game with a server behind it. Most tests give the
 * player a known set of goods, tap their way from the main menu, and compare what the views show
 * with what the server holds or was sent. The order of the taps matters, since later steps build
 * on the goods and the open views that earlier ones left.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../../../content/tables/goods/itemIds';
import { equipment } from '../../../../../content/tables/hero/equipment';
import { BagType } from '../../../../../protocol/enums/item';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  EquipSellRequest,
  EquipSellResponse,
  ItemUseRequest,
  SoulRecoinSaveResponse,
  type SoulRecord,
  SoulResolveRequest,
} from '../../../../../protocol/messages';
import { testGame } from '../../../../../tests/testGame';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { dialogs } from '../../../../engine/dialogs/dialogs';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';

const { TYPE_EQUIP, TYPE_ITEM, TYPE_碎片, TYPE_GOLD } = RewardType;
const SWORD = 13104;
/** Of Guan Yu, of whom 50 make one. */
const SHARD = 2140105;
/**
 * Has more than one page of choices, which the test of the tick needs.
 */
const CHOICE_PACK = 2201;

/** The bag of a player who owns just this, opened from the menu. */
async function bagWith(type: RewardType, goods: Record<number, number>, tab: BagType) {
  // Only the goods of the given type are replaced; the account keeps its others, so tests that
  // count those compare with a number taken before.
  const game = await testGame('middle');
  game.onServer(({ bag }) => {
    bag[type] = goods;
  });
  // Lets the change reach the client before the bag reads it.
  await game.settle();
  await game.tap('MainMenuLayer btn_bag');
  await game.tap(`BagLayer list_type[${tab}]`);
  // A kind of goods that has run out counts as 0.
  const owned = (kind: RewardType, id: number) => game.onServer(({ bag }) => bag[kind]?.[id] ?? 0);
  return { game, owned, bag: await game.view('BagLayer') };
}

test('pale places fill the sheet from the moment that the bag opens', async () => {
  const game = await testGame('middle');
  await game.tap('MainMenuLayer btn_bag');
  // Six rows of five. This needs a first tab with some things on it but fewer than 30, as other
  // numbers draw no places.
  expect((await game.view('BagLayer')).list_places.array).toHaveLength(30);
});

test('equipment is sold by a count between one and all, and leaves the bag with its last piece', async () => {
  const { game, owned, bag } = await bagWith(TYPE_EQUIP, { [SWORD]: 5 }, BagType.TYPE_EQUIP);
  const gold = () => game.onServer(({ purse }) => purse[TYPE_GOLD]!);
  const before = gold();
  await game.tap('BagLayer list_normal[0] img_bg');
  await game.tap('EquipInfoLayer btn_left');
  // The count starts at 1, so minus must leave it there.
  await game.tap('EquipSellLayer btn_minus');
  const { input_num, lab_price } = await game.view('EquipSellLayer');
  expect(input_num.text).toBe('1');
  const enter = (text: string) => {
    input_num.text = text;
    input_num.event('blur');
    return input_num.text;
  };
  // With 5 pieces, 0 rises to 1, 99 falls to 5, 3 stays, and a word empties the field.
  expect(['0', '99', '3', '几'].map(enter)).toEqual(['1', '5', '3', '']);
  await game.tap('EquipSellLayer btn_sell');
  // The field was left empty, so the button must not have sent anything.
  expect(game.sent(EquipSellRequest)).toEqual([]);

  enter('5');
  // Plus at the upper end has to stay at 5, which the price for 5 pieces shows.
  await game.tap('EquipSellLayer btn_add');
  const price = 5 * equipment.find(SWORD)!.sellgold;
  expect(lab_price.text).toBe(`${price}`);
  await game.tap('EquipSellLayer btn_sell');
  await game.see('RewardLayer');
  expect([gold() - before, owned(TYPE_EQUIP, SWORD), bag.list_normal.array]).toEqual([price, 0, []]);
});

test('the server buys only whole counts of what is owned', async () => {
  const { game, owned } = await bagWith(TYPE_EQUIP, { [SWORD]: 5 }, BagType.TYPE_EQUIP);
  // A copy, or a later change would alter both sides of the comparison.
  const purse = game.onServer((player) => ({ ...player.purse }));
  // None, less than none, one more than owned, and a piece that the player does not have.
  for (const [dataId, num] of [
    [SWORD, 0],
    [SWORD, -2],
    [SWORD, 6],
    [7, 1],
  ] as const) {
    // Sent past the view, which would never let such counts through.
    ServiceHub.net.sendMsg({ req: EquipSellRequest, dataId, num });
    await game.settle();
  }
  // Four answers must come, none of them with a result of 0; the goods and the purse stay as they
  // were.
  expect(game.received(EquipSellResponse).map(({ result }) => result?.number !== 0)).toEqual([true, true, true, true]);
  expect([owned(TYPE_EQUIP, SWORD), game.onServer((player) => ({ ...player.purse }))]).toEqual([5, purse]);
});

// Of 157 shards, 3 heroes could be made. Minus lowers that to 2, which leaves 57; the next is made
// without asking and leaves 7; the third try finds too few. That makes 3 heroes and 157 - 150 = 7
// shards.
test('shards make several heroes by a count, one at once, and then tell where to get more', async () => {
  const { game, owned, bag } = await bagWith(TYPE_碎片, { [SHARD]: 157 }, BagType.TYPE_JIANGHUN);
  const heroes = () => game.onServer(({ roster }) => roster.heroes.length);
  const isTabRed = () => bag.list_type.tab(BagType.TYPE_JIANGHUN)!.find('img_red')!.visible;
  // Starts from the bag each time, as making a hero closes the shard view.
  const compound = async () => {
    await game.tap('BagLayer list_special[0]');
    await game.tap('JiangHunMixLayer btn_mix');
  };
  const before = heroes();
  await compound();
  await game.tap('ItemUseLayer btn_minus');
  await game.tap('ItemUseLayer btn_ok');
  await game.tap('RewardLayer img_click');
  expect([game.text('BagLayer list_special[0] lab_count'), isTabRed()]).toEqual(['57/50', true]);

  await compound();
  await game.tap('RewardLayer img_click');
  expect([game.text('BagLayer list_special[0] lab_count'), isTabRed()]).toEqual(['7/50', false]);

  await compound();
  expect(dialogs.top()?.name).toBe('TipGoLayer');
  expect([heroes() - before, owned(TYPE_碎片, SHARD)]).toEqual([3, 7]);
});

test('the shard view sets its buttons at each opening, and lies above the reward that it tells of', async () => {
  const game = await testGame('new');
  // A shard, whether buttons are wanted, and the buttons that must show. The first gives its id as
  // dataId, and the third has no certain result and so no preview.
  const cases = [
    [{ type: TYPE_碎片, dataId: SHARD }, false, []],
    [{ type: TYPE_碎片, id: SHARD }, true, ['btn_source', 'btn_mix']],
    [{ type: TYPE_碎片, id: 8013 }, true, ['btn_mix']],
    [{ type: RewardType.TYPE_神器碎片, id: 1 }, true, ['btn_use']],
  ] as const;
  // The same view is opened again and again, so anything left over from the case before would
  // show.
  for (const [shard, withButtons, shown] of cases) {
    await game.open('JiangHunMixLayer', [shard, withButtons]);
    const view = await game.view('JiangHunMixLayer');
    expect((['btn_source', 'btn_mix', 'btn_use'] as const).filter((name) => view[name].visible)).toEqual(shown);
    expect(view.box_preview.visible).toBe(shard !== cases[2][0]);
    if (view.btn_use.visible) await game.tap('JiangHunMixLayer btn_use');
    view.close();
  }
  // A new player has not passed the task, so the use button answers with a toast.
  expect(game.toasts).toContain('神器任务未完成');

  // The reward opens first, and the shard's view must still come out on top.
  showRewardLayer([cases[1][0]]);
  ServiceHub.ui.showItemInfo(cases[1][0]);
  expect(dialogs.top()?.name).toBe('JiangHunMixLayer');
});

test('an optional pack gives the one thing that is ticked, and another page drops the tick', async () => {
  const { game, owned, bag } = await bagWith(TYPE_ITEM, { [CHOICE_PACK]: 1 }, BagType.TYPE_ITEM);
  // The player may own some of these shards already, so only the difference counts.
  const before = owned(TYPE_碎片, 2240205);
  const isTabRed = () => bag.list_type.tab(BagType.TYPE_ITEM)!.find('img_red')!.visible;
  // The dot shows both on the tab and on the pack's own cell.
  expect([isTabRed(), bag.list_normal.cell(0)?.find('img_bg')?.find('img_red')?.visible]).toEqual([true, true]);
  await game.tap('BagLayer list_normal[0] img_bg');
  await game.tap('ZXLBInfoLayer btn_use');
  // Ticks on the first page and confirms on the second, then ticks a row twice and confirms again.
  // Neither may send a request.
  await game.tap('ZXLBSelectLayer list_array[0] chk_select');
  await game.tap('ZXLBSelectLayer list_type[1] img_tab');
  await game.tap('ZXLBSelectLayer btn_ok');
  await game.tap('ZXLBSelectLayer list_array[1] chk_select');
  await game.tap('ZXLBSelectLayer list_array[1] chk_select');
  await game.tap('ZXLBSelectLayer btn_ok');
  expect(game.sent(ItemUseRequest)).toEqual([]);

  await game.tap('ZXLBSelectLayer list_array[1] chk_select');
  await game.tap('ZXLBSelectLayer btn_ok');
  await game.see('RewardLayer');
  await game.seeNoMore('ZXLBSelectLayer');
  // The pack is gone, its 10 shards are there, and the dot on the tab has gone out.
  expect([owned(TYPE_碎片, 2240205) - before, bag.list_normal.array, isTabRed()]).toEqual([10, [], false]);
});

test('jades stand by rank, and one that is resolved leaves the bag', async () => {
  const { game, bag } = await bagWith(TYPE_ITEM, {}, BagType.TYPE_HUNYU);
  // Reads the list anew at each call, so it shows the bag before and after the jade is resolved.
  const jades = (): SoulRecord[] => bag.list_normal.array!.map(({ info }) => info);
  const [best, ...others] = jades();
  const ranks = jades().map(({ dataId }) => CfgUtil.getJsonDataById(Res.Json.JSON_SoulData, 'id', dataId)!.rank);
  // The ranks are compared with a sorted copy, highest first; sorting in place would compare the
  // list with itself.
  expect(ranks).toEqual(ranks.toSorted((a, b) => b - a));
  await game.tap('BagLayer list_normal[0] img_bg');
  await game.tap('HunYuInfoLayer btn_del');
  await game.tap('PromptBoardLayer btn_ok');
  await game.tap('RewardLayer img_click');
  // The request names the first jade, and the others keep their order.
  expect([game.sent(SoulResolveRequest)[0]?.code, jades()]).toEqual([best!.code, others]);

  await game.tap('BagLayer btn_close');
  await game.see('MainCityView');
});

test('a recast that is saved shows in the bag', async () => {
  const { game, bag } = await bagWith(TYPE_ITEM, { [Item.dew]: 5 }, BagType.TYPE_HUNYU);
  // The jade is followed by its place, the last in the order of rank, where it has to be found
  // again after the recast.
  const last = bag.list_normal.array!.length - 1;
  const jade = (): SoulRecord => bag.list_normal.array![last].info;
  const before = jade();
  await game.tap(`BagLayer list_normal[${last}] img_bg`);
  for (const step of ['HunYuInfoLayer btn_chongzhu', 'HunYuCZLayer btn_recast', 'HunYuCZLayer btn_save'])
    await game.tap(step);
  // Compares the objects themselves: the bag must hold a new record, and the next line checks that
  // it is the one the server saved.
  expect(jade()).not.toBe(before);
  expect(jade()).toEqual(game.received(SoulRecoinSaveResponse)[0]!.soul);
});
