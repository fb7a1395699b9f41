/** Winged creatures: they hover, and the tips of their wings lag behind. */
import { dark, light } from '../../draw/colour';
import { behindHead } from '../../draw/figure/hats/halos';
import { gem } from '../../draw/figure/materials';
import { blob, disc, ellipse, line, lock, locks, path, place } from '../../draw/shape';
import type { Creature } from './creatures';
import { sin, wave } from './keys';
import { bird as fights } from './moves/bird';
import { type CreatureMoves, CreatureRig } from './rig';

/**
 * The colours of one wing, already resolved, so the drawings need not know the creature. Without
 * `tip` the feathers get no coloured ends.
 */
interface Feathers {
  wing: string;
  wing2: string;
  tip?: string;
}

/**
 * Long feathers first, then shorter ones in the second colour on top. One lock runs up to -112
 * along the bone; the outer wing starts 100 up, so the two parts overlap at the joint.
 */
const arm = ({ wing, wing2 }: Feathers) =>
  blob(
    locks([
      [6, 6, 120, 70, 60, -8, 6],
      [4, -24, 138, 24, 60, -8, 6],
      [2, -54, 140, -16, 60, -8, 6],
    ]),
    wing,
  ) +
  blob(
    locks([
      [0, 14, 6, -112, 54, -10, 16],
      [4, 0, 76, 10, 44, 0, 4],
      [4, -36, 84, -28, 44, 0, 4],
      [4, -70, 80, -62, 44, 0, 4],
    ]),
    wing2,
  );
/**
 * Six feathers fan out from the joint. The coloured ends repeat the end points of the first four
 * and pull them in to 94 percent, -34,-170 becoming about -32,-160. Whoever moves one of those
 * feathers must move its point in the second list too.
 */
const tip = ({ wing, tip: ends }: Feathers) =>
  blob(
    locks([
      [0, 4, -34, -170, 50, 10, 7],
      [4, 4, 20, -176, 50, 10, 7],
      [8, 4, 70, -156, 50, 8, 7],
      [10, 6, 108, -118, 50, 6, 7],
      [10, 10, 128, -70, 50, 4, 7],
      [10, 16, 132, -20, 50, 0, 7],
    ]),
    wing,
    { lights: ['M-60,-190 H160 V-120 H-60 Z'], lightAlpha: 0.3 },
  ) +
  (ends
    ? blob(
        [
          [-34, -170],
          [20, -176],
          [70, -156],
          [108, -118],
        ].map(([x, y]) => disc(x! * 0.94, y! * 0.94, 13)),
        ends,
        { rim: 4 },
      )
    : '');

/** The same two parts as skin between fingers. */
const skinArm = ({ wing }: Feathers) =>
  blob('M-12,10 L-8,-104 Q50,-60 110,-40 Q70,10 84,60 Q40,30 0,44 Z', wing) +
  line('M-6,0 L-6,-104 M-4,-90 L96,-36', dark(wing, 0.5), 9);
/**
 * The finger lines run from the joint almost to the corners of the skin, so outline and lines
 * belong together. Skin uses neither the second colour nor the tip.
 */
const skinTip = ({ wing }: Feathers) =>
  blob('M-8,8 L-20,-110 L14,-150 Q40,-110 96,-100 Q84,-60 118,-30 Q80,-10 92,60 Q40,20 0,14 Z', wing) +
  line('M-4,0 L10,-146 M0,-20 L92,-98 M2,-10 L112,-30', dark(wing, 0.5), 8);

/**
 * The wing colour comes in as an argument because `bird` has already settled whether it is the
 * word `wing` or the fur. A word that is not here gives no tail at all; `tail=none` works that
 * way.
 */
