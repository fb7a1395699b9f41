/*
 * Lays out the sign-in calendar: a banner with a tip above a list of days, seven to a row. A day's
 * cell stacks its leaf, number and item under several marks and a stamp animation. The marks and
 * the stamp start hidden, and the view class shows them according to the day's state.
 */
import { UIText } from '../../../core/text/UIText';
import { clip, img, lab, skeleton } from '../../../engine/pages/elements';
import { cell, Page } from '../../../engine/pages/page';
import { itemGrid } from '../../../ui/parts/goods/itemCell';
import { inkHills } from '../../../ui/parts/layout/panel';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { banner, board, boardList, SCREEN, slogan } from '../parts/scene';

/**
 * The centre of the cell's item: a size of 64 placed at 7, 27 has its middle at 39, 59. The light
 * and both stamps are placed from it, so they must move along with the item.
 */
const MIDDLE = { x: 39, y: 59 };
/**
 * The marks lie over the item and let taps through to it, since the item is what carries the click
 * handler.
 */
const UNTOUCHED = { mouseEnabled: false, visible: false };

/**
 * The chosen frame starts at -4 and is 86 wide, so it stands out by 4 on both sides of the 78 wide
 * cell. Its light adds 4 and 2 to MIDDLE to make up for the frame's own offset of -4, -2. The
 * stamp animation does not start by itself; the view plays it on a sign-in.
 */
const day = () =>
  cell(
    { width: 78, height: 97 },
    img('img_leaf', { x: 1, width: 76, height: 96 }),
    lab('lab_day', { ...Words.art, fontSize: 16, stroke: 3, centerX: 0, y: 6 }),
    itemGrid({ size: 64, x: 7, y: 27, scripts: [] }),
    img(
      'img_select',
      { skin: 'qiandao/chosen.png', sizeGrid: '22,22,22,22', x: -4, y: -2, width: 86, height: 102, ...UNTOUCHED },
      clip('ani_light', {
        source: 'res/ani/effect_ui/UI_daoju_guang.ani',
        x: MIDDLE.x + 4,
        y: MIDDLE.y + 2,
        scaleX: 0.33,
        scaleY: 0.33,
        autoPlay: true,
      }),
    ),
    img('img_complete', { skin: 'qiandao/signed.png', x: MIDDLE.x - 34, y: MIDDLE.y - 34, ...UNTOUCHED }),
    img(
      'img_again',
      { ...Kit.tag, x: -2, y: 0, width: 82, ...UNTOUCHED },
      lab('', { ...Words.art, fontSize: 16, stroke: 3, text: '再领一次', x: 7, centerY: -2 }),
    ),
    skeleton('sk_effect', {
      source: 'view_assets/qiandao/ani/stamp/skeleton.sk',
      ...MIDDLE,
      autoPlay: false,
      visible: false,
    }),
  );

export const UI_fuli_meiriqiandao = Page(
  'view/fuli/UI_fuli_meiriqiandao',
  SCREEN,
  banner('qiandao', slogan('lab_tip', UIText.TEXT_ACT_MRQD_INFO1, { y: 290, width: 300 })),
  board(inkHills({ x: 26, y: 322 }), boardList('list_array', day(), { repeatX: 7 })),
);
