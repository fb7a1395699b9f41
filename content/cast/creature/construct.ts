/** Constructs: heavy blocks held together by nothing, with huge fists and short legs. */
import { dark, light } from '../../draw/colour';
import { backs } from '../../draw/figure/clothes/backs';
import { hats } from '../../draw/figure/hats/hats';
import { GOLD } from '../../draw/figure/materials';
import { weapons } from '../../draw/figure/weapons/weapon';
import { blob, disc, ellipse, line, lock, path, place } from '../../draw/shape';
import type { Creature } from './creatures';
import { sin, stepping, wave } from './keys';
import { construct as fights } from './moves/construct';
import { type CreatureMoves, CreatureRig } from './rig';

/** Drawn on a block w wide and h high around 0,0. */
const stuffs: Readonly<Record<string, (colour: string, w: number, h: number) => string>> = {
  // The cracks are fractions of the block, so one drawing serves a leg as well as a chest.
  stone: (colour, w, h) =>
    line(
      `M${-w * 0.5},${-h * 0.2} l${w * 0.24},${h * 0.14} l-6,${h * 0.2} M${w * 0.14},${-h * 0.5} l${w * 0.06},${h * 0.26} l${w * 0.22},${h * 0.1}`,
      dark(colour, 0.5),
      5,
      0.8,
    ),
  // Lighter than the block, as if raised, where stone, wood and clay draw darker lines. The hook
  // on the left is mirrored on the right between two bands.
  bronze: (colour, w, h) =>
    line(
      `M${-w * 0.34},${-h * 0.16} h${w * 0.2} v${h * 0.16} h${-w * 0.12} M${w * 0.34},${-h * 0.16} h${-w * 0.2} v${h * 0.16} h${w * 0.12} ` +
        `M${-w * 0.5},${-h * 0.3} H${w * 0.5} M${-w * 0.5},${h * 0.26} H${w * 0.5}`,
      light(colour, 0.4),
      6,
    ),
  // The grain stretches with the block, but the knot keeps its size and so looks larger on a small
  // one.
  wood: (colour, w, h) =>
    line([-0.24, 0.1, 0.34].map((x) => `M${w * x},${-h * 0.5} V${h * 0.5}`).join(' '), dark(colour, 0.4), 5) +
    ellipse(-w * 0.06, 0, 8, 13, { stroke: dark(colour, 0.5), width: 5 }),
  // White at any colour; the first argument goes unused.
  ice: (_colour, w, h) =>
    path(
      `M${-w * 0.4},${-h * 0.5} L${-w * 0.1},${-h * 0.5} L${-w * 0.34},${h * 0.4} Z M${w * 0.1},${-h * 0.5} L${w * 0.24},${-h * 0.5} L${w * 0.02},${h * 0.5} Z`,
      { fill: '#fff', alpha: 0.65 },
    ),
  // The rows lie 0.26 of the height apart and the upright joints are just as long, so a joint
  // reaches from its row to the next.
  clay: (colour, w, h) =>
    line(
      [-0.3, -0.04, 0.22]
        .map(
          (y) =>
            `M${-w * 0.5},${h * y} H${w * 0.5}${[-0.26, 0.06, 0.32].map((x) => ` M${w * x},${h * y} v${h * 0.26}`).join('')}`,
        )
        .join(' '),
      dark(colour, 0.42),
      5,
    ),
};

/**
 * Width and height are entered by hand beside the outline and are not measured from it. The width
 * places the arms, and both set the size of the pattern, so they must be kept in line with the
 * path. For `boulder` the arms sit at 116.64 on either side.
 */
const chests: Readonly<Record<string, readonly [width: number, height: number, shape: string]>> = {
  boulder: [216, 176, 'M-108,-20 L-86,-92 L-10,-120 L76,-98 L112,-30 L92,52 L20,78 L-64,66 Z'],
  block: [200, 190, 'M-100,-104 Q0,-122 100,-104 L88,72 Q0,88 -88,72 Z'],
  cauldron: [220, 180, 'M-118,-90 Q0,-110 118,-90 C122,20 80,84 0,86 C-80,84 -122,20 -118,-90 Z'],
  drum: [210, 176, 'M-92,-100 Q0,-122 92,-100 C124,-40 124,20 92,72 Q0,92 -92,72 C-124,20 -124,-40 -92,-100 Z'],
};

