import type { Button } from '../../../engine/controls/button';
import type { Node } from '../../../engine/nodes/node';
import { box, btn, img, lab } from '../../../engine/pages/elements';
import type { Props } from '../../../engine/pages/page';
import { pressable } from '../../../ui/parts/controls/pressable';
import { itemGrid } from '../../../ui/parts/goods/itemCell';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

export const SLOTS = 8;
const RADIUS = 240;
const ORBIT = 160;
const CELL = 82;

/** A square about the middle of a slot. The first is at the top, and they go clockwise. */
function onSlot(index: number, size: number) {
  const angle = (index / SLOTS) * 2 * Math.PI;
  const corner = RADIUS - size / 2;
  return { x: Math.round(corner + ORBIT * Math.sin(angle)), y: Math.round(corner - ORBIT * Math.cos(angle)) };
}

const slot = (index: number) => [
  img('', { name: `img_reward${index + 1}select`, skin: 'xunbao/light.png', ...onSlot(index, 150), visible: false }),
  itemGrid({ name: `img_reward${index + 1}`, size: CELL, ...onSlot(index, CELL) }, ''),
  img('', { name: `img_reward_none${index + 1}`, skin: 'xunbao/cover.png', ...onSlot(index, CELL), visible: false }),
];

/**
 * Eight prizes around a needle, 480 across. The disc is part of the page's backdrop (`wheel` in
 * `content/art/activity/hunt.ts`); `Spin` runs the light.
 */
export const turntable = <const N extends string>(name: N, props: Props<Node>) =>
  box(
    name,
    { ...props, width: 2 * RADIUS, height: 2 * RADIUS },
    ...Array.from({ length: SLOTS }, (_, index) => slot(index)).flat(),
    img('', {
      name: 'img_needle',
      skin: 'xunbao/needle.png',
      x: RADIUS,
      y: RADIUS,
      width: 80,
      height: 200,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
  );

/** Tells how many draws it makes and what they cost; `showDraw` fills it. */
export const drawButton = <const N extends string>(name: N, tone: 'gold' | 'red', props: Props<Button>) =>
  btn(
    name,
    pressable({ ...Kit[`btn_${tone}`], width: 270, ...props }),
    lab('', { ...Words.button, fontSize: 28, name: 'lab_text', x: 26, width: 134, align: 'center', centerY: -3 }),
    img('', { name: 'img_icon', x: 162, y: 11, width: 44, height: 44 }),
    lab('', { ...Words.button2, name: 'lab_goldnum', x: 208, centerY: -3 }),
  );

/** How many tickets the player has. */
export const tickets = (props: Props<Node>) =>
  box(
    '',
    { width: 132, height: 44, ...props },
    img('', { ...Kit.glass, width: 132, height: 44 }),
    img('img_itemicon', { x: 4, y: 0, width: 44, height: 44 }),
    lab('lab_itemnum', { ...Words.art, fontSize: 24, x: 48, width: 76, align: 'center', centerY: 0 }),
  );