const tails: Readonly<Record<string, (creature: Creature, wing: string) => string>> = {
  fan: (_creature, wing) =>
    blob(
      [-20, -4, 12, 28].map((degrees) => {
        // Here y is not negated, so negative degrees point up: -20 ends at about 132,-48.
        const turn = degrees * 0.01745;
        return lock(0, 0, 140 * Math.cos(turn), 140 * Math.sin(turn), 44, 0, 8);
      }),
      wing,
    ),
  // One long feather is drawn lying flat and then turned, to -12, 8 and 30 degrees. The middle one
  // takes the accent colour.
  long: ({ look }, wing) =>
    [-26, -6, 16]
      .map((turn, i) =>
        place(
          0,
          0,
          blob(lock(0, 0, 250, 30, 32, 60, 6), i % 2 ? look.accent : wing) +
            blob(disc(246, 30, 26, 20), look.accent, { rim: 4.5 }) +
            gem(246, 30, 9, '#fff2b0'),
          1,
          turn + 14,
        ),
      )
      .join(''),
  // Six feathers in steps of 20 degrees. The eye sits at 206 on a feather of 230, and because it
  // is drawn before the turn it stays on its feather at any angle.
  eyes: ({ look }, wing) =>
    [-84, -64, -44, -24, -4, 16]
      .map((turn) =>
        place(
          0,
          0,
          blob(lock(0, 0, 230, 0, 56, 0, 18), wing) +
            blob(disc(206, 0, 28, 22), look.accent, { rim: 4 }) +
            ellipse(206, 0, 14, 10, { fill: '#243a7a' }),
          1,
          turn,
        ),
      )
      .join(''),
};

/**
 * One path stroked twice, 15 wide in the dark colour and 8 in the light one, which leaves a rim of
 * 3.5.
 */
const claw = (x: number) => {
  const d = `M${x},0 V34 M${x},34 l-20,14 M${x},34 l0,18 M${x},34 l16,12`;
  return line(d, dark('#e0a030', 0.65), 15) + line(d, '#e0a030', 8);
};

/**
 * Height of the hip and of the trail. The feet bone is 48 lower and a claw 52 long, so before
 * scaling the toes end 68 above zero: the bird hovers.
 */
const HEIGHT = 168;

/**
 * Two choices shape the rig: `beast` being `bat` swaps feathers for skin, and a neck length other
 * than 0 adds a neck part and raises the head.
 */
