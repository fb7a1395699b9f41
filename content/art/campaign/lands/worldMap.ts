/** The painted scroll of the world: each chapter's land as a wash of colour with its hills and woods, and the road. */
import { WorldMap } from '../../../../client/ui/tables/WorldMap';
import { colours, dark, light, mix } from '../../../draw/colour';
import { glow } from '../../../draw/glow';
import { gradient } from '../../../draw/paint';
import { random } from '../../../draw/random';
import { blob, circle, disc, edge, faded, line, path, place, rect, roundRect } from '../../../draw/shape';
import { chapterLands } from '../../../tables/campaign/chapterLands';
import type { Entry } from '../../picture';
import { picturesAt } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { banner } from '../../scene/building';
import { cloud, crane, mountains } from '../../scene/nature';
import { lands } from './lands';
import { crag } from './wayside';

const { places, sheets, sheetWidth, height, landmark } = WorldMap;
/**
 * The brocade counts its knots as WIDTH / 40 and the ridges their peaks as WIDTH / 80. Array.from
 * drops a fraction of a length, so a WIDTH that is no multiple of 80 would leave the right end
 * short.
 */
const WIDTH = sheets * sheetWidth;
const PAPER = '#f3e3c0';
const BORDER = 22;
const SKYLINE = 150;
/** How far a thing on the scroll reaches to each side. */
const REACH = 150;

/**
 * Place and chapter are paired by index alone, so the two tables must keep the same order. A place
 * with no chapter land at its index throws here, as the module loads.
 */
const regions = places.map((at, index) => ({ ...at, land: lands[chapterLands[index]!.map]! }));
type Region = (typeof regions)[number];

/** One colour of every land, each flowing into the next, thinned as on paper. */
const wash = (colourOf: (region: Region) => string, thin: number) =>
  gradient(
    regions.map((region) => [region.x / WIDTH, mix(colourOf(region), PAPER, thin)]),
    0,
    0,
    1,
    0,
  );

/** Everything that is as long as the scroll. */
function ground(): string {
  // A peak is two relative curves of 40 across, up and down again, so it ends on the line where it
  // began and the next can follow. With a rise of 44 and a random 0.5, up is 44 * 0.9, rounded to
  // 40.
  const ridge = (seed: string, y: number, rise: number, fill: string) => {
    const next = random(seed);
    const peaks = Array.from({ length: WIDTH / 80 }, () => {
      const up = Math.round(rise * (0.4 + next()));
      return `c24,0 22,${-up} 40,${-up} s16,${up} 40,${up}`;
    });
    return path(`M0,${y} ${peaks.join(' ')} V${height} H0 Z`, { fill });
  };
  return (
    rect(0, 0, WIDTH, height, { fill: wash(({ land }) => land.sky[1]![1], 0.4) }) +
    faded(0.5, mountains('world', WIDTH, SKYLINE, 110, '#6a84a0', PAPER)) +
    ridge(
      'world',
      SKYLINE,
      44,
      wash(({ land }) => land.hills[1][0], 0.35),
    ) +
    ridge(
      'plain',
      SKYLINE + 26,
      10,
      wash(({ land }) => land.lawn, 0.42),
    )
  );
}

/**
 * Since slice(1) drops the first place, places[index] is the one before the bend's end. The
 * handles lie 150 to the right of the start and 150 to the left of the end, which keeps the road
 * nearly level where it meets a place. The pale line of 19 over the brown one of 25 leaves a rim
 * of 3 on both sides.
 */
function road(): string {
  const bends = places.slice(1).map(({ x, y }, index) => {
    const from = places[index]!;
    return `C${from.x + 150},${from.y + 4} ${x - 150},${y + 4} ${x},${y - 6}`;
  });
  const [first] = places;
  const way = `M0,${first!.y + 30} Q90,${first!.y + 30} ${first!.x},${first!.y - 6} ${bends.join(' ')}`;
  return (
    line(way, '#7a4a24', 25, 0.75) + line(way, '#fbeec8', 19) + path(way, { stroke: '#c8502e', width: 4, dash: '9 12' })
  );
}

