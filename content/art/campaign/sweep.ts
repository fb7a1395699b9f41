/** The pictures of the sweep and of its privilege. */

import { creaturePuppet } from '../../cast/creature/creature';
import { creatures } from '../../cast/creature/creatures';
import { whole } from '../../cast/whole';
import { lookNamed } from '../../draw/figure/looks';
import { figure } from '../../draw/figure/rig';
import { glow, rays } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { ellipse, line, path, place } from '../../draw/shape';
import { label } from '../../draw/text';
import { coins } from '../common/coins';
import { ingot } from '../common/tokens';
import { chest } from '../kit/chest';
import { framed } from '../kit/framed';
import type { Entry } from '../picture';
import { cloud, mountains, sky, sparks } from '../scene/nature';

/**
 * The figure is scaled from a height of 480, so 200 gives 0.417. The minus on the sideways scale
 * mirrors it to face the other way.
 */
const hero = (name: string, x: number, y: number, height: number, turn = 0) =>
  place(x, y, whole(lookNamed(name)), -height / 480, turn, height / 480);

/**
 * The beast is chosen by its place in the table of creatures, so a change of order there changes
 * who is seen here.
 */
function beast(index: number, x: number, y: number, scale: number, turn: number): string {
  const { bones, parts } = creaturePuppet(creatures[index]!);
  return place(x, y, figure(bones, parts), scale, turn);
}

/**
 * A spot's place in the list decides what lies there: gold, ingot, gold, gem, then gold again. It
 * also sets the turn, which goes -40, -17, 6, 29.
 */
const loot = (spots: readonly (readonly [x: number, y: number, scale: number])[]) =>
  spots
    .map(([x, y, scale], i) => place(x, y, [coins.gold, ingot, coins.gold, coins.gem][i % 4]!(), scale, i * 23 - 40))
    .join('');

/**
 * A crescent: the outer curve swings out to the right and the inner one comes back less far, so
 * the blade is broadest in the middle and runs to a point at both ends.
 */
const stroke = () => {
  const fill = gradient([
    [0, '#fff6d8', 0.1],
    [0.5, '#ffffff', 0.95],
    [1, '#ffe27a', 0.2],
  ]);
  return path('M180,14 C370,10 380,200 130,222 C320,170 320,50 180,14 Z', { fill });
};

/** One stroke, and the beasts of the road fly. */
const onslaught = () =>
  sky(540, 230, [
    [0, '#7a3a6a'],
    [0.45, '#ee8a4a'],
    [0.75, '#ffdf9a'],
  ]) +
  rays(150, 130, 460, 20, '#fff6d8', 0.2) +
  mountains('sweep far', 540, 190, 110, '#a8587a', '#f6b88a') +
  mountains('sweep near', 540, 200, 60, '#6a3a5c', '#c8786a') +
  path('M0,188 Q270,170 540,190 V230 H0 Z', { fill: '#c8964e', stroke: '#6a3a1c', width: 3 }) +
  glow(140, 120, 130, '#fff0b8', 0.8) +
  line('M16,70 H60 M8,110 H46 M20,150 H56', '#fff6d8', 4, 0.7) +
  cloud(40, 206, 0.4, 0.9, '#ffe9c0') +
  ellipse(128, 214, 56, 8, { fill: '#4a2814', alpha: 0.35 }) +
  hero('关羽', 122, 214, 200, 6) +
  stroke() +
  beast(2, 440, 110, 0.24, 38) +
  beast(0, 370, 190, 0.3, 22) +
  beast(5, 470, 204, 0.22, 30) +
  loot([
    [336, 26, 0.32],
    [300, 186, 0.4],
    [496, 110, 0.26],
    [390, 12, 0.28],
  ]) +
  sparks('sweep', 26, 200, 10, 320, 200, '#fff6d8');

/**
 * The loot follows the chest so that it lies in front of it. The second spot, the largest at 0.6,
 * becomes the ingot.
 */
const privilege = () =>
  sky(480, 300, [
    [0, '#8a1c18'],
    [0.6, '#d8502a'],
    [1, '#f6b84a'],
  ]) +
  rays(300, 210, 420, 22, '#fff0c0', 0.18) +
  glow(310, 200, 170, '#ffe27a', 0.8) +
  hero('哪吒', 104, 290, 260) +
  place(236, 128, chest('open'), 1.6) +
  loot([
    [196, 256, 0.4],
    [392, 240, 0.6],
    [410, 150, 0.34],
    [206, 150, 0.36],
  ]) +
  label('多扫十次', 326, 88, 'banner', { size: 60 }) +
  sparks('privilege', 30, 10, 10, 460, 280, '#fff6d8');

/**
 * The sizes must agree with those the drawings give their skies, 540 x 230 and 480 x 300, or a
 * picture would be cut or left partly bare.
 */
export const entries: Entry[] = [
  {
    pictures: [
      framed('res/ui/saodang_tu.png', 540, 230, onslaught),
      framed('res/ui/saodang_tequan.png', 480, 300, privilege),
    ],
  },
];
