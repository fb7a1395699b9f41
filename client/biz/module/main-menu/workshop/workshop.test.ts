/*
 * Plays the workshop through its views and checks both what they show and what the server then
 * holds. Two helpers first put a known stock on the server and then open the view, so the expected
 * numbers follow from the arguments of each test. `forgeWith` serves the equipment tests and
 * `furnaceWith` the soul jade ones. The steps within a test build on each other, so moving a tap
 * changes the numbers after it.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../../../content/tables/goods/itemIds';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { RewardType } from '../../../../../protocol/enums/reward';
import { EquipementFusionOneButtonCheckResponse, SoulRecord } from '../../../../../protocol/messages';
import { addSoul } from '../../../../../server/rules/hero/souls';
import { testGame } from '../../../../../tests/testGame';
import { HunYuInfoType } from '../../../../core/enums/popups';
import { GongFangTab } from '../../../../core/enums/tabs';
import { getIsRed } from '../../../../core/general/redPoints';
import { UIHelper } from '../../../../ui/helper/UIHelper';

const { TYPE_EQUIP, TYPE_GOLD, TYPE_ITEM } = RewardType;

/**
 * Replaces the whole equipment bag, keyed by piece id with its count, and sets the gold before the
 * layer opens.
 */
async function forgeWith(pieces: Record<number, number>, gold: number) {
  const game = await testGame('middle');
  game.onServer(({ bag, purse }) => {
    bag[TYPE_EQUIP] = pieces;
    purse[TYPE_GOLD] = gold;
  });
  await game.open('GongFangLayer');
  await game.settle();
  return game;
}

/**
 * Needs at least one kind, because the first one also fills the record that the info layer is
 * opened with.
 */
async function furnaceWith(...kinds: number[]) {
  const game = await testGame('rich');
  game.onServer((player) => {
    // The account's own jades are dropped, so that list rows and the final `kinds` depend on the
    // arguments alone.
    player.roster.souls = [];
    player.bag[TYPE_ITEM] = { [Item.soulCharm]: 100, [Item.soulCrystal]: 300 };
    for (const kind of kinds) addSoul(player, kind);
  });
  // Reaches the furnace by the button of the jade's info layer, which tests that way in as well.
  await game.open('HunYuInfoLayer', [HunYuInfoType.BAG, SoulRecord.of({ dataId: kinds[0]! })]);
  await game.tap('HunYuInfoLayer btn_mix');
  // `kinds` reads the server anew at each call, in roster order.
  return Object.assign(game, { kinds: () => game.onServer(({ roster }) => roster.souls.map(({ dataId }) => dataId)) });
}

test('the forge offers what the material allows, and fuses the chosen number', async () => {
  const game = await forgeWith({ 11100: 7, 11101: 5000, 21100: 2 }, 2000);
  const view = await game.view('GongFangLayer');
  // A function, because the same four values are read again after each step.
  const row = () => [view.lab_progress.text, view.lab_number.text, view.btn_minus.disabled, view.btn_add.disabled];
  // Seven pieces at three a fusion allow two. The count starts at that maximum, so adding is
  // disabled.
  expect(row()).toEqual(['7/3', '2', false, true]);
  // The second position has two pieces, one short of a fusion, and so no red point.
  expect([0, 1].map((tab) => view.tab_position.tab(tab)!.find('img_red')!.visible)).toEqual([true, false]);
  // Two fusions at 1000 cost exactly the 2000 held, and the label is not white then; at one fusion
  // it is.
  const allHeHas = view.lab_gold.color;
  await game.tap('GongFangLayer btn_minus');
  expect([allHeHas === '#ffffff', view.lab_gold.color]).toEqual([false, '#ffffff']);
  await game.tap('GongFangLayer btn_mix');
  await game.tap('RewardLayer img_click');
  // One fusion took three pieces and 1000 gold, and added one to the 5000 of the next kind.
  expect(game.onServer(({ bag, purse }) => [bag[TYPE_EQUIP], purse[TYPE_GOLD]])).toEqual([
    { 11100: 4, 11101: 5001, 21100: 2 },
    1000,
  ]);
  expect(row()).toEqual(['4/3', '1', false, true]);

  await game.tap('GongFangLayer list_chain[1] img_bg');
  // 5001 pieces would make 1667 fusions, but the view stops at 1000 and shows the 3000 pieces they
  // need. The 1000 gold left does not lower the number.
  expect(row()).toEqual(['3000/3', '1000', false, true]);
  await game.tap('GongFangLayer tab_position[1]');
  expect(row()).toEqual(['2/3', '0', true, true]);
  await game.tap('GongFangLayer btn_mix');
  expect(game.toasts).toContain('合成数量不能为0');
});

