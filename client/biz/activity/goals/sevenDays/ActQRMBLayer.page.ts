/*
 * Lays out the seven-day goals: a strip of days, four tabs, a list of goals and packs, and a bar
 * of five boxes. Tab names, day labels and prices are left empty here, and ActQRMBLayer fills them
 * from the config rows and the server's reply.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../engine/pages/page';
import { btnClose, btnSmallGold } from '../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../ui/parts/controls/marks';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { tabRow } from '../../../../ui/parts/layout/tabs';
import { boxBar } from '../../../../ui/parts/progress/boxBar';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { timeLeft } from '../../parts/scene';
import { getOrGo, goalRow, ROW_BUTTON } from '../goalRow';

/**
 * Keeps the selection frame and the badge from taking taps meant for the reward icon, whose tap
 * chooses the day.
 */
const UNTOUCHED = { mouseEnabled: false };

/**
 * The dark cover img_black has the same place and size as the reward icon, so that it covers
 * exactly the icon of a day not yet open.
 */
const day = () =>
  cell(
    { width: 80, height: 112 },
    img('img_select', { ...Kit.row_on, width: 80, height: 110, ...UNTOUCHED }),
    itemGrid({ size: 68, x: 6, y: 8 }, 'img_reward'),
    img('img_black', { ...Kit.cell_locked, x: 6, y: 8, width: 68, height: 68 }),
    lab('lab_day', { ...Words.art, fontSize: 19, centerX: 0, y: 80 }),
    box('box_badge', { width: 80, height: 24, ...UNTOUCHED }, redDot({ right: -2, top: 0, visible: true })),
  );

/**
 * The button's own label is empty because the price is shown by lab_cur beside the icon. That
 * label is reached with find on the button, by the name among its properties.
 */
const btnBuy = () =>
  btnSmallGold(
    'btn_buy',
    '',
    ROW_BUTTON,
    img('', { skin: 'item/dj_yuanbao.png', name: 'img_price', x: 10, y: 11, width: 36, height: 36 }),
    lab('', { ...Words.button2, name: 'lab_cur', x: 42, width: 70, align: 'center', centerY: -3 }),
  );

/**
 * Seven cells of 80 fill the width of 560 exactly. A goal row carries the get, go and buy buttons
 * together, and the layer hides all three before it picks one.
 */
export const UI_7mubiao = DialogPage(
  'view/huodong/UI_7mubiao',
  {},
  img(
    '',
    { skin: 'res/ui/qirimubiao_bg.png', width: 600, height: 900 },
    timeLeft({ x: 26, y: 128 }),
    list('list_day', { x: 20, y: 176, width: 560, height: 112, repeatX: 7 }, day()),
    tabRow('tab_type', ['', '', '', ''], { x: 26, y: 290 }),
    list('list_array', { x: 26, y: 362, width: 548, height: 380, repeatX: 1 }, goalRow(...getOrGo(), btnBuy())),
    lab('lab_tasknum', { ...Words.art, fontSize: 16, text: UIText.TEXT_ACT_QRMB_INFO1, x: 24, y: 860 }),
    lab('lab_num', { ...Words.power, fontSize: 34, x: 36, y: 786, width: 80, align: 'center' }),
    boxBar('box_boxes', 5, { x: 140, y: 754, width: 416 }),
    btnClose({ right: -4, top: 24 }),
  ),
);
