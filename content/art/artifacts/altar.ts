/** The altar above the clouds over which artifacts float, and the cards on which they stand in a row. */
import { dark, light, qualities } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { clipped, gradient } from '../../draw/paint';
import { around, blob, disc, edge, ellipse, line, path, place, roundRect } from '../../draw/shape';
import type { Entry, Picture } from '../picture';
import { backdropAt } from '../scene/backdropAt';
import { cloud, mountains, sky, sparks } from '../scene/nature';
import { SCENE_HEIGHT, vignette } from '../scene/summit';
import { BRONZE, curl, flame, GOLD, gem, gilt, mirrored, solid } from './parts';

const STONE = '#6a7aa8';
/**
 * One colour for the braziers' glow, the beam, the shine on the altar's top and the motes, so that
 * they read as a single source of light.
 */
const LIGHT = '#7ae8ff';
/** Where the artifact floats, and the top of the altar. */
const [MIDDLE, TOP] = [386, 520];

/** A round step, seen from a little above. */
function step(y: number, r: number, height: number): string {
  // The ellipse is a fifth as high as it is wide, which sets the angle of view. All steps share
  // it, so they seem to lie in parallel planes.
  const ry = r * 0.2;
  // Finds the height of the curved front at a given x, halfway down the side. For the lowest step
  // (y 582, r 290, height 34) and x 174 it is 582 + 17 + 58 × 0.8 = 645.4. Beyond r the root would
  // be of a negative number and give NaN.
  const along = (x: number) => y + height / 2 + ry * Math.sqrt(1 - (x / r) ** 2);
  // Shares of the radius, all below 1. They crowd together towards the rim, as evenly spaced signs
  // on a round wall would. Only the right half is listed, since the mirror adds the left.
  const carved = [0.12, 0.36, 0.6, 0.82]
    .map((part) => curl(part * r, along(part * r), height / 30, '#c8d8ff', 2))
    .join('');
  // The side is drawn first and closed straight across the middle of the top; the disc then hides
  // that straight line. The step is centred on x 0, which the mirrored carving relies on, and the
  // caller moves it into place.
  return (
    blob(`M${-r},${y} v${height} a${r},${ry} 0 0 0 ${2 * r},0 v${-height} Z`, dark(STONE, 0.3), {
      inside: mirrored(carved),
    }) +
    blob(disc(0, y, r, ry), light(STONE, 0.2), { rim: 0 }) +
    edge(disc(0, y, r, ry), 3.5)
  );
}

/**
 * The flame's foot is at -74 and the bowl's upper edge at -78, so the bowl has to come after the
 * flame to hide the foot. The gilded lip covers the bowl's edge in turn.
 */
const brazier = (x: number, y: number) =>
  place(
    x,
    y,
    glow(0, -96, 70, LIGHT, 0.6) +
      solid('M-24,0 L-10,-14 V-56 H10 V-14 L24,0 Z', BRONZE) +
      flame(0, -74, 0.85, '#4ac8ff') +
      solid('M-30,-78 H30 Q28,-50 0,-50 Q-28,-50 -30,-78 Z', BRONZE) +
      gilt(roundRect(-34, -83, 68, 9, 4), { rim: 3.5 }),
  );

/**
 * Its x is measured from the middle of the scene, because the altar mirrors one pillar into two.
 * At 304 it spans 280 to 328, so its outer 8 points pass the edge of a scene 640 wide.
 */
const pillar = (x: number) =>
  blob(`M${x - 24},700 V0 H${x + 24} V700 Z`, '#33406e', {
    lights: [`M${x - 18},0 h9 v700 h-9 Z`],
    lightAlpha: 0.18,
    inside: [120, 260, 400, 540].map((y) => edge(`M${x - 30},${y} h60`, 6) + curl(x, y + 72, 1.3, '#8a9ad0')).join(''),
  });

/** A wheel of signs stands in the sky behind the artifact. */
const halo = () =>
  `${line(disc(0, 0, 196), GOLD, 3, 0.55)}${line(disc(0, 0, 166), GOLD, 1.5, 0.5)}${around(24, (i) =>
    line(i % 2 ? 'M-9,-186 h18 M-9,-177 h6 m6,0 h6' : 'M0,-190 l7,9 l-7,9 l-7,-9 Z', '#ffe9a0', 2.4, 0.55),
  )}`;

/**
 * Widens upwards from 220 points at the altar to 300 at y 150, where it has faded to nothing, so
 * its upper end shows no edge.
 */
