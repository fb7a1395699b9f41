/** The three weekly cards over the lake, and the rocks on which the crystals' rewards float. */
import { dark } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { gradient } from '../../../draw/paint';
import { blob, circle, line, path, place, rect, roundRect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import type { Entry, Picture } from '../../picture';
import { cloud, island, sparks } from '../../scene/nature';
import { stand } from '../../scene/summit';
import { brocade } from '../festive';
import { eventScene, GARDEN } from './places';
import { crystal } from './spiritTree';

const GOLD = '#f0c050';

/** Its patron stands over its name and a gem for each of its days. */
const card = (file: string, name: string, colour: string, hero: string): Picture => ({
  address: `res/ui/${file}.png`,
  width: 260,
  height: 360,
  scale: 1.5,
  // The feet at 296 are hidden on purpose by the band, whose upper edge dips to 272 in the middle
  // and which is drawn after the figure. Name and gems are added after brocade() and so are not
  // clipped by it. The seven gems run from x = 64 to 196 in steps of 22, which centres them on
  // 130. The file name seeds the sparks, so the cards differ.
  draw: () =>
    brocade(
      260,
      360,
      colour,
      glow(130, 140, 130, '#ffe27a', 0.95) +
        circle(130, 140, 100, { stroke: '#fff0c0', width: 3, alpha: 0.7 }) +
        sparks(file, 14, 10, 10, 240, 240, '#fff6d0') +
        stand({ hero, x: 130, y: 296, height: 224, right: true }) +
        path('M0,262 Q130,282 260,262 V360 H0 Z', { fill: dark(colour, 0.55), stroke: GOLD, width: 4 }),
    ) +
    label(name, 130, 318, 'title', { size: 44, width: 7, stroke: dark(colour, 0.8) }) +
    Array.from({ length: 7 }, (_, day) =>
      place(64 + day * 22, 336, blob('M0,-6 L6,0 L0,6 L-6,0 Z', GOLD, { rim: 1.5 })),
    ).join(''),
});

/**
 * alpha is the strength at the top; the foot gets 0.6 of it, so night()'s 0.72 fades to about
 * 0.43. It must be the first layer of a scene, as it darkens whatever was drawn before it.
 */
const dusk = (alpha: number) =>
  rect(0, -72, 640, 1000, {
    fill: gradient([
      [0, '#06283a', alpha],
      [1, '#06283a', alpha * 0.6],
    ]),
  });

/** Light for the card at the left, and a hanging scroll for the week's sum at the right. */
const display = () =>
  dusk(0.35) +
  rays(186, 396, 330, 20, '#fff0b0', 0.5) +
  glow(186, 396, 250, '#ffe27a', 0.85) +
  cloud(40, 590, 1.3, 0.85) +
  cloud(220, 600, 1.1, 0.75) +
  blob('M382,278 H590 V548 L486,582 L382,548 Z', '#14604e', {
    rim: 4,
    inside: rays(486, 410, 150, 16, '#fff0b0', 0.4) + glow(486, 410, 90, '#ffe27a', 0.9),
  }) +
  line('M392,286 V541 L486,571 L580,541 V286', GOLD, 2.5) +
  blob(roundRect(368, 268, 236, 14, 7), GOLD, { rim: 3 });

/**
 * The largest crystal comes last, so it stands in front of the two that lean outwards. When colour
 * is left out, undefined is passed on and the default of crystal() applies.
 */
const cluster = (colour?: string) =>
  place(-16, 0, crystal(colour), 0.9, -28) +
  place(14, 0, crystal(colour), 0.7, 26) +
  place(0, 2, crystal(colour), 1.4, -6);

/**
 * Sparks, glows and crystals follow the dusk to keep their brightness. The negative size mirrors
 * the right cluster, so the two corners lean against each other. The tallest crystal measures 40 *
 * 1.4 * 1.7, about 95, and so reaches up to roughly y = 700.
 */
const night = () =>
  dusk(0.72) +
  sparks('crystals', 46, 0, 100, 640, 640, '#a8ffe8') +
  glow(50, 740, 110, '#5ef0d0', 0.6) +
  glow(590, 740, 110, '#5ef0d0', 0.6) +
  place(46, 790, cluster(), 1.7) +
  place(596, 790, cluster(), -1.7);

/**
 * The clusters are drawn after the island so that they stand on it, the right one mirrored by its
 * negative size.
 */
const rock = () =>
  island(100, 84, 176, '#6cc070', '#6a7c88', 90) + place(34, 88, cluster(), 0.8) + place(166, 88, cluster(), -0.8);

/**
 * The first argument of card() is both the file name and the seed of its sparks, so renaming a
 * card also rearranges them. The zhouka atlas is shared with spiritTree.ts, where drop, leaf, ring
 * and light are already taken.
 */
export const entries: Entry[] = [
  {
    pictures: [
      eventScene('zhouka_cards', GARDEN, '超值周卡', display),
      eventScene('zhouka_targets', GARDEN, '树神秘藏', night),
      card('zk_zhaomuzhouka', '召唤周卡', '#2f7ab0', '白泽'),
      card('zk_zhaojiangzhouka', '点将周卡', '#b0362c', '曹操'),
      card('zk_xiyoucailiao', '珍材周卡', '#7a4ac0', '镇元子'),
    ],
  },
  {
    atlas: 'res/atlas/zhouka.atlas',
    pictures: [
      { address: 'zhouka/rock.png', width: 200, height: 180, draw: rock },
      {
        address: 'zhouka/sign.png',
        width: 136,
        height: 40,
        draw: () => blob('M3,20 L16,3 H120 L133,20 L120,37 H16 Z', '#d8a85a', { rim: 3, top: 0.4 }),
      },
    ],
  },
];
