/*
 * Lays out the pop-up for idle earnings: a board with its title, a close button, the treasure
 * picture, a glass pane and the gold button. The pane holds the fixed texts, lab_time and
 * list_reward. Only the named elements are for the layer class to fill or wire; the rest stands as
 * written here.
 */
import { img, lab } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { btnClose, btnGold } from '../../../../../ui/parts/controls/buttons';
import { itemTemplate } from '../../../../../ui/parts/goods/itemCell';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { GJSY_PICTURES } from './gjsyPictures';

/**
 * Taken by position, so the order in GJSY_PICTURES decides which picture goes where.
 */
const [TITLE, BOARD, TREASURE] = GJSY_PICTURES;

/**
 * The treasure starts at 660 and is 160 high, so it hangs 60 below the board of 760. The caption
 * ends at the middle of the pane (520 - 260), where lab_time begins.
 */
export const UI_guajishouyi = DialogPage(
  'view/guaji/UI_guajishouyi',
  {},
  img(
    '',
    { skin: BOARD, width: 600, height: 760 },
    img('', { skin: TITLE, anchorX: 0.5, anchorY: 0.5, x: 300, y: 26 }),
    btnClose(),
    img('', { skin: TREASURE, width: 600, height: 160, y: 660 }),
    img(
      '',
      { ...Kit.glass, x: 40, y: 416, width: 520, height: 282 },
      lab('', { ...Words.art, fontSize: 26, text: '挂机时间：', right: 260, y: 14 }),
      lab('lab_time', { ...Words.power, x: 260, y: 14 }),
      lab('', { ...Words.art, text: '挂机收益可有几率获得以下奖励', centerX: 0, y: 56 }),
      list(
        'list_reward',
        { x: 25, y: 94, width: 470, height: 176, repeatX: 5, spaceY: 10 },
        itemTemplate({ size: 80, width: 94 }),
      ),
    ),
    btnGold('btn_go', '前往领取', { width: 230, centerX: 0, y: 716 }),
  ),
);
