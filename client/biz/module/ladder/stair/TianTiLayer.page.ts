/*
 * Lays out the ladder's screen: a stair of four floor pieces with five slots for opponents, the
 * player's standing at the upper left, a column of round buttons below it and the actions near the
 * bottom. Floors and slots both take their position from feet, so figures stay on their landings
 * when the stair is moved. TianTiLayer goes through the children of box_slots by index, so that
 * box must hold just the slots, in order.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnClose, btnGold, btnHelp, btnRound, btnSmallGreen } from '../../../../ui/parts/controls/buttons';
import { triesBar } from '../../../../ui/parts/controls/triesBar';
import { scene } from '../../../../ui/parts/layout/scene';
import { pedestal } from '../../../../ui/parts/players/pedestal';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

const SLOTS = [0, 1, 2, 3, 4];
const SIZE = 0.78;
/** From the middle of a floor piece's landing to the piece's upper left corner. */
const LANDING = { x: 236, y: 26 };

/** The stair zigzags down from the upper right. */
const feet = (index: number) => ({ x: index % 2 ? 215 : 425, y: 282 + index * 124 });

/**
 * A piece leads from its own slot down to the next one, so five slots need four pieces. Piece 0
 * covers 256 to 399 in height, and slot 1 has its feet at 406.
 */
function floor(index: number) {
  const { x, y } = feet(index);
  // Odd pieces are mirrored, and their x is then the right edge. Piece 1 has its feet at 215, so x
  // is 451 and the piece reaches left to 119.
  const side = index % 2 ? -1 : 1;
  return img('', {
    skin: 'tianti/floor.png',
    x: x - side * LANDING.x,
    y: y - LANDING.y,
    width: 332,
    height: 143,
    scaleX: side,
  });
}

function slot(index: number) {
  // Measured inside the pedestal, before it is scaled by SIZE. Odd slots stand on the left and
  // have their label and button on the left, even ones on the right. The label's middle lies 20
  // further out than this value, at -6 or 226.
  const outside = index % 2 ? 14 : 206;
  return pedestal(
    '',
    { name: `slot_${index}`, stone: 'none', signAt: 24, ...feet(index), scaleX: SIZE, scaleY: SIZE },
    lab('', {
      ...Words.power,
      name: 'lab_place',
      fontSize: 28,
      x: outside - (index % 2 ? 80 : 40),
      y: 104,
      width: 120,
      align: 'center',
    }),
    btnRound('', 'tianti/fight.png', { name: 'btn_fight', x: outside - 32, y: 146 }),
  );
}

/**
 * A button and its caption, as a tuple to be spread into the scene. Row 4 has its button at 578
 * and its caption at 634.
 */
const tool = <const N extends string>(name: N, sign: string, text: string, row: number) =>
  [
    btnRound(name, `tianti/${sign}.png`, { x: 14, y: 226 + row * 88 }),
    lab('', { ...Words.art, text, x: 6, y: 282 + row * 88, width: 80, align: 'center' }),
  ] as const;

const NUMBER = { ...Words.power, fontSize: 22, stroke: 4 };

/**
 * The rank starts with the same text that the layer shows for a rank of 0.
 */
const standing = () =>
  img(
    '',
    { ...Kit.glass, x: 8, y: 130, width: 160, height: 84 },
    lab('', { ...Words.art, text: UIText.TEXT_TIANTI_LAB_1, x: 14, y: 13 }),
    lab('lab_rank', { ...NUMBER, text: UIText.TEXT_TIANTI_REWARD_LAB_4, x: 68, y: 12 }),
    img('img_points', { x: 16, y: 40, width: 38, height: 38 }),
    lab('lab_points', { ...NUMBER, x: 68, y: 47 }),
  );

const actions = () =>
  box(
    '',
    { y: 880, width: 640, height: 120 },
    lab('', { ...Words.art, text: UIText.TEXT_TIANTI_LAB_2 + UIText.TEXT_TIANTI_LAB_6, x: 16, y: 4 }),
    triesBar({ x: 10, y: 34 }),
    btnSmallGreen('btn_refresh', UIText.TEXT_TIANTI_LAB_10, { x: 286, y: 44, width: 124 }),
    btnGold('btn_quick', UIText.TEXT_TIANTI_LAB_11, { x: 428, y: 40, width: 200 }),
    lab('', { ...Words.art, text: UIText.TEXT_TIANTI_LAB_5, x: 428, y: 12, width: 200, align: 'center' }),
  );

export const UI_tianti = DialogPage(
  'view/zhucheng/kuafuzhan/UI_tianti',
  {},
  scene(
    'res/ui/tianti_bg.jpg',
    box('', { width: 640, height: 1136 }, ...SLOTS.slice(0, -1).map(floor)),
    box('box_slots', { width: 640, height: 1136 }, ...SLOTS.map(slot)),
    standing(),
    ...tool('btn_top', 'top', '王者', 0),
    ...tool('btn_rank', 'rank', '排行', 1),
    ...tool('btn_log', 'log', UIText.TEXT_TIANTI_LOG_TITLE, 2),
    ...tool('btn_reward', 'reward', UIText.TEXT_TIANTI_REWARD_LAB_2, 3),
    ...tool('btn_shop', 'shop', '商店', 4),
    actions(),
    btnClose({ right: 8, top: 108 }),
    btnHelp('btn_help', { right: 76, top: 108 }),
  ),
);