// The whole chain is planned at once: 28 pieces give nine of 11101 for 9000, and two fusions of
// those cost 3600 more. A third would need 1800, with 400 left.
test('one key makes what its preview shows, as far as the gold goes, and the red point goes out', async () => {
  // Nine fusions and then two of three: the gold does not reach the third.
  const game = await forgeWith({ 11100: 28 }, 13_000);
  expect(getIsRed(RedPointId.工坊_装备切页)).toBe(true);
  await game.tap('GongFangLayer btn_autoMix');
  const { list_made, html_question } = await game.view('EquipAutoMixLayer');
  expect(html_question.innerHTML).toContain('12600');
  // These are net results: nine of 11101 are made, but six go into the two of 12102.
  const planned = [
    { id: 11101, num: 3 },
    { id: 12102, num: 2 },
  ];
  expect(list_made.array).toMatchObject(planned);
  await game.tap('EquipAutoMixLayer btn_ok');
  await game.seeNoMore('EquipAutoMixLayer');
  expect((await game.view('RewardLayer')).list_array.array).toMatchObject(planned);
  expect(game.onServer(({ bag, purse }) => [bag[TYPE_EQUIP], purse[TYPE_GOLD]])).toEqual([
    { 11100: 1, 11101: 3, 12102: 2 },
    400,
  ]);
  // Three of 11101 are still enough material, so it is the 400 gold that puts the point out.
  expect(getIsRed(RedPointId.工坊_装备切页)).toBe(false);

  await game.tap('RewardLayer img_click');
  await game.tap('GongFangLayer tab_position[2]');
  await game.tap('GongFangLayer btn_autoMix');
  await game.tap('EquipAutoMixLayer btn_ok');
  // Counts the replies of both rounds together. With nothing to fuse, confirming gives a tip and
  // the dialog stays open, whereas it closed after the first round.
  expect(game.received(EquipementFusionOneButtonCheckResponse)).toHaveLength(2);
  expect(game.toasts).toContain('没有可合成的装备');
  await game.see('EquipAutoMixLayer');
});

test('the furnace stays shut until its level', async () => {
  const game = await testGame('new');
  await game.gm('levelUp_10');
  UIHelper.LinkGo({ linktype: 'GongFangLayer', linkref: [0] });
  await game.see('GongFangLayer');
  // Selects the tab on the view itself. The refusal must bring up a prompt and also leave the
  // equipment tab showing.
  (await game.view('GongFangLayer')).SelectTab(GongFangTab.SOUL_JADE);
  await game.see('PromptBoardLayer');
  const { box_equip, box_soul } = await game.view('GongFangLayer');
  expect([box_equip.visible, box_soul.visible]).toEqual([true, false]);
});

test('jades are picked by hand or by one key, and compounded', async () => {
  const game = await furnaceWith(103, 101, 102, 102, 102, 102, 102, 103);
  const { lab_rate, lab_need, lab_cost, item_target } = await game.view('GongFangLayer');
  const tick = (index: number) => game.tap(`HunYuSelectLayer list_jade[${index}] img_check`);
  await game.tap('GongFangLayer btn_compound');
  await game.tap('GongFangLayer btn_refine');
  await game.tap('GongFangLayer item1');
  await game.tap('HunYuSelectLayer list_jade[0] img_bg');
  await game.tap('HunYuInfoLayer close');
  // Rows 1 to 3 are of one kind and go in, row 0 is of another and is refused, and the second tap
  // on row 1 takes it out. Two jades remain, which gives the 20%.
  for (const index of [1, 2, 3, 0, 1]) await tick(index);
  // Closed without the confirm button on purpose: the choice must hold all the same.
  await game.tap('HunYuSelectLayer close');
  expect(game.toasts).toEqual(['尚未选择合成材料', '合成顶级魂玉才能开启精炼', '不能选择不同种类的魂玉']);
  expect([lab_rate.text, lab_cost.text, lab_need.visible]).toEqual(['成功率:20%', '100000', false]);

  // One fewer than the full five makes the fill take four, for 70%; `btn_more` then brings back
  // the fifth.
  await game.tap('GongFangLayer btn_fewer');
  await game.tap('GongFangLayer btn_fill');
  expect(lab_rate.text).toBe('成功率:70%');
  await game.tap('GongFangLayer btn_more');
  await game.tap('GongFangLayer btn_fill');
  await game.tap('GongFangLayer btn_compound');
  expect(game.text('RewardLayer lab_name')).toBe('精致魂玉');
  await game.tap('RewardLayer img_click');
  // The five of 102 are gone and one 103 has joined at the end.
  expect(game.kinds()).toEqual([103, 101, 103, 103]);
  expect([lab_need.visible, item_target.visible]).toEqual([true, false]);
  // There is a single 101, below the two that compounding needs, so the fill passes on to the
  // three of 103.
  await game.tap('GongFangLayer btn_fill');
  expect([lab_rate.text, lab_cost.text]).toEqual(['成功率:40%', '500000']);
});

