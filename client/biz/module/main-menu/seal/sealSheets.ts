/*
 * Fills the parts of the seal page: the totals, the level sheet, the stage sheet or the sheet of a
 * locked seal. The functions keep nothing between calls; they take rows and values from the seal
 * rules and write them to the page's nodes, so the view calls them again after each change. Which
 * sheet is visible is the view's choice, while the buttons and the labels for the top are switched
 * here.
 */
import { RewardType } from '../../../../../protocol/enums/reward';
import type { JadeSealRecord } from '../../../../../protocol/messages';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { List } from '../../../../engine/controls/list';
import type { Picture } from '../../../../engine/nodes/picture';
import { showCost } from '../../../../ui/parts/goods/showCost';
import { BAD, BROWN, GOOD } from '../../../../ui/parts/Words';
import { type Attribute, type AttributeCell, showAttribute } from '../../../../ui/popups/showAttribute';
import { displayComponents } from '../../../../ui/reward/displayComponents';
import { Kit } from '../../../../ui/tables/Kit';
import { levelAttributes, levelRowOf, sealRow, stageRowOf } from './sealRules';
import type { UI_yuxi } from './YuXiLayer.page';

type Page = InstanceType<typeof UI_yuxi>;

const EMPTY: Attribute = { type: 0, count: 0 };
/** The shard of any five-star hero of the camp stands for the sacrifice. */
const placeholderOf = (camp: number) => ({ type: RewardType.TYPE_碎片, id: 8000 + 2 * camp });

/**
 * The renderer is set before the values, so that the cells are drawn with it.
 */
function showList(list: List<AttributeCell>, values: readonly Attribute[]): void {
  list.onRender(list, (cell) => showAttribute(cell, cell.dataSource)).array = values;
}

/** All that the seal gives. */
export function showTotals(page: Page, seal: JadeSealRecord): void {
  page.lab_title.text = UIText.TEXT_CAMPS[seal.camp] + UIText.TEXT_YUXI_INFO1;
  page.lab_level.text = `${UIText.TEXT_YUXI_INFO0}Lv.${seal.level}`;
  // The two EMPTY entries take up a cell each between the values of the level and those of the
  // stage; with three level values, the stage's begin at index 5. A count of 0 hides what is in
  // the cell, and a later value above 0 shows it again.
  page.list_total.onRender(page, (cell) => {
    const value: Attribute = cell.dataSource;
    for (const node of cell.children) node.visible = value.count > 0;
    if (value.count > 0) showAttribute(cell, value);
  }).array = [...levelAttributes(seal), EMPTY, EMPTY, ...stageRowOf(seal).attributeValue];
}

export function showLevelSheet(page: Page, seal: JadeSealRecord): void {
  const { next, expup, itemValue } = levelRowOf(seal);
  // A `next` of -1 marks the top level. The button then gives way to the label, and the bar is
  // full without dividing by `expup`.
  const isTop = next === -1;
  showList(page.list_level, levelAttributes(seal));
  page.lab_lv.text = `Lv:${seal.level}`;
  page.lab_exp.text = isTop ? '0/0' : `${seal.exp}/${expup}`;
  page.prg_exp.value = isTop ? 1 : seal.exp / expup;
  page.btn_levelup.visible = !isTop;
  page.lab_levelmax.visible = isTop;
  // Both costs are drawn at the top level too, so that row needs two entries in `itemValue` like
  // the others.
  showCost(page.img_cost1, page.lab_cost1, itemValue[0]!);
  showCost(page.img_cost2, page.lab_cost2, itemValue[1]!);
}

export function showStageSheet(page: Page, seal: JadeSealRecord): void {
  const { attributeValue, condition, upgrade, itemValue } = stageRowOf(seal);
  // Compares the level of the seal, not that of the stage: at seal level 9 a condition of 10 is
  // not met, so the line is coloured BAD and the button hidden.
  const isReached = seal.level >= condition;
  showList(page.list_stage, attributeValue);
  page.lab_stage.text = `Lv:${seal.stagelevel}`;
  // Points with an index below the stage are lit: at stage 3 those are 0, 1 and 2.
  page.box_points.children.forEach((point, step) => {
    (point as Picture).skin = (step < seal.stagestage ? Kit.star_on : Kit.star_off).skin;
  });
  page.lab_condition.text = format(UIText.TEXT_YUXI_INF11, condition);
  page.lab_condition.color = isReached ? BROWN : BAD;
  // Below the condition neither the button nor the label for the top is visible. Once it is met,
  // `upgrade` decides between the two.
  page.btn_stageup.visible = isReached && upgrade !== 0;
  page.lab_stagemax.visible = isReached && upgrade === 0;
  showCost(page.img_cost3, page.lab_cost3, itemValue[0]!);
  showCost(page.img_cost4, page.lab_cost4, itemValue[1]!);
}

export function showLockSheet(page: Page, camp: number, hasCandidates: boolean, isChosen: boolean): void {
  const row = sealRow(camp);
  // A camp without a row gets the general text here and an empty explanation.
  page.lab_story.text = row?.story ?? UIText.TEXT_YUXI_INFO3;
  page.html_explain.innerHTML = row?.explain ?? '';
  displayComponents(page.img_bg.find<Picture>('img_icon'), null, null, null, placeholderOf(camp));
  // The dot calls for a choice, so it goes out as soon as a hero is picked, though candidates
  // remain.
  page.img_bg.find('img_red')!.visible = hasCandidates && !isChosen;
  page.lab_chosen.text = isChosen ? '1/1' : '0/1';
  page.lab_chosen.color = isChosen ? GOOD : BAD;
}
