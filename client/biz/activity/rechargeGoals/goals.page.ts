/*
 * Lays out the two pages of payment goals, one by days and one by sum. Both have a banner with
 * slogans, a countdown and a help button, and the same list of goals; within the list only the
 * pennant picture behind the titles differs.
 */
import { UIText } from '../../../core/text/UIText';
import { img, lab } from '../../../engine/pages/elements';
import { Page } from '../../../engine/pages/page';
import { btnHelp, btnSmallGreen } from '../../../ui/parts/controls/buttons';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { listRow } from '../../../ui/parts/layout/rows';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { banner, board, boardList, SCREEN, slogan, timeLeft } from '../parts/scene';

const HELP = { x: 560, y: 312 };
/**
 * Hidden at first, so it shows only once code makes it visible.
 */
const TIME = { y: 342, visible: false };

/**
 * btn_go and img_received lie on the same spot, and the stamp starts hidden. lab_num is centred at
 * 378 + 83 = 461, in line with the middle of the button at 462.
 */
const goals = (pennant: string) =>
  board(
    boardList(
      'list_array',
      listRow(
        132,
        img('', { skin: pennant, x: 6, y: 4, width: 340, height: 44 }),
        lab('lab_title', { ...Words.art, fontSize: 22, x: 58, y: 13 }),
        lab('lab_num', { ...Words.note, x: 378, y: 20, width: 166, align: 'center' }),
        rewardList('list_reward', { x: 18, y: 53, width: 370, height: 68, size: 68 }),
        btnSmallGreen('btn_go', '', { x: 400, y: 54, width: 124 }),
        img('img_received', { ...Kit.stamp_got, x: 408, y: 52, visible: false }),
      ),
    ),
  );

export const UI_leichonghaoli = Page(
  'view/huodong/changzhu/UI_leichonghaoli',
  SCREEN,
  banner(
    'leichonghaoli',
    slogan('lab_info1', UIText.TEXT_ACT_LCHL_INFO1, { y: 278, width: 300 }),
    timeLeft(TIME, 'lab_timetip'),
    btnHelp('btn_info', HELP),
  ),
  goals('jijin/pennant_days.png'),
);

export const UI_meirileichong = Page(
  'view/huodong/changzhu/UI_meirileichong',
  SCREEN,
  banner(
    'meirileichong',
    slogan('lab_info2', UIText.TEXT_ACT_MRLC_INFO2, { y: 266, fontSize: 19, leading: 0, width: 290 }),
    slogan('lab_info3', UIText.TEXT_ACT_MRLC_INFO3, { y: 316, fontSize: 17, color: '#ffe08a', x: 26 }),
    timeLeft(TIME),
    btnHelp('btn_info', HELP),
  ),
  goals('jijin/pennant_sum.png'),
);