const beam = () =>
  path(`M-110,${TOP} L-150,150 H150 L110,${TOP} Z`, {
    fill: gradient([
      [0, LIGHT, 0],
      [1, LIGHT, 0.4],
    ]),
  });

/**
 * Painted from back to front. The second sky begins fully clear at 600, so the feet of mountains
 * and clouds sink into the dark without a line. The group moved to 320 is drawn about x 0, as
 * mirroring needs. Its steps go from the widest and lowest to the narrowest, each covering part of
 * the one before. The braziers stand at 586, on the top of the lowest step.
 */
const altar = () =>
  sky(640, SCENE_HEIGHT, [
    [0, '#0a1030'],
    [0.25, '#1c2c66'],
    [0.44, '#4a6ab0'],
    [0.6, '#2a3468'],
    [1, '#0e1028'],
  ]) +
  sparks('altar', 70, 0, 0, 640, 520, '#ffffff') +
  rays(320, MIDDLE, 520, 20, '#a8d0ff', 0.1) +
  mountains('altar', 640, 560, 150, '#2a3a78', '#6a86c4') +
  [60, 220, 430, 590].map((x, i) => cloud(x, 560 + (i % 2) * 16, 1.5, 0.55, '#c8d8ff')).join('') +
  place(
    0,
    600,
    sky(640, 680, [
      [0, '#2a3468', 0],
      [0.14, '#232a58'],
      [1, '#0e1028'],
    ]),
  ) +
  place(
    320,
    0,
    place(0, MIDDLE, halo()) +
      mirrored(pillar(304)) +
      step(TOP + 62, 290, 34) +
      step(TOP + 28, 206, 28) +
      step(TOP, 132, 24) +
      ellipse(0, TOP, 112, 20, { fill: '#1c3a6a' }) +
      glow(0, TOP, 150, LIGHT, 0.95, 32) +
      path(disc(0, TOP, 92, 15), { stroke: '#e8fcff', width: 2.5, dash: '10 7' }) +
      beam() +
      mirrored(brazier(238, TOP + 66)),
  ) +
  sparks('motes', 22, 200, 300, 240, 220, LIGHT) +
  vignette(0.45);

const CARD = { width: 148, height: 236 };
/**
 * Leaves 5 points on each side of the card, so the outer half of the rim of 8 still fits in the
 * picture.
 */
const CARD_EDGE = roundRect(5, 5, 138, 226, 16);

/** A niche in the colour of a quality, with room for a name below it. */
const card = (colour: string) =>
  blob(CARD_EDGE, dark(colour, 0.45), { rim: 8, rimColour: '#1c0f0a' }) +
  clipped(
    CARD_EDGE,
    blob('M16,170 V70 Q16,26 74,16 Q132,26 132,70 V170 Z', colour, {
      rim: 3,
      rimColour: light(colour, 0.4),
      bottom: 0.6,
    }) +
      rays(74, 92, 86, 12, light(colour, 0.7), 0.2) +
      path('M0,168 H148 V236 H0 Z', { fill: '#1c1024', alpha: 0.8 }) +
      edge('M0,168 H148', 2),
  ) +
  edge(CARD_EDGE, 3.5) +
  gem(74, 9, 4.5, colour);

/**
 * Whatever is in the last argument is spread after the card's size and can replace it; the chosen
 * frame uses this only to add its glow.
 */
const piece = (name: string, draw: () => string, more: Partial<Picture> = {}): Picture => ({
  address: `view_assets/artifact/img/${name}.png`,
  ...CARD,
  draw,
  ...more,
});

/**
 * The number in a card's name is also the index of its colour: zhanshi3 is drawn in qualities[3].
 * The artifact page puts its own pieces into the same atlas, so names must differ across both.
 */
export const entries: Entry[] = [
  { pictures: [backdropAt('res/ui/shenqi_bg.jpg', altar)] },
  {
    atlas: 'res/atlas/view_assets/artifact/img.atlas',
    pictures: [
      ...([2, 3, 4] as const).map((quality) => piece(`zhanshi${quality}`, () => card(qualities[quality]))),
      piece('zhanshi_an', () => path(CARD_EDGE, { fill: '#0c0814', alpha: 0.5 })),
      piece('zhanshi_xuanzhong', () => line(CARD_EDGE, '#ffe27a', 14, 0.4) + line(CARD_EDGE, '#fff6c8', 6), {
        glow: 4,
      }),
    ],
  },
];
