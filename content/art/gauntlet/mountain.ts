/** The gauntlet's mountain: five ledges above the clouds, and one road that winds over all of them. */
import { LEDGES, SKY_ROOM, type Spot } from '../../../client/biz/module/trial/gauntlet/map/route';
import { dark, light, mix } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { random } from '../../draw/random';
import { blob, circle, disc, ellipse, line, place } from '../../draw/shape';
import { hall } from '../scene/building';
import { cloud, crane, haze, island, meadow, mountains, petals, sky, sparks, stone, waterfall } from '../scene/nature';
import { vignette } from '../scene/summit';
import type { Look } from './looks';

/**
 * Builds one tall picture as a string of vector shapes, in which later shapes cover earlier ones.
 * The positions of stations and chests come from the route table, and a Look supplies the colours
 * and the plants, so the same land can be drawn in other moods. Ledges, greenery and road each
 * read the table for themselves and agree only because they use the same points. The land is drawn
 * in the table's own coordinates and moved down by SKY_ROOM at the end, while the sky is drawn in
 * those of the whole picture.
 */
const [W, H] = [640, 1136];
/** Of a ledge, from the line of its road: where its grass begins and where it breaks off. */
const [BACK, BRINK] = [-46, 30];

/** A smooth line through the points, from where the path stands. */
function through(points: readonly Spot[]): string {
  // Indexes past either end are held to the end point, so the curve has neighbours to lean on
  // there too.
  const at = (index: number) => points[Math.min(Math.max(index, 0), points.length - 1)]!;
  // Each control point lies a sixth of the way along the line between the neighbours. For 0,0 then
  // 60,0 then 120,60 the first piece is C10.0,0.0 40.0,-10.0 60,0. The first point itself is not
  // written, so a caller has to move there before it adds this text.
  const pull = ([x, y]: Spot, from: Spot, to: Spot) =>
    `${(x + (to[0] - from[0]) / 6).toFixed(1)},${(y + (to[1] - from[1]) / 6).toFixed(1)}`;
  return points
    .slice(1)
    .map((end, i) => `C${pull(at(i), at(i - 1), end)} ${pull(end, at(i + 2), at(i))} ${end}`)
    .join(' ');
}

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

