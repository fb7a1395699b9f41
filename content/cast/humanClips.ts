/*
 * Turns the pose tables of a fighter into clips for that person's bones. The kind of weapon picks
 * the three fighting moves, and build and mount pick the rest; a rider's moves are first reduced
 * to the trunk. Each move then becomes bone keys, fitted to the person's size and stance, and
 * these go into a clip. A pet's hovering is added before the last step, which lets the loose bones
 * hang.
 */
import { type Human, saddles } from '../draw/figure/human';
import { reach } from '../draw/figure/rig';
import type { Clip, Key } from '../skeleton/clip';
import { letHang } from '../skeleton/hang';
import { clipOf } from './animate';
import type { FightMoves, Move } from './move';
import { cast } from './moves/cast';
import { fallBack, fallForward, hurt, slump, stand, trot, walk } from './moves/everyday';
import { fist } from './moves/fist';
import { shoot } from './moves/shoot';
import { swing } from './moves/swing';
import { thrust } from './moves/thrust';

const fights: Readonly<Record<Human['weapon']['kind'], FightMoves>> = { swing, thrust, shoot, cast, fist };

/** Seven moves make a fighter. */
export type Moves = Readonly<Record<'ani_stand' | 'ani_walk' | 'ani_hurt' | 'ani_dead', Move>> & FightMoves;

/** From the main poses to the keys of all bones; feet stay where they stand. */
function keysOf(human: Human, move: Move, pace: number): Clip['bones'] {
  // Poses give whole angles, while keys hold only the change from a bone's resting turn, so the
  // stance or that turn is subtracted throughout.
  const { look, build, stance, hipHeight, hipX, step, lift } = human;
  const turnOf = new Map(human.bones.map((bone) => [bone.name, bone.rotation]));
  const rest: Record<string, readonly number[]> = {
    hip: [0, 0],
    chest: [0],
    head: [0],
    armed: stance.armed,
    free: stance.free,
    blade: [stance.blade],
    far: [0, 0],
    near: [0, 0],
    body: [0, 0, 0, 1, 1],
  };
  const keys: Record<string, Key[]> = {};
  /** Larger builds move farther. */
  const size = (build.T / 118) * 0.5 + 0.5;
  // Moves that do not loop step 1.3 times as far. A build with T of 118 has size 1, and one of 236
  // has only 1.5.
  const stepSize = size * (move.loop ? 1 : 1.3);
  let now = rest;
  for (const pose of move.poses) {
    // Unnamed parts carry over from the pose before. A `rest` pose drops them all, its own parts
    // included.
    now = pose.rest ? rest : { ...now, ...pose.parts };
    const key = (bone: string, change: Omit<Key, 'at' | 'ease'>) =>
      (keys[bone] ??= []).push({ at: pose.at * pace, ease: pose.ease, ...change });
    const get = (name: string, index = 0) => now[name]![index]!;
    const hip = { x: get('hip') * size * 1.3, y: get('hip', 1) * size };
    const chest = get('chest');

    // Someone who floats comes down by `lift` only once the falling body turns, so a drop to the
    // knees with turn 0 does not sink yet.
    const sunk = move.falls && get('body', 2) ? lift : 0;
    const [bodyX = 0, bodyY = 0, turn, scaleX, scaleY] = now.body!;
    key('body', { x: bodyX * size, y: bodyY * size - sunk, turn, scaleX, scaleY });
    key('hip', hip);
    key('chest', { turn: chest });
    // The head takes back 55 percent of the chest's turn: chest 20 and head 0 give -11.
    key('head', { turn: get('head') - chest * 0.55 });
    if (look.lower) {
      // The lower part leans against the hip's shift and stretches with its height. With a hip
      // height of 200, a hip at -40,-20 gives about 11.5 degrees and a scale of 0.9. The limit of
      // 0.7 stops the lean near 44 degrees.
      const bent = Math.asin(Math.max(-0.7, Math.min(0.7, -hip.x / hipHeight)));
      key('lower', { turn: (bent * 180) / Math.PI, scaleY: 1 + hip.y / hipHeight });
    } else if (!saddles[look.mount ?? '']) {
      const leg = (thigh: string, shin: string, joint: number, foot: number, [x = 0, y = 0]: readonly number[]) => {
        // Subtracting the hip's shift keeps the foot in place: a hip that moves by -20 adds 20 to
        // the reach.
        const dx = foot + x * stepSize - joint - hip.x;
        const dy = 10 + y * size - hipHeight - hip.y;
        const [upper, lower] = reach(dx, dy, build.leg[0], build.leg[1] - 2);
        key(thigh, { turn: upper - turnOf.get(thigh)! });
        key(shin, { turn: lower - turnOf.get(shin)! });
      };
      leg('legF', 'shinF', -hipX, -step, now.far!);
      leg('legN', 'shinN', hipX, step, now.near!);
    }
    const armed = [get('armed') - stance.armed[0], get('armed', 1) - stance.armed[1]] as const;
    const free = [get('free') - stance.free[0], get('free', 1) - stance.free[1]] as const;
    key('armW', { turn: armed[0] });
    key('foreW', { turn: armed[1] });
    key('armO', { turn: free[0] });
    key('foreO', { turn: free[1] });
    const hand = build.lean + chest + get('armed') + get('armed', 1);
    // `blade` is measured against the world, so the turns of trunk and arm are taken out. With
    // lean 5, chest 20 and armed -90,0 the hand is at -65, and a blade of 90 needs 155, less the
    // weapon's resting turn.
    key('weapon', { turn: get('blade') - hand - turnOf.get('weapon')! });
    key('item', { turn: -(chest + free[0] + free[1]) * 0.8 });
  }
  return keys;
}

