/** The artifacts that work by what is written or seen in them. */
import { dark } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { around, circle, disc, edge, line, path, place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import {
  type ArtifactLook,
  BLUE,
  curl,
  dragonHead,
  flame,
  GOLD,
  gem,
  gilt,
  JADE,
  mirrored,
  pearl,
  RED,
  solid,
  tassel,
} from './parts';

const ENGRAVED = dark(GOLD, 0.5);
/**
 * The stone takes its facets from this list and wraps at five, so a sixth colour would find no
 * corner. The ring of pearls goes through it twice.
 */
const FIVE = ['#ff5a4a', '#ffd24a', '#5ad86a', '#4ab0ff', '#c07aff'];

/**
 * Sets signs one below another, each with its baseline at 0.85 of its own square. With top -46 and
 * size 42 the baselines are -10.3 and 31.7. Spreading the text splits it by code point, so a rare
 * sign made of two units stays whole.
 */
const column = (text: string, top: number, size: number, fill: string) =>
  [...text].map((sign, i) => label(sign, 0, top + (i + 0.85) * size, 'title', { size, fill, width: 0 })).join('');

/**
 * The tassels lie at the back and the glass, of radius 52, is set inside the ring, whose inner
 * edge is at 54.5. The two pale strokes belong to the glass's inside and come after the landscape,
 * as a reflection lies over what is seen.
 */
const mirror = () =>
  mirrored(tassel(62, 44, 46)) +
  around(8, () =>
    gilt('M-28,-56 Q-32,-82 -10,-82 L0,-94 L10,-82 Q32,-82 28,-56 Z', { inside: curl(1, -72, 0.7, ENGRAVED) }),
  ) +
  edge(disc(0, 0, 59), 9) +
  solid(disc(0, 0, 52), '#6ac0f0', {
    top: 0.7,
    inside:
      path('M-56,40 L-24,-2 L-10,14 L10,-22 L56,40 V60 H-56 Z', { fill: '#3a7ac0' }) +
      path('M10,-22 L24,-3 L14,-6 L8,2 L-1,-3 Z', { fill: '#fff' }) +
      line('M-50,14 L14,-50', '#fff', 14, 0.45) +
      line('M-40,30 L32,-42', '#fff', 4, 0.45),
  }) +
  around(4, () => gem(0, -60, 5, BLUE));

/**
 * The body of the dragon is a thick line, and a dashed one along the same curve gives it scales.
 * The curve is written out twice, the second time without the tail, so both must change together.
 * It ends at 10,-66, where the head is set on.
 */
const seal = () =>
  solid('M-66,14 L-46,-6 H46 L66,14 Z', '#a8ecd0') +
  solid(roundRect(-66, 14, 132, 70, 5), JADE, {
    lights: ['M-60,18 h10 v62 h-10 Z'],
    inside:
      line('M-70,82 H70', RED, 12) +
      path(roundRect(-46, 26, 92, 40, 5), { stroke: dark(JADE, 0.5), width: 2.5 }) +
      label('崆峒', 0, 58, 'title', { size: 34, fill: '#14503c', width: 0 }),
  }) +
  mirrored(gilt('M68,12 V34 L46,12 Z', { rim: 3 })) +
  edge('M-52,-28 C-60,6 -30,10 -28,-14 C-26,-42 4,-36 6,-14 C8,10 44,6 38,-20 C34,-40 4,-44 10,-66', 16) +
  path('M-28,-14 C-26,-42 4,-36 6,-14 C8,10 44,6 38,-20 C34,-40 4,-44 10,-66', {
    stroke: ENGRAVED,
    width: 3,
    dash: '1 8',
  }) +
  flame(-52, -24, 0.42, RED, -10) +
  place(10, -64, dragonHead(GOLD), 1.1) +
  pearl(66, -58, 9, '#ff6a4a');

function stone(): string {
  const corners = ['0,-86', '56,-24', '36,70', '-36,70', '-56,-24'];
  const heart = ['0,-34', '24,-8', '15,30', '-15,30', '-24,-8'];
  // Joins one side of the outer five corners to the matching side of the inner five. The remainder
  // by 5 closes the ring: facet 4 lies between corners 4 and 0.
  const facet = (colour: string, i: number) =>
    solid(`M${corners[i]} L${corners[(i + 1) % 5]} L${heart[(i + 1) % 5]} L${heart[i]} Z`, colour, {
      rim: 0,
      top: 0.55,
    });
  // Every second chip is a fifth smaller. Each is drawn above the middle and brought to its place
  // by the turning around it.
  const chip = (colour: string, i: number) =>
    place(
      0,
      -84,
      solid('M0,-13 L8,0 L0,13 L-8,0 Z', colour, { rim: 3, shades: ['M0,-14 h9 v28 h-9 Z'] }),
      1 - (i % 2) * 0.2,
    );
  // The violet shape gives the outer rim, since the facets have none. White lines then cover the
  // joints between facets. The chips start at 36 degrees, half of the 72 between them, so they
  // float off the sides and not the corners, and their colours are shifted by two places.
  return (
    solid(`M${corners.join(' L')} Z`, '#8a5ac0', { rim: 7 }) +
    FIVE.map(facet).join('') +
    path(`M${heart.join(' L')} Z`, { fill: '#fffaf0' }) +
    line(corners.map((corner, i) => `M${corner} L${heart[i]}`).join(' '), '#fff', 2, 0.8) +
    glow(0, 0, 52, '#fff0d0', 0.8) +
    around(5, (i) => chip(FIVE[(i + 2) % 5]!, i), 36)
  );
}

/**
 * The signs are numbered 0 to 7, so each pattern of three lines occurs once. The lowest bit is the
 * line nearest the middle: 5 is whole, broken, whole from the inside out. A broken line is 10, a
 * gap of 10 and 10, as long as a whole one of 30.
 */
function chart(): string {
  /** The three bits of its number are its lines, whole or broken. */
  const trigram = (number: number) =>
    line(
      [0, 1, 2]
        .map((i) => (number & (1 << i) ? `M-15,${-59 - i * 8} h30` : `M-15,${-59 - i * 8} h10 m10,0 h10`))
        .join(' '),
      '#ffe9a0',
      4.2,
    );
  // The half step turns the corners away from the axes, so a flat side faces up and each of the
  // eight signs stands before a side. With r 98 the first corner is 90.5,37.5.
  const octagon = (r: number) =>
    `M${Array.from({ length: 8 }, (_, i) => `${(r * Math.cos(((i + 0.5) * Math.PI) / 4)).toFixed(1)},${(r * Math.sin(((i + 0.5) * Math.PI) / 4)).toFixed(1)}`).join(' L')} Z`;
  // The dark half goes down the right of the circle of 44 and returns by two half circles of 22
  // that bend opposite ways, which makes the S. The dots sit at the centres of those small
  // circles, each in the other's colour.
  return (
    gilt(octagon(98)) +
    solid(octagon(89), '#2a4a8a', { rim: 3, top: 0.15 }) +
    around(8, trigram) +
    edge(disc(0, 0, 48), 5) +
    solid(disc(0, 0, 44), '#fff6dc', { rim: 0, bottom: 0.1 }) +
    solid('M0,-44 a44,44 0 0 1 0,88 a22,22 0 0 1 0,-44 a22,22 0 0 0 0,-44 Z', '#2a2038', { rim: 0, top: 0.15 }) +
    circle(0, -22, 7, { fill: '#2a2038' }) +
    circle(0, 22, 7, { fill: '#fff6dc' })
  );
}

/**
 * The streamers come before the cloth, which covers their inner edges, and the bar comes after it
 * to hide the straight upper hem. The flames differ in height and size on the two sides, so they
 * are placed singly and not mirrored.
 */
const banner = () =>
  solid(roundRect(-4, -84, 8, 182, 3), '#4a3040') +
  mirrored(solid('M40,-66 H52 Q46,-20 60,30 L48,22 L44,34 Q36,-20 40,-66 Z', '#e8e0f0', { rim: 3 })) +
  solid('M-32,-66 H32 Q26,0 36,76 L18,62 L2,86 L-14,62 L-30,78 Q-38,0 -32,-66 Z', '#4a2a78', {
    top: 0.15,
    inside: line('M-25,-66 Q-31,0 -24,70 M25,-66 Q19,0 29,70', GOLD, 2.5) + column('招魂', -46, 42, '#9affe0'),
  }) +
  edge('M-62,-78 Q-54,-66 0,-68 Q54,-66 62,-78', 8) +
  gilt('M0,-104 L10,-82 L0,-70 L-10,-82 Z') +
  gem(0, -67, 6, '#5ae0c0') +
  flame(-76, 10, 0.6, '#3ad8c0', -10) +
  flame(76, -14, 0.5, '#3ad8c0', 10) +
  flame(64, 78, 0.4, '#3ad8c0');

/**
 * The small pearls turn about 0,0 and only then move up by 8, to lie on the gold ring. With ten
 * pearls and five colours, those facing each other are alike. The gem covers the seam of the
 * mirrored waves.
 */
const pearls = () =>
  line(disc(0, -8, 72), GOLD, 3) +
  place(
    0,
    -8,
    around(10, (i) => pearl(0, -72, 12, FIVE[i % 5]!)),
  ) +
  glow(0, -8, 66, '#bff4ff', 0.9) +
  pearl(0, -8, 44, '#3ab0f0') +
  curl(6, 2, 2, '#d8f8ff', 3) +
  mirrored(
    solid('M0,56 Q22,60 34,42 C46,22 82,26 82,50 C70,40 58,48 62,60 C68,74 86,72 96,64 Q84,98 0,96 Z', '#3a8ae0', {
      top: 0.6,
      inside: line('M4,72 Q34,76 46,48 M14,86 Q48,88 52,66', '#d8f8ff', 3),
    }),
  ) +
  gem(0, 72, 8, '#fff6dc');

function roll(): string {
  // The knobs go first so that the rod's ends overlap them. The rods are added after the paper and
  // centred at 78, so they hide its ends at 76.
  const rod = (y: number) =>
    mirrored(gem(70, y, 6, JADE)) +
    solid(roundRect(-62, y - 10, 124, 20, 8), RED, { inside: mirrored(edge(`M52,${y - 12} v24`, 5)) });
  // Dashes stand in for lines of small writing. Mirroring makes two columns on each side of the
  // title, the outer ones reaching 10 lower.
  const names = [30, 40]
    .map((x) => path(`M${x},-50 V${x + 10}`, { stroke: '#8a5a2a', width: 3.5, dash: '5 8' }))
    .join('');
  return place(
    0,
    0,
    mirrored(tassel(72, -72, 56)) +
      gilt('M-54,-76 H54 Q48,0 54,76 H-54 Q-60,0 -54,-76 Z', {
        inside:
          path(roundRect(-47, -62, 92, 124, 4), { fill: '#fff3d0', stroke: ENGRAVED, width: 1.5 }) +
          mirrored(names) +
          column('封神榜', -58, 38, '#a82418'),
      }) +
      rod(-78) +
      rod(78),
    1,
    8,
  );
}

export const charms: Readonly<Record<string, ArtifactLook>> = {
  昆仑镜: { colour: '#7ad8ff', draw: mirror },
  崆峒印: { colour: '#7ae0a0', draw: seal },
  女娲石: { colour: '#ffa0e0', draw: stone },
  太极图: { colour: '#a8c8ff', draw: chart },
  招魂幡: { colour: '#9a7aff', draw: banner },
  定海珠: { colour: '#4ac8ff', draw: pearls },
  封神榜: { colour: '#ffd86a', draw: roll },
};
