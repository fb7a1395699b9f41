/*
 * Lays out the hero platform as a tree of named nodes, with two timelines at the end.
 * `XianTaiWuDaoLayer` extends the result and reaches the nodes by their names, as in `img_sky` or
 * `list_slots`, so renaming one here breaks the code there. Pictures and texts that depend on the
 * platform's state are set there too; what is given here is the look before the first reply. The
 * level plate, the raise panel and the breakthrough button therefore start hidden.
 */
import { UIText } from '../../../core/text/UIText';
import { box, html, img, lab, skeleton } from '../../../engine/pages/elements';
import { cell, DialogPage, list, ref, timeLine } from '../../../engine/pages/page';
import { btnAdd, btnClose, btnGold, btnHelp, btnRed } from '../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../ui/parts/goods/itemCell';
import { frame, titlePlate } from '../../../ui/parts/layout/panel';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { costRow, platformPicture, SLOTS_IN_ROW } from './platformParts';

/**
 * The size of an elder's figure. A negative horizontal scale mirrors it: the elder at x 440 gets
 * -0.56, those at 200 and 320 get 0.56.
 */
const FIGURE = 0.56;
const TERRACE = { y: 250, width: 640, height: 500 };
/**
 * A slot's ground leaves 6 on either side of its cell: 6 + 100 + 6 makes the cell's width of 112.
 */
const SLOT = { x: 6, y: 6, width: 100, height: 100 };

/** They face the middle. */
const elder = (x: number, y: number, color = '#ffe270') =>
  box(
    '',
    { x, y, visible: false },
    skeleton('', { name: 'sk_elder', scaleX: x > 320 ? -FIGURE : FIGURE, scaleY: FIGURE }),
    img(
      '',
      { ...Kit.name_plate, name: 'img_plate', x: -45, y: 6, width: 90, height: 28 },
      lab('', { ...Words.art, name: 'lab_elder', color, stroke: 3, centerX: 0, centerY: -1 }),
    ),
  );

/**
 * Spread this into a node's props with that node's own name, since the script moves whatever
 * `name` refers to. The literal type of `name` is kept for that reference.
 */
const swinging = <const N extends string>(name: N, range: number, rate: number, direction = 'ver') =>
  ({
    scripts: [
      ['biz/common/component/MotionCtrl', { type: 'swing', target: ref(name), direction, range, rate, autoPlay: true }],
    ],
  }) as const;

/**
 * One name serves as both the node's name and its picture's file name.
 */
const ground = <const N extends string>(name: N) => img(name, { ...SLOT, skin: platformPicture(name) });

/**
 * Five cells of 112 fill the width of 560, so `SLOTS_IN_ROW` and the cell width must change
 * together. The five grounds lie on the same spot, and `showSlot` leaves visible the one whose
 * number equals the slot's state. The hero's cell comes after them and covers the ground.
 */
const slots = list(
  'list_slots',
  { x: 40, y: 758, width: 560, height: 240, repeatX: SLOTS_IN_ROW },
  cell(
    { width: 112, height: 114 },
    ground('img_bg1'),
    ground('img_bg2'),
    ground('img_bg3'),
    ground('img_bg4'),
    ground('img_bg5'),
    itemGrid({ x: 10, y: 10, size: 92 }),
    lab('lab_time', { ...Words.art, fontSize: 18, stroke: 4, centerX: 0, y: 74, mouseEnabled: false }),
  ),
);

/**
 * The order of the elders matters: `showElders` gives the highest to the first place, so the sixth
 * place, in its own colour, holds the lowest of six. The mist reaches from x -60 to 700 on a page
 * 640 wide, which leaves 60 to spare on each side for a swing range of 50. `img_flash` comes last
 * to lie over everything else, and takes no taps. Both timelines drive it and end at alpha 0, so
 * it is gone again after 1400 or 700 milliseconds.
 */
