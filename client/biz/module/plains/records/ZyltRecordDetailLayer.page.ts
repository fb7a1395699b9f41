/*
 * Builds a popup with the two fighters' names above a list of battles. Each battle row sets two
 * like sides, with outcome, power and a grid of heroes, around a middle column with count, time
 * and two buttons. Both sides come from one helper, and the layer composes the same field names
 * from the letters A and B when it fills them.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../engine/pages/page';
import { btnSmallGreen, btnSmallWood } from '../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { popupNamed } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { might } from '../parts';

/**
 * The grid is 156 by 234 with cells of 78, which makes two columns and three rows, room for the
 * six places of a lineup.
 */
const side = <const S extends string>(name: S, x: number) =>
  [
    img(`img_outcome${name}`, { x: x + 30, y: 8, width: 90, height: 50 }),
    might(`lab_power${name}`, { x: x + 24, y: 58 }),
    list(
      `list_hero${name}`,
      { x, y: 94, width: 156, height: 234, repeatX: 2 },
      cell({ width: 78, height: 78 }, img('', { ...Kit.cell_empty, width: 72, height: 72 }), itemGrid({ size: 72 })),
    ),
  ] as const;

/**
 * The hero grids span 22 to 178 and 376 to 532, which leaves the middle free for the centred
 * parts.
 */
const row = () =>
  listRow(
    340,
    ...side('A', 22),
    ...side('B', 376),
    lab('lab_count', { ...Words.power, fontSize: 32, centerX: 0, y: 18 }),
    lab('lab_time', { ...Words.note, fontSize: 17, centerX: 0, y: 64 }),
    img('', { skin: 'tongyong/zhanli.png', width: 64, height: 64, centerX: 0, y: 106 }),
    btnSmallGreen('btn_replay', UIText.TEXT_ZYLT_RECORD_DETAIL_BTN_LAB_1, { centerX: 0, y: 186, width: 130 }),
    btnSmallWood('btn_statistics', UIText.TEXT_ZYLT_RECORD_DETAIL_BTN_LAB_2, { centerX: 0, y: 256, width: 130 }),
  );

/**
 * The frame and list heights are the largest the popup takes; with few battles the layer cuts both
 * by the same amount.
 */
export const UI_zyltjiluxiangqing = DialogPage(
  'view/zylt/UI_zyltjiluxiangqing',
  {},
  popupNamed(
    'img_frame',
    UIText.TEXT_ZYLT_RECORD_DETAIL_TITLE,
    { width: 600, height: 850 },
    lab('lab_nameA', { ...Words.body, x: 42, y: 52 }),
    lab('lab_nameB', { ...Words.body, right: 42, y: 52 }),
    list('list_battles', { x: 26, y: 88, width: 548, height: 736, repeatX: 1 }, row()),
  ),
);
