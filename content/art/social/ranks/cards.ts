/** A card for each kind of ranking. */
import { camps, dark, light, mix } from '../../../draw/colour';
import { lookNamed } from '../../../draw/figure/looks';
import { rays } from '../../../draw/glow';
import { clipped, gradient } from '../../../draw/paint';
import { path, place, roundRect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { badge } from '../../common/badge';
import { bust } from '../../hero/portrait';
import { campEmblem } from '../../kit/emblem';
import type { Entry, Picture } from '../../picture';

/** Address, name, colour, sign (a camp or an icon) and who stands for it. */
const ranks: readonly (readonly [string, string, string, number | string, string])[] = [
  ['yw', '野外', '#c8602a', 'crossed-swords', '关羽'],
  ['zyt', '镇妖塔', '#6a4ab8', 'pagoda', '哪吒'],
  ['ldh', '论道会', '#b03a3a', 'laurels-trophy', '吕洞宾'],
  ['zzl', '总战力', '#2f8a6a', 'biceps', '杨戬'],
  ['rz', '人族', camps[1]![1], 1, '赵云'],
  ['xz', '仙族', camps[3]![1], 3, '何仙姑'],
  ['yz', '妖族', camps[2]![1], 2, '九尾狐'],
  ['sj', '神界', camps[5]![1], 5, '嫦娥'],
  ['mj', '魔界', camps[6]![1], 6, '罗睺'],
];

/** A wide card: the best of a list look out of its right side. */
function rankCard(name: string, colour: string, sign: number | string, hero: string): string {
  // The same width and height stand again in `pictures` below; the two places must agree.
  const w = 560;
  const h = 120;
  const shape = roundRect(5, 5, w - 10, h - 10, 18);
  // Runs from left to right with a slight slope: dark beneath the pale name, the plain colour just
  // past the middle, light behind the figure.
  const ground = gradient(
    [
      [0, dark(colour, 0.45)],
      [0.55, colour],
      [1, light(colour, 0.5)],
    ],
    0,
    0,
    1,
    0.2,
  );
  // The order matters. The dark plate lies lowest and shows as a border, the rays are clipped to
  // the card, and both outlines come after the bust so that they run across it. The bust starts at
  // -30, above the card, and is given a shape of its own that begins at the card's upper edge. The
  // sign is told apart by type, not by truth: 1 for 人族 goes to `campEmblem`, 'pagoda' for 镇妖塔 to
  // `badge`. The label adds 榜, so 野外 reads 野外榜.
  return (
    path(roundRect(1, 2, w - 2, h - 3, 20), { fill: '#2a1408' }) +
    path(shape, { fill: ground }) +
    clipped(shape, rays(450, 60, 260, 16, '#ffffff', 0.2)) +
    bust(lookNamed(hero), 372, -30, 150, 204, roundRect(330, 5, 222, 110, 18)) +
    path(shape, { stroke: '#e2ab3e', width: 4 }) +
    path(roundRect(8, 8, w - 16, h - 16, 15), { stroke: '#fff0b8', width: 1.5, alpha: 0.7 }) +
    (typeof sign === 'number'
      ? campEmblem(sign, 24, 24, 72)
      : place(24, 24, badge(sign, mix(colour, '#ffffff', 0.1), 72))) +
    label(`${name}榜`, 116, 74, 'title', { size: 44, align: 'start', stroke: dark(colour, 0.75), width: 8 })
  );
}

/**
 * The first member of a row goes into the address, as in `phb_yw.png`, and is not drawn.
 */
const pictures = ranks.map(
  ([key, name, colour, sign, hero]): Picture => ({
    address: `view_assets/paihangbang/img/phb_${key}.png`,
    width: 560,
    height: 120,
    draw: () => rankCard(name, colour, sign, hero),
  }),
);

export const entries: Entry[] = [{ atlas: 'res/atlas/view_assets/paihangbang.atlas', pictures }];
