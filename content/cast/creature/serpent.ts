/** Serpents are chains of segments. A snake rises from its coil; dragons and centipedes swim through the air. */
import { dark, light } from '../../draw/colour';
import { blob, disc, ellipse, line, lock, locks, path, place } from '../../draw/shape';
import type { Creature } from './creatures';
import { sin, wave } from './keys';
import { coiled, swimming } from './moves/serpent';
import { type CreatureMoves, CreatureRig } from './rig';

/** What grows on a segment that points up: on its back at the right, or on both sides. */
const growths: Readonly<Record<string, (creature: Creature, width: number, length: number) => string>> = {
  // Roots lie at 0.4 of the width, inside the edge at 0.5, so the body drawn afterwards hides them
  // while the tips at 1.1 stick out.
  spikes: ({ look }, w, l) =>
    blob([lock(w * 0.4, -l * 0.3, w * 1.1, -l * 0.5, 34), lock(w * 0.4, -l * 0.8, w * 1.1, -l * 1.05, 34)], look.hair),
  mane: ({ look }, w, l) =>
    blob(
      locks([
        [w * 0.3, -l * 0.1, w * 1.3, -l * 0.1 + 20, 40, -8],
        [w * 0.3, -l * 0.5, w * 1.4, -l * 0.5 + 14, 40, -8],
        [w * 0.3, -l * 0.9, w * 1.3, -l * 0.9 + 8, 40, -8],
      ]),
      look.hair,
    ),
  legs({ look }, w, l) {
    const d = `M${-w * 0.4},${-l * 0.5} l${-w * 0.8},-8 l-14,30 M${w * 0.4},${-l * 0.5} l${w * 0.8},-8 l14,30`;
    // The same path is stroked twice: 17 wide in the dark tone, then 9 wide on top, which leaves a
    // rim of 4 on either side.
    return line(d, dark(look.accent, 0.6), 17) + line(d, look.accent, 9);
  },
  fins: ({ look }, w, l) => blob(lock(w * 0.3, -l * 0.4, w * 1.5, -l * 0.9, 60, 8, 4), look.accent),
};

/**
 * Draws one link upwards from its joint at 0 to `-length`, `width` across at the joint and `next`
 * across at the far end. Both ends bulge past the joints, so neighbours overlap and no gap opens
 * when the chain bends.
 */
function segment(creature: Creature, width: number, next: number, length: number, mirrored: boolean): string {
  const { fur } = creature.look;
  const [a, b] = [width / 2, next / 2];
  const body =
    `M${-a},0 C${-a},${a * 0.66} ${a},${a * 0.66} ${a},0 L${b},${-length} ` +
    `C${b},${-length - b * 0.66} ${-b},${-length - b * 0.66} ${-b},${-length} Z`;
  const belly =
    path(`M${-a - 8},${a} L${-a * 0.3},${a} L${-b * 0.3},${-length - b} H${-b - 8} Z`, { fill: light(fur, 0.6) }) +
    line(
      [0.1, 0.4, 0.7, 1]
        .map((u) => `M${-a},${-length * u} Q${-a * 0.6},${-length * u + 8} ${-a * 0.3},${-length * u}`)
        .join(' '),
      dark(fur, 0.4),
      4,
      0.7,
    );
  const scales = line(
    [0.2, 0.55, 0.9]
      .map((u) => `M${a * 0.02},${-length * u} q8,12 18,0 M${a * 0.4},${-length * u - 10} q8,12 18,0`)
      .join(' '),
    dark(fur, 0.42),
    4,
    0.7,
  );
  // A creature without `grow`, or with a word the table lacks, simply gets no growth.
  const growth = growths[creature.more.grow ?? '']?.(creature, width, length) ?? '';
  // The growth comes first so that the body covers its roots. Mirroring flips the whole link, so
  // back and belly change sides together.
  return place(0, 0, growth + blob(body, fur, { inside: belly + scales }), mirrored ? -1 : 1);
}

/**
 * Two stacked rings: the wide lower one is drawn first, and the narrower upper one overlaps it.
 */
const coil = (fur: string) =>
  (
    [
      [-30, 136, 36],
      [-72, 100, 32],
    ] as const
  )
    .map(
      ([y, rx, ry]) =>
        blob(disc(0, y, rx, ry), fur, { inside: ellipse(-10, y + ry * 0.9, rx, ry * 0.5, { fill: light(fur, 0.6) }) }) +
        line(
          [-0.6, -0.2, 0.2, 0.6].map((u) => `M${rx * u},${y - ry * 0.4} q10,12 20,0`).join(' '),
          dark(fur, 0.42),
          4.5,
          0.7,
        ),
    )
    .join('');

