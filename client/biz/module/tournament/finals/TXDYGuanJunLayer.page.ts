/*
 * Draws the bracket of the finals from one table of places, `AT`: the group seats stand near the
 * edges, and the ways lead inward to the winner in the middle. Tracks, lit lines, seats and marks
 * take their coordinates from it, so a seat moved there takes its lines along. Plain tracks are
 * always visible, and lit copies lie over them for the view to show or hide by name.
 */
import { box, img, lab } from '../../../../engine/pages/elements';
import { type KeyEl, Page, timeLine } from '../../../../engine/pages/page';
import { backdrop } from '../../../../ui/parts/layout/scene';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { SCREEN } from '../scene';
import { GROUPS, HALVES, PAIRS, type Seat } from './bracket';

type Point = readonly [x: number, y: number];

const left = { entry: 60, semi: 170, final: 256 };
/**
 * The left side mirrored in a width of 640: entries at 60 and 580, semis at 170 and 470, finals at
 * 256 and 384.
 */
const right = { entry: 640 - left.entry, semi: 640 - left.semi, final: 640 - left.final };

/** The middle of each seat. */
const AT: Record<Seat, Point> = {
  1: [left.entry, 350],
  2: [left.entry, 500],
  5: [left.entry, 670],
  6: [left.entry, 820],
  3: [right.entry, 350],
  4: [right.entry, 500],
  7: [right.entry, 670],
  8: [right.entry, 820],
  12: [left.semi, 425],
  56: [left.semi, 745],
  34: [right.semi, 425],
  78: [right.semi, 745],
  1256: [left.final, 585],
  3478: [right.final, 585],
  win: [320, 330],
};

const HEAD = 74;
/**
 * A piece reaches half of this beyond both its corners, so two pieces that meet at a bend overlap
 * in a full square and leave no notch.
 */
const THICK = 14;

/** A line from corner to corner, of level and upright pieces. */
const pieces = (skin: string, corners: readonly Point[]) =>
  corners.slice(1).map(([toX, toY], index) => {
    // `slice(1)` shifts the index, so this is the corner before the one in hand. From 60,350 to
    // 118,350 the piece lies at 53,343 and measures 72 by 14.
    const [x, y] = corners[index]!;
    return img('', {
      skin,
      sizeGrid: '6,6,6,6',
      x: Math.min(x, toX) - THICK / 2,
      y: Math.min(y, toY) - THICK / 2,
      width: Math.abs(toX - x) + THICK,
      height: Math.abs(toY - y) + THICK,
    });
  });

/** From a seat to the next: sideways as far as `bend`, a share of the way, then up or down. */
function way(from: Seat, to: Seat, bend: number): Point[] {
  const [[x, y], [toX, toY]] = [AT[from], AT[to]];
  // From seat 1 to seat 12 with a bend of 0.53 the turn is at 60 + 110 * 0.53, rounded to 118.
  // With a bend of 1 the turn is at the target's own x; the last two corners then coincide, and
  // their piece is a mere square within the line.
  const turn = Math.round(x + (toX - x) * bend);
  return [AT[from], [turn, y], [turn, toY], AT[to]];
}

/**
 * The next seat is the one whose name contains this one: 1 leads to 12, and 56 leads to 1256. This
 * needs the groups to have one digit, and the names of pairs to appear unbroken in those of the
 * halves.
 */
const into = <S extends string>(seats: readonly S[], from: string) => seats.find((seat) => seat.includes(from))!;
const firstWay = (group: (typeof GROUPS)[number]) => way(group, into(PAIRS, group), 0.53);
const secondWay = (pair: (typeof PAIRS)[number]) => way(pair, into(HALVES, pair), 1);
/**
 * Both halves turn at x 320 and climb the same upright from 585 to 330, so they differ only in the
 * level piece.
 */
const lastWay = (half: (typeof HALVES)[number]) => way(half, 'win', 1);

const TRACKS = [...GROUPS.map(firstWay), ...PAIRS.map(secondWay), ...HALVES.map(lastWay)];
const lit = (corners: readonly Point[]) => pieces('txdy/line_lit.png', corners);