/** Companions hover by themselves. */
const hover = (length: number): Key[] =>
  [
    [0, 0, 0],
    [3, 5, 4],
    [0, 8, 0],
    [-3, 4, -4],
    [0, 0, 0],
  ].map(([x, y, turn], i) => ({ at: (length * i) / 4, x, y, turn }));

/** On an animal's back, the trunk alone moves. */
const seated = (move: Move): Move => ({
  ...move,
  poses: move.poses.map((pose) => {
    // The body now hangs on the animal, so leaps and squashes are dropped and the hip keeps only
    // 0.3 of its sideways shift.
    const { hip, body, ...parts } = pose.parts;
    return {
      ...pose,
      parts: {
        ...parts,
        ...(hip && { hip: [hip[0]! * 0.3, 0] }),
        ...(body && { body: [0, 0, move.falls ? body[2]! : 0, 1, 1] }),
      },
    };
  }),
});

function movesOf(human: Human): Moves {
  const fight = fights[human.weapon.kind];
  const standing = stand(human);
  if (!human.look.mount)
    return {
      ani_stand: standing,
      ani_walk: walk(human),
      ani_hurt: hurt,
      ani_dead: human.build.heavy >= 1.3 ? fallForward : fallBack,
      ...fight,
    };
  const moves = { ani_stand: standing, ani_walk: trot, ani_hurt: hurt, ani_dead: slump, ...fight };
  return Object.fromEntries(Object.entries(moves).map(([name, move]) => [name, seated(move)])) as unknown as Moves;
}

export function humanClips(human: Human): Record<string, Clip> {
  const moves = movesOf(human);
  return Object.fromEntries(
    Object.entries(moves).map(([name, move]) => {
      // Only fighting moves follow the build's pace. Keys and clip must get the same number, or
      // the hits drift away from the poses.
      const pace = name in fights[human.weapon.kind] ? human.build.pace : 1;
      const clip = clipOf(move, keysOf(human, move, pace), pace);
      if (human.look.pet) clip.bones.pet = hover(clip.length);
      return [name, letHang(clip, human.bones, human.loose)];
    }),
  );
}
