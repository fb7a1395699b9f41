/** A land as a road that scrolls by without an end, in a far and a near picture, and as a field for fights. */
import { dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { clipped, gradient } from '../../../draw/paint';
import { random } from '../../../draw/random';
import { circle, disc, faded, line, path, place, rect } from '../../../draw/shape';
import { banner } from '../../scene/building';
import { cloud, haze, mountains, sky, stone } from '../../scene/nature';
import { SCENE_HEIGHT, vignette } from '../../scene/summit';
import type { Land } from './land';
import { around, ROAD } from './surfaces';

const HORIZON = 432;

function sun({ sun: [x, y, radius, colour] }: Land): string {
  return (
    rays(x, y, 300, 16, '#fff3c8', 0.12, 0.1) +
    glow(x, y, radius * 5, colour, 0.9) +
    circle(x, y, radius, { fill: '#fffbe6' })
  );
}

const CLOUDS = [
  [40, 220, 1.2],
  [330, 170, 0.9],
  [690, 240, 1.3],
] as const;

/** Far away: moves slowly. The landmark stands between the two lines of hills. */
export function roadBack(land: Land): string {
  const [far, near] = land.hills;
  return (
    sky(ROAD.width, SCENE_HEIGHT, land.sky) +
    sun(land) +
    CLOUDS.map(([x, y, size]) => cloud(x, y, size, 0.8, land.clouds)).join('') +
    mountains(`${land.name}0`, ROAD.width, HORIZON - 10, 190, ...far) +
    haze(ROAD.width, HORIZON - 110, 170, far[1], 0.6) +
    mountains(`${land.name}1`, ROAD.width, HORIZON + 20, 100, ...near) +
    place(430, HORIZON - 4, land.landmark(), 0.86) +
    haze(ROAD.width, HORIZON - 50, 110, near[1], 0.55)
  );
}

/** A gently winding edge whose ends meet, as the points of a path from left to right. */
const winding = (y: number, phase: number) =>
  Array.from({ length: ROAD.width / 8 + 5 }, (_, i) => {
    const x = i * 8 - 16;
    const turn = (x / ROAD.width) * 2 * Math.PI;
    return `${x},${(y + Math.sin(turn * 2 + phase) * 7 + Math.sin(turn * 5 + phase * 2) * 3).toFixed(1)}`;
  });

const shaded = (colour: string) =>
  gradient([
    [0, light(colour, 0.22)],
    [0.45, colour],
    [1, dark(colour, 0.2)],
  ]);

/** Groups with gaps between them, through which the distance shows. */
const PLANTS = [36, 128, 250, 560, 650, 770, 868];

/** The road and its edges: moves with the heroes. */
export function roadFront(land: Land): string {
  const next = random(land.name);
  const { width, top, bottom } = ROAD;
  const skyline = winding(HORIZON, 1).join(' ');
  const [upper, lower] = [winding(top, 3), winding(bottom, 5)];
  const way = `M${[...upper, ...lower.toReversed()].join(' ')} Z`;
  const edges = `M${upper.join(' ')} M${lower.join(' ')}`;
  const cover = (count: number, y: number, h: number) =>
    land.cover(`${land.name}${y}`, count, 24, y, width - 48, h, land.lawn);
  return (
    path(`M${skyline} V${SCENE_HEIGHT} H-16 Z`, { fill: shaded(land.lawn) }) +
    line(`M${skyline}`, light(land.lawn, 0.5), 4, 0.8) +
    path(way, { fill: shaded(land.road) }) +
    clipped(way, land.surface(land.road, next) + line(edges, dark(land.road, 0.5), 22, 0.22)) +
    line(edges, dark(land.lawn, 0.35), 5) +
    cover(44, HORIZON + 16, 22) +
    PLANTS.map((x, i) => around(x, HORIZON + 20 + next() * 14, land.plant(i), 0.7 + next() * 0.2)).join('') +
    cover(110, bottom + 22, 330) +
    [150, 470, 800]
      .map((x, i) => place(x, bottom + 34 + i * 8, stone(0, 0, 40 + i * 8, dark(land.lawn, 0.25))))
      .join('') +
    place(20, 160, land.air(width - 40, bottom - 160))
  );
}

/** Where the fights are: an open place between the plants of the land. Fighters stand from 610 to 950. */
export function battlefield(land: Land): string {
  const edge = 540;
  const floor = gradient([
    [0, light(land.road, 0.2)],
    [0.35, land.road],
    [1, dark(land.road, 0.62)],
  ]);
  const ring = (r: number, width: number, dash?: string) =>
    path(disc(320, 800, r, r * 0.5), { stroke: '#fff0c0', width, dash });
  return (
    sky(640, SCENE_HEIGHT, land.sky) +
    sun(land) +
    cloud(-30, 230, 1.5, 0.7, land.clouds) +
    cloud(410, 190, 1.2, 0.7, land.clouds) +
    land.hills
      .map(([top, foot], i) => mountains(`${land.name}f${i}`, 640, edge + i * 30, 200 - i * 70, top, foot))
      .join('') +
    [34, 128, 220, 420, 516, 606].map((x, i) => place(x, edge + 26, land.plant(i), 0.8)).join('') +
    rect(0, edge + 18, 640, SCENE_HEIGHT, { fill: floor }) +
    rect(0, edge + 18, 640, 7, { fill: light(land.lawn, 0.3) }) +
    land.cover(`${land.name}m`, 30, 10, edge + 28, 620, 30, land.lawn) +
    faded(0.42, ring(290, 5) + ring(266, 2.5, '22 12') + ring(120, 3)) +
    glow(320, 780, 330, '#fff0b8', 0.3, 180) +
    banner(38, edge + 60, 0.9, '#c8382c') +
    banner(602, edge + 60, 0.9, '#2f5fa8', true) +
    land.air(640, SCENE_HEIGHT) +
    vignette(0.5)
  );
}
