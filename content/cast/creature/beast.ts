/** Beasts on four legs: a large head, a stout trunk, legs that stay on the ground. */
import { dark } from '../../draw/colour';
import { backs } from '../../draw/figure/clothes/backs';
import { blob, disc, edge, ellipse, line, lock, locks, path, place } from '../../draw/shape';
import { brush } from '../../draw/strands';
import type { Move } from '../move';
import type { Creature } from './creatures';
import { sin, stepping, wave } from './keys';
import { beast as fights } from './moves/beast';
import { type CreatureMoves, CreatureRig } from './rig';

/** Half length, height of the back, depth of the belly. */
type Trunk = readonly [half: number, up: number, down: number];
/**
 * Picked by the word `trunk`, with `stout` as the default. The three numbers set more than the
 * outline: legs, neck, tail and coat marks are placed as fractions of them, so a change here moves
 * all of these too. A word that is not in this table makes `beast` fail as soon as it unpacks the
 * numbers.
 */
const trunks: Readonly<Record<string, Trunk>> = {
  stout: [112, 58, 62],
  slim: [116, 44, 44],
  hump: [112, 84, 58],
  huge: [136, 84, 78],
};

/**
 * Drawn around 0,0 with y growing downward, so the back has negative y and the belly positive. The
 * low x end carries the neck, the high x end the tail. For `stout` the path starts at -112,-29 and
 * returns there before it closes.
 */
const trunkPath = ([half, up, down]: Trunk) =>
  `M${-half},${-up * 0.5} C${-half * 0.7},${-up * 1.25} ${half * 0.5},${-up * 1.2} ${half * 0.92},${-up * 0.6} ` +
  `C${half * 1.2},${-up * 0.1} ${half * 1.1},${down * 0.7} ${half * 0.76},${down * 0.84} ` +
  `C${half * 0.3},${down * 1.06} ${-half * 0.5},${down * 1.06} ${-half * 0.86},${down * 0.76} ` +
  `C${-half * 1.12},${down * 0.3} ${-half * 1.12},${-up * 0.2} ${-half},${-up * 0.5} Z`;

/**
 * A coat gets the trunk as well as the creature, so that its marks spread over a long or a high
 * body alike.
 */
type Coat = (creature: Creature, trunk: Trunk) => string;
const coats: Readonly<Record<string, Coat>> = {
  // For `stout` the first stripe starts at -56,-63.8 and runs down by the same 63.8, so it ends at
  // the middle line of the trunk.
  stripes: ({ look }, [half, up]) =>
    line(
      [-0.5, -0.2, 0.1, 0.4, 0.68].map((x) => `M${x * half},${-up * 1.1} q14,${up * 0.6} -4,${up * 1.1}`).join(' '),
      dark(look.fur, 0.72),
      13,
    ),
  // The places stretch with the trunk, but the spots themselves keep one size.
  spots: ({ look }, [half, up]) =>
    (
      [
        [-0.5, -0.5],
        [-0.1, -0.7],
        [0.3, -0.5],
        [0.66, -0.3],
        [-0.3, 0],
        [0.1, -0.1],
        [0.46, 0.1],
        [-0.6, 0.1],
      ] as const
    )
      .map(([x, y]) => ellipse(x * half, y * up, 14, 11, { fill: dark(look.fur, 0.6) }))
      .join(''),
  // Fifteen arcs, five in a row. Rows shift sideways by y * 40, that is -20, -4 and 12, so the
  // arcs do not stand straight under one another. An arc stays 28 wide on any trunk.
  scales: ({ look }, [half, up]) =>
    line(
      [-0.7, -0.4, -0.1, 0.2, 0.5]
        .flatMap((x) => [-0.5, -0.1, 0.3].map((y) => `M${x * half + y * 40},${y * up} q14,18 28,0`))
        .join(' '),
      dark(look.fur, 0.45),
      5,
      0.8,
    ),
  // Plates take the metal of the look, not the fur. The lower edge of a plate runs to a point, and
  // the edge line across them is drawn last, so it lies on top.
  plates: ({ look }, [half, up]) =>
    [-0.66, -0.2, 0.26]
      .map((x) =>
        blob(
          `M${x * half},${-up * 1.02} h${half * 0.42} l8,${up * 0.9} l${-half * 0.24},22 l${-half * 0.24},-22 Z`,
          look.metal,
        ),
      )
      .join('') + edge(`M${-half * 0.7},${-up * 0.7} H${half * 0.7}`, 7),
  // Cracks in the accent colour, where the other line coats darken the fur.
  rock: ({ look }, [half, up]) =>
    line(
      `M${-half * 0.6},${-up} l20,40 l-24,40 M${-half * 0.1},${-up} l-14,50 l30,30 M${half * 0.4},${-up * 0.9} l14,50 l-20,40`,
      look.accent,
      8,
    ),
};

