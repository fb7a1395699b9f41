/** The gauntlet's mountain: five ledges above the clouds, and one road that winds over all of them. */
import { LEDGES, SKY_ROOM, type Spot } from '../../../../client/biz/module/trial/gauntlet/map/route';
import { dark, light, mix } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { random } from '../../../draw/random';
import { blob, circle, disc, ellipse, line, place } from '../../../draw/shape';
import { cloud, crane, haze, meadow, mountains, petals, sky, sparks, stone, waterfall } from '../../scene/nature';
import { vignette } from '../../scene/summit';
import type { Look } from './looks';

const [W, H] = [640, 1136];
/** Of a ledge, from the line of its road: where its grass begins and where it breaks off. */
const [BACK, BRINK] = [-46, 30];

/** A smooth line through the points, from where the path stands. */
function through(points: readonly Spot[]): string {
  // Clamps the index, so that the first and last points stand in for the neighbours they lack.
  const at = (index: number) => points[Math.min(Math.max(index, 0), points.length - 1)]!;
  // A control point lies a sixth of the way between the neighbours, measured from the point
  // itself: x 100 between neighbours at 40 and 220 gives 100 + 180 / 6 = 130. Swapping `from` and
  // `to` puts it on the other side.
  const pull = ([x, y]: Spot, from: Spot, to: Spot) =>
    `${(x + (to[0] - from[0]) / 6).toFixed(1)},${(y + (to[1] - from[1]) / 6).toFixed(1)}`;
  // The first point is left out, so the caller must already have moved there with an M. A single
  // point gives an empty string.
  return points
    .slice(1)
    .map((end, i) => `C${pull(at(i), at(i - 1), end)} ${pull(end, at(i + 2), at(i))} ${end}`)
    .join(' ');
}

/**
 * Shared by the map and the cards, hence the free size and place of the sun. The far range is
 * mixed towards the low sky colour so that it seems to fade into the distance.
 */
export const heavens = ({ sky: [top, middle, low], sun, far }: Look, w: number, h: number, [x, y]: Spot) =>
  sky(w, h, [
    [0, top],
    [0.6, middle],
    [1, low],
  ]) +
  rays(x, y, 420, 20, sun, 0.12) +
  glow(x, y, 170, sun, 0.9) +
  circle(x, y, 58, { fill: light(sun, 0.3) }) +
  mountains('far', w, h - 30, 130, mix(far, low, 0.35), low) +
  mountains('near', w, h + 10, 110, far, mix(far, low, 0.7));

/**
 * One random stream serves the whole ledge: 18 draws for the two edges, then three for each
 * column. An extra draw in between changes the shape of what follows.
 */
function ledge(index: number, look: Look): string {
  // The second station sets the height of the ledge, so a ledge needs at least two.
  const y = LEDGES[index]!.stations[1]![1] - 8;
  // Named after the ledge and not the look, so the outline does not depend on the difficulty.
  const next = random(`ledge${index}`);
  // The lowest ledge runs past both sides of the picture; the others stop 8 short of them.
  const [left, right] = index === 0 ? [-30, 670] : [8, 632];
  const edge = (dy: number, sway: number) =>
    Array.from(
      { length: 9 },
      (_, i): Spot => [left + 30 + ((right - left - 60) * i) / 8, y + dy + (next() - 0.5) * sway],
    );
  // Runs along the back to the right and returns along the brink. Without the reversal the outline
  // would cross itself.
  const outline: Spot[] = [[left, y], ...edge(BACK, 16), [right, y], ...edge(BRINK, 14).reverse(), [left, y]];
  const columns = Array.from({ length: 12 }, (_, i) => {
    const width = (right - left - 8) / 12;
    const x = left + 4 + i * width;
    // Between 104 and 144 deep, but 40 less for the first and last column, so the cliff tapers at
    // its ends.
    const depth = 104 + next() * 40 - (i % 11 === 0 ? 40 : 0);
    // Each column is 2 wider than its step, which closes the seams. The second shade reaches 46
    // down, 16 below the mean brink, and reads as the shadow of the grass.
    return blob(
      `M${x},${y} h${width + 2} l-3,${depth - 22} l${-width * 0.4},22 l${-width * 0.5},-16 z`,
      mix(look.rock, look.far, next() * 0.3),
      {
        rim: 3.5,
        bottom: 0.45,
        shades: [
          `M${x + width * 0.62},${y} h${width} v170 h${-width * 1.1} z`,
          `M${x},${y} h${width + 4} v${BRINK + 16} h${-width - 4} z`,
        ],
        inside: line(
          `M${x + 6},${(y + 52 + next() * 20).toFixed(0)} l${width * 0.4},5`,
          dark(look.rock, 0.45),
          2.5,
          0.7,
        ),
      },
    );
  });
  // The grass covers the tops of the columns. The meadow reaches 84 - 46 = 38 below the line, just
  // past the lowest brink point at 37.
  return (
    columns.join('') +
    blob(`M${outline[0]} ${through(outline)} Z`, look.grass, {
      rim: 4.5,
      top: 0.1,
      bottom: 0.12,
      inside:
        glow(320, y, 280, light(look.grass, 0.5), 0.6, 34) +
        meadow(`grass${index}`, 46, left, y + BACK, right - left, 84, look.grass),
    })
  );
}

