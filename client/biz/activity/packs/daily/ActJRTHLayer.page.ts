/*
 * Lays out the daily specials in two guises within one dialog: box_page with a banner for the hub,
 * and box_window with a window head for standing alone. The layer shows one of the two boxes,
 * while the board of cards and the buy-all strip serve both.
 */
import { box, img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage } from '../../../../engine/pages/page';
import { btnClose, btnRed, btnSmallGold } from '../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { banner, board, boardList, SCREEN, slogan } from '../../parts/scene';
import { windowHead } from '../windowHead';

const SLOGAN = '每天三份小礼，零点上新';

/**
 * The reward field is a square of 142, which holds two by two cells: 68 + 6 + 68 = 142. Button and
 * stamp lie on nearly the same spot, so renderCard shows one at most.
 */
const card = () =>
  cell(
    { width: 182, height: 384 },
    img('img_card', { x: 2, width: 178, height: 384 }),
    lab('lab_info', { ...Words.art, fontSize: 24, centerX: 0, y: 13 }),
    rewardList('list_reward', {
      x: 20,
      y: 164,
      width: 142,
      height: 142,
      size: 68,
      direction: 'vertical',
      repeatX: 2,
      spaceX: 6,
      spaceY: 6,
    }),
    btnSmallGold('btn_buy', '', { x: 24, y: 310, width: 134 }),
    img('img_receive', { ...Kit.stamp_got, centerX: 0, y: 308, visible: false }),
  );

/**
 * The close button lies outside both boxes, so hiding box_window does not hide it and the layer
 * has to switch it as well.
 */
export const UI_jinritehui = DialogPage(
  'view/huodong/UI_jinritehui',
  SCREEN,
  box('box_page', SCREEN, banner('jinritehui', slogan('', SLOGAN))),
  box('box_window', { ...SCREEN, mouseThrough: true }, windowHead('jinritehui', SLOGAN)),
  board(
    boardList('list_array', card(), { repeatX: 3, height: 388 }),
    img(
      '',
      { ...Kit.field, x: 28, y: 422, width: 544, height: 80 },
      lab('', { ...Words.head, fontSize: 24, text: '一键全购，三礼尽得', x: 20, y: 12 }),
      lab('', { ...Words.note, fontSize: 18, text: '今日未单独购买时可用', x: 20, y: 46 }),
      btnRed('btn_buyall', '', { x: 344, y: 5, width: 190 }),
    ),
  ),
  btnClose({ right: 14, top: 150 }),
);