export const UI_xiantaiwudao = DialogPage(
  'view/zhucheng/xiantaiwudao/UI_xiantaiwudao',
  { openEffect: null },
  img('img_sky', { skin: 'res/ui/xiantai_bg1.jpg', width: 640, height: 1280, bottom: 0 }),
  box(
    '',
    { width: 640, height: 1136, bottom: 0, mouseThrough: true },
    box(
      'box_terrace',
      swinging('box_terrace', 10, 0.2),
      img('img_terrace', { ...TERRACE, skin: platformPicture('img_terrace1') }),
      box(
        'box_elders',
        {},
        elder(320, 400),
        elder(200, 432),
        elder(440, 432),
        elder(96, 492),
        elder(544, 492),
        // The lowest of them gives the platform its level.
        elder(320, 586, '#70dfff'),
      ),
    ),
    img('img_mist', {
      ...swinging('img_mist', 50, 0.06, 'hor'),
      skin: platformPicture('img_mist'),
      x: -60,
      y: 590,
      width: 760,
      height: 130,
    }),
    img(
      'img_level',
      { skin: platformPicture('img_level'), x: 210, y: 184, width: 220, height: 56, visible: false },
      lab('lab_level', { ...Words.power, color: '#70dfff', strokeColor: '#0c2440', centerX: 0, centerY: -1 }),
      html('html_level', { fontSize: 24, width: 160, align: 'center', centerX: 0, y: 13 }),
    ),
    img(
      'img_up',
      { x: 240, y: 456, visible: false },
      img('', { ...Kit.sheet, x: -216, y: 72, width: 592, height: 96 }),
      costRow({ y: 78 }),
      btnGold('btn_shengji', '升级', { x: -10 }),
    ),
    btnRed('btn_broken', '突破', { x: 430, y: 552, visible: false }),
    img(
      '',
      { ...Kit.glass_line, x: 40, y: 630, width: 560, height: 36 },
      lab('', { ...Words.art, text: UIText.TEXT_XTWD_LAB_1, centerX: 0, centerY: -1 }),
    ),
    box('', { width: 640, y: 144 }, titlePlate('仙台悟道')),
    btnHelp('btn_help', { x: 12, y: 112 }),
    btnClose({ right: 12, top: 112 }),
    frame('', { x: 10, y: 672, width: 620, height: 348 }),
    img(
      '',
      { ...Kit.field, x: 54, y: 704, width: 256, height: 48 },
      lab('', { ...Words.note, text: '英雄槽', x: 16, centerY: 0 }),
      lab('lab_count', { ...Words.head, fontSize: 24, x: 96, centerY: 0 }),
      btnAdd('btn_addhero', { x: 210, y: 4, visible: false }),
    ),
    img(
      '',
      { ...Kit.field, x: 330, y: 704, width: 256, height: 48 },
      img('img_stone', { x: 10, y: 2, width: 44, height: 44 }),
      lab('lab_stones', { ...Words.head, fontSize: 24, x: 66, centerY: 0 }),
      btnAdd('btn_additem', { x: 210, y: 4 }),
    ),
    slots,
    img('img_flash', {
      skin: platformPicture('img_flash'),
      x: 320,
      y: 400,
      width: 400,
      height: 400,
      anchorX: 0.5,
      anchorY: 0.5,
      alpha: 0,
      mouseEnabled: false,
    }),
  ),
  timeLine('ani_break', [
    { node: 'img_flash', at: 0, values: { scaleX: 3.5, scaleY: 3.5, rotation: 0, alpha: 1 } },
    { node: 'img_flash', at: 400, values: { scaleX: 4, scaleY: 4, rotation: 10, alpha: 1 } },
    { node: 'img_flash', at: 1400, values: { scaleX: 0.6, scaleY: 0.6, rotation: 50, alpha: 0 }, ease: 'cubicIn' },
  ]),
  timeLine('ani_raise', [
    { node: 'img_flash', at: 0, values: { scaleX: 0.4, scaleY: 0.4, rotation: 0, alpha: 1 } },
    { node: 'img_flash', at: 700, values: { scaleX: 1.6, scaleY: 1.6, rotation: 24, alpha: 0 }, ease: 'cubicOut' },
  ]),
);
