/*
 * Lays out the popup for one soul jade: picture, name, attributes, skills and six buttons in four
 * places. The lists and the heading of the skills have no `y`, since their places depend on how
 * much the jade has; the view that extends this page stacks them and sets the frame's height. The
 * buttons hang from the bottom edge and so move with it.
 */
import { img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../engine/pages/page';
import { btnGold, btnGreen, btnRed, btnSmallWood, btnWood } from '../../parts/controls/buttons';
import { itemGrid } from '../../parts/goods/itemCell';
import { namePlate } from '../../parts/goods/namePlate';
import { heading, popupNamed } from '../../parts/layout/panel';
import { BROWN, Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';
import { attributeCell } from '../attributeCell';

/**
 * Two columns of buttons: the left one ends at 42 + 210 = 252, which leaves 36 before the right
 * one at 288.
 */
const left = { width: 210, x: 42 };
const right = { width: 210, x: 288 };
/**
 * Distances from the frame's bottom. On the lower line two pairs share the same places, `btn_del`
 * with `btn_unequip` and `btn_equip` with `btn_change`, so only one pair may be visible at a time.
 */
const [LOWER, UPPER] = [30, 114];

export const UI_hunyuxiangqing = DialogPage(
  'view/xiangqing/UI_hunyuxiangqing',
  {},
  popupNamed(
    'img_frame',
    '魂玉详情',
    { height: 400 },
    itemGrid({ size: 112, x: 34, y: 62, scripts: [] }),
    namePlate('lab_name', { x: 178, y: 74 }),
    lab('lab_type', { ...Words.body, color: BROWN, x: 166, y: 120 }),
    btnSmallWood('btn_skilllook', '技能预览', { x: 380, y: 108, width: 128 }),
    heading('基础属性', { x: 50, y: 190 }),
    list('list_base', { x: 34, width: 472, spaceX: 12, repeatX: 2 }, attributeCell()),
    img('img_skill', { x: 34, width: 472, height: 32 }, heading('魂玉属性', { x: 16 })),
    list(
      'list_skill',
      { x: 34, width: 472 },
      cell(
        { width: 472, height: 116 },
        img(
          '',
          { ...Kit.sheet, width: 472, height: 108 },
          img('img_icon', { x: 14, y: 14, width: 80, height: 80 }),
          lab('lab_name', { ...Words.head, fontSize: 22, x: 108, y: 12 }),
          lab('lab_info', { ...Words.note, fontSize: 18, x: 108, y: 44, width: 350, wordWrap: true }),
        ),
      ),
    ),
    btnGreen('btn_mix', '合成', { ...left, bottom: UPPER }),
    btnWood('btn_chongzhu', '重铸', { ...right, bottom: UPPER }),
    btnRed('btn_del', '分解', { ...left, bottom: LOWER }),
    btnGold('btn_equip', '穿戴', { ...right, bottom: LOWER }),
    btnWood('btn_unequip', '卸下', { ...left, bottom: LOWER }),
    btnGold('btn_change', '替换', { ...right, bottom: LOWER }),
  ),
);
