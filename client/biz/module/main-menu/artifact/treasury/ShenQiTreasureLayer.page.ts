/*
 * Lays out the treasury: a draw area, an area for the pages of other tabs, and the frame and tabs
 * around both. The draw area and the page area are separate boxes, so the layer can swap them by
 * visibility. Prices and buttons sit in a box that starts hidden, because their values need the
 * server's panel. Children declared later lie above earlier ones.
 */
import { box, btn, img, lab, skeleton } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnClose, btnGold, btnGreen, btnHelp } from '../../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { PAGE_AREA, treasuryPicture } from './treasuryParts';

/**
 * Shared by the idle picture and the opening skeleton, so that the gate stays in place when one
 * replaces the other. The picture is anchored at its middle and so covers x 160 to 480 and y 220
 * to 620.
 */
const GATE = { x: 320, y: 420 };
const TAB = { width: 150, height: 64 };
const LINE = { ...Kit.glass_line, width: 220, height: 44 };

/**
 * The name serves twice, as the node's name and as the picture's. The const type parameter keeps
 * it a literal, which lets the layer reach the button as a typed field such as btn_gift.
 */
const tool = <const N extends string>(name: N, x: number, y: number) =>
  btn(name, pressable({ skin: treasuryPicture(name), x, y, width: 96, height: 100 }));

/**
 * Yields an icon and a label to spread into a parent: 'cost1' gives img_cost1 and lab_cost1. The
 * tuple is const so that both names survive in the page's type.
 */
const amount = <const N extends string>(name: N) =>
  [
    img(`img_${name}`, { x: 52, y: 2, width: 40, height: 40 }),
    lab(`lab_${name}`, { ...Words.art, fontSize: 24, x: 100, centerY: 0 }),
  ] as const;

/**
 * box_cost1 and lab_free share one line and take turns, which is why the icon and number of the
 * single price are boxed together. In box_time the countdown ends at 220 - 104 = 116, just before
 * the fixed words at 120, so it grows to the left. Three tabs need 3 * 150 + 2 * 6 = 462 of the
 * list's 560.
 */
export const UI_shenqibaoku = DialogPage(
  'view/shenqi2/UI_shenqibaoku',
  {},
  box(
    '',
    { width: 640, height: 1136 },
    img('', { skin: 'res/ui/shenqi_baoku_bg.jpg', y: -72, width: 640, height: 1280 }),
    box(
      'box_draw',
      { width: 640, height: 1136, mouseThrough: true },
      img('img_idle', {
        ...GATE,
        skin: treasuryPicture('img_gate'),
        width: 320,
        height: 400,
        anchorX: 0.5,
        anchorY: 0.5,
      }),
      tool('btn_gift', 4, 220),
      tool('btn_privilege', 4, 336),
      tool('btn_preview', 540, 220),
      tool('btn_score', 540, 336),
      box(
        'box_offer',
        { y: 676, width: 640, height: 240, visible: false },
        img(
          '',
          { ...Kit.glass, x: 110, width: 420, height: 52 },
          img('img_token', { x: 24, y: 4, width: 44, height: 44 }),
          lab('lab_token', { ...Words.art, fontSize: 24, x: 76, centerY: 0 }),
          lab('', { ...Words.power, fontSize: 22, text: '积分', x: 210, centerY: 0 }),
          lab('lab_score', { ...Words.art, fontSize: 24, x: 264, centerY: 0 }),
        ),
        img(
          '',
          { ...LINE, x: 70, y: 72 },
          box('box_cost1', { width: 220, height: 44 }, ...amount('cost1')),
          lab('lab_free', { ...Words.art, fontSize: 24, color: '#9eff5d', text: '本次免费', centerX: 0, centerY: 0 }),
        ),
        img('', { ...LINE, x: 350, y: 72 }, ...amount('cost5')),
        btnGreen('btn_one', '', { x: 70, y: 120, width: 220 }),
        btnGold('btn_five', '', { x: 350, y: 120, width: 220 }),
        box(
          'box_time',
          { x: 70, y: 196, width: 220, height: 30 },
          lab('lab_time', { ...Words.art, color: '#9eff5d', right: 104 }),
          lab('', { ...Words.art, text: '后免费', x: 120 }),
        ),
      ),
    ),
    // It plays on behind another tab's page, or its rewards would never be shown.
    skeleton('sk_draw', { ...GATE, source: 'view_assets/aftifacttreasury/ani/gate/skeleton.json', visible: false }),
    box('box_page', { ...PAGE_AREA, x: 20, y: 180 }),
    img(
      '',
      { ...Kit.plate, x: 150, y: 96, width: 340 },
      lab('', { ...Words.title, text: '神器宝库', centerX: 0, centerY: 0 }),
    ),
    btnHelp('btn_help', { x: 14, y: 110 }),
    btnClose({ right: 14, top: 110 }),
    list(
      'list_tab',
      { x: 40, y: 928, width: 560, height: TAB.height, direction: 'horizontal', spaceX: 6 },
      cell(TAB, img('img_tab', TAB)),
    ),
    img('', { ...Kit.divider, x: 20, y: 990, width: 600 }),
  ),
);