/**
 * A wide faint stroke, the colour itself and a thin white core on top make the line glow.
 */
const rune = (d: string, colour: string) =>
  line(d, colour, 13, 0.35) + line(d, colour, 7) + line(d, '#ffffff', 2.4, 0.9);

/**
 * `what` has to name one of the stuffs and `chest` one of the chests, or building fails. The stuff
 * is then drawn into chest, limbs and head alike, so the figure looks made of one thing.
 */
export function construct(creature: Creature): CreatureRig {
  const { look, more, what } = creature;
  const stuff = stuffs[what]!;
  const rig = new CreatureRig(creature.size);
  const [width, height, shape] = chests[more.chest ?? 'boulder']!;
  // Drawn around its own middle, with the upper corners cut off. For a leg of 54 by 62 the usual
  // cut starts at -27,-17.36 and leaves a top edge from -15.12 to 15.12. Callers shift it down so
  // that it hangs from the joint.
  const block = (colour: string, w: number, h: number, cut = 0.22) =>
    blob(
      `M${-w * 0.5},${-h * (0.5 - cut)} L${-w * (0.5 - cut)},${-h * 0.5} L${w * (0.5 - cut)},${-h * 0.5} L${w * 0.5},${-h * (0.5 - cut)} ` +
        `L${w * 0.48},${h * 0.3} L${w * 0.3},${h * 0.5} H${-w * 0.32} L${-w * 0.5},${h * 0.3} Z`,
      colour,
      {
        inside: stuff(colour, w, h),
        lights: [`M${-w * 0.5},${-h * 0.5} H${w * 0.1} L${-w * 0.1},${-h * 0.3} H${-w * 0.5} Z`],
      },
    );
  // Such a construct has its face on the chest: it gets neither rune nor head nor hat, though the
  // head bone is there all the same.
  const faced = more.core === 'face';

  rig.bone('hip', 'body', 0, 96);
  rig.bone('trunk', 'hip', 0, 74, 3);
  rig.bone('head', 'trunk', -26, 92, -3);
  rig.bone('back', 'trunk', 20, 30);
  rig.leg('legF', 'hip', -50, 8, -62, 50, 50);
  rig.leg('legN', 'hip', 46, 8, 60, 50, 50);
  rig.bone('armF', 'trunk', -width * 0.54, 58, -22);
  rig.bone('fistF', 'armF', 0, -84, -34);
  rig.bone('armN', 'trunk', width * 0.54, 58, 24);
  rig.bone('fistN', 'armN', 0, -84, -30);
  // 170 is the 96 of the hip plus the 74 of the trunk, so the trail starts level with the trunk
  // while hanging on the body.
  rig.bone('trail', 'body', -120, 170);

  for (const [name, colour, z] of [
    ['legF', dark(look.main, 0.16), 2],
    ['legN', look.main, 3],
  ] as const) {
    // Shifted by 20, the block reaches from 11 above the joint to 51 below it, just past the 50 of
    // the bone. The foot hangs on the next bone, a little deeper.
    rig.part(name, name, z, place(0, 20, block(colour, 54, 62)));
    const foot = blob('M-32,0 L28,0 L38,50 H-52 L-46,26 Z', colour);
    rig.part(`${name}2`, `${name}2`, z - 0.1, foot + line('M-30,50 v-12 M-12,50 v-12', dark(colour, 0.5), 5));
  }
  const back = backs[look.backItem ?? ''];
  rig.part('back', 'back', 1, back && place(0, 0, back(look), 1.05));
  const ears = blob([lock(-96, -96, -108, -160, 34, 0, 14), lock(96, -96, 108, -160, 34, 0, 14)], look.main);
  const moss = blob([disc(-64, -88, 43, 13), disc(4, -92, 43, 15)], '#6fa04a', { rim: 0 });
  // The ears come before the chest in the drawing, so their roots vanish behind it. The moss goes
  // inside the chest with the pattern.
  rig.part(
    'trunk',
    'trunk',
    4,
    (more.chest === 'cauldron' ? ears : '') +
      blob(shape, look.main, {
        inside: stuff(look.main, width * 0.9, height * 0.9) + (more.moss ? moss : ''),
        shades: ['M40,-140 H160 V120 H60 Z'],
      }) +
      (faced ? '' : rune('M-4,-50 L26,-16 L-4,18 L-34,-16 Z M-4,-30 V0 M-64,-16 H-36 M28,-16 H58', look.accent)),
  );
  // One drawing for both hands. It hangs 32 below the joint, and the spikes appear for the bare
  // word `spiked`.
  const fist =
    place(0, 32, block(look.main, 92, 84, 0.18)) +
    line('M-30,34 v34 M-6,36 v36 M18,36 v34', dark(look.main, 0.55), 6) +
    (more.spiked ? blob([lock(-24, 0, -44, -34, 24), lock(24, 0, 44, -34, 24)], GOLD) : '');
  const weapon = weapons[look.weapon];
  if (weapon) {
    // The weapon gets a bone in the fist so that moves can turn it. Its depth of 7 is below the 8
    // of this fist, so the fingers close over it.
    rig.bone('weapon', 'fistF', 0, -40, 58);
    rig.part('weapon', 'weapon', 7, place(0, -70, weapon.svg({ ...look, metal: '#8a8494' })));
  }
  // A fist lies just below its arm, which hides the wrist. One arm passes behind the head at 6,
  // the other in front of it.
  rig.part('fistN', 'fistN', 5, fist);
  rig.part('armN', 'armN', 5.2, place(0, 36, block(look.main, 70, 96)));
  rig.part('fistF', 'fistF', 8, fist);
  rig.part('armF', 'armF', 8.2, place(0, 36, block(look.main, 74, 98)));

  // Glowing eyes replace whatever the look says.
  const face = { ...look, eye: 'glow' };
  // Depth 4.5 puts the face over the chest and still behind both fists.
  if (faced) rig.wearFace({ ...face, mouth: 'grin' }, 'trunk', 4.5, 0.92, -14);
  else {
    const head = blob('M-54,6 L-62,-56 L-30,-92 L34,-92 L60,-54 L52,6 Z', look.main, {
      inside: stuff(look.main, 100, 90),
    });
    rig.part('head', 'head', 6, head);
    rig.wearFace({ ...face, mouth: 'gritted' }, 'head', 6.4, 0.56, -36);
    // Hats are drawn for the heroes' canvas. The shift brings its point 236,292, scaled by 0.62,
    // to 0,18 on the head bone. Their metal becomes the second colour.
    const hat = hats[look.hat ?? ''];
    rig.part(
      'top',
      'head',
      6.6,
      hat && place(-236 * 0.62, -292 * 0.62 + 18, hat({ ...look, metal: look.second }), 0.62),
    );
  }
  rig.standUp();
  return rig;
}

/**
 * The hip moves between -6 and 4 and, because of the absolute value, rises twice in a round, once
 * for each step. The feet are half a round apart, and so are the arms.
 */
export const constructMoves: CreatureMoves = {
  ani_walk: wave(1.1, 8, (part) => ({
    hip: [0, 0, -6 + 10 * Math.abs(sin(part))],
    trunk: [4 + 4 * sin(part, 0.1), 5 * sin(part)],
    head: [-4 * sin(part, 0.1)],
    armF: [16 * sin(part, 0.5)],
    armN: [18 * sin(part)],
    '@legF': stepping(part, 34, 34),
    '@legN': stepping(part + 0.5, 34, 34),
  })),
  ...fights,
};
