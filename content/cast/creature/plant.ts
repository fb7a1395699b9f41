/** Soft things that grow or wobble, with two vines for arms. */
import { dark, light } from '../../draw/colour';
import { gem, INK } from '../../draw/figure/materials';
import { blob, circle, disc, edge, faded, line, lock, locks, path } from '../../draw/shape';
import type { Creature } from './creatures';
import { plant as fights } from './moves/plant';
import { type CreatureMoves, CreatureRig } from './rig';

const petals = (count: number, radius: number, colour: string, width: number) =>
  blob(
    Array.from({ length: count }, (_, i) => {
      const [x, y] = [Math.cos((i * 2 * Math.PI) / count), Math.sin((i * 2 * Math.PI) / count)];
      // A petal runs from half the radius to the full one: with radius 138 the first goes from
      // 69,0 to 138,0.
      return lock(radius * 0.5 * x, radius * 0.5 * y, radius * x, radius * y, width, 0, width * 0.2);
    }),
    colour,
  );

interface Kind {
  /** Where the upper part sits. */
  height: number;
  /** Size and height of the face. */
  face: readonly [size: number, y: number];
  /** The face is on the upper part. */
  above?: boolean;
  /**
   * Drawn from the trunk bone's point with up as negative y, while height counts upwards: the
   * slime's drawing reaches -178 and its top sits at 150.
   */
  body(creature: Creature): string;
  top(creature: Creature): string;
}

const kinds: Readonly<Record<string, Kind>> = {
  slime: {
    height: 150,
    face: [0.86, -78],
    // The bubbles are added after the fading, so their own 0.6 alone sets how clear they are.
    body: ({ look }) =>
      faded(
        0.93,
        blob('M-128,0 C-150,-60 -110,-168 0,-178 C110,-168 150,-60 128,0 Q64,18 0,8 Q-64,18 -128,0 Z', look.main, {
          top: 0.5,
          lights: ['M-92,-70 C-90,-120 -50,-156 -10,-158 L-14,-140 C-50,-130 -70,-100 -72,-64 Z'],
          lightAlpha: 0.8,
        }),
      ) +
      [
        [60, -40, 11],
        [84, -84, 8],
        [-70, -24, 9],
        [30, -146, 7],
      ]
        .map(([x, y, r]) => circle(x!, y!, r!, { fill: '#fff', alpha: 0.6 }))
        .join(''),
    top: ({ look }) => blob(lock(0, 20, 34, -60, 40, 20), look.main),
  },
  mushroom: {
    height: 128,
    face: [0.78, -64],
    // The stem has a fixed colour; the creature's look colours the cap and its spots.
    body: () =>
      blob('M-62,-136 Q0,-150 62,-136 C74,-80 100,-40 86,0 Q0,20 -86,0 C-100,-40 -74,-80 -62,-136 Z', '#f6ead0'),
    top: ({ look }) =>
      blob('M-160,24 C-160,-90 -80,-150 0,-150 C80,-150 160,-90 160,24 Q80,-10 0,6 Q-80,-10 -160,24 Z', look.main) +
      [
        [-84, -50, 28],
        [-10, -96, 32],
        [74, -60, 30],
        [20, -30, 16],
        [-126, -6, 16],
        [124, -8, 18],
      ]
        .map(([x, y, r]) => blob(disc(x!, y!, r!, r! * 0.8), look.second, { rim: 4 }))
        .join(''),
  },
  gourd: {
    height: 214,
    face: [0.8, -70],
    // The two discs overlap between -140 and -108, and the accent band lies across that waist.
    body: ({ look }) =>
      blob([disc(0, -66, 112, 74), disc(0, -168, 70, 60)], look.main, {
        lights: ['M-86,-70 q6,-40 50,-52 l6,12 q-36,12 -40,44 z'],
      }) + edge('M-58,-128 Q0,-106 58,-128', 14, look.accent),
    top: () =>
      line('M0,10 C10,-30 -20,-40 10,-66', '#5f8a3a', 15) +
      blob([lock(6, -40, 70, -70, 44, 12), lock(4, -30, -54, -60, 38, -12)], '#6fb04a'),
  },
  flower: {
    height: 196,
    face: [0.74, 12],
    above: true,
    // The same curve is drawn twice, the dark one 12 wider, which leaves a rim of 6 on either side
    // of the stem.
    body: () =>
      line('M0,0 C-40,-70 44,-120 0,-200', dark('#5fae5a', 0.6), 44) +
      line('M0,0 C-40,-70 44,-120 0,-200', '#5fae5a', 32) +
      blob(
        locks([
          [0, -6, -120, -34, 60, 14],
          [0, -6, 124, -40, 60, -14],
          [0, -4, -76, -90, 50, -8],
          [0, -4, 84, -96, 50, 8],
        ]),
        '#4f9a4a',
      ),
    // The order matters: the petals start at 69 and 50 from the middle, and the disc of radius 74
    // drawn after them hides those ends.
    top: ({ look }) =>
      petals(9, 138, look.main, 88) +
      petals(9, 100, light(look.main, 0.4), 60) +
      blob(disc(0, 0, 74), look.second) +
      Array.from({ length: 9 }, (_, i) => {
        // 0.698 is a ninth of a full turn in radians, which spaces the nine triangles evenly. Each
        // has its base at radius 64 and its point inwards at 48; the first runs 63.4,-8.9 to 48,0
        // to 63.4,8.9.
        const at = (radius: number, turn: number) =>
          `${(radius * Math.cos(i * 0.698 + turn)).toFixed(1)},${(radius * Math.sin(i * 0.698 + turn)).toFixed(1)}`;
        return path(`M${at(64, -0.14)} L${at(48, 0)} L${at(64, 0.14)} Z`, { fill: '#fff', stroke: INK, width: 3 });
      }).join(''),
  },
  stump: {
    height: 190,
    face: [0.86, -96],
    body: ({ look }) =>
      blob(
        'M-84,-196 Q0,-214 84,-196 C78,-110 84,-60 124,-6 Q84,4 64,-14 Q40,16 0,-4 Q-40,16 -66,-14 Q-90,6 -126,-4 C-84,-60 -78,-110 -84,-196 Z',
        look.main,
      ) +
      line(
        'M-58,-180 C-52,-110 -60,-70 -80,-30 M60,-180 C54,-120 60,-60 84,-24 M0,-30 v22',
        dark(look.main, 0.5),
        6,
        0.7,
      ),
    // Branches come first so that the crown covers their ends, and the gems lie on top of both.
    top: ({ look }) =>
      blob(
        locks([
          [-40, 10, -86, -84, 34, 10],
          [44, 10, 96, -70, 34, -10],
          [0, 10, 0, -60, 40],
        ]),
        look.main,
      ) +
      blob(
        [
          disc(-94, -92, 58, 50),
          disc(-28, -112, 66, 58),
          disc(46, -106, 64, 56),
          disc(106, -80, 56, 48),
          disc(6, -66, 60, 40),
        ],
        look.second,
      ) +
      [
        [-90, -100],
        [-20, -130],
        [60, -116],
        [104, -84],
      ]
        .map(([x, y]) => gem(x!, y!, 12, look.accent))
        .join(''),
  },
};