/**
 * Drawn from the root at 0,0, where the tail bone sits, toward positive x. Unlike a coat, a tail
 * has to exist: an unknown word fails at the call, while an unknown coat just leaves the trunk
 * plain.
 */
const tails: Readonly<Record<string, (creature: Creature) => string>> = {
  // The same curve twice: the dark one is 23 wide and the fur 14, which leaves a rim of 4.5 on
  // both sides. The tuft starts near the end of the curve, so it has to move along if the curve
  // changes.
  thin: ({ look }) =>
    line('M0,0 C60,10 80,-40 66,-92', dark(look.fur, 0.64), 23) +
    line('M0,0 C60,10 80,-40 66,-92', look.fur, 14) +
    blob([lock(68, -80, 56, -140, 36, 6), lock(68, -84, 92, -132, 26, -4)], look.hair),
  bushy: ({ look }) =>
    blob(brush(-6, 10, 126, -120, 92, 34), look.fur, { inside: path(disc(126, -122, 52), { fill: '#fffaf0' }) }),
  short: ({ look }) => blob(lock(0, 4, 46, -30, 34, 10), look.fur),
  // Takes nothing from the creature; a fire keeps its own colours.
  flame: () =>
    blob(
      locks([
        [0, 0, 110, -110, 60, 40],
        [0, 0, 130, -50, 50, 30],
        [0, 0, 60, -140, 50, 20],
      ]),
      '#f0622a',
      { top: 0.5 },
    ) + blob(lock(6, -4, 90, -90, 34, 30), '#ffd65a', { rim: 0 }),
  // Made of hair, so its colour is that of the mane and not of the fur.
  horse: ({ look }) =>
    blob(
      locks([
        [0, 0, 110, 50, 60, -56],
        [0, 0, 90, 86, 50, -50],
        [0, 0, 60, 96, 40, -40],
      ]),
      look.hair,
    ),
  // The angles go from the outside inward, by turns low and high, so the middle brushes are drawn
  // last and lie on top.
  nine: ({ look }) =>
    [-24, 110, 4, 84, 32, 58]
      .map((degrees) => {
        // 0.01745 turns degrees into radians, and y is negated because drawings grow downward. At
        // -24 degrees the tip lies at about 157,70, which is below the root.
        const [x, y] = [172 * Math.cos(degrees * 0.01745), -172 * Math.sin(degrees * 0.01745)];
        return blob(brush(0, 0, x, y, 66, 14), look.fur, { inside: path(disc(x, y, 46), { fill: look.accent }) });
      })
      .join(''),
};

/**
 * Hangs down from its joint at 0,0; `top` and `foot` are widths. Both ends bulge past the straight
 * sides, so the two halves of a leg overlap where they bend.
 */
const limb = (top: number, foot: number, length: number) =>
  `M${-top / 2},-6 Q0,${-top * 0.7} ${top / 2},-6 L${foot / 2},${length} Q0,${length + foot * 0.5} ${-foot / 2},${length} Z`;

/**
 * Without the word `hoof` the leg ends in a paw with two toe lines. With it the limb stops 20
 * short and the hoof starts 26 short, so the two overlap.
 */
function shin({ more }: Creature, fur: string, hair: string, width: number, length: number): string {
  if (!more.hoof)
    return (
      blob([limb(width, width * 0.86, length - 12), disc(-width * 0.22, length - 12, width * 0.72, 14)], fur) +
      line(`M${-width * 0.6},${length - 14} v10 M${-width * 0.24},${length - 16} v12`, dark(fur, 0.6), 4)
    );
  // Made for any hoof, but added below just for the value `fire`.
  const fire = blob(
    [lock(10, length - 16, 50, length - 44, 24, 6), lock(-10, length - 20, 36, length - 70, 24, 10)],
    '#f08a2a',
    { rim: 4 },
  );
  return (
    blob(limb(width, width * 0.8, length - 20), fur) +
    blob(
      `M${-width * 0.5},${length - 26} H${width * 0.5} L${width * 0.62},${length} H${-width * 0.72} Z`,
      dark(hair, 0.3),
    ) +
    (more.hoof === 'fire' ? fire : '')
  );
}

/**
 * Bones come first, from the hip outward, then the parts that hang on them. The third argument of
 * a part is its depth, and a higher one covers a lower one. Bones count y upward while drawings
 * count it downward, which is why the back bone sits at `up * 0.7` and the outline of the back at
 * negative y.
 */
