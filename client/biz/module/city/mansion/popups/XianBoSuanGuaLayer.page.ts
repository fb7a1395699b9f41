/*
 * Lays out the super summon: the purse on top, the five cards over the picture, and the button
 * below. The cards are scaled to 0.858, so 620 becomes about 532 and leaves 10 on either side
 * within the picture's 552.
 */
import { UIText } from '../../../../../core/text/UIText';
import { img, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnGold } from '../../../../../ui/parts/controls/buttons';
import { panel } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { amount, campCards, mansionPicture } from '../mansionParts';

/**
 * Called once for each card, so the names repeat; they are given as `name`, and the layer looks
 * them up with `find` on its card.
 */
const price = () => [
  img(
    '',
    { ...Kit.name_plate, name: 'img_price', x: 2, y: 320, width: 116, height: 42 },
    img('', { name: 'img_cost', x: 6, y: 3, width: 36, height: 36 }),
    lab('', { ...Words.power, name: 'lab_cost', fontSize: 24, x: 44, centerY: 0 }),
  ),
];

export const UI_xianbosuangua = DialogPage(
  'view/zhucheng/zhugongfu/UI_xianbosuangua',
  {},
  panel(
    '仙卜算卦',
    { height: 700 },
    img('', { skin: mansionPicture('img_oracle'), x: 24, y: 48, width: 552, height: 500 }),
    amount('currency', { x: 213, y: 66, width: 174 }),
    campCards({ x: 34, y: 166, scaleX: 0.858, scaleY: 0.858 }, price),
    lab('', { ...Words.note, text: '必得所选种族的一位5星英雄', centerX: 0, y: 556 }),
    btnGold('btn_summon', UIText.TEXT_ZHUGONGFU_INFO2, { x: 180, y: 594, width: 240 }),
  ),
);