function ledge(index: number, look: Look): string {
  const { stations, chest } = LEDGES[index]!;
  const y = stations[1]![1] - 8;
  // The back edge, the brink and the columns draw from this one generator in turn, so an extra
  // call early on changes the shapes that follow.
  const next = random(`ledge${index}`);
  // The mountain narrows upwards, and reaches out where the road turns.
  const turnsRight = chest[0] > W / 2;
  // The lowest ledge runs 30 past both sides of the picture. On the others the side away from the
  // chest draws in: ledge 3 spans 43 to 628 if its chest is on the right, and 12 to 598 if it is
  // on the left.
  const [left, right] = index === 0 ? [-30, 670] : turnsRight ? [22 + index * 7, 628] : [12, 622 - index * 8];
  const edge = (dy: number, sway: number) =>
    Array.from(
      { length: 9 },
      (_, i): Spot => [left + 30 + ((right - left - 60) * i) / 8, y + dy + (next() - 0.5) * sway],
    );
  // The brink is made from left to right like the back, then reversed so that the outline goes
  // round once without crossing itself.
  const outline: Spot[] = [[left, y], ...edge(BACK, 16), [right, y], ...edge(BRINK, 14).reverse(), [left, y]];
  const columns = Array.from({ length: 12 }, (_, i) => {
    const width = (right - left - 8) / 12;
    const x = left + 4 + i * width;
    // The hanging depth is 104 to 144, and 40 less for the first and last column, which rounds off
    // the underside. Each column is 2 wider than its step, so no gap shows between neighbours.
    const depth = 104 + next() * 40 - (i % 11 === 0 ? 40 : 0);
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

/** Where the road goes: past the stations, and at each chest up a flight of stairs to the next ledge. */
const course = (): Spot[] =>
  LEDGES.flatMap(({ stations, chest }, index): Spot[] => {
    const above = LEDGES[index + 1]?.stations[0];
    const side = chest[0] > W / 2 ? 1 : -1;
    // The extra point leads outwards by 4 and ends 12 below the first station of the next ledge,
    // so the curve climbs beside the chest before it turns in. The top ledge has nothing above it
    // and ends at its chest.
    return above ? [...stations, chest, [chest[0] + side * 4, above[1] + 12]] : [...stations, chest];
  });

function road({ road: colour }: Look): string {
  // The start is given twice because the curve leaves out its first point.
  const d = `M-20,800 ${through([[-20, 800], ...course()])}`;
  const stairs = LEDGES.slice(0, -1).flatMap(({ chest: [x, y] }) =>
    Array.from({ length: 7 }, (_, step) => {
      // The flight bulges towards the near side of the picture: the outer steps are shifted by
      // about 9 and the middle one by 14.
      const bend = Math.sin(((step + 1) / 8) * Math.PI) * 8 + 6;
      const middle = x + (x > W / 2 ? bend : -bend);
      return blob(`M${middle - 23},${y - 66 + step * 9} h46 v8 h-46 z`, colour, { rim: 2.5, bottom: 0.3 });
    }),
  );
  return (
    line(d, dark(colour, 0.55), 33) +
    line(d, dark(colour, 0.12), 28) +
    line(d, colour, 20) +
    `<g stroke-dasharray="12 16">${line(d, dark(colour, 0.16), 7, 0.7)}</g>` +
    stairs.join('')
  );
}

/** Between the stations, behind the road. */
function greenery(index: number, look: Look): string {
  const { stations, chest } = LEDGES[index]!;
  const [first, second, third] = stations.map(([x]) => x) as [number, number, number];
  const y = stations[1]![1] - 38;
  const out = chest[0] > W / 2 ? 1 : -1;
  // The cast above relies on three stations to a ledge. With the extra plant on the lowest ledge
  // there are at most four places, which is why index * 4 + i gives no two plants the same number.
  const places = [(first + second) / 2, (second + third) / 2, third + out * 70, ...(index === 0 ? [26] : [])];
  return places
    .map(
      (x, i) =>
        look.plant(x, y - (i % 2) * 6, 0.36 + (i % 2) * 0.06, index * 4 + i) + stone(x + 20, y + 6, 18, look.stone),
    )
    .join('');
}

const farIsle = (x: number, y: number, w: number, { far, mist }: Look) =>
  island(x, y, w, mix(far, mist, 0.45), far) +
  hall(x, y, w * 0.42, 2, { roof: far, wall: mix(far, mist, 0.6), floor: w * 0.24, terrace: 5 }).drawing;

export function mountain(look: Look): string {
  // The top ledge is painted first, so that each lower one, with its haze, covers the rock hanging
  // down from above.
  const fromAbove = LEDGES.map((_, index) => index).reverse();
  const clouds = (y: number) => cloud(-70, y, 0.9, 0.85, look.mist) + cloud(586, y - 30, 0.9, 0.85, look.mist);
  const ledges = fromAbove.map(
    (index) => ledge(index, look) + haze(W, LEDGES[index]!.stations[1]![1] + 34, 80, look.mist, 0.3),
  );
  const land =
    farIsle(60, 226, 84, look) +
    cloud(470, 170, 1.1, 0.8, look.mist) +
    cloud(-30, 20, 1.5, 0.6, look.mist) +
    crane(214, 206, 0.6) +
    crane(520, 40, 0.8) +
    [330, 450, 570, 690].map(clouds).join('') +
    ledges.join('') +
    fall([262, 322], look) +
    fall([360, 444], look) +
    fall([232, 566], look) +
    fall([346, 688], look) +
    fromAbove.map((index) => greenery(index, look)).join('') +
    road(look) +
    LEDGES.map(
      ({ chest: [x, y] }) =>
        blob(disc(x, y + 2, 40, 14), look.stone, { rim: 4 }) +
        ellipse(x, y, 31, 9, { stroke: dark(look.stone, 0.3), width: 2 }),
    ).join('') +
    [-40, 200, 430].map((x) => cloud(x, 850, 1.8, 0.95, look.mist)).join('') +
    petals('wind', 40, 0, 120, W, 700, look.motes) +
    sparks('lights', 16, 0, 0, W, 820, look.sun);
  // The sun's height includes SKY_ROOM because it is drawn outside the land that is moved down.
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
