/** The places where the seals are kept: 640 x 1280, aligned to the bottom. */
import { colours, dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { blob, circle, disc, edge, ellipse, faded, line, rect } from '../../../draw/shape';
import { balustrade, hall } from '../../scene/building';
import { cloud, crane, island, mountains, petals, pine, sky, sparks, tree } from '../../scene/nature';

/**
 * One look colours more than the sky. `low` also tints the sun's rays and glow, `middle` the
 * sparks, and all three go into the mountains, so changing one tone shifts several layers.
 */
export interface ShrineLook {
  /** From above to the horizon. */
  sky: readonly [string, string, string];
  /**
   * Base tone of the stone: darkened for the floor and its lines, lightened for the balustrade,
   * and used as it is for the sides of the pedestal.
   */
  rock: string;
  /** What stands between the mountains and the terrace. */
  scenery(): string;
}

/**
 * Centre of the rays, the glow and both rings, 160 above the horizon.
 */
const SUN = { x: 320, y: 540 };
const HORIZON = 700;
/**
 * The two sides lie 260 left and right of the middle at 320, which keeps the centre free for the
 * pedestal.
 */
const SIDES = [60, 580] as const;

/**
 * The four bands climb to the right: the one for 310 starts at 336 on the left edge and ends at
 * 310 on the right. The gold capital comes last and reaches down to 262, so it hides the upper
 * edge of the shaft at 250.
 */
const pillar = (x: number) =>
  blob(`M${x - 22},250 H${x + 22} V${HORIZON} H${x - 22} Z`, '#fbf1d8', { shades: [`M${x + 6},250 h20 V720 h-20 Z`] }) +
  [310, 410, 510, 610].map((y) => edge(`M${x - 22},${y + 26} Q${x},${y + 22} ${x + 22},${y}`, 8)).join('') +
  blob(`M${x - 36},232 H${x + 36} L${x + 26},262 H${x - 26} Z`, colours.gold);

/**
 * `lean` moves the tip sideways while the foot stays 52 wide. spike(30, 330, 10) stands on 4 to 56
 * at 700 and has its tip at 40,370.
 */
const spike = (x: number, height: number, lean: number) =>
  blob(
    `M${x - 26},${HORIZON} L${x + lean - 16},${HORIZON - height + 40} l16,-40 l18,44 L${x + 26},${HORIZON} Z`,
    '#7b3bb0',
    {
      lights: [`M${x - 26},${HORIZON} L${x + lean},${HORIZON - height} L${x},${HORIZON} Z`],
    },
  );

export const sceneries = {
  palace: () => SIDES.map((x) => hall(x, HORIZON, 150, 3).drawing).join(''),
  // The low trees stand nearer the middle: x * 0.8 + 64 turns 60 into 112 and 580 into 528, still
  // symmetric about 320.
  forest: () =>
    SIDES.map(
      (x) => tree(x, HORIZON, 2, '#2f7a5a', `tall${x}`) + tree(x * 0.8 + 64, HORIZON, 0.9, '#e88ab0', `low${x}`),
    ).join('') + petals('forest', 26, 0, 260, 640, 420),
  isles: () =>
    island(70, 560, 170) +
    pine(60, 562, 0.9) +
    island(580, 470, 130) +
    pine(590, 472, 0.7, true) +
    crane(110, 380, 1.2) +
    crane(540, 620, 1),
  heaven: () => SIDES.map(pillar).join('') + cloud(-30, 620, 1.3) + cloud(480, 610, 1.4),
  // The red glow is centred on the horizon. The floor is painted after the scenery, so it covers
  // the lower half.
  abyss: () =>
    spike(30, 330, 10) +
    spike(90, 200, 24) +
    spike(610, 350, -14) +
    spike(545, 180, -22) +
    glow(320, HORIZON, 360, '#ff4a3a', 0.6, 90),
};

function pedestal(rock: string): string {
  // The side is open to a straight line at the top, and the flat ellipse drawn after it closes the
  // drum. Height and width of the ellipse share the ratio 0.2, so both drums are seen from the
  // same angle.
  const drum = (radius: number, y: number, height: number) =>
    blob(`M${320 - radius},${y} v${height} a${radius},${radius * 0.2} 0 0 0 ${2 * radius},0 v${-height} Z`, rock) +
    blob(disc(320, y, radius, radius * 0.2), light(rock, 0.4), { rim: 3 }) +
    edge(disc(320, y, radius - 12, radius * 0.2 - 5), 3);
  // The wide drum goes first. The upper one reaches down to 692 + 26 + 36 = 754 in front, inside
  // the lower top, which ends at 780.
  return drum(250, 730, 40) + drum(180, 692, 26) + glow(320, 690, 150, '#fff0b8', 0.9, 28);
}

export function shrine({ sky: [high, middle, low], rock, scenery }: ShrineLook): string {
  // Painted from back to front. The floor must follow `scenery()`, because it cuts off whatever
  // hangs below the horizon, and the pedestal must follow the balustrade, which would otherwise
  // run across it.
  return (
    sky(640, HORIZON, [
      [0, high],
      [0.55, middle],
      [1, low],
    ]) +
    rays(SUN.x, SUN.y, 520, 18, light(low, 0.5), 0.14) +
    glow(SUN.x, SUN.y, 260, low, 0.9) +
    faded(
      0.6,
      circle(SUN.x, SUN.y, 168, { stroke: '#fff6dc', width: 3 }) +
        circle(SUN.x, SUN.y, 156, { stroke: '#fff6dc', width: 6, dash: '2 14' }),
    ) +
    cloud(20, 330, 0.9, 0.35) +
    cloud(470, 390, 1, 0.35) +
    mountains(high, 640, HORIZON, 170, dark(middle, 0.2), low) +
    scenery() +
    rect(0, HORIZON, 640, 1280 - HORIZON, { fill: dark(rock, 0.45) }) +
    line('M0,730 H640 M0,772 H640 M0,828 H640', dark(rock, 0.65), 2) +
    balustrade(0, 640, HORIZON + 2, 30, light(rock, 0.35)) +
    pedestal(rock) +
    ellipse(320, 692, 96, 14, { fill: colours.rim, alpha: 0.18 }) +
    sparks(middle, 26, 20, 320, 600, 380, light(low, 0.4))
  );
}