/**
 * With the anchor in the middle, x and y are the centre of the node and not its corner, which also
 * lets a mark turn about its own centre.
 */
const centred = ([x, y]: Point, size: number) => ({ x, y, width: size, height: size, anchorX: 0.5, anchorY: 0.5 });

/** A wheel of fire behind each seat whose match is to come. */
const MARKS = [GROUPS, PAIRS, HALVES].flatMap((seats, round) =>
  seats.map((seat, index) => ({ name: `ani_${round + 1}_${index + 1}`, at: AT[seat] })),
);

/**
 * Ends a full turn from where it starts, so the loop shows no jump.
 */
const turning = (node: string): KeyEl[] => [
  { node, at: 0, values: { rotation: 0 } },
  { node, at: 5000, values: { rotation: 360 } },
];

/**
 * The names are given as properties because the parts repeat in all fifteen seats and can't be
 * fields of the view; `showSeat` finds them within the seat.
 */
const seat = (name: Seat, size = HEAD) =>
  box(
    '',
    { name: `img_player${name}`, ...centred(AT[name], size) },
    img('', { name: 'img_head', x: 2, y: 2, width: size - 4, height: size - 4 }),
    img('', { name: 'img_frame', width: size, height: size }),
    img(
      '',
      { ...Kit.glass, name: 'img_sign', centerX: 0, y: size + 2, width: 104, height: 46 },
      lab('', { ...Words.art, name: 'lab_name', fontSize: 17, stroke: 4, centerX: 0, y: 5 }),
      lab('', { ...Words.power, name: 'lab_server', fontSize: 15, stroke: 3, centerX: 0, y: 25 }),
    ),
  );

/**
 * The badge of either half lands on the same spot, 320,501, on the shared upright; the view shows
 * the one from whose half the champion came.
 */
const winnerMark = <const N extends string>(name: N, half: (typeof HALVES)[number]) =>
  box(name, {}, ...lit(lastWay(half)), img('', { skin: 'txdy/won.png', ...centred([320, AT[half][1] - 84], 52) }));

/**
 * The view looks these up by round and seat, as in `img_1_5` or `img_2_56`. The last round is not
 * here, since it has the two winner marks.
 */
const LINES = [
  ...GROUPS.map((group) => box('', { name: `img_1_${group}` }, ...lit(firstWay(group)))),
  ...PAIRS.map((pair) => box('', { name: `img_2_${pair}` }, ...lit(secondWay(pair)))),
];

/**
 * Mapped through a function of one argument, as a bare `seat` would receive the index as its size.
 */
const SEATS = [...[...GROUPS, ...PAIRS, ...HALVES].map((name) => seat(name)), seat('win', 104)];

/**
 * Later parts lie above earlier ones: the lit lines cover the tracks, and the seats cover the
 * marks and the ends of the lines.
 */
export const UI_txdy_guanjun = Page(
  'view/tianxiadiyi/UI_txdy_guanjun',
  SCREEN,
  backdrop('res/ui/txdy_finals.jpg'),
  box('', {}, ...TRACKS.flatMap((corners) => pieces('txdy/line.png', corners))),
  box('box_lines', {}, ...LINES),
  winnerMark('img_winL', '1256'),
  winnerMark('img_winR', '3478'),
  // Their names are for the time line, not fields of the view.
  box('box_marks', {}, ...MARKS.map(({ name, at }) => img(name as '', { skin: 'txdy/mark.png', ...centred(at, 136) }))),
  box('box_seats', { mouseThrough: true }, ...SEATS),
  img('', { skin: 'txdy/crown.png', x: 265, y: 204, width: 110, height: 84 }),
  img(
    '',
    { ...Kit.glass, x: 90, y: 920, width: 460, height: 76 },
    lab('lab_tip', { ...Words.power, fontSize: 24, centerX: 0, y: 10 }),
    lab('lab_time', { ...Words.art, stroke: 4, centerX: 0, y: 43 }),
  ),
  timeLine(
    'ani_marks',
    MARKS.flatMap(({ name }) => turning(name)),
  ),
);