test('the highest jade is refined, one at a time', async () => {
  const game = await furnaceWith(105, 105);
  // Goes as far as ticking the first jade and leaves the picker open, so that the caller decides
  // what comes next.
  const refine = async () => {
    await game.tap('GongFangLayer btn_refine');
    await game.tap('HunYuRefineLayer item_base');
    await game.tap('HunYuSelectLayer list_jade[0] img_check');
  };
  await refine();
  // Refining has one place, so a second jade is refused and the first stays chosen.
  await game.tap('HunYuSelectLayer list_jade[1] img_check');
  await game.tap('HunYuSelectLayer btn_ok');
  expect(game.text('HunYuRefineLayer lab_base')).toBe('浑然魂玉');
  await game.tap('HunYuRefineLayer btn_refine');
  await game.seeNoMore('HunYuRefineLayer');
  expect(game.toasts).toEqual(['不能选择更多个魂玉', '精炼成功']);

  await refine();
  // The refined jade is now a 106 and is no longer offered.
  expect((await game.view('HunYuSelectLayer')).list_jade.array).toHaveLength(1);
  await game.tap('HunYuSelectLayer btn_ok');
  await game.tap('HunYuRefineLayer btn_refine');
  expect((await game.view('HunYuRefineLayer')).isOpend).toBe(true);
  // The second attempt left the layer open and the remaining 105 as it was.
  expect(game.kinds()).toEqual([106, 105]);
});

test('a recast of a worn jade waits, also through a closed view, until it is saved', async () => {
  const game = await testGame('rich');
  // A deep copy, so that later changes on the server cannot alter a snapshot already taken.
  const worn = () => game.onServer(({ roster }) => structuredClone({ ...roster.heroes[0]!.souls[0]! }));
  const hero = game.onServer((player) => {
    const [first] = player.roster.heroes;
    player.bag[TYPE_ITEM] = { [Item.dew]: 130 };
    addSoul(player, 103);
    // `addSoul` puts the jade into the roster; popping it moves it to the hero, so that it is worn
    // and not held twice.
    first!.souls[0] = player.roster.souls.pop()!;
    return { code: first!.code };
  });
  const before = worn();
  const open = async () => {
    await game.open('HunYuInfoLayer', [HunYuInfoType.SLOT, SoulRecord.of(before), 0, hero]);
    await game.tap('HunYuInfoLayer btn_chongzhu');
    return game.view('HunYuCZLayer');
  };
  const fresh = await open();
  expect([fresh.btn_save.visible, fresh.box_random.visible, fresh.lab_cost1.text]).toEqual([false, true, '130/120']);
  expect(game.find('HunYuCZLayer list_skillNew[0] lab_random')?.visible).toBe(true);
  await game.tap('HunYuCZLayer btn_recast');
  expect(fresh.lab_cost1.text).toBe('10/120');
  // The recast result lies beside the worn jade under `pending`; its own values must still match
  // `before`.
  const { pending } = worn();
  expect(worn()).toMatchObject(before);
  await game.tap('HunYuCZLayer close');

  const again = await open();
  // The reopened view must offer the same roll, not a new one.
  expect(again.list_skillNew.array).toEqual(pending!.skill);
  await game.tap('HunYuCZLayer btn_save');
  // Saving lays the pending values over the old ones and leaves no `pending` behind.
  expect(worn()).toEqual({ ...before, ...pending });
  expect([again.btn_save.visible, again.list_skillNow.array]).toEqual([false, pending!.skill]);
  expect(game.toasts).toEqual(['重铸成功', '保存成功']);
});

test('the furnace leads to the skills that jades roll, and to its rules', async () => {
  const game = await testGame('rich');
  // The argument opens the layer on the furnace tab.
  await game.open('GongFangLayer', [1]);
  await game.tap('GongFangLayer btn_skill');
  await game.tap('BingFaLookLayer close');
  await game.tap('GongFangLayer btn_info');
  await game.see('DescribeInfoLayer');
});