export function bird(creature: Creature): CreatureRig {
  const { look, more } = creature;
  const rig = new CreatureRig(creature.size);
  const skin = look.beast === 'bat';
  // Both a length and a switch: 0 means that the head sits right on the trunk.
  const neck = Number(more.neck ?? 0);
  const wing = more.wing ?? look.fur;
  // Without a word of its own the second colour is a lighter shade of the first.
  const wing2 = more.wing2 ?? light(wing, 0.3);
  const near: Feathers = { wing, wing2, tip: more.tip };
  // Darker by 0.2 to set it back from the near wing; the tips keep their colour.
  const far: Feathers = { wing: dark(wing, 0.2), wing2: dark(wing2, 0.2), tip: more.tip };
  // Arm and tip are chosen as a pair, since the two drawings have to meet at the joint.
  const [drawArm, drawTip] = skin ? [skinArm, skinTip] : [arm, tip];

  rig.bone('hip', 'body', 0, HEIGHT);
  rig.bone('trunk', 'hip');
  rig.bone('neck', 'trunk', -42, neck ? 34 : 30);
  rig.bone('head', 'neck', neck ? -30 : 0, neck || 4);
  // The outer bone starts 100 up the inner one and turns with it. The far wing has angles of the
  // opposite sign and somewhat smaller, so at rest the wings spread apart.
  rig.bone('wingN', 'trunk', 34, 26, -34);
  rig.bone('tipN', 'wingN', 4, 100, -18);
  rig.bone('wingF', 'trunk', -14, 34, 28);
  rig.bone('tipF', 'wingF', 0, 100, 14);
  rig.bone('tail', 'trunk', 70, -8);
  rig.bone('feet', 'trunk', 4, -48);
  rig.bone('trail', 'body', -60, HEIGHT);
  rig.bone('back', 'trunk', 20, 60);

  const halo = behindHead[look.aura ?? ''];
  rig.part('back', 'back', 0, halo && place(-244, -170, halo(look)));
  rig.part('tail', 'tail', 2, tails[more.tail ?? 'fan']?.(creature, wing));
  // The far wing lies behind feet and trunk, the near wing in front of the head. On both sides the
  // arm has a slightly higher depth than the tip and covers the joint.
  rig.part('wingF', 'wingF', 1.2, place(0, 0, drawArm(far), -1));
  rig.part('tipF', 'tipF', 1, place(0, 0, drawTip(far), -1));
  // Words are kept as text, hence the comparison with '3' and not with a number.
  rig.part('feet', 'feet', 2.5, (more.claws === '3' ? [-34, 0, 34] : [-18, 24]).map(claw).join(''));
  rig.part(
    'trunk',
    'trunk',
    3,
    blob('M-74,-30 C-66,-84 24,-84 78,-30 C108,4 70,62 4,64 C-52,62 -88,20 -74,-30 Z', look.fur, {
      inside: path('M-80,-30 C-40,-20 -10,30 40,70 L-60,90 Z', { fill: light(look.fur, 0.6), alpha: 0.85 }),
    }) + line('M-44,14 q10,14 20,0 M-20,30 q10,14 20,0 M-46,-10 q8,12 16,0', dark(look.fur, 0.3), 4, 0.6),
  );
  // The path is stretched by the length: with 84 its upper end lies at -90, just past the head
  // bone at 84.
  if (neck)
    rig.part(
      'neck',
      'neck',
      3.2,
      blob(
        `M24,24 C30,${-neck * 0.4} -4,${-neck * 0.6} -14,${-neck - 6} L-48,${-neck + 4} C-40,${-neck * 0.4} -34,0 -28,30 Z`,
        look.fur,
      ),
    );
  // A head on a long neck is drawn smaller.
  rig.wearBeastHead(look, 'head', 6, neck ? 0.56 : 0.74, [0, 10]);
  rig.part('wingN', 'wingN', 7.2, drawArm(near));
  rig.part('tipN', 'tipN', 7, drawTip(near));
  // Tail and feet trail by themselves; neither the stand nor the walk below has keys for them.
  rig.loose = { tail: 1.1, feet: 0.9 };
  return rig;
}

/**
 * The far wing gets the same turn with the opposite sign, so the two beat as mirror images. The
 * further a wing turns, the shorter it is drawn: at -68 the scale is 1 - 0.136, or 0.864.
 */
const flap = (wing: number, end: number) => {
  const folded = 1 - Math.abs(wing) * 0.002;
  return { wingN: [wing, 0, 0, 1, folded], wingF: [-wing, 0, 0, 1, folded], tipN: [end], tipF: [-end] };
};
/**
 * The inner wing swings between 0 and twice `wide`, never past its rest position: for 34 that is 0
 * to -68. The tip swings both ways by 0.8 of `wide`, with its phase shifted by -0.16, which makes
 * it lag. The hip has a shift of its own, so the body does not rise in step with the wings.
 */
const beating = (part: number, wide: number, rise: number) => ({
  ...flap(-wide + wide * sin(part), wide * 0.8 * sin(part, -0.16)),
  hip: [0, 0, rise * sin(part, 0.3)],
});

/**
 * Standing and walking share one wing beat; the walk is quicker and wider and leans the trunk by
 * 10.
 */
export const birdMoves: CreatureMoves = {
  ani_stand: wave(1.1, 8, (part) => ({
    ...beating(part, 34, 9),
    trunk: [1.5 * sin(part, 0.2)],
    neck: [-2 * sin(part, 0.2)],
  })),
  ani_walk: wave(0.6, 6, (part) => ({ ...beating(part, 44, 12), trunk: [10], neck: [-8 + 2 * sin(part)] })),
  ...fights,
};
