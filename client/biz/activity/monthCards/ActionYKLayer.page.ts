/*
 * Lays out the month cards as a banner above a list with one kind of cell. Each cell carries two
 * panels in the same place, one for the payments and one for the daily gift. Both start hidden,
 * and the layer shows one of them when it renders the card.
 */
import { UIText } from '../../../core/text/UIText';
import { img, lab } from '../../../engine/pages/elements';
import { cell, list, Page } from '../../../engine/pages/page';
import { barText, progressBar } from '../../../ui/parts/controls/bars';
import { btnSmallGold } from '../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../ui/parts/goods/itemCell';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { banner, SCREEN, slogan } from '../parts/scene';

/**
 * Hidden by default, so a cell that has not been rendered shows neither panel.
 */
const PANEL = { ...Kit.glass, x: 22, y: 108, width: 404, height: 112, visible: false };
const LINE = { ...Words.art, stroke: 4, x: 16, y: 10 };
const BUTTON = { x: 260, y: 41, width: 132 };

const card = () =>
  cell(
    { width: 580, height: 246 },
    img('img_ykbg', { width: 580, height: 240 }),
    img(
      'img_chongzhi',
      PANEL,
      lab('lab_info1', LINE),
      progressBar('prg_num', { fill: 'gold', x: 14, y: 56, width: 236, height: 30 }, barText('lab_num')),
      btnSmallGold('btn_chongzhi', UIText.TEXT_ACT_YK_INFO1, BUTTON),
    ),
    img(
      'img_receive',
      PANEL,
      lab('lab_receivetime', { ...LINE, fontSize: 18 }),
      itemGrid({ size: 64, x: 16, y: 39 }),
      lab('lab_receivenum', { ...LINE, x: 90, y: 59 }),
      btnSmallGold('btn_receive', '', BUTTON),
    ),
  );

/**
 * The list is 492 high, which is exactly two cards of 246.
 */
export const UI_fuli_yueka = Page(
  'view/fuli/UI_fuli_yueka',
  SCREEN,
  banner('yueka', slogan('lab_tip', '累计充值即可激活，两张月卡可同时享有。', { y: 290, width: 270 })),
  list('list_array', { x: 30, y: 386, width: 580, height: 492, repeatX: 1 }, card()),
);