/**
 * Lays out the bones, hangs the drawings on them and adds a face. The z numbers set the depth: the
 * N arm at 1 is behind the trunk at 3, and the face at 5.5 lies over trunk and top but under the F
 * arm at 6. There are no legs, so foot targets in a move have no effect on this rig.
 */
export function plant(creature: Creature): CreatureRig {
  const { look, more, what } = creature;
  // The creature's what must be one of the keys of kinds; with any other, reading kind.height
  // throws.
  const kind = kinds[what]!;
  const rig = new CreatureRig(creature.size);
  const flower = what === 'flower';
  rig.bone('base', 'body');
  rig.bone('trunk', 'base', 0, 4);
  rig.bone('top', 'trunk', 0, kind.height);
  rig.bone('trail', 'body', -90, 130);

  const vine = more.vine ?? '#5fae5a';
  const arm = (length: number, width: number) => {
    // The vine hangs down from its bone with a slight bow: length 66 and width 20 give a curve
    // through the control point 6,33. The wider dark line beneath shows as a rim of 5.5 on each
    // side.
    const d = `M0,0 Q${width * 0.3},${length * 0.5} 0,${length}`;
    return line(d, dark(vine, 0.62), width + 11) + line(d, vine, width);
  };
  // Both arms share this hand. It starts about 50 down, inside the 66 of the lower vine, so no gap
  // shows at the wrist.
  const hand =
    more.fist === 'ball'
      ? blob(disc(0, 80, 32), vine)
      : blob([lock(0, 50, -34, 110, 34, 8), lock(0, 50, 20, 118, 36, -8)], vine);
  for (const [side, x, upper, lower, z] of [
    ['F', -84, -58, -64, 6],
    ['N', 84, 58, 64, 1],
  ] as const) {
    // A flower has a thin stem, so its arms sit 11.76 from the middle instead of 84, and lower.
    rig.bone(`arm${side}`, 'trunk', x * (flower ? 0.14 : 1), flower ? 60 : 76, upper);
    rig.bone(`tip${side}`, `arm${side}`, 0, -70, lower);
    // The tip lies 0.1 behind its upper arm. That arm is drawn 72 long though the joint is at 70,
    // so it covers the join.
    rig.part(`tip${side}`, `tip${side}`, z - 0.1, arm(66, 20) + hand);
    rig.part(`arm${side}`, `arm${side}`, z, arm(72, 26));
  }
  rig.part('trunk', 'trunk', 3, kind.body(creature));
  rig.part('top', 'top', kind.above ? 4 : 5, kind.top(creature));
  // The look is spread first, so the colours, eyes and mouth given here win over the creature's
  // own.
  const face = { ...look, skin: light(look.main, 0.2), hair: dark(look.main, 0.7), eye: 'big', mouth: 'grin' };
  // A face on the top bone nods with the flower's head; the others move with the trunk. The spread
  // passes size and then y, so the pair must keep that order.
  rig.wearFace(face, kind.above ? 'top' : 'trunk', 5.5, ...kind.face);
  // creatureClip hands these on when it builds a clip, so they must be set before that.
  rig.loose = { top: 0.3, tipN: 0.5, tipF: 0.4 };
  return rig;
}

/**
 * All kinds share these moves, which is why each has the same trunk, top, arm and tip bones
 * whatever its shape.
 */
export const plantMoves: CreatureMoves = fights;
