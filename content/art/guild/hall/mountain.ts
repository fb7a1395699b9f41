/** The mountain of a guild's seat in the morning. The page stands its buildings on these ledges. */
import { dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { gradient } from '../../../draw/paint';
import { blob, disc, ellipse, line, path, place } from '../../../draw/shape';
import { lantern, roof } from '../../scene/building';
import { cloud, crane, haze, island, meadow, mountains, pine, sky, stone, tree, waterfall } from '../../scene/nature';

/**
 * Paints the guild's mountain from the far sky to the court at its foot, and offers a floating
 * rock and a strip of mist as separate drawings. Three ledges come from one function that
 * stretches a fixed outline to the wanted width and depth. Stairs, gate and court are set by fixed
 * numbers that have to fit one another. The scene is moved down by ABOVE, so the coordinates
 * inside it do not count the extra sky.
 */
const GRASS = '#8fc25a';
const STONE = '#e8dcc4';
/** A long phone shows so much more of the sky. */
const ABOVE = 144;

/** A pillar of rock with a lawn on top, `half` to each side. */
function ledge(x: number, y: number, half: number, depth: number, rock: string, grass = GRASS): string {
  // Points are given as shares of half the width and of the depth. With 160 and 340, the pair
  // -0.94 and 0.2 becomes -150,68.
  const at = (across: number, down: number) => `${Math.round(across * half)},${Math.round(down * depth)}`;
  // The path stays open, so a cleft can serve as a line and also be carried on to the right to
  // bound the shaded side.
  const through = (...points: (readonly [number, number])[]) => `M${points.map((one) => at(...one)).join(' L')}`;
  const cleft = (across: number) =>
    through([across, 0.05], [across + 0.05, 0.25], [across - 0.03, 0.4], [across * 1.1 + 0.04, 0.7], [across * 1.1, 1]);
  const outline = through(
    [-1, 0],
    [-0.94, 0.2],
    [-1.06, 0.34],
    [-1.02, 0.6],
    [-1.16, 1],
    [1.16, 1],
    [1.03, 0.56],
    [1.06, 0.3],
    [0.95, 0.18],
    [1, 0],
  );
  const clefts = [-0.72, -0.38, 0, 0.34, 0.68];
  const moss = Array.from({ length: 9 }, (_, index) => {
    // Dividing by 4.6 keeps the share within 0.87 of the middle, so the root below stays real. The
    // tufts follow the front of the lawn: the middle one hangs at 30, the outermost at 15.
    const across = (index - 4) / 4.6;
    return disc(Math.round(across * half), Math.round(30 * Math.sqrt(1 - across ** 2)), half / 7, 9 + (index % 3) * 3);
  });
  return place(
    x,
    y,
    blob(`${outline} Z`, rock, {
      rim: 4,
      bottom: 0.3,
      shades: [`${cleft(0.34)} H${2 * half} V0 Z`],
      inside:
        line(clefts.map(cleft).join(' '), dark(rock, 0.4), 2.6, 0.7) +
        line(clefts.map((across) => cleft(across + 0.05)).join(' '), light(rock, 0.4), 3, 0.4),
    }) +
      blob([disc(0, 0, half + 4, 32), ...moss], grass, { rim: 4, top: 0.3, bottom: 0.26 }) +
      meadow(`ledge${x}`, 14, -half * 0.8, 4, half * 1.6, 22, grass),
  );
}

function stairs(x: number, top: number, bottom: number, narrow: number, wide: number): string {
  const steps = Array.from({ length: 26 }, (_, index) => {
    // The power sets the steps closer together at the top, as if seen from below. From 518 to 800
    // the gaps grow from about 8 to 12. Height and width use the same share, which keeps the ends
    // of the steps on the straight rails.
    const part = ((index + 1) / 27) ** 1.15;
    const half = narrow + (wide - narrow) * part;
    return `M${Math.round(x - half)},${Math.round(top + (bottom - top) * part)} h${Math.round(2 * half)}`;
  });
  const rail = (side: number) => `M${x + side * narrow},${top} L${x + side * wide},${bottom}`;
  return (
    path(`${rail(-1)} H${x + wide} L${x + narrow},${top} Z`, { fill: STONE }) +
    line(steps.join(' '), dark(STONE, 0.32), 2.6) +
    line(rail(-1) + rail(1), '#5a4a44', 11) +
    line(rail(-1) + rail(1), '#f6efe0', 6)
  );
}

/**
 * The posts reach 52 to each side. Where the gate is set, at 742, the stairs are about 51 wide to
 * each side, so moving it up or down means fitting the posts again.
 */
const gate = (x: number, y: number) =>
  blob([`M${x - 52},${y} v-84 h10 v84 z`, `M${x + 42},${y} v-84 h10 v84 z`], '#c03828', { rim: 3 }) +
  blob(`M${x - 58},${y - 68} v-14 h116 v14 z`, '#2c5fa8', { rim: 3 }) +
  roof(x, y - 86, 92, 20, '#2f8f7c') +
  lantern(x - 26, y - 54, 0.36) +
  lantern(x + 26, y - 54, 0.36);

/**
 * The paved way begins at 794, a little above the foot of the stairs at 800, so the two overlap
 * without a strip of grass between them.
 */
const court = () =>
  blob('M-20,836 Q140,786 320,792 Q500,786 660,836 V1150 H-20 Z', GRASS, { rim: 4, top: 0.3 }) +
  meadow('court', 90, 0, 840, 640, 240, GRASS) +
  blob(['M262,794 H378 L420,1150 H220 Z', disc(320, 900, 268, 52)], STONE, { rim: 3, bottom: 0.12 }) +
  ellipse(320, 900, 250, 42, { stroke: dark(STONE, 0.2), width: 2 }) +
  ellipse(320, 884, 52, 19, { fill: '#7cc0b0', stroke: '#c89a3c', width: 4 }) +
  path('M268,884 a52,19 0 0 0 104,0 a26,9 0 0 0 -52,0 a26,9 0 0 1 -52,0 z', { fill: '#2c6a70' });

/**
 * The white veil is laid after the summit and its waterfall but before the two lower ledges, so
 * only what is farther away fades. Clouds and court then cover the feet of the rocks, and the
 * stairs follow so that they rise unbroken from the court to the summit.
 */
export const mountain = () =>
  sky(640, 1280, [
    [0.1, '#2f6cc0'],
    [0.34, '#8ccaf0'],
    [0.54, '#ffeccc'],
  ]) +
  place(
    0,
    ABOVE,
    rays(300, 350, 520, 22, '#fff6dc', 0.2) +
      glow(300, 350, 220, '#fff3c0', 0.95) +
      mountains('seat far', 640, 560, 250, '#8aa0d8', '#e8e8f4') +
      mountains('seat near', 640, 720, 270, '#5c90b0', '#d8ecf0') +
      cloud(-30, 440, 1.2, 0.85) +
      cloud(440, 560, 1.4, 0.9) +
      crane(70, 372, 0.7) +
      crane(120, 346, 0.5) +
      ledge(300, 490, 160, 340, '#a8907c') +
      pine(158, 490, 0.5, true) +
      tree(440, 494, 0.42, '#ffb0cc', 'summit') +
      waterfall(196, 520, 26, 270) +
      path('M0,560 H640 V840 H0 Z', {
        fill: gradient([
          [0, '#fff', 0],
          [1, '#fff', 0.7],
        ]),
      }) +
      ledge(100, 676, 112, 200, '#786c88', '#7a9a78') +
      ledge(524, 700, 128, 180, '#b08c6c') +
      haze(640, 730, 130, '#ffffff', 0.9) +
      [-30, 130, 380, 520].map((x, index) => cloud(x, 756 + (index % 2) * 12, 1, 0.95)).join('') +
      court() +
      stairs(312, 518, 800, 30, 56) +
      gate(314, 742) +
      stone(236, 818, 36) +
      stone(400, 816, 28) +
      tree(8, 900, 0.72, '#ffb0cc', 'left') +
      pine(622, 900, 0.72, true) +
      tree(30, 1090, 0.8, '#5aa85a', 'near left') +
      tree(620, 1090, 0.8, '#ffb0cc', 'near right'),
  );

export const floatingRock = () => island(85, 24, 150);

/**
 * The middle cloud hangs at 60 and the outer two at 30, so the strip does not look like a straight
 * row.
 */
export const mist = () => [30, 440, 600].map((x, index) => cloud(x, 30 + (index % 2) * 30, 0.8, 0.9)).join('');
