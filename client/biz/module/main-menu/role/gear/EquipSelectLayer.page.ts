/*
 * Lays out the dialog in which a piece of equipment is chosen. The worn piece sits in box_worn at
 * the top, the candidates scroll in list_equip below it, and box_empty carries the words for an
 * empty list. One builder makes the worn piece and the candidate rows alike, and a suffix in the
 * node names keeps the two sets apart.
 */
import { box, img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnSmallGold, btnSmallWood } from '../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { namePlate } from '../../../../../ui/parts/goods/namePlate';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { heading, panel } from '../../../../../ui/parts/layout/panel';
import { listRow } from '../../../../../ui/parts/layout/rows';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/** A piece with its values, before a button. */
const piece = <const S extends string>(suffix: S) =>
  [
    itemGrid({ size: 92, x: 16, y: 14, scripts: [], name: 'img_bg' }, `img_piece${suffix}`),
    namePlate(`lab_piece${suffix}`, { fontSize: 22, x: 138, y: 22 }),
    list(
      `list_values${suffix}`,
      { x: 124, y: 68, width: 270, height: 32, direction: 'horizontal', mouseEnabled: false },
      cell(
        { width: 132, height: 32 },
        img('img_icon', { width: 30, height: 30 }),
        lab('lab_value', { ...Words.body, leading: 0, x: 36, centerY: 0 }),
      ),
    ),
  ] as const;
/**
 * Starts 12 to the right of the values, which end at 124 + 270 = 394, so neither button covers
 * them.
 */
const button = { x: 406, y: 30, width: 124 };

/**
 * The list's top of 58 holds while box_worn is hidden; with a worn piece the layer moves it to 50
 * + 212 = 262, the lower edge of that box.
 */
export const UI_zhuangbeixuanze = DialogPage(
  'view/wujiang/UI_zhuangbeixuanze',
  {},
  panel(
    '选择装备',
    { height: 820 },
    box(
      'box_worn',
      { x: 26, y: 50, width: 548, height: 212 },
      heading('当前装备', { x: 54 }),
      img(
        '',
        { ...Kit.row_on, y: 40, width: 548, height: 124 },
        ...piece('Worn'),
        btnSmallWood('btn_off', '卸下', button),
      ),
      heading('可换装备', { x: 54, y: 174 }),
    ),
    list(
      'list_equip',
      { x: 26, top: 58, bottom: 30, width: 548 },
      listRow(124, ...piece(''), btnSmallGold('btn_equip', '装备', button)),
    ),
    emptyHint('box_empty', '背包里没有这个部位的装备', { centerX: 0, centerY: 50 }),
  ),
);
