/*
 * Lays out the gold conversion dialog: rays and a tree, a toad, a panel with three lots, and eight
 * coins. The lots carry numbered names such as lab_gold2 and btn_gold2, by which the layer reaches
 * their nodes. The timeline ani1 turns the rays, squeezes the toad and throws the coins, all
 * within one breath of 2400, so that it can be played in a loop.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { DialogPage, type KeyEl, timeLine } from '../../../../engine/pages/page';
import { btnClose, btnHelp, btnSmallGold, btnSmallGreen } from '../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { closeHint } from '../../../../ui/parts/layout/hints';
import { frame } from '../../../../ui/parts/layout/panel';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { SCREEN } from '../../parts/scene';

const picture = (name: string) => ({ skin: `view_assets/dianjin/${name}.png` });

/**
 * A function, so that each paid button gets nodes of its own. The layer finds lab_num here and
 * writes the price into it.
 */
const price = () => [
  img('', { ...Kit.cur_gem, width: 34, height: 34, x: 28, centerY: -3 }),
  lab('', { ...Words.button2, name: 'lab_num', strokeColor: '#8a4a0c', centerX: 18, centerY: -3 }),
];

/**
 * Centred in a lot: 14 on either side of 148 makes its width of 176.
 */
const BUTTON = { x: 14, y: 140, width: 148 };

/**
 * Kind 1 is the free lot, whose button has a text and no price. The lots stand 182 apart, at x 30,
 * 212 and 394, which leaves 6 between them.
 */
const lot = <const N extends 1 | 2 | 3>(kind: N) =>
  img(
    '',
    { ...Kit.row, x: 30 + (kind - 1) * 182, y: 62, width: 176, height: 238 },
    img('', { ...picture(`img_lot${kind}`), x: 8, y: 6 }),
    lab(`lab_gold${kind}`, { ...Words.power, fontSize: 30, centerX: 0, y: 100 }),
    kind === 1
      ? btnSmallGreen(`btn_gold${kind}`, UIText.TEXT_SUMMON_INFO5, BUTTON)
      : btnSmallGold(`btn_gold${kind}`, '', BUTTON, ...price()),
    lab(`lab_left${kind}`, { ...Words.note, centerX: 0, y: 205 }),
  );

/** The toad draws breath, spits a fan of coins, and rests. */
const BREATH = 2400;
const MOUTH = { x: 320, y: 404 };
/**
 * When the first coin starts; the toad's keys are set around it too.
 */
const SPITS = 620;
/** How far each coin flies to the side, and how high. */
const FLIGHTS = [
  [-150, 170],
  [110, 220],
  [-70, 250],
  [170, 150],
  [-190, 110],
  [60, 190],
  [-115, 205],
  [140, 240],
] as const;

/**
 * Keys for one coin. It waits unseen at the mouth, drifts aside through the whole flight, rises by
 * high in the first 460, then falls to y 500 and fades over the last 80. Coin 0 starts at 620,
 * peaks at y 404 - 170 = 234 and ends at x 170 at 1640; coin 7 starts at 1180 and ends at 2200,
 * still within the breath.
 */
function flight([aside, high]: readonly [number, number], index: number): KeyEl[] {
  const [node, from] = [`img_coin${index}`, SPITS + index * 80];
  return [
    { node, at: 0, values: { ...MOUTH, alpha: 0, rotation: 0 } },
    { node, at: from, values: { ...MOUTH, alpha: 0, rotation: 0 } },
    { node, at: from + 60, values: { alpha: 1 } },
    { node, at: from + 460, values: { y: MOUTH.y - high }, ease: 'cubicOut' },
    { node, at: from + 940, values: { alpha: 1 } },
    { node, at: from + 1020, values: { x: MOUTH.x + aside, rotation: aside * 3, alpha: 0 } },
    { node, at: from + 1020, values: { y: 500 }, ease: 'cubicIn' },
  ];
}

export const UI_dianjin = DialogPage(
  'view/chongzhi/UI_dianjin',
  {},
  box(
    '',
    SCREEN,
    img('imgbg', { skin: 'tongyong/touming.png', y: -72, width: 640, height: 1280 }),
    img('img_rays', pressable({ ...picture('img_rays'), x: 20, y: 100, width: 600, height: 600 })),
    img('', { ...picture('img_tree'), x: 10, y: 108 }),
    img('img_toad', { ...picture('img_toad'), width: 284, height: 224, anchorX: 0.5, anchorY: 1, x: 320, y: 516 }),
    frame(
      '',
      { x: 20, y: 620, height: 352, mouseEnabled: true },
      lab('lab_tip', { ...Words.head, fontSize: 24, text: UIText.TEXT_JINBI_INFO4, centerX: 0, y: 28 }),
      lot(1),
      lot(2),
      lot(3),
      lab('lab_time', { ...Words.body, centerX: 0, y: 303 }),
    ),
    img('', { ...picture('img_basin'), x: 85, y: 456 }),
    ...FLIGHTS.map((_, index) =>
      img(`img_coin${index as 0}`, { ...Kit.cur_gold, anchorX: 0.5, anchorY: 0.5, alpha: 0 }),
    ),
    lab('', { ...Words.banner, text: '点石成金', centerX: 0, y: 190 }),
    btnHelp('btn_info', { x: 16, y: 120 }),
    btnClose({ right: 16, top: 120 }),
    closeHint('lab_click', { fontSize: 20, text: UIText.TEXT_JINBI_INFO3, y: 972 }),
  ),
  timeLine('ani1', [
    // By just one ray, so that the round has no seam.
    { node: 'img_rays', at: 0, values: { rotation: 0 } },
    { node: 'img_rays', at: BREATH, values: { rotation: 20 } },
    { node: 'img_toad', at: 0, values: { scaleX: 1, scaleY: 1 } },
    { node: 'img_toad', at: SPITS - 100, values: { scaleX: 1.12, scaleY: 0.9 }, ease: 'cubicInOut' },
    { node: 'img_toad', at: SPITS + 60, values: { scaleX: 0.95, scaleY: 1.08 }, ease: 'cubicOut' },
    { node: 'img_toad', at: SPITS + 800, values: { scaleX: 1, scaleY: 1 }, ease: 'cubicInOut' },
    ...FLIGHTS.flatMap(flight),
  ]),
);
