/*
 * Lays out the treasure hunt: a turntable with its tabs, draw buttons and free refresh above a
 * luck bar with boxes and a log of wins. The whirl is a page of its own, nested over the turntable
 * and hidden until a refresh plays it. The layer looks up many nodes by name, the numbered boxes
 * among them, so names here and there must agree. The places of the boxes come from `boxProgress`,
 * which the layer also uses for the value of the bar, so that the fill and the boxes keep in step.
 */
import { UIText } from '../../../core/text/UIText';
import { box, btn, html, img, lab, scroll } from '../../../engine/pages/elements';
import { DialogPage, nested, Page, timeLine } from '../../../engine/pages/page';
import { progressBar } from '../../../ui/parts/controls/bars';
import { btnClose, btnHelp } from '../../../ui/parts/controls/buttons';
import { redDot } from '../../../ui/parts/controls/marks';
import { pressable } from '../../../ui/parts/controls/pressable';
import { itemGrid } from '../../../ui/parts/goods/itemCell';
import { numberedTabs } from '../../../ui/parts/layout/tabs';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { SCREEN } from '../parts/scene';
import { drawButton, tickets, turntable } from '../parts/turntable';
import { boxProgress } from './luckPlaces';

/**
 * Both backdrops fill the same place, so a change of tab only swaps which one is visible.
 */
const BACKDROP = { y: -72, width: 640, height: 1280 };
/**
 * The boxes and their numbers are placed from this too, so they move along with the bar.
 */
const BAR = { x: 130, y: 72, width: 436 };
const SMALL = { ...Words.art, fontSize: 18, stroke: 4 };

/** A whirl of light sweeps the prizes off the turntable. */
export const UI_xunbao_shuaxin = Page(
  'view/huodong/UI_xunbao_shuaxin',
  {},
  img('img_whirl', { skin: 'xunbao/whirl.png', width: 480, height: 480, anchorX: 0.5, anchorY: 0.5, alpha: 0 }),
  timeLine('ani1', [
    { node: 'img_whirl', at: 0, values: { rotation: 0, alpha: 0, scaleX: 0.3, scaleY: 0.3 } },
    { node: 'img_whirl', at: 250, values: { alpha: 1, scaleX: 1, scaleY: 1 }, ease: 'cubicOut' },
    { node: 'img_whirl', at: 500, values: { alpha: 1 } },
    { node: 'img_whirl', at: 750, values: { rotation: 540, alpha: 0, scaleX: 1.15, scaleY: 1.15 } },
  ]),
);

/**
 * `place` is a fraction of the bar's width, and 31 is half the box, which centres it on that
 * point: place 0.5 gives 130 + 218 - 31 = 317. Names count from 1, so index 0 becomes img_box1.
 * The number sits at 66 inside the box, which is 74 in the panel, over the bar that begins at 72.
 */
const luckBox = (place: number, index: number) =>
  box(
    '',
    { name: `img_box${index + 1}`, x: Math.round(BAR.x + place * BAR.width - 31), y: 8, width: 62, height: 92 },
    itemGrid({ name: 'img_bg', size: 62 }, ''),
    lab('', { ...SMALL, name: 'lab_prg', centerX: 0, y: BAR.y - 6 }),
    redDot(),
  );

/**
 * The whirl is listed after the turntable and so lies above it, and it takes no mouse input. Its
 * centre at 320, 424 is 240 right of and below the wheel's corner, half of its own 480. The button
 * for the refresh is laid out with both an icon and a text, and the layer hides the icon while the
 * refresh is free.
 */
export const UI_xunbao = DialogPage(
  'view/huodong/UI_xunbao',
  {},
  box(
    '',
    SCREEN,
    img('img_low', { ...BACKDROP, skin: 'res/ui/xunbao_low.jpg' }),
    img('img_high', { ...BACKDROP, skin: 'res/ui/xunbao_high.jpg', visible: false }),
    turntable('box_wheel', { x: 80, y: 184 }),
    nested('ui_flush', UI_xunbao_shuaxin, { x: 320, y: 424, mouseEnabled: false, visible: false }),

    numberedTabs('img_type', { count: 2, width: 180, labels: 'lab_type', buttons: 'img_type' }, { x: 320, y: 108 }),
    btnHelp('btn_info', { x: 14, y: 108 }),
    btnClose({ right: 12, top: 108 }),
    img(
      'btn_shop',
      pressable({ skin: 'xunbao/shop.png', x: 12, y: 186, width: 88, height: 96 }),
      lab('', { ...Words.art, text: '积分商店', centerX: 0, y: 72 }),
    ),

    tickets({ x: 14, y: 622 }),
    btn(
      'btn_free',
      pressable({ ...Kit.btn_small_green, x: 472, y: 600, width: 156 }),
      img('', { name: 'img_icon', x: 14, y: 13, width: 34, height: 34 }),
      lab('', { ...Words.button2, strokeColor: '#1f5a1a', name: 'lab_text', centerX: 0, centerY: -3 }),
    ),
    lab('lab_info1', { ...SMALL, text: UIText.TEXT_ACT_XUNBAO_INFO2, x: 420, y: 668 }),
    lab('lab_time', { ...SMALL, color: '#b6ff8a', x: 542, y: 668 }),
    drawButton('btn_num1', 'gold', { x: 36, y: 698 }),
    drawButton('btn_num15', 'red', { x: 334, y: 698 }),

    img(
      'box_luck',
      { ...Kit.glass, x: 14, y: 778, width: 612, height: 106 },
      lab('lab_info2', {
        ...Words.power,
        text: UIText.TEXT_ACT_XUNBAO_INFO4,
        x: 8,
        y: 22,
        width: 120,
        align: 'center',
      }),
      lab('lab_luckynum', { ...Words.art, x: 8, y: 62, width: 120, align: 'center' }),
      progressBar('prg_box', { ...BAR, fill: 'gold' }),
      ...boxProgress.map(luckBox),
    ),
    img('', { ...Kit.sheet, x: 14, y: 890, width: 612, height: 112 }),
    scroll(
      'pal_log',
      { x: 45, y: 899, width: 550, height: 94 },
      html('html_content', { ...Words.body, width: 550, leading: 5, align: 'center' }),
    ),
  ),
);
