/** The parts that the lairs of the guild's boss and of the world boss share. */
import type { Button } from '../../../engine/controls/button';
import type { Picture } from '../../../engine/nodes/picture';
import { box, btn, img, lab, skeleton } from '../../../engine/pages/elements';
import { type AnyEl, cell, list, type Props, timeLine } from '../../../engine/pages/page';
import { barText, progressBar } from '../../../ui/parts/controls/bars';
import { pressable } from '../../../ui/parts/controls/pressable';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { FEET, FIRES, HEADROOM } from './lairPlan';

const fire = <const I extends 0 | 1>(index: I) =>
  img(`img_fire${index}`, {
    skin: 'boss/fire.png',
    ...FIRES[index],
    width: 100,
    height: 130,
    anchorX: 0.5,
    anchorY: 1,
  });

/** The scene with its boss, and what stands before it. On a long phone more of its height is seen. */
export const lair = <const K extends readonly AnyEl[]>(skin: string, size: number, ...kids: K) =>
  box(
    '',
    { width: 640, height: 1136, bottom: 0, mouseThrough: true },
    img('', { skin, y: -HEADROOM, width: 640, height: 1136 + HEADROOM }),
    img('img_aura', { skin: 'res/ui/boss_aura.png', x: FEET.x - 280, y: FEET.y - 520, width: 560, height: 560 }),
    fire(0),
    fire(1),
    skeleton('sk_boss', { ...FEET, scaleX: size, scaleY: size }),
    ...kids,
  );

const swell = (node: string, middle: number, low: Record<string, number>, high: Record<string, number>) => [
  { node, at: 0, values: low },
  { node, at: middle, values: high, ease: 'cubicInOut' as const },
  { node, at: 1600, values: low, ease: 'cubicInOut' as const },
];

/** The fires flicker and the boss's aura breathes, once the view plays it. */
export const lairLife = () =>
  timeLine('ani_lair', [
    ...swell('img_aura', 800, { alpha: 0.45 }, { alpha: 1 }),
    ...swell('img_fire0', 600, { scaleX: 1, scaleY: 0.85 }, { scaleX: 0.88, scaleY: 1.15 }),
    ...swell('img_fire1', 1000, { scaleX: 0.88, scaleY: 1.15 }, { scaleX: 1, scaleY: 0.85 }),
  ]);

/** A bar between two horns, 560 wide. */
export const bossBar = (fill: 'red' | 'gold', y: number) =>
  img(
    '',
    { skin: 'boss/bar.png', x: 40, y, width: 560, height: 64 },
    progressBar('prg_boss', { fill, x: 54, y: 22, width: 452, height: 30 }, barText('lab_bar', { fontSize: 20 })),
  );

const LINE = { ...Words.art, fontSize: 17, stroke: 3, centerY: 0 };

/** The three who have dealt the most; `showLeaders` fills it. A tap on it leads to the ranking. */
export const leaders = (title: string, props: Props<Picture>) =>
  img(
    'img_leaders',
    { ...Kit.glass, width: 226, height: 128, mouseEnabled: true, ...props },
    lab('lab_leadersTitle', { ...Words.power, fontSize: 19, stroke: 4, text: title, x: 14, y: 9 }),
    img('', { skin: 'boss/look.png', right: 10, y: 7, width: 26, height: 26 }),
    list(
      'list_top',
      { x: 10, y: 36, width: 206, height: 84, repeatX: 1, mouseEnabled: false },
      cell(
        { width: 206, height: 28 },
        lab('lab_rank', { ...LINE, color: Words.power.color, x: 4 }),
        lab('lab_name', { ...LINE, x: 24 }),
        lab('lab_damage', { ...LINE, color: '#ffb49a', right: 4 }),
      ),
    ),
  );

/** A round button with its name below. */
export const tool = <const N extends string>(name: N, sign: string, text: string, props: Props<Button>) =>
  btn(
    name,
    pressable({ ...Kit.btn_round, width: 72, height: 72, ...props }),
    img('', { skin: `boss/${sign}.png`, width: 46, height: 46, centerX: 0, centerY: -3 }),
    lab('', { ...Words.art, fontSize: 18, stroke: 4, text, centerX: 0, bottom: -14 }),
  );
