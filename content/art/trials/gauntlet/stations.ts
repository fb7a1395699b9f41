/** What bars the road. Each is drawn about 170 wide and high, around the middle of the line it stands on. */
import { colours, dark } from '../../../draw/colour';
import { glow } from '../../../draw/glow';
import { blob, ellipse, line, path, place } from '../../../draw/shape';
import { banner, finial, hall, lantern, roof, storey } from '../../scene/building';
import type { Look } from './looks';

/**
 * The same for each look, so it is built once; STATIONS lays it beneath every drawing.
 */
const shadow = ellipse(0, 2, 82, 14, { fill: '#1a1030', alpha: 0.3 });

/**
 * The colour is renamed `tiles` because the imported `roof` function is called here.
 */
function archway({ wall, roof: tiles, stone }: Look): string {
  const post = (x: number) =>
    blob(`M${x - 6},0 v-96 h12 v96 z`, wall, { rim: 4 }) + blob(`M${x - 11},3 l2,-20 h18 l2,20 z`, stone, { rim: 4 });
  // The glow comes first and shines through the opening between the posts. The plaque follows the
  // roof, whose lower edge it overlaps.
  return (
    glow(0, -36, 46, '#fff3c0', 0.8) +
    post(-40) +
    post(40) +
    blob('M-54,-72 h108 v-10 h-108 z', wall, { rim: 4 }) +
    roof(0, -98, 96, 32, tiles) +
    blob('M-17,-70 h34 v-24 h-34 z', '#24406a', { rim: 5, rimColour: colours.gold }) +
    line('M-8,-86 h16 M-8,-78 h16 M0,-89 v15', colours.gold, 2.5) +
    lantern(-60, -72, 0.42) +
    lantern(60, -72, 0.42)
  );
}

const tower = ({ wall, roof }: Look) => hall(0, 2, 74, 2, { wall, roof, floor: 42, terrace: 12 }).drawing;

/** A wall with battlements and a studded gate. */
function rampart(width: number, height: number, { stone }: Look): string {
  const half = width / 2;
  // Six merlons spread over the top edge. At width 140 they start from -64 to 50, and the last
  // ends at 64, flush with the wall. Beginning 2 below the top avoids a gap.
  const merlons = Array.from({ length: 6 }, (_, index) => {
    const x = -half + 6 + (index * (width - 26)) / 5;
    return `M${x},${-height + 2} v-11 h14 v11 z`;
  });
  // Courses lie at a quarter, half and three quarters of the height. The upright joints move
  // inwards by 7 per row, so they do not line up.
  const joints = [0.25, 0.5, 0.75].map(
    (part, row) =>
      `M${-half + 6},${-height * part} h${width - 12} M${-half + 18 + row * 7},${-height * part} v${height / 4} M${half - 18 - row * 7},${-height * part} v${height / 4}`,
  );
  return (
    blob([`M${-half},3 L${-half + 6},${-height} H${half - 6} L${half},3 Z`, ...merlons], stone, {
      rim: 4.5,
      inside: line(joints.join(' '), dark(stone, 0.3), 2, 0.7),
    }) +
    blob('M-19,3 v-24 a19,19 0 0 1 38,0 v24 z', '#7a2a1c', { rim: 5 }) +
    line('M0,-39 V2', '#2a0c08', 2.5) +
    path('M-10,-22 h.1 M10,-22 h.1 M-10,-10 h.1 M10,-10 h.1', { stroke: colours.gold, width: 5 })
  );
}

/**
 * The rampart comes last: its battlements rise to -63 and hide the foot of the storey at -56. The
 * roof sits at -56 - 34 = -90.
 */
const fort = (look: Look) =>
  banner(-62, -48, 0.6, look.flag, true) +
  banner(62, -48, 0.6, look.flag) +
  storey(0, -56, 72, 34, look.wall) +
  roof(0, -90, 78, 30, look.roof) +
  finial(0, -124, 0.6) +
  rampart(140, 54, look);

/**
 * The hall is lifted by 42 and the rampart is 44 high, so the wall painted afterwards covers the
 * hall's foot.
 */
const palace = (look: Look) =>
  place(0, -42, hall(0, 0, 124, 2, { wall: look.wall, roof: '#f0b83a', floor: 36, terrace: 0 }).drawing, 0.8) +
  rampart(160, 44, look) +
  lantern(-40, -36, 0.36) +
  lantern(40, -36, 0.36);

/**
 * The order is the station's kind in the file names, and `card` picks from it by number.
 */
export const STATIONS = [archway, tower, fort, palace].map((draw) => (look: Look) => shadow + draw(look));
