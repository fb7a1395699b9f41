/** Dusk above the clouds, where heroes gather: the first thing that players see. */

import { whole } from '../../cast/whole';
import { dark } from '../../draw/colour';
import { lookNamed } from '../../draw/figure/looks';
import { glow, rays } from '../../draw/glow';
import { radial } from '../../draw/paint';
import { blob, circle, ellipse, faded, line, path, place, rect } from '../../draw/shape';
import { hall } from './building';
import { cloud, crane, island, mountains, petals, sky, sparks } from './nature';

const W = 640;
/**
 * Skies are set in shares of this height, but floors, gates and the dais stand at fixed places.
 * Another value would stretch the skies away from them.
 */
export const SCENE_HEIGHT = 1280;

/**
 * Places one hero in a scene; the scale and the shadow follow from `height` in stand().
 */
export interface Standing {
  hero: string;
  x: number;
  /** Where the feet are. */
  y: number;
  /**
   * Height on the picture for a figure of ordinary size; heroes drawn taller than that come out
   * taller here too.
   */
  height: number;
  /** Heroes look to the left by themselves. */
  right?: boolean;
}

/** An ordinary hero is this high in its own drawing. */
const FIGURE = 480;

/**
 * The shadow is drawn first, under the feet. A height of 240 gives a scale of 0.5. To look right
 * the sideways scale turns negative, while the last argument keeps the upright scale positive, or
 * the hero would stand on their head.
 */
export function stand({ hero, x, y, height, right }: Standing): string {
  const size = height / FIGURE;
  return (
    ellipse(x, y + 2, height * 0.3, height * 0.05, { fill: '#1a1030', alpha: 0.35 }) +
    place(x, y, whole(lookNamed(hero)), right ? -size : size, 0, size)
  );
}

/**
 * Clear up to 0.55 of the radius, then darker towards the corners, up to `alpha`. It belongs at
 * the end of a drawing, over everything it should darken.
 */
export const vignette = (alpha: number, w = W, h = SCENE_HEIGHT) =>
  rect(0, 0, w, h, {
    fill: radial(
      [
        [0.55, '#1a0a20', 0],
        [1, '#1a0a20', alpha],
      ],
      0.5,
      0.48,
      0.75,
    ),
  });

/**
 * Island and hall share the same y, so the hall stands on the grass, and its sizes are shares of
 * w. At w = 150 it is 69 wide with floors of 39.
 */
const floating = (x: number, y: number, w: number, storeys: number) =>
  island(x, y, w, '#a890c8', '#8a78a8') +
  hall(x, y, w * 0.46, storeys, { roof: '#5a4aa0', wall: '#d88a78', floor: w * 0.26, terrace: 8 }).drawing;

/** The moon's middle is at `moon`, the summit's edge at `ground`. */
export function summit(moon: number, ground: number): string {
  // Zero for a moon at 470. The field of stars grows or shrinks with it: a moon at 500 makes it
  // 310 high instead of 280.
  const shift = moon - 470;
  // Two groups move apart from each other: islands, clouds and cranes follow `moon`, while the
  // mountains and the rock follow `ground`. The colours of the sky stay where they are. The turf
  // is drawn after the rock and its cracks to cover the upper edge.
  return (
    sky(W, SCENE_HEIGHT, [
      [0, '#1d1c52'],
      [0.22, '#5b3f98'],
      [0.42, '#e0709a'],
      [0.56, '#ffc07a'],
      [0.72, '#ffe0a8'],
    ]) +
    sparks('stars', 34, 0, 0, W, 280 + shift, '#ffffff') +
    rays(320, moon, 900, 22, '#ffe6b0', 0.08) +
    glow(320, moon, 410, '#ffcf8a', 0.95) +
    circle(320, moon, 196, { fill: '#fff0c4' }) +
    faded(0.7, circle(320, moon, 196, { stroke: '#fff', width: 6 })) +
    faded(
      0.55,
      ellipse(240, moon - 60, 46, 30, { fill: '#f7d79a' }) +
        ellipse(400, moon - 90, 34, 20, { fill: '#f7d79a' }) +
        ellipse(390, moon + 90, 52, 30, { fill: '#f7d79a' }),
    ) +
    mountains('dusk', W, ground - 40, 170, '#a85a98', '#f0a89a') +
    floating(88, moon + 116, 150, 3) +
    floating(566, moon + 40, 126, 3) +
    cloud(-60, moon + 220, 2.2, 0.8, '#ffd8c8') +
    cloud(380, moon + 200, 2.2, 0.8, '#ffd8c8') +
    cloud(120, moon + 280, 2, 0.7, '#ffe4d4') +
    crane(170, moon - 140, 1) +
    crane(478, moon - 176, 0.8) +
    // The summit itself
    blob(
      `M-40,${SCENE_HEIGHT} V${ground + 14} Q120,${ground - 30} 330,${ground - 26} Q520,${ground - 32} 690,${ground + 14} V${SCENE_HEIGHT} Z`,
      '#5a4878',
      {
        shades: [`M340,${ground + 80} H720 V${SCENE_HEIGHT} H420 Z`],
      },
    ) +
    line(
      `M90,${ground + 80} q40,20 60,70 M230,${ground + 40} q20,40 0,90 M420,${ground + 30} q-10,50 30,80 M540,${ground + 70} q-20,40 10,90`,
      '#2f2450',
      4,
      0.5,
    ) +
    blob(
      `M-30,${ground + 18} Q120,${ground - 38} 330,${ground - 34} Q520,${ground - 40} 680,${ground + 18} V${ground + 50} Q600,${ground + 32} 540,${ground + 52} ` +
        `Q460,${ground + 28} 400,${ground + 54} Q320,${ground + 30} 250,${ground + 56} Q170,${ground + 30} 100,${ground + 52} Q40,${ground + 32} -30,${ground + 54} Z`,
      '#7fae62',
      { rim: 4.5, top: 0.35 },
    )
  );
}

const PETALS = '#ffc0d4';
/**
 * People are drawn in the order given, so later ones stand in front. The petals fall over them
 * from 260 above the moon's middle to 20 below `ground`, since the two terms with `moon` cancel
 * out. The dark foot and the vignette come last.
 */
export const dusk = (people: readonly Standing[], moon: number, ground: number) =>
  summit(moon, ground) +
  people.map(stand).join('') +
  petals('dusk', 44, 0, moon - 260, W, ground - moon + 280, PETALS) +
  sparks('lights', 14, 0, ground - 260, W, 260, '#ffe27a') +
  path(`M0,${ground + 60} H${W} V${SCENE_HEIGHT} H0 Z`, { fill: dark('#5a4878', 0.5), alpha: 0.45 }) +
  vignette(0.42);
