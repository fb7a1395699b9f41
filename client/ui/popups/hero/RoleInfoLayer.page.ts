/*
 * Lays out the attribute sheet of a hero from top to bottom: the figure beside the main
 * attributes, the special ones in two columns, and the bonus levels with their buttons. All places
 * are fixed, so the lists have to fit the heights given here.
 */
import { img, lab, skeleton } from '../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../engine/pages/page';
import { btnSmallGreen } from '../../parts/controls/buttons';
import { heading, headScene, popup } from '../../parts/layout/panel';
import { BROWN, Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';
import { attributeCell } from '../attributeCell';

/** Attributes stand closer here than elsewhere. */
const TIGHT = -4;
/**
 * Two columns share 472 less the gap of 12, which leaves 230 each, the width of list_main.
 */
const columns = { x: 34, width: 472, repeatX: 2, spaceX: 12, spaceY: TIGHT };

/**
 * list_fixed starts at 278 + 294 = 572, right where list_special ends, so both read as one grid.
 */
export const UI_shuxingxiangqing = DialogPage(
  'view/xiangqing/UI_shuxingxiangqing',
  {},
  popup(
    '属性详情',
    { height: 850 },
    headScene('hero'),
    skeleton('sk_hero', { x: 146, y: 206, scaleX: 0.6, scaleY: 0.6 }),
    list('list_main', { x: 274, y: 56, width: 230, height: 168, spaceY: TIGHT }, attributeCell()),
    heading('特殊属性', { x: 50, y: 238 }),
    list('list_special', { ...columns, y: 278, height: 294 }, attributeCell()),
    list('list_fixed', { ...columns, y: 572, height: 46 }, attributeCell()),
    heading('加成等级', { x: 50, y: 622 }),
    list(
      'list_bonus',
      { x: 34, y: 662, width: 472, height: 164 },
      cell(
        { width: 472, height: 82 },
        img(
          '',
          { ...Kit.row, width: 472, height: 76 },
          lab('lab_name', { ...Words.head, fontSize: 22, x: 24, centerY: 0 }),
          lab('lab_value', { ...Words.body, color: BROWN, right: 134, centerY: 0 }),
          btnSmallGreen('btn_go', '前往', { x: 362, y: 6 }),
        ),
      ),
    ),
  ),
);
