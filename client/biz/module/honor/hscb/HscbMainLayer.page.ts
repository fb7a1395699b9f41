/*
 * Lays out the river map in two boxes: a centred one with the camps, the burning ships and the
 * tries bar, and one at the top with the title and the buttons. Camps and ships take their places
 * from small tables, and the children run roughly from far to near, so that a nearer one lies over
 * what is behind it. The ship table serves twice, for the nodes and for the tracks of `ani_fire`,
 * which find those nodes by the index in their names.
 */
import { box, btn, img, lab } from '../../../../engine/pages/elements';
import { DialogPage, timeLine } from '../../../../engine/pages/page';
import { btnClose, btnHelp } from '../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { triesBar } from '../../../../ui/parts/controls/triesBar';
import { titlePlate } from '../../../../ui/parts/layout/panel';
import { backdrop } from '../../../../ui/parts/layout/scene';
import { ON_DARK, Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/** The middle of each camp's upper edge: up the river from Monday to Friday. */
const PLACES = { 1: [166, 716], 2: [478, 590], 3: [152, 462], 5: [486, 322], 6: [206, 200] } as const;
/**
 * PLACES gives a middle, so `camp` takes off half this width: camp 1 starts at 166 - 140 = 26.
 */
const CAMP = { width: 280, height: 220 };

/** Only its picture takes taps, also through what lies on it. */
const camp = <const N extends keyof typeof PLACES>(type: N) =>
  box(
    `img_${type}`,
    { x: PLACES[type][0] - CAMP.width / 2, y: PLACES[type][1], ...CAMP },
    img('', { name: 'img_bg', skin: `hscb/daying_${type}.png`, ...CAMP }),
    img('', { skin: 'hscb/mingpai.png', centerX: 0, y: 168, width: 200, height: 72 }),
    lab('', { ...Words.art, name: 'lab_name', fontSize: 24, centerX: 0, y: 175 }),
    lab('', { ...Words.art, name: 'lab_open', shades: ON_DARK, stroke: 3, strokeColor: '#140408', centerX: 0, y: 208 }),
    img(
      '',
      { name: 'img_head', x: 202, y: 18, width: 68, height: 68 },
      img('', { skin: 'hscb/touxiang.png', x: -8, y: -8, width: 84, height: 94 }),
    ),
  );

/** The burning ships, between the camps. */
const SHIPS = [
  [400, 916, 0.68],
  [336, 596, 0.56],
  [56, 456, 0.46],
] as const;

/**
 * The box stands at the ship's place and carries the scale; hull and fire hang on it by their
 * anchors. The hull turns about a point 0.85 * 150 = 127.5 below its top, so it rocks on its keel
 * instead of about its middle.
 */
const ship = <const N extends 0 | 1 | 2>(index: N) => {
  const [x, y, size] = SHIPS[index];
  return box(
    '',
    { x, y, scaleX: size, scaleY: size },
    img(`img_ship${index}`, { skin: 'hscb/zhanchuan.png', width: 180, height: 150, anchorX: 0.5, anchorY: 0.85 }),
    img(`img_fire${index}`, {
      skin: 'hscb/huo.png',
      x: 6,
      y: -14,
      width: 110,
      height: 130,
      anchorX: 0.5,
      anchorY: 0.7,
    }),
  );
};

/**
 * The tracks of hull and fire end here with the values they had at 0, so the repeat shows no jump.
 */
const LOOP = 2400;
/**
 * Keep it even: the flame alternates between two shapes, and an odd number would end the loop on
 * the other one.
 */
const FLICKERS = 6;
const ease = 'cubicInOut' as const;
/**
 * The middle key of the rocking comes at 900, 1200 and 1500 for the three ships, so they sway out
 * of step; it has to stay below LOOP. Adding the index to the key also starts neighbouring fires
 * on opposite shapes.
 */
const burning = (_: unknown, index: number) => [
  ...[0, 900 + 300 * index, LOOP].map((at, key) => ({
    node: `img_ship${index}`,
    at,
    values: { rotation: key % 2 ? 3 : -3 },
    ease,
  })),
  ...Array.from({ length: FLICKERS + 1 }, (_, key) => ({
    node: `img_fire${index}`,
    at: (key * LOOP) / FLICKERS,
    values: (key + index) % 2 ? { scaleX: 0.88, scaleY: 1.2 } : { scaleX: 1, scaleY: 1 },
    ease,
  })),
];

export const UI_huoshaochibi = DialogPage(
  'view/zhucheng/rongyaozhanchang/huoshaochibi/UI_huoshaochibi',
  { openEffect: null },
  backdrop('res/ui/huoshaochibi_bg.jpg'),
  box(
    '',
    { width: 640, height: 1136, centerY: 0 },
    ship(2),
    camp(6),
    camp(5),
    ship(1),
    camp(3),
    camp(2),
    camp(1),
    ship(0),
    triesBar({ x: 338, y: 930, width: 290 }, 'btn_add'),
  ),
  box(
    '',
    { width: 640, height: 300, top: 0, mouseThrough: true },
    box('', { width: 640, y: 140 }, titlePlate('仙界讨伐')),
    btnHelp('btn_help', { x: 12, y: 112 }),
    btnClose({ right: 12, top: 112 }),
    btn(
      'btn_rank',
      pressable({ ...Kit.btn_round, right: 12, y: 196, width: 68, height: 68 }),
      img('', { skin: 'hscb/paihang.png', x: 7, y: 5, width: 54, height: 54 }),
      lab('', { ...Words.art, fontSize: 18, stroke: 4, text: '排行榜', centerX: 0, y: 62 }),
    ),
  ),
  timeLine('ani_fire', SHIPS.flatMap(burning)),
);
