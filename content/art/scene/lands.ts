/** The lands of the campaign: a road that scrolls by without an end, and a field for the fights in each. */
import { dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { gradient, type Stop } from '../../draw/paint';
import { random } from '../../draw/random';
import { blob, circle, disc, ellipse, faded, lock, path, place, rect } from '../../draw/shape';
import { banner } from './building';
import { cloud, haze, meadow, mountains, petals, sky, sparks, stone, tree } from './nature';
import { SCENE_HEIGHT, vignette } from './summit';

/**
 * One land feeds three drawings: `roadBack`, `roadFront` and `battlefield`. A change of colour
 * here shows in each that uses it, so road and fight keep matching.
 */
export interface Land {
  /**
   * Also the seed for plants, pebbles, hills and meadows. A new name therefore moves them all,
   * even if nothing else changes.
   */
  name: string;
  sky: readonly Stop[];
  /**
   * The place is in points of the scene and the same on the road and the battlefield. The latter
   * is only 640 wide, so x has to stay below that. The glow reaches five times the radius.
   */
  sun: readonly [x: number, y: number, radius: number, colour: string];
  clouds: string;
  /**
   * From the farthest to the nearest. On the road the first is 210 high and each further one 70
   * lower, so a fourth would have no height left.
   */
  hills: readonly (readonly [top: string, foot: string])[];
  lawn: string;
  road: string;
  /** What grows or stands beside the road; x from 0, the ground at 0,0. */
  plant(seed: number): string;
  /** What the air carries. */
  air(w: number, h: number): string;
}

/**
 * Three stems, 26 points apart. The seed fixes their heights, so the same plant comes out the same
 * at every drawing.
 */
const bamboo = (seed: number) => {
  const next = random(`bamboo${seed}`);
  return Array.from({ length: 3 }, (_, i) => {
    const x = i * 26 - 26;
    const h = 230 + next() * 110;
    const colour = ['#6aa848', '#86bc52', '#579a48'][(i + seed) % 3]!;
    // Pieces of 38 at every 40 points, which leaves a gap of 2 as the joint. A stem of 230 gets 5
    // pieces and ends at 198, just under its highest leaves at 200.
    const joints = Array.from({ length: Math.floor(h / 40) }, (_, k) => `M${x - 6},${-k * 40} v-38 h12 v38 z`);
    // Two blades from one point, one falling and one rising; `side` is 1 for the right and -1 for
    // the left.
    const leaf = (y: number, side: number) => [
      lock(x, y, x + side * 44, y + 20, 12, side * 6),
      lock(x, y, x + side * 32, y - 16, 11, -side * 5),
    ];
    return (
      blob(joints, colour, { rim: 3 }) +
      blob([...leaf(-h + 30, 1), ...leaf(-h + 84, -1), ...leaf(-h + 140, 1)], light(colour, 0.14), { rim: 2.6 })
    );
  }).join('');
};

/**
 * An odd seed puts the arm on the right, an even one on the left, so neighbours differ.
 */
const cactus = (seed: number) =>
  ellipse(0, 2, 34, 7, { fill: '#3a1c10', alpha: 0.3 }) +
  blob(
    [
      'M-14,0 V-96 Q0,-116 14,-96 V0 Z',
      seed % 2
        ? 'M12,-40 H34 V-72 Q42,-82 50,-72 V-30 Q46,-22 12,-22 Z'
        : 'M-12,-50 H-34 V-82 Q-42,-92 -50,-82 V-40 Q-46,-32 -12,-32 Z',
    ],
    '#5a9a5a',
    { rim: 4.5, lights: ['M-9,-94 h7 v90 h-7 z'] },
  ) +
  blob(disc(0, -106, 8), '#ff7a9a', { rim: 3 });

const snowPine = (seed: number) =>
  ellipse(0, 2, 40, 8, { fill: '#2a3a5a', alpha: 0.3 }) +
  blob('M-7,0 h14 v-26 h-14 z', '#5a4038', { rim: 4 }) +
  [0, 1, 2]
    .map((i) => {
      // Three tiers from the bottom up, at -20, -62 and -104, with half widths of 54, 41 and 28.
      // Each is 74 high and so overlaps the one below.
      const y = -20 - i * 42;
      const w = 54 - i * 13;
      return (
        blob(`M0,${y - 74} L${w},${y} Q0,${y + 12} ${-w},${y} Z`, seed % 2 ? '#3a7a7a' : '#2f6a74', { rim: 4.5 }) +
        path(
          `M0,${y - 74} L${w * 0.6},${y - 30} Q${w * 0.3},${y - 38} 0,${y - 28} Q${-w * 0.3},${y - 38} ${-w * 0.6},${y - 30} Z`,
          { fill: '#f4faff' },
        )
      );
    })
    .join('');

export const lands: Readonly<Record<string, Land>> = {
  map_01: {
    name: '竹林',
    sky: [
      [0, '#4aa0d8'],
      [0.3, '#a8e0e4'],
      [0.48, '#fff0c0'],
    ],
    sun: [470, 300, 32, '#ffe89a'],
    clouds: '#ffffff',
    hills: [
      ['#86b8c8', '#d8f0d8'],
      ['#5fa088', '#a8d49a'],
    ],
    lawn: '#8fc258',
    road: '#f0d8a0',
    // Of the eight plants on the road the fourth and the last are blossoming trees, the others
    // bamboo.
    plant: (seed) => (seed % 4 === 3 ? tree(0, 0, 0.8, '#f59ab8', `b${seed}`) : bamboo(seed)),
    air: (w, h) => petals('bamboo', 16, 0, 200, w, h - 400, '#d8f0a0'),
  },
  map_02: {
    name: '秋山',
    sky: [
      [0, '#5a6ac0'],
      [0.28, '#f0a890'],
      [0.46, '#ffe4b0'],
    ],
    sun: [180, 320, 40, '#ffb86a'],
    clouds: '#fff0e0',
    hills: [
      ['#a87aa0', '#f0c8b8'],
      ['#c8705a', '#f0b888'],
    ],
    lawn: '#d0a048',
    road: '#ecc890',
    // Size and colour change together: 0.8, 0.94 and 1.08 for the three colours in turn.
    plant: (seed) => tree(0, 0, 0.8 + (seed % 3) * 0.14, ['#e8702e', '#d8402e', '#f0a82e'][seed % 3]!, `a${seed}`),
    air: (w, h) => petals('autumn', 34, 0, 160, w, h - 300, '#ff8a3a'),
  },
  map_03: {
    name: '火焰山',
    sky: [
      [0, '#4a1a3a'],
      [0.28, '#c8402e'],
      [0.46, '#ffb45a'],
    ],
    sun: [440, 330, 46, '#ff8a3a'],
    clouds: '#5a2a3a',
    hills: [
      ['#8a3040', '#d8603a'],
      ['#6a2434', '#b84a34'],
    ],
    lawn: '#c8703e',
    road: '#f0b070',
    plant: (seed) => (seed % 3 === 2 ? stone(0, 0, 84, '#8a4a44') : cactus(seed)),
    air: (w, h) => sparks('ember', 30, 0, 240, w, h - 400, '#ff8a2a'),
  },
  map_04: {
    name: '雪原',
    sky: [
      [0, '#141a4a'],
      [0.3, '#3a5aa8'],
      [0.48, '#b8d8f0'],
    ],
    sun: [200, 260, 38, '#cfe0ff'],
    clouds: '#d8e8ff',
    hills: [
      ['#5a78b8', '#d0e0f4'],
      ['#7a98c8', '#eef6ff'],
    ],
    lawn: '#e4eefa',
    road: '#c4d4ec',
    plant: snowPine,
    air: (w, h) => {
      // A fixed seed, so the flakes lie the same each time.
      const next = random('snow');
      return Array.from({ length: 70 }, () =>
        circle(Math.round(next() * w), Math.round(next() * h), 2 + next() * 3, { fill: '#fff', alpha: 0.85 }),
      ).join('');
    },
  },
};

/** Two screens wide; the right end fits the left one. */
export const ROAD_WIDTH = 960;
/**
 * Where land begins. The lawn starts 14 points lower, and the feet of the hills lie below that
 * line, hidden by it.
 */
const HORIZON = 540;

/** Draws something that may cross the right end, and once more at the left. */
const round = (x: number, drawing: string, y: number, size = 1) =>
  place(x, y, drawing, size) + place(x - ROAD_WIDTH, y, drawing, size) + place(x + ROAD_WIDTH, y, drawing, size);

/**
 * Shared by the road and the battlefield, which differ only in width. The order matters: the disc
 * of the sun must cover the middle of its rays and glow.
 */
const heavens = (land: Land, w: number) => {
  const [x, y, radius, colour] = land.sun;
  return (
    sky(w, SCENE_HEIGHT, land.sky) +
    rays(x, y, 620, 16, '#fff3c8', 0.08, 0.1) +
    glow(x, y, radius * 5, colour, 0.9) +
    circle(x, y, radius, { fill: '#fffbe6' })
  );
};

/** Far away: moves slowly. */
export const roadBack = (land: Land) =>
  heavens(land, ROAD_WIDTH) +
  [
    [40, 210, 1.4],
    [420, 170, 1],
    [690, 260, 1.5],
  ]
    .map(([x, y, size]) => round(x!, cloud(0, 0, 1, 0.8, land.clouds), y!, size))
    .join('') +
  land.hills
    .map(([top, foot], i) => mountains(`${land.name}${i}`, ROAD_WIDTH, HORIZON + 10 + i * 40, 210 - i * 70, top, foot))
    .join('') +
  haze(ROAD_WIDTH, HORIZON - 20, 160, '#fff6e0', 0.5);

/** The road and its edges: moves with the heroes. Nothing above the plants. */
export function roadFront(land: Land): string {
  // Plants and pebbles draw from this one sequence, plants first. Another number of plants, or
  // another order, would scatter the pebbles anew.
  const next = random(land.name);
  // The feet are between 564 and 574, below the upper edge of the lawn at 554. As the lawn is
  // painted later, it hides them and the plants seem to grow from behind it.
  const plants = Array.from({ length: 8 }, (_, i) =>
    round(60 + i * 118 + next() * 30, land.plant(i), HORIZON + 24 + next() * 10, 0.92),
  );
  const pebbles = Array.from({ length: 34 }, () => {
    const w = 8 + next() * 18;
    // y stays between 630 and 880, inside the road, which goes from 616 to 904.
    return ellipse(24 + next() * (ROAD_WIDTH - 48), HORIZON + 90 + next() * 250, w, w * 0.3, {
      fill: dark(land.road, 0.28),
      alpha: 0.35,
    });
  });
  const ground = (colour: string) =>
    gradient([
      [0, light(colour, 0.24)],
      [0.4, colour],
      [1, dark(colour, 0.3)],
    ]);
  // The dark strip is 300 high and the road on it 288, so 6 points remain as a kerb above and
  // below.
  return (
    plants.join('') +
    rect(0, HORIZON + 14, ROAD_WIDTH, SCENE_HEIGHT, { fill: ground(land.lawn) }) +
    rect(0, HORIZON + 14, ROAD_WIDTH, 5, { fill: light(land.lawn, 0.6), alpha: 0.8 }) +
    rect(0, HORIZON + 70, ROAD_WIDTH, 300, { fill: dark(land.road, 0.4) }) +
    rect(0, HORIZON + 76, ROAD_WIDTH, 288, { fill: ground(land.road) }) +
    pebbles.join('') +
    meadow(`${land.name}a`, 46, 10, HORIZON + 30, ROAD_WIDTH - 20, 36, land.lawn) +
    meadow(`${land.name}b`, 80, 10, HORIZON + 390, ROAD_WIDTH - 20, 200, land.lawn) +
    [150, 470, 800]
      .map((x, i) => round(x, stone(0, 0, 46 + i * 8, dark(land.lawn, 0.3)), HORIZON + 410 + i * 40))
      .join('')
  );
}

/** Where the fights are: an open place between the plants of the land. Fighters stand from 610 to 950. */
export function battlefield(land: Land): string {
  const edge = HORIZON;
  const floor = gradient([
    [0, light(land.road, 0.2)],
    [0.35, land.road],
    [1, dark(land.road, 0.62)],
  ]);
  // Half as high as wide, so that it lies flat on the ground. The largest, 290, spans x 30 to 610
  // and y 655 to 945, about where the fighters stand.
  const ring = (r: number, width: number, dash?: string) =>
    path(disc(320, 800, r, r * 0.5), { stroke: '#fff0c0', width, dash });
  // Plants come before the floor, which hides their feet, and what the air carries comes after the
  // banners, so it drifts in front. The vignette is last, to darken everything.
  return (
    heavens(land, 640) +
    cloud(-30, 230, 1.5, 0.7, land.clouds) +
    cloud(410, 190, 1.2, 0.7, land.clouds) +
    land.hills
      .map(([top, foot], i) => mountains(`${land.name}f${i}`, 640, edge + i * 30, 200 - i * 70, top, foot))
      .join('') +
    [34, 128, 220, 420, 516, 606].map((x, i) => place(x, edge + 26, land.plant(i), 0.8)).join('') +
    rect(0, edge + 18, 640, SCENE_HEIGHT, { fill: floor }) +
    rect(0, edge + 18, 640, 7, { fill: light(land.lawn, 0.3) }) +
    meadow(`${land.name}m`, 30, 10, edge + 28, 620, 30, land.lawn) +
    faded(0.42, ring(290, 5) + ring(266, 2.5, '22 12') + ring(120, 3)) +
    glow(320, 780, 330, '#fff0b8', 0.3, 180) +
    banner(38, edge + 60, 0.9, '#c8382c') +
    banner(602, edge + 60, 0.9, '#2f5fa8', true) +
    land.air(640, SCENE_HEIGHT) +
    vignette(0.5)
  );
}
