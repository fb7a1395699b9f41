/*
 * Lays out the dialog for a book already in a slot: the present book above, the next level with
 * its costs below, and the buttons to forget or upgrade. What belongs to the next level sits in
 * `box_next`, so that `BingFaChangeLayer` can hide it as a whole and shorten the named panel.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnGold, btnRed } from '../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { heading, popupNamed } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { bookCard } from './bookParts';

const CARD = { x: 26, width: 488 };

/**
 * Both cost cells use the same child names, so the layer must look them up inside a cell, not on
 * the page.
 */
const cost = (x: number) =>
  box(
    '',
    { x, width: 160, height: 150 },
    itemGrid({ size: 86, x: 37, name: 'img_bg', scripts: [] }, ''),
    lab('', { ...Words.note, name: 'lab_name', centerX: 0, y: 92 }),
    lab('', { ...Words.body, name: 'lab_cost', centerX: 0, y: 118 }),
  );

/**
 * The buttons are placed from the bottom edge and therefore move up when the panel is made
 * shorter. `box_next` starts at 186, just where the first card ends (54 + 132).
 */
export const UI_bingfashengji = DialogPage(
  'view/bingfa/UI_bingfashengji',
  {},
  popupNamed(
    'img_panel',
    '功法升级',
    { height: 700 },
    bookCard('img_now', { ...CARD, y: 54 }),
    box(
      'box_next',
      { y: 186, width: 540, height: 400 },
      img('', { ...Kit.arrow_right, x: 270, y: 26, width: 52, height: 52, anchorX: 0.5, anchorY: 0.5, rotation: 90 }),
      bookCard('img_next', { ...CARD, y: 52 }),
      heading(UIText.TEXT_BINGFA_CHANGE_INFO1, { x: 50, y: 196 }),
      box('box_costs', { y: 240, width: 540, height: 150 }, cost(100), cost(280)),
    ),
    btnRed('btn_forget', UIText.TEXT_BINGFA_CHANGE_INFO2, { x: 42, width: 210, bottom: 34 }),
    btnGold('btn_upgrade', UIText.TEXT_BINGFA_CHANGE_INFO3, { x: 288, width: 210, bottom: 34 }),
  ),
);