/** It falls from the brink of a ledge into a pool on the one below. */
const fall = ([x, y]: Spot, { water }: Look) =>
  blob(disc(x + 11, y + 66, 36, 12), water, { rim: 3.5 }) +
  waterfall(x, y, 22, 70) +
  glow(x + 11, y + 62, 26, '#ffffff', 0.9, 12);

/** Of the stairs that lead up behind a chest. */
const stairsAt = ([x]: Spot) => (x > W / 2 ? W - 44 : 44);

/** Where the road goes: past the stations and the chest, and up the stairs to the next ledge. */
const course = (): Spot[] =>
  LEDGES.flatMap(({ stations, chest }, index): Spot[] => {
    const [x, y] = [stairsAt(chest), chest[1]];
    // The two extra points are the foot and head of the stairs; the highest ledge ends at its
    // chest.
    return index + 1 < LEDGES.length ? [...stations, chest, [x, y - 22], [x, y - 98]] : [...stations, chest];
  });

function road({ road: colour }: Look): string {
  // The start lies outside the left edge, so the road enters the picture from beyond it. It is
  // given twice because `through` skips its first point.
  const d = `M-20,800 ${through([[-20, 800], ...course()])}`;
  const stairs = LEDGES.slice(0, -1).flatMap(({ chest }) =>
    Array.from({ length: 7 }, (_, step) => {
      // Steps are laid from the top down and widen from 19 to 23.8 on either side, as if coming
      // nearer.
      const half = 19 + step * 0.8;
      const tread = `M${stairsAt(chest) - half},${chest[1] - 94 + step * 10} h${2 * half} v9 h${-2 * half} z`;
      return blob(tread, colour, { rim: 2.5, bottom: 0.3 });
    }),
  );
  // Ever narrower strokes over the same line make rim, border and surface. The dashes of the worn
  // middle are set on the group, from which the line inherits them.
  return (
    line(d, dark(colour, 0.55), 33) +
    line(d, dark(colour, 0.12), 28) +
    line(d, colour, 20) +
    `<g stroke-dasharray="12 16">${line(d, dark(colour, 0.16), 7, 0.7)}</g>` +
    stairs.join('')
  );
}

/** Between the stations, behind the road. In one gap of each ledge but the highest the stream comes down. */
function scenery(index: number, look: Look): string {
  const { stations, chest } = LEDGES[index]!;
  // With the chest added, the last station also has a neighbour to measure its gap to.
  const spots = [...stations, chest];
  const y = stations[1]![1] - 38;
  return stations
    .map(([from], gap) => {
      const x = (from + spots[gap + 1]![0]) / 2;
      // The gap alternates from ledge to ledge: 1 on the lowest, 0 on the next. The stream takes
      // the place of the plant there.
      if (gap === (index + 1) % 2 && index + 1 < LEDGES.length) return fall([x - 11, y - 62], look);
      return look.plant(x, y, 0.34 + (gap % 2) * 0.05, index * 4 + gap) + stone(x - 18, y + 8, 18, look.stone);
    })
    .join('');
}

export function mountain(look: Look): string {
  // The highest ledge is painted first, so that lower ones cover the cliffs hanging down from
  // above.
  const fromAbove = LEDGES.map((_, index) => index).reverse();
  const clouds = (y: number) => cloud(-70, y, 0.9, 0.85, look.mist) + cloud(586, y - 30, 0.9, 0.85, look.mist);
  const ledges = fromAbove.map(
    (index) => ledge(index, look) + haze(W, LEDGES[index]!.stations[1]![1] + 34, 80, look.mist, 0.3),
  );
  // Everything here is measured on the map without its sky room. Scenery comes before the road so
  // that the road passes in front, and the slabs for the chests come after it to cover its bends.
  const land =
    cloud(470, 170, 1.1, 0.8, look.mist) +
    cloud(-30, 20, 1.5, 0.6, look.mist) +
    crane(92, 186, 0.6) +
    crane(520, 40, 0.8) +
    [330, 450, 570, 690].map(clouds).join('') +
    ledges.join('') +
    fromAbove.map((index) => scenery(index, look)).join('') +
    look.plant(20, 744, 0.5, 0) +
    look.plant(48, 270, 0.48, 2) +
    road(look) +
    LEDGES.map(
      ({ chest: [x, y] }) =>
        blob(disc(x, y + 2, 40, 14), look.stone, { rim: 4 }) +
        ellipse(x, y, 31, 9, { stroke: dark(look.stone, 0.3), width: 2 }),
    ).join('') +
    [-40, 200, 430].map((x) => cloud(x, 850, 1.8, 0.95, look.mist)).join('') +
    petals('wind', 40, 0, 120, W, 700, look.motes) +
    sparks('lights', 16, 0, 0, W, 820, look.sun);
  // `place` moves the land down by SKY_ROOM. The sun is given in coordinates of the whole picture
  // and must add that room itself.
  return (
    sky(W, H + SKY_ROOM, [
      [0.35, mix(look.far, look.sky[2], 0.7)],
      [0.7, mix(look.far, look.mist, 0.3)],
    ]) +
    heavens(look, W, 470, [446, SKY_ROOM + 226]) +
    place(0, SKY_ROOM, land) +
    vignette(0.3)
  );
}
