/*
 * Lays out the hero roster: a framed sheet on which three boxes, for heroes, book and fetters, lie
 * over each other under one row of tabs. The boxes take up the same area, and the class that
 * extends this page shows one of them at a time. The names given to the elements here are the
 * fields that the class and its tab helpers work with, so a renamed element has to be renamed
 * there too.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab, scroll } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnAdd, btnClose, btnGold, btnGreen, btnWood } from '../../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../../ui/parts/controls/marks';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { titlePlate } from '../../../../../ui/parts/layout/panel';
import { screen } from '../../../../../ui/parts/layout/scene';
import { campTabs, tabRow } from '../../../../../ui/parts/layout/tabs';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

const WHOLE = { left: 0, right: 0, top: 0, bottom: 0 };
/** The sheet under the tabs grows with the screen; camps and buttons keep to the lower edge. */
const SHEET = { x: 22, width: 556, top: 112, bottom: 186 };
const CAMPS = { x: 26, bottom: 106 };
const BUTTON = { bottom: 28 };

/**
 * The list keeps six units inside the sheet at top and bottom (118 against 112, 192 against 186),
 * and five cells of 108 take 540 of its 544.
 */
const heroes = box(
  'box_hero',
  WHOLE,
  img('', { ...Kit.sheet, ...SHEET }),
  list(
    'roleArray',
    { x: 28, width: 544, top: 118, bottom: 192, repeatX: 5 },
    cell({ width: 108, height: 114 }, itemGrid({ size: 96, x: 8, y: 12 })),
  ),
  emptyHint('box_empty', '暂无该种族的英雄', { centerX: 0, centerY: -40 }),
  campTabs(CAMPS, 'box_heroCamp'),
  img(
    '',
    { ...Kit.field, x: 38, width: 172, height: 48, bottom: 40 },
    lab('lab_bag', { ...Words.head, fontSize: 24, centerX: -10, centerY: 0 }),
  ),
  btnAdd('btn_add', { x: 188, bottom: 44 }),
  btnWood('btn_yuxi', '宝物', { ...BUTTON, x: 254, width: 148 }),
  btnGreen('btn_formation', UIText.TEXT_BUZHEN_INFO1, { ...BUTTON, x: 414, width: 148 }),
);

/**
 * There is no row of buttons here, so the camps drop to 28 and the sheet reaches down to 106. The
 * claim button overlaps the lower end of the scroll panel as laid out; CollectionTab lifts the
 * panel's bottom by the button's height while the button is visible.
 */
const collection = box(
  'box_collection',
  WHOLE,
  img('', { ...Kit.sheet, ...SHEET, bottom: 106 }),
  scroll('panel_collection', { x: 26, width: 548, top: 118, bottom: 112 }),
  campTabs({ ...CAMPS, bottom: 28 }, 'box_collectionCamp'),
  btnGold('btn_oneKey', '一键领取', { centerX: 0, width: 220, bottom: 110 }),
);

const fetters = box(
  'box_fetter',
  WHOLE,
  img('', { ...Kit.sheet, ...SHEET, bottom: 34 }),
  list(
    'list_fetter',
    { x: 30, width: 540, top: 118, bottom: 40 },
    cell(
      { width: 540, height: 224 },
      img('img_icon', { y: 6, width: 540, height: 217, mouseEnabled: true }),
      redDot({ right: 0, top: 2 }),
    ),
  ),
);

export const UI_yingxiong = DialogPage(
  'view/yingxiong/UI_yingxiong',
  { openEffect: null },
  screen(
    'res/ui/beibao_bg.jpg',
    img(
      '',
      { ...Kit.panel, x: 20, width: 600, top: 152, bottom: 132 },
      heroes,
      collection,
      fetters,
      tabRow('tab_kind', UIText.TEXT_ROLEBAG_INFO1, { x: 34, y: 50, width: 532 }),
      titlePlate('英雄行囊'),
      btnClose(),
    ),
  ),
);
