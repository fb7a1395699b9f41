/** Hair, cloth and tails swing behind their bones by themselves, so that a clip needs only its main poses. */
import { angleOf, type Bone, placeBones } from '../draw/figure/rig';
import type { Clip, Key } from './clip';
import { motionOf } from './motion';

/** How easily a bone swings, and how many degrees at most. A parent stands before its child. */
export type Loose = Readonly<Record<string, number | readonly [ease: number, most: number]>>;

const STEP = 1 / 60;
/** Steps between two keys. */
const EVERY = 7;
const SPRING = 190;
const DAMPING = 15;
const MOST = 48;

function chainTo(bones: readonly Bone[], name: string): Bone[] {
  const bone = bones.find((each) => each.name === name);
  return bone ? [...(bone.parent ? chainTo(bones, bone.parent) : []), bone] : [];
}

function swing(bones: Clip['bones'], chain: readonly Bone[], clip: Clip, ease: number, most: number): Key[] {
  const bone = chain.at(-1)!;
  const at = motionOf(bones);
  const steps = Math.round(clip.length / STEP);
  // A loop begins where it ends: its third round has settled.
  const rounds = clip.loop ? 3 : 1;
  const keys: Key[] = [];
  let angle: number | undefined;
  let rest = 0;
  let speed = 0;
  let x = 0;
  for (let step = 0; step <= steps * rounds; step++) {
    const time = (clip.loop ? step % steps : step) * STEP;
    const places = placeBones(chain, at(time));
    const straight = angleOf(places.get(bone.parent!)!) + bone.rotation;
    const place = places.get(bone.name)!;
    if (angle === undefined) {
      angle = rest = straight;
      x = place[4];
    }
    const drift = Math.max(-900, Math.min(900, (place[4] - x) / STEP));
    x = place[4];
    const aim = straight + (rest - straight) * 0.35 * Math.min(1, ease) - drift * 0.045 * ease;
    speed += ((aim - angle) * SPRING - speed * DAMPING) * STEP;
    angle += speed * STEP;
    const own = step - steps * (rounds - 1);
    if (own >= 0 && (own % EVERY === 0 || own === steps)) {
      const turn = Math.max(-most, Math.min(most, angle - straight));
      keys.push({ at: Math.min(own * STEP, clip.length), ease: 'even', turn });
    }
  }
  if (clip.loop) keys.at(-1)!.turn = keys[0]!.turn;
  else keys[0]!.turn = 0;
  return keys;
}

/** Adds the keys of the loose bones to a clip. */
export function letHang(clip: Clip, bones: readonly Bone[], loose: Loose): Clip {
  const all = { ...clip.bones };
  for (const [name, how] of Object.entries(loose)) {
    const chain = chainTo(bones, name);
    const [ease, most] = typeof how === 'number' ? [how, MOST] : how;
    if (chain.length > 1) all[name] = swing(all, chain, clip, ease, most);
  }
  return { ...clip, bones: all };
}