export function serpent(creature: Creature): CreatureRig {
  const { look, more } = creature;
  const rig = new CreatureRig(creature.size);
  const thick = Number(more.thick ?? 70);
  /** Segments named after `prefix`, from thick to thin, each turned against the last; gives the last one's name. */
  const chain = (
    prefix: string,
    parent: string,
    [x, y]: readonly [number, number],
    length: number,
    [from, to]: readonly [number, number],
    turns: readonly number[],
    z: number,
    mirrored = false,
  ) => {
    let on = parent;
    turns.forEach((turn, i) => {
      const name = `${prefix}${i}`;
      // Only the first link uses the given place; each later one sits at the end of its parent.
      // Bones count y upwards and drawings downwards, so a joint at `length` meets a drawing that
      // ends at `-length`.
      rig.bone(name, on, i ? 0 : x, i ? length : y, turn);
      // Link i ends as wide as link i + 1 begins. From 70 to 56 over four turns, the joints
      // measure 70, 66.5, 63, 59.5 and 56.
      const width = (at: number) => from + ((to - from) * at) / turns.length;
      rig.part(name, name, z - i * 0.02, segment(creature, width(i), width(i + 1), length, mirrored));
      on = name;
    });
    return on;
  };

  let neck: string;
  if (more.coiled) {
    rig.bone('hip', 'body', 20, 40);
    rig.bone('trail', 'body', -40, 210);
    rig.bone('coil', 'body', 30, 0);
    // The turns add up to 6, and the head's -4 brings that to 2, so the head stays nearly level
    // above the bends. Changing one turn tilts everything after it.
    neck = chain('n', 'hip', [10, 14], 56, [thick, thick * 0.8], [-22, 40, 22, -34], 4);
    chain('t', 'coil', [108, 30], 56, [thick * 0.56, 10], [-64, 40], 1, true);
    // At z 5 the coil hides the foot of the neck, which starts 54 up while the rings reach 72 + 32
    // = 104. It hangs on its own bone, so a swaying hip moves the neck but not the coil.
    rig.part('coil', 'coil', 5, coil(look.fur));
  } else {
    rig.bone('hip', 'body', 40, 216);
    rig.bone('trail', 'body', -60, 230);
    neck = chain('n', 'hip', [0, 0], 70, [thick, thick * 0.82], [74, -22, -26], 4);
    // Neck and tail leave the hip at 74 and -70, to opposite sides. Mirroring the tail keeps the
    // growth on the upper side of both.
    chain('t', 'hip', [0, 0], 62, [thick, 14], [-70, -48, -30, 62, 70], 3.8, true);
    const foot = (name: string, on: string, x: number, y: number, turn: number, z: number, fur: string) => {
      rig.bone(name, on, x, y, turn);
      const toes = [lock(-8, 46, -26, 84, 16, 4), lock(0, 50, 0, 92, 16), lock(8, 46, 26, 82, 16, -4)];
      rig.part(name, name, z, blob(['M-16,-8 Q0,-20 16,-8 L11,50 H-11 Z', ...toes], fur));
    };
    // Creatures with legs on their links get no claws. The far claw is darker and lies at z 3,
    // behind the neck, while the other two lie in front at 6.
    if (more.grow !== 'legs') {
      foot('clawF', 'n1', -20, 10, -70, 3, dark(look.fur, 0.2));
      foot('clawN', 'n0', -24, 20, -70, 6, look.fur);
      foot('clawR', 't1', 24, 30, 118, 6, look.fur);
    }
  }
  // The head sits a little short of the last link's end, 50 of 56 or 60 of 70, so that it overlaps
  // the neck.
  rig.bone('head', neck, 0, more.coiled ? 50 : 60, more.coiled ? -4 : -18);
  rig.wearBeastHead(look, 'head', 8, 0.72, [-10, 34]);
  rig.loose = { clawF: 0.6, clawN: 0.6, clawR: 0.6 };
  return rig;
}

/** A wave runs from the head to the tail. */
function winding(neck: number, tail: number, part: number, wide: number, lean = 0): Record<string, readonly number[]> {
  // Shifts fall along the neck and rise along the tail: with three and five links they run from
  // -0.32 at n2 through 0 at n0 to 0.94 at t4. The tail bends half as far again as the neck, and
  // `lean` touches the neck alone.
  const bends: Record<string, readonly number[]> = {};
  for (let i = 0; i < neck; i++) bends[`n${i}`] = [wide * sin(part, -i * 0.16) + lean];
  for (let i = 0; i < tail; i++) bends[`t${i}`] = [wide * 1.5 * sin(part, 0.3 + i * 0.16)];
  return bends;
}
const everyday = (neck: number, tail: number): CreatureMoves => ({
  ani_stand: wave(2.2, 8, (part) => ({
    ...winding(neck, tail, part, 5),
    hip: [0, 0, 6 * sin(part)],
    head: [-4 * sin(part, -0.5)],
  })),
  ani_walk: wave(1, 8, (part) => ({
    ...winding(neck, tail, part, 11, 2),
    hip: [0, 5 * sin(part), 8 * sin(part, 0.2)],
    head: [-8 * sin(part, -0.4)],
  })),
});

/**
 * The counts must match the turns given to `chain`: four and two here, three and five for the
 * dragon. Moves spread later replace everyday ones of the same name.
 */
const snakeMoves: CreatureMoves = { ...everyday(4, 2), ...coiled };
const dragonMoves: CreatureMoves = { ...everyday(3, 5), ...swimming };
export const serpentMoves = ({ more }: Creature) => (more.coiled ? snakeMoves : dragonMoves);
