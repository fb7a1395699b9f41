/** The guild technology: a master of each class under the stars, in a ring of six nodes. */
import { AttrType } from '../../../protocol/enums/hero';
import { colours, dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { clipped } from '../../draw/paint';
import { around, blob, circle, disc, edge, faded, line, path, place, roundRect } from '../../draw/shape';
import { badge } from '../common/badge';
import { type Entry, picturesAt } from '../picture';
import { cloud, crane, island, mountains, sky, sparks } from '../scene/nature';
import { stand } from '../scene/summit';

/**
 * Size of the sky pictures. RING.x is half of W, so a change of the width has to move the ring
 * too.
 */
const [W, H] = [548, 516];
/** As on the page. */
const RING = { x: 274, y: 238, radius: 178 };
/**
 * Shared by the trigrams, the running light, the halo and the burst, so that they look like one
 * light.
 */
const SHINE = '#ffe27a';

/** Warriors, tanks, mages, supports. */
const CLASSES = [
  { hero: '赵云', colour: '#d8503a' },
  { hero: '张飞', colour: '#3a7ad8' },
  { hero: '诸葛亮', colour: '#9450dc' },
  { hero: '何仙姑', colour: '#2fa884' },
] as const;

/**
 * The value of the attribute goes into the picture's name, not its place in this list. Rows may
 * therefore change their order, but two rows with one attribute would claim the same name.
 */
const NODES: readonly [AttrType, sign: string, colour: string][] = [
  [AttrType.LIFE_GROWTH, 'hearts', '#d8402e'],
  [AttrType.ATTACK_GROWTH, 'crossed-swords', '#e0862a'],
  [AttrType.DEFENCE_GROWTH, 'bordered-shield', '#3a7ac8'],
  [AttrType.CRIT, 'bullseye', '#d83a7a'],
  [AttrType.CRIT_DAMAGE_BONUS, 'sword-clash', '#d8a01c'],
  [AttrType.PHYSICAL_BONUS, 'broadsword', '#2f9a6a'],
  [AttrType.MAGIC_BONUS, 'fire-spell-cast', '#a03ab0'],
  [AttrType.CRIT_DAMAGE_REDUCE, 'heart-shield', '#2f9a9a'],
  [AttrType.CRIT_RESIST, 'surrounded-shield', '#58a83a'],
  [AttrType.CONTROL_RESIST, 'breaking-chain', '#7a5ad8'],
];

/** The track that the light runs in, with a socket for each node. */
const track = (colour: string) =>
  faded(
    0.35,
    around(2, () => line('M0,-178 L154,89 H-154 Z', light(colour, 0.7), 2)),
  ) +
  circle(0, 0, RING.radius, { stroke: dark(colour, 0.75), width: 13 }) +
  [-7, 7].map((off) => circle(0, 0, RING.radius + off, { stroke: '#c89a3c', width: 2 })).join('') +
  around(6, () => blob(disc(0, -RING.radius, 50), dark(colour, 0.7), { rim: 3, rimColour: '#c89a3c' }));

/**
 * Paints from back to front, as later strings cover earlier ones: sky, stars, rays, far and near
 * mountains, glow, clouds, crane. The track comes last, so nothing of the scenery hides its
 * sockets; it is drawn round 0,0 and needs the move to the ring's centre.
 */
function heaven(colour: string): string {
  // One outline serves both as the cut for the scene and as the line round it, so the two cannot
  // drift apart.
  const frame = roundRect(2, 2, W - 4, H - 4, 12);
  const scene =
    sky(W, H, [
      [0, dark(colour, 0.86)],
      [0.55, dark(colour, 0.5)],
      [1, light(colour, 0.35)],
    ]) +
    sparks(`stars ${colour}`, 60, 0, 0, W, 380, '#ffffff') +
    rays(RING.x, RING.y, 400, 24, light(colour, 0.7), 0.12) +
    mountains(`far ${colour}`, W, H, 190, dark(colour, 0.35), light(colour, 0.3)) +
    mountains(`near ${colour}`, W, H + 30, 130, dark(colour, 0.66), colour) +
    glow(RING.x, RING.y, 190, light(colour, 0.6), 0.85) +
    cloud(-20, 470, 1, 0.6) +
    cloud(440, 486, 1.1, 0.6) +
    crane(480, 56, 0.6) +
    place(RING.x, RING.y, track(colour));
  // The edge is added after the cut; inside it, the half of the line beyond the outline would be
  // lost.
  return clipped(frame, scene) + edge(frame, 3);
}

/** The eight trigrams, which turn behind the master. */
const signs = () =>
  faded(
    0.7,
    [122, 90].map((radius) => circle(0, 0, radius, { stroke: SHINE, width: 2 })).join('') +
      around(8, (sign) =>
        [0, 1, 2]
          .map((bar) =>
            line(sign & (1 << bar) ? `M-17,${-114 + 8 * bar} h34` : `M-17,${-114 + 8 * bar} h12 m10,0 h12`, SHINE, 4),
          )
          .join(''),
      ),
  );

/**
 * One sixth of the ring, from the top node clockwise to the next. The ends are 154 and 89 apart, a
 * distance of about 178, and a chord as long as the radius spans 60 degrees. The radius is written
 * out here, so it must follow RING.radius.
 */
const ARC = 'M16,16 A178,178 0 0 1 170,105';
/**
 * The same curve four times, from wide and faint to thin and nearly white. Half of the widest
 * stroke is 13, which leaves 3 free above and to the left of the start at 16,16.
 */
const arc = () =>
  line(ARC, '#ffb02a', 26, 0.22) + line(ARC, '#ffc83a', 15, 0.6) + line(ARC, SHINE, 9) + line(ARC, '#fffdf0', 4);

/**
 * Fits round a socket of radius 50. The four pointers have their tips inwards at 47 and their
 * backs at 62, just within the 64 that half the picture offers.
 */
const select = () =>
  circle(0, 0, 51, { stroke: '#8af4ff', width: 9, alpha: 0.4 }) +
  circle(0, 0, 51, { stroke: '#f0ffff', width: 3 }) +
  around(4, () => blob('M-9,-62 H9 L0,-47 Z', '#8af4ff', { rim: 2 }));

/**
 * Long and short rays take turns: even ones reach 98, odd ones 66. Half the picture is 100, so a
 * longer ray would be cut off.
 */
const burst = () =>
  glow(0, 0, 96, SHINE, 0.9) +
  around(12, (index) => path(`M-5,0 L0,${index % 2 ? -66 : -98} L5,0 Z`, { fill: '#fffbe0' })) +
  circle(0, 0, 58, { stroke: colours.gold, width: 3, alpha: 0.8 }) +
  glow(0, 0, 44, '#ffffff', 1);

/**
 * Puts the folder before the names used in the entries below.
 */
const own = picturesAt('lianmeng_keji/');
/**
 * For square pictures whose drawing has its middle at 0,0. The arc does not go through here,
 * because its path already counts from the picture's corner.
 */
const round = (name: string, size: number, draw: () => string) =>
  own(name, size, size, () => place(size / 2, size / 2, draw()));

/**
 * Sky and master take their number from the place of the class in CLASSES, so the order there is
 * part of the addresses.
 */
export const entries: Entry[] = [
  {
    atlas: 'res/atlas/lianmeng_keji.atlas',
    pictures: [
      ...NODES.map(([type, sign, colour]) => own(`node${type}`, 92, 92, () => badge(sign, colour, 92))),
      own('arc', 186, 122, arc),
      round('signs', 300, signs),
      round('select', 128, select),
      round('halo', 150, () => glow(0, 0, 74, SHINE, 1) + rays(0, 0, 74, 16, '#fff6c0', 0.9)),
      round('burst', 200, burst),
    ],
  },
  {
    pictures: CLASSES.flatMap(({ hero, colour }, index) => [
      { ...own(`sky${index + 1}`, W, H, () => heaven(colour)), scale: 1.5 },
      own(
        `master${index + 1}`,
        300,
        300,
        () => island(150, 244, 130, light(colour, 0.45), '#8a78a8', 40) + stand({ hero, x: 150, y: 246, height: 178 }),
      ),
    ]),
  },
];
