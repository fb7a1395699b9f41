/*
 * Lays out the popup for one piece of equipment: its picture and name, base attributes, a sheet
 * for its set, and two buttons. The values are filled in by the view that extends it. The frame's
 * height of 400 is only a start, and `img_set` has no `y`, because both depend on how many lines
 * the piece has.
 */
import { img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../engine/pages/page';
import { btnGold, btnWood } from '../../parts/controls/buttons';
import { itemGrid } from '../../parts/goods/itemCell';
import { namePlate } from '../../parts/goods/namePlate';
import { heading, popupNamed } from '../../parts/layout/panel';
import { BROWN, Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';
import { attributeCell } from '../attributeCell';

/**
 * For the rows of the set: each word is centred in a row 38 high, so a row gives only its `x` or
 * `right`.
 */
const word = { ...Words.note, leading: 0, centerY: 0 };
/**
 * Held from the bottom edge, so the buttons follow when the frame's height changes.
 */
const button = { width: 210, bottom: 30 };

export const UI_zhuangbeixiangqing = DialogPage(
  'view/xiangqing/UI_zhuangbeixiangqing',
  {},
  popupNamed(
    'img_frame',
    '装备详情',
    { height: 400 },
    itemGrid({ size: 112, x: 34, y: 62, scripts: [] }),
    namePlate('lab_name', { x: 178, y: 74 }),
    lab('lab_type', { ...Words.body, color: BROWN, x: 166, y: 120 }),
    heading('基础属性', { x: 50, y: 190 }),
    list('list_base', { x: 34, y: 232, width: 472, spaceX: 12, repeatX: 2 }, attributeCell()),
    img(
      'img_set',
      { ...Kit.sheet, x: 34, width: 472 },
      lab('lab_set', { ...Words.head, fontSize: 22, centerX: 0, y: 14 }),
      list(
        'list_set',
        { x: 20, y: 52, width: 432 },
        cell(
          { width: 432, height: 38 },
          img('img_icon', { width: 30, height: 30, y: 4 }),
          lab('lab_name', { ...word, x: 40 }),
          lab('lab_value', { ...word, x: 150 }),
          lab('lab_stage', { ...word, right: 0 }),
        ),
      ),
    ),
    btnWood('btn_left', '出售', { ...button, x: 42 }),
    btnGold('btn_right', '穿戴', { ...button, x: 288 }),
  ),
);
