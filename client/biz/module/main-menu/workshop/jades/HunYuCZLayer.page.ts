/*
 * Lays out the recasting dialog: the jade on top, two sheets side by side for its present and its
 * rolled values, then two costs and the buttons. Both sheets come from side, which differs only in
 * suffix, title, place and ribbon. The save button and the question mark over the new sheet start
 * hidden, and the layer decides on them with each reply.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnGold, btnGreen } from '../../../../../ui/parts/controls/buttons';
import { costSlot } from '../../../../../ui/parts/goods/costs';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { namePlate } from '../../../../../ui/parts/goods/namePlate';
import { heading, panel } from '../../../../../ui/parts/layout/panel';
import { SOFT, Words } from '../../../../../ui/parts/Words';
import { attributeCell } from '../../../../../ui/popups/attributeCell';
import { Kit } from '../../../../../ui/tables/Kit';

/**
 * Leaves 12 free on both sides of a sheet: 12 + 246 = 258 of 270.
 */
const INNER = { x: 12, width: 246 };

/**
 * The picture field is 6 lower than the cell, which makes the gap between lines; two cells fill
 * the list's 188. The label for a random skill lies over the name and the text, so the layer has
 * to show it only when there is no skill.
 */
const skillLine = () =>
  cell(
    { width: INNER.width, height: 94 },
    img(
      '',
      { ...Kit.field, width: INNER.width, height: 88 },
      img('img_icon', { x: 8, y: 14, width: 60, height: 60 }),
      lab('lab_name', { ...Words.head, fontSize: 20, x: 76, y: 8 }),
      lab('lab_info', { ...Words.note, fontSize: 18, leading: 0, x: 76, y: 36, width: 164, wordWrap: true }),
      lab('lab_random', { ...Words.body, color: SOFT, text: '随机技能', x: 76, centerY: 0 }),
    ),
  );

/**
 * The const type parameter keeps the suffix as a literal, so 'Now' gives the exact names
 * list_attrNow and list_skillNow in the page's type, not just strings.
 */
const side = <const S extends string>(suffix: S, title: string, x: number, ribbon: typeof Kit.ribbon) =>
  img(
    '',
    { ...Kit.sheet, x, y: 166, width: 270, height: 534 },
    img(
      '',
      { ...ribbon, x: 15, y: -22, width: 240, height: 56 },
      lab('', { ...Words.art, fontSize: 24, text: title, centerX: 0, centerY: -6 }),
    ),
    heading(UIText.TEXT_HUNYU_CZ_INFO3, { ...INNER, y: 36 }),
    list(`list_attr${suffix}`, { ...INNER, y: 72, height: 230 }, attributeCell(INNER.width)),
    heading(UIText.TEXT_HUNYU_CZ_INFO4, { ...INNER, y: 302 }),
    list(`list_skill${suffix}`, { ...INNER, y: 338, height: 188 }, skillLine()),
  );

/**
 * The question mark box comes after the sheets and so is drawn over the new one. It spans 280 to
 * 410, within the attribute list at 238 to 468, and leaves the skills below uncovered.
 */
export const UI_hunyuchongzhu = DialogPage(
  'view/gongfang/UI_hunyuchongzhu',
  {},
  panel(
    '魂玉重铸',
    { height: 868 },
    itemGrid({ size: 86, x: 178, y: 50, scripts: [] }),
    namePlate('lab_name', { x: 296, y: 78 }),
    side('Now', UIText.TEXT_HUNYU_CZ_INFO1, 26, Kit.ribbon_blue),
    side('New', UIText.TEXT_HUNYU_CZ_INFO2, 304, Kit.ribbon),
    box(
      'box_random',
      { x: 304, y: 280, width: 270, height: 130, visible: false },
      img('', { skin: 'tongyong/pingzhi_wenhao.png', width: 80, height: 80, centerX: 0 }),
      lab('', { ...Words.body, color: SOFT, text: UIText.TEXT_HUNYU_CZ_INFO5, centerX: 0, y: 92 }),
    ),
    costSlot({ x: 40, y: 710, width: 242 }, '1'),
    costSlot({ x: 318, y: 710, width: 242 }, '2'),
    btnGold('btn_recast', UIText.TEXT_HUNYU_CZ_INFO7, { y: 768, width: 230, centerX: 0 }),
    btnGreen('btn_save', UIText.TEXT_HUNYU_CZ_INFO8, { x: 324, y: 768, width: 230, visible: false }),
  ),
);