export function beast(creature: Creature): CreatureRig {
  const { look, more } = creature;
  const rig = new CreatureRig(creature.size);
  const trunk = trunks[more.trunk ?? 'stout']!;
  const [half, up, down] = trunk;
  const legs = Number(more.legs ?? 86);
  const width = Number(more.thick ?? 44);
  // A deeper belly lifts the hip: 86 + 62 * 0.66 gives 126.92 for the default beast, and a `huge`
  // trunk on the same legs gives 137.48.
  const height = legs + down * 0.66;
  // Together 1.08 times `legs`: 44.72 and 48.16 for the default 86.
  const [thigh, lower] = [legs * 0.52, legs * 0.56];

  rig.bone('hip', 'body', 10, height);
  rig.bone('trunk', 'hip');
  // `x` and `foot` are fractions of the half length, so the stance widens with the trunk. The legs
  // start a little below its middle line.
  const leg = (name: string, x: number, foot: number, bend: number) =>
    rig.leg(name, 'trunk', half * x, -down * 0.3, half * foot, thigh, lower, bend);
  // The two legs at the tail end bend one way, the two at the head end the other.
  leg('RF', 0.5, 0.42, -1);
  leg('RN', 0.8, 0.94, -1);
  leg('FF', -0.74, -0.92, 1);
  leg('FN', -0.42, -0.36, 1);
  rig.bone('tail', 'trunk', half * 0.96, up * 0.34);
  rig.bone('neck', 'trunk', -half * 0.82, up * 0.2 - 8, 4);
  rig.bone('back', 'trunk', 16, up * 0.7);
  // Hangs on the body and not on the trunk, so the light of a blow does not sway with the hip.
  rig.bone('trail', 'body', -half, height);

  const back = backs[look.backItem ?? ''];
  rig.part('back', 'back', 0, back && place(0, 0, back(look), 0.86));
  rig.part('tail', 'tail', 1, tails[more.tail ?? 'thin']!(creature));
  // The first two legs have depths below the trunk's 3 and are darkened, the other two lie above
  // it in plain fur.
  for (const [name, z, shade] of [
    ['RF', 2, 0.16],
    ['FF', 2.2, 0.16],
    ['RN', 4, 0],
    ['FN', 4.2, 0],
  ] as const) {
    const fur = dark(look.fur, shade);
    rig.part(name, name, z, blob(limb(width * 1.3, width, thigh), fur));
    // The shin sits 0.1 deeper than its thigh, so the thigh covers the knee. It is drawn 4 longer
    // than its bone.
    rig.part(`${name}2`, `${name}2`, z - 0.1, shin(creature, fur, look.hair, width, lower + 4));
  }
  rig.part(
    'trunk',
    'trunk',
    3,
    blob(trunkPath(trunk), look.fur, {
      shades: [`M${-half * 1.2},${down * 0.3} Q0,${down * 0.8} ${half * 1.3},${down * 0.1} V140 H-200 Z`],
      shadeAlpha: 0.2,
      inside: coats[more.coat ?? '']?.(creature, trunk) ?? '',
    }),
  );
  rig.wearBeastHead(look, 'neck', 6, Number(more.head ?? 0.84), [-14, 30]);
  // Neither bone appears in the stand or walk below; they are left to swing by themselves, the
  // tail more than the back.
  rig.loose = { tail: 1, back: 0.3 };
  // Needs the legs to be there already. `construct` ends in the same way, while `bird` and
  // `ghost`, which make no legs, leave it out.
  rig.standUp();
  return rig;
}

/**
 * The numbers of a part are turn, x, y, scale in x and scale in y. The breath sinks the hip by 5
 * while the trunk swells by one and two hundredths. First and last pose are both rest, so the loop
 * closes without a jump.
 */
const stand: Move = {
  loop: true,
  poses: [
    { at: 0, rest: true, parts: {} },
    { at: 1, rest: false, parts: { hip: [0, 0, -5], trunk: [1, 0, 0, 1.01, 1.02], neck: [3, 0, -3] } },
    { at: 2.2, rest: true, parts: {} },
  ],
};
const walk = wave(0.72, 8, (part) => ({
  hip: [0, 0, 5 * sin(2 * part)],
  trunk: [3 * sin(part)],
  neck: [-5 * sin(part, 0.1)],
  '@FF': stepping(part, 30, 24),
  '@RN': stepping(part + 0.1, 30, 24),
  '@FN': stepping(part + 0.5, 30, 24),
  '@RF': stepping(part + 0.6, 30, 24),
}));

/**
 * The fights are spread last, so a move of the same name there would replace the stand or the
 * walk.
 */
export const beastMoves: CreatureMoves = { ani_stand: stand, ani_walk: walk, ...fights };
