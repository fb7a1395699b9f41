/*
 * Holds the light that runs round an item and the side button for online rewards, which uses it.
 * The light starts hidden though it plays by itself, and so does the button, so whoever uses them
 * must make them visible. The light scales with its cell: 64 gives 0.32.
 */
import { btn, clip, img, lab } from '../../../../../engine/pages/elements';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { leftOf, SECOND_ROW } from '../../components/sideButtons';

/** Runs around a cell of this size, whose middle is at x, y. */
export const cellLight = <const N extends string>(name: N, x: number, y: number, size: number) =>
  clip(name, {
    source: 'res/ani/effect_ui/UI_daoju_guang.ani',
    x,
    y,
    scaleX: size / 200,
    scaleY: size / 200,
    autoPlay: true,
    visible: false,
  });

/**
 * Shared by the two labels on the plate, which therefore lie on the same spot and would cover each
 * other if both were shown with text. The second one overrides only the colour and adds its text.
 */
const STATE = { ...Words.art, fontSize: 16, stroke: 4, centerX: 0, centerY: 0 };

/** In the second row of the side buttons. */
export const onlineButton = () =>
  btn(
    'btnOnline',
    pressable({ x: leftOf('online'), y: SECOND_ROW, width: 84, height: 92, visible: false }),
    itemGrid({ size: 64, x: 10, y: 5 }, 'imgOnlineReward'),
    cellLight('aniOnlineLight', 42, 37, 64),
    lab('', { ...Words.art, fontSize: 18, text: '在线奖励', centerX: 0, y: 68 }),
    img(
      '',
      { ...Kit.name_plate, width: 88, height: 26, x: -2, y: 91 },
      lab('labOnlineTime', STATE),
      lab('labOnlineGive', { ...STATE, color: '#8cf26a', text: '可领取' }),
    ),
  );
