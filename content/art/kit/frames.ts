/** Frames: what texts and things lie on. */
import { colours, dark, light } from '../../draw/colour';
import { gradient, type Stop } from '../../draw/paint';
import { blob, circle, faded, line, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { padlock } from './marks';

/**
 * Light at the top and again in the middle, with darker bands between, which reads as polished
 * metal.
 */
export const goldStops: readonly Stop[] = [
  [0, '#fff3c4'],
  [0.28, '#f0bd4e'],
  [0.5, '#ffe7a0'],
  [0.74, '#c4852a'],
  [1, '#7a4a14'],
];

/**
 * Drawn for the upper left corner with the origin near its own corner, so that panel can give the
 * other three by quarter turns.
 */
const clasp = () =>
  blob(
    'M0,54 V16 Q0,0 16,0 H54 Q52,10 42,12 Q46,20 38,25 Q31,27 28,22 Q30,31 25,38 Q18,46 12,42 Q10,52 0,54 Z',
    colours.gold,
    {
      rim: 3.5,
      lights: ['M4,40 V18 Q5,5 18,4 H40 L38,9 H20 Q10,10 9,20 L8,38 Z'],
      lightAlpha: 0.75,
    },
  ) +
  circle(17, 17, 7.5, { fill: '#36b083', stroke: '#4a1d08', width: 2.5 }) +
  circle(14.5, 14, 2.5, { fill: '#fff', alpha: 0.9 });

/** Carved wood, a gold edge, parchment inside, a clasp with a jade on each corner. */
export function panel(w: number, h: number): string {
  // The same rounded rectangle drawn in on all four sides: an inset of 14 on a panel 400 wide
  // leaves 372.
  const inside = (inset: number, r: number) => roundRect(inset, inset, w - 2 * inset, h - 2 * inset, r);
  // The edge throws its shade on the parchment.
  const shade: readonly (readonly [inset: number, colour: string, width: number, alpha: number])[] = [
    [19, '#b98a48', 5, 0.5],
    [22.5, '#c79d5e', 6, 0.28],
    [27, '#d9b67c', 8, 0.2],
  ];
  // Painted from the outside in, each layer leaving only a border of the one before it. After the
  // parchment is filled, the frame may add strokes alone, as another fill would hide it. The
  // clasps come last, over the edges.
  return (
    path(inside(0, 20), { fill: colours.rim }) +
    path(inside(3, 18), { fill: '#6d3e20' }) +
    path(inside(5.5, 16), { stroke: '#a5683a', width: 2.5 }) +
    path(inside(10, 13), { stroke: '#4a2612', width: 2 }) +
    path(inside(14, 11), { fill: colours.paper, stroke: colours.rim, width: 9 }) +
    path(inside(14, 11), { stroke: colours.gold, width: 5 }) +
    path(inside(12.8, 11), { stroke: colours.goldHigh, width: 1.5 }) +
    shade.map(([inset, stroke, width, alpha]) => path(inside(inset, 8), { stroke, width, alpha })).join('') +
    place(2, 2, clasp()) +
    place(w - 2, 2, clasp(), 1, 90) +
    place(w - 2, h - 2, clasp(), 1, 180) +
    place(2, h - 2, clasp(), 1, 270)
  );
}

/**
 * The first shape ends 3 lower and shows as a thin shadow, which is why the sheet itself is only h
 * - 3 high.
 */
export const sheet = (w: number, h: number, fill: string = colours.paperHigh) =>
  path(roundRect(1, 3, w - 2, h - 3, 12), { fill: '#a87c44', alpha: 0.55 }) +
  path(roundRect(0, 0, w, h - 3, 12), { fill, stroke: '#c79a58', width: 2 }) +
  faded(0.75, path(roundRect(3.5, 3.5, w - 7, h - 10, 9), { stroke: '#fff', width: 2 }));

/** A sheet with metal tips on its corners. */
export function row(w: number, h: number, fill: string = colours.paperHigh, tip: string = colours.gold): string {
  const corner = path('M0,20 V11 Q0,0 11,0 H20 L14,5 H12 Q5,5 5,12 V14 Z', {
    fill: tip,
    stroke: '#8a5a20',
    width: 1.5,
  });
  // The lower tips turn about h - 3, where the sheet ends; at h they would sit on its shadow.
  return (
    sheet(w, h, fill) +
    corner +
    place(w, 0, corner, 1, 90) +
    place(w, h - 3, corner, 1, 180) +
    place(0, h - 3, corner, 1, 270)
  );
}

/**
 * The faint broad line inside the edge makes the field look sunken. Its rounding is r - 2, so r
 * has to stay above 2 for it to be round at all.
 */
export const field = (w: number, h: number, fill: string = colours.paperLow, r = 10) =>
  path(roundRect(0, 0, w, h, r), { fill }) +
  path(roundRect(1, 1, w - 2, h - 2, r), { stroke: '#b98c50', width: 2 }) +
  faded(0.18, path(roundRect(3, 3, w - 6, h - 6, r - 2), { stroke: '#8a5a24', width: 3 }));

/**
 * The gold line is 2 wide and runs 1.5 inside the edge, so its whole width stays within the piece.
 */
export const glass = (w: number, h: number, r: number) =>
  path(roundRect(0, 0, w, h, r), { fill: '#1d0f14', alpha: 0.74 }) +
  path(roundRect(1.5, 1.5, w - 3, h - 3, r - 1), { stroke: colours.gold, width: 2, alpha: 0.8 });

/** Black lacquer with cut corners and a thread of gold. */
export function namePlate(w: number, h: number): string {
  // A rectangle drawn in by inset, with cut points taken off each side at its corners. For w 100,
  // inset 1.8 and cut 7 the upper edge runs from 8.8 to 91.2.
  const outline = (inset: number, cut: number) => {
    const [right, bottom] = [w - inset, h - inset];
    return (
      `M${inset + cut},${inset} H${right - cut} L${right},${inset + cut} V${bottom - cut} ` +
      `L${right - cut},${bottom} H${inset + cut} L${inset},${bottom - cut} V${inset + cut} Z`
    );
  };
  const lacquer = gradient([
    [0, '#2e1a18'],
    [0.4, '#170c0e'],
    [1, '#170c0e'],
  ]);
  return (
    path(outline(0, 8), { fill: '#6a4218' }) +
    path(outline(1.8, 7), { fill: lacquer, stroke: colours.gold, width: 1.4 })
  );
}

export function glassLine(w: number, h: number): string {
  // Clear at both ends and at full strength from 35% to 65% of the width, so that the strip shows
  // no side edges.
  const across = (colour: string, alpha: number) =>
    gradient(
      [
        [0, colour, 0],
        [0.35, colour, alpha],
        [0.65, colour, alpha],
        [1, colour, 0],
      ],
      0,
      0,
      1,
      0,
    );
  const gold = across(colours.gold, 0.95);
  return (
    rect(0, 1, w, h - 2, { fill: across('#1d0f14', 0.82) }) +
    rect(0, 0, w, 2, { fill: gold }) +
    rect(0, h - 2, w, 2, { fill: gold })
  );
}

/** Jade lacquer in gold, 76 high. */
export function plate(w: number): string {
  // Two pointed ends at height 38, each with a step above and below. x draws the ends in; lower
  // moves the upper edge down and the lower edge up by the same amount, so the shape stays even
  // about 38: with lower 6 the edges lie at 10 and 66 instead of 4 and 72. The straight edges need
  // w above 2x + 80, which is 96 for the jade face.
  const outline = (lower: number, x: number) =>
    `M${x + 2},38 Q${x + 16},34 ${x + 20},${18 + lower} Q${x + 34},${19 + lower} ${x + 40},${4 + lower} H${w - x - 40} ` +
    `Q${w - x - 34},${19 + lower} ${w - x - 20},${18 + lower} Q${w - x - 16},34 ${w - x - 2},38 ` +
    `Q${w - x - 16},42 ${w - x - 20},${58 - lower} Q${w - x - 34},${57 - lower} ${w - x - 40},${72 - lower} H${x + 40} ` +
    `Q${x + 34},${57 - lower} ${x + 20},${58 - lower} Q${x + 16},42 ${x + 2},38 Z`;
  const jade = '#1f8462';
  const face = gradient([
    [0, light(jade, 0.3)],
    [0.5, jade],
    [1, dark(jade, 0.42)],
  ]);
  const knot = blob('M0,-11 L11,0 L0,11 L-11,0 Z', '#ffd65a', { rim: 3 }) + circle(0, 0, 3.5, { fill: '#c2341f' });
  return (
    place(0, 4, path(outline(0, 0), { fill: colours.rim, alpha: 0.4 })) +
    path(outline(0, 0), { fill: gradient(goldStops), stroke: '#3a1a08', width: 4 }) +
    path(outline(6, 8), { fill: face, stroke: '#0c3a2a', width: 2.5 }) +
    faded(0.4, line(`M52,15 H${w - 52}`, '#fff', 3)) +
    place(46, 38, knot) +
    place(w - 46, 38, knot)
  );
}

/** 72 high. */
export function ribbon(w: number, colour = '#c5341f'): string {
  const face = gradient([
    [0, light(colour, 0.28)],
    [0.5, colour],
    [1, dark(colour, 0.3)],
  ]);
  const tail =
    path('M2,20 H58 V68 H2 L18,44 Z', { fill: dark(colour, 0.35), stroke: colours.rim, width: 3 }) +
    path('M38,60 H58 V68 Z', { fill: dark(colour, 0.7) });
  // Tails go first, so that the band covers their inner ends between 38 and 58. The right one is
  // the left one mirrored about the right edge.
  return (
    tail +
    place(w, 0, tail, -1) +
    path(`M38,6 H${w - 38} V60 H38 Z`, { fill: face, stroke: colours.rim, width: 3 }) +
    line(`M42,13 H${w - 42} M42,53 H${w - 42}`, '#ffd66a', 2.5)
  );
}

export function bubble(w: number, h: number, tail = 40): string {
  // The last 20 points are kept for the pointer and the shadow. With h 120 the body ends at 98,
  // the tip at 113 and its shadow at 117.
  const bottom = h - 20;
  // The pointer's left root is at tail and its right one 22 further on. To keep clear of the
  // rounded corners, tail has to lie between 18 and w - 40.
  const d =
    `M18,2 H${w - 18} Q${w - 2},2 ${w - 2},18 V${bottom - 18} Q${w - 2},${bottom - 2} ${w - 18},${bottom - 2} H${tail + 22} ` +
    `L${tail - 6},${bottom + 13} L${tail},${bottom - 2} H18 Q2,${bottom - 2} 2,${bottom - 18} V18 Q2,2 18,2 Z`;
  return (
    place(0, 4, path(d, { fill: colours.rim, alpha: 0.35 })) +
    path(d, { fill: '#fffaf0', stroke: '#6d4022', width: 3.5 })
  );
}

/** Name plate of a place, 40 high; grey while it is locked. */
export function sign(w: number, name = '', locked = ''): string {
  // Any text in locked greys the plate, even a blank, while the padlock and the words below need
  // more than blanks. They lie outside the 40 points of the plate, the lock above it and the words
  // beneath.
  const colour = locked ? '#6b625c' : '#8a2a1a';
  const d = `M2,18 L12,2 H${w - 12} L${w - 2},18 L${w - 12},34 H12 Z`;
  return (
    place(0, 4, path(d, { fill: colours.rim, alpha: 0.4 })) +
    path(d, { fill: colour, stroke: locked ? '#b8b0a4' : colours.gold, width: 3 }) +
    faded(0.35, line(`M15,7 H${w - 15}`, '#fff', 2)) +
    (name
      ? label(name, w / 2, 26, 'art', { size: 22, fill: locked ? '#ded8ce' : '#ffefc0', stroke: dark(colour, 0.7) })
      : '') +
    (locked.trim()
      ? place(w / 2 - 22, -46, padlock(), 0.44) + label(locked, w / 2, 56, 'art', { size: 18, fill: '#ffd98a' })
      : '')
  );
}

const knob = (x: number, y: number) =>
  path(`M${x},${y - 6} l6,6 l-6,6 l-6,-6 z`, { fill: '#c2341f', stroke: '#b8843a', width: 2 });

/** A brush line that fades towards the outside; leads to a heading at its right, or at its left when mirrored. */
export const headingLine = (w: number) =>
  rect(0, 6.5, w - 12, 3, {
    fill: gradient(
      [
        [0, '#b8843a', 0],
        [1, '#b8843a'],
      ],
      0,
      0,
      1,
      0,
    ),
  }) + knob(w - 8, 8);

/**
 * Each line runs 8 past the middle because its knob sits 8 before its end, so both knobs fall on
 * one point: with w 200 each line is 108 long and both knobs are at 100.
 */
export const divider = (w: number) => place(0, -2, headingLine(w / 2 + 8)) + place(w, -2, headingLine(w / 2 + 8), -1);