/** Hills and woods fill the half of the scroll that the region's landmark leaves free. */
function country({ x, y, land }: Region, index: number): { x: number; y: number; drawing: string }[] {
  // The seed is the land's name because every sheet calls this anew: a hill cut by the seam
  // between two sheets fits together only if both draw the same numbers.
  const next = random(land.name);
  // As y grows downwards, a landmark low on the scroll gets its country up at 234, just under the
  // skyline, and a higher one gets it 110 above the bottom edge.
  const middle = y > height * 0.62 ? SKYLINE + 84 : height - 110;
  const hill = (size: number) =>
    crag(110 * size, 90 * size, mix(land.hills[1][0], PAPER, 0.25), light(land.hills[0][1], 0.3));
  const at = (dx: number, dy: number, drawing: string) => ({ x: x + dx, y: middle + dy, drawing });
  return [
    at(-34, -16, hill(1)),
    at(36, -6, hill(0.72)),
    at(0, 0, land.cover(land.name, 26, -100, -10, 200, 80, land.lawn)),
    ...[-78, -40, 4, 46, 82].map((dx, i) => at(dx, 22 + next() * 40, place(0, 0, land.plant(i), 0.3))),
    {
      x: x + 40,
      y: 52 + next() * 40,
      drawing: index % 3 === 1 ? crane(0, 0, 0.7) + crane(44, 18, 0.5) : cloud(-50, 0, 0.6, 0.8),
    },
  ];
}

/**
 * The knots stand 40 apart and start 8 in. The third, at i = 2, starts at x 88, climbs 10, runs to
 * 106, drops, turns back to 97 and hooks up 5.
 */
function brocade(y: number): string {
  const knots = Array.from({ length: WIDTH / 40 }, (_, i) => `M${i * 40 + 8},${y + 16} v-10 h18 v10 h-9 v-5`);
  return (
    rect(0, y, WIDTH, BORDER, { fill: '#24604e' }) +
    line(knots.join(' '), colours.gold, 1.8, 0.8) +
    line(`M0,${y + 1} H${WIDTH} M0,${y + BORDER - 1} H${WIDTH}`, colours.gold, 3)
  );
}

const roller = (x: number) =>
  rect(x, 0, 30, height, {
    fill: gradient(
      [
        [0, '#3a1a0c'],
        [0.35, '#b8793c'],
        [1, '#2a1408'],
      ],
      0,
      0,
      1,
      0,
    ),
  }) + [0, height - 30].map((y) => blob(roundRect(x, y, 30, 30, 4), colours.gold, { rim: 3 })).join('');

/**
 * Draws the whole scroll moved left by the sheets before it, so that ground, road and borders run
 * on across the seams. The rollers stand at the two ends of the scroll and so show on the outer
 * sheets.
 */
function sheet(index: number): string {
  const left = index * sheetWidth;
  const isNear = ({ x }: { x: number }) => x > left - REACH && x < left + sheetWidth + REACH;
  // Things lower on the scroll are nearer and must come later, to cover those behind them. The
  // sort is over all regions together, as neighbours may overlap.
  const things = regions
    .flatMap(country)
    .filter(isNear)
    .sort((a, b) => a.y - b.y);
  return place(
    -left,
    0,
    ground() +
      regions.map(({ x, y, land }) => glow(x, y - 30, 210, land.lawn, 0.85, 120)).join('') +
      road() +
      things.map(({ x, y, drawing }) => place(x, y, drawing)).join('') +
      brocade(0) +
      brocade(height - BORDER) +
      roller(0) +
      roller(WIDTH - 30),
  );
}

/** The scroll lies on a table of dark lacquer. */
const table = () =>
  rect(0, 0, 640, 1280, {
    fill: gradient([
      [0, '#2a1408'],
      [0.4, '#5a3018'],
      [1, '#2a1408'],
    ]),
  }) +
  line(
    Array.from({ length: 40 }, (_, i) => `M0,${i * 32} q160,${(i % 5) * 5 - 10} 320,0 t320,0`).join(' '),
    '#1a0c04',
    2,
    0.3,
  );

const conquered = () =>
  banner(14, 80, 0.62, '#d8382e') +
  circle(35, 29, 9, { fill: '#ffd86a' }) +
  line('M30,29 l4,4 l7,-8', dark('#d8382e', 0.3), 3);

const ring = () => glow(140, 50, 140, '#fff0a0', 0.95, 50) + edge(disc(140, 50, 128, 34), 6);

const picture = picturesAt('worldmap/');

/**
 * Chapters and sheets count from 1 in their names but from 0 in the code. A landmark stands with
 * its 0,0 on the foot line, in the middle of its picture.
 */
export const entries: Entry[] = [
  {
    atlas: 'res/atlas/worldmap.atlas',
    pictures: [
      ...regions.map(({ land }, index) =>
        picture(`chapter_${index + 1}`, landmark.width, landmark.height, () =>
          place(landmark.width / 2, landmark.foot, land.landmark(), 0.8),
        ),
      ),
      picture('conquered', 72, 86, conquered),
      picture('chosen', 280, 100, ring),
    ],
  },
  {
    pictures: [
      backdropAt('res/ui/worldmap_bg.jpg', table, { scale: 1 }),
      ...Array.from({ length: sheets }, (_, index) => ({
        address: `res/map/world_${index + 1}.jpg`,
        width: sheetWidth,
        height,
        scale: 1.5,
        draw: () => sheet(index),
      })),
    ],
  },
];
