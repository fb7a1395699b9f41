/** Animals to ride. Their own bones move below the rider's, in the rider's time. */
import { type Human, saddles } from '../draw/figure/human';
import type { Part } from '../draw/figure/rig';
import type { Clip, Key } from '../skeleton/clip';
import { beast, beastMoves } from './creature/beast';
import { type Creature, creatureOf } from './creature/creatures';
import { creatureClip, stretched } from './creature/keys';
import type { CreatureRig } from './creature/rig';

const LINES = [
  'horse | beast horse | 953 322 d43 | trunk=slim legs=112 thick=38 hoof=plain tail=horse coat=plates',
  'donkey | beast horse | aaa 555 d43 | legs=84 thick=38 hoof=plain',
  'deer | beast deer | da6 322 d43 | trunk=slim legs=100 thick=32 hoof=plain tail=short coat=spots',
  'tiger | beast tiger | 445 322 d43 | coat=stripes legs=84',
  'panther | beast tiger | da4 322 d43 | coat=spots legs=88 thick=38',
  'wolf | beast wolf | 576 233 d43 | trunk=slim tail=bushy legs=92 thick=38',
];
/**
 * Rider and animal both have bones such as `hip`, so the animal's names need a prefix. `root`
 * keeps its name because the two share it.
 */
const PREFIX = 'mount-';
const named = (name: string) => (name === 'root' ? name : PREFIX + name);

const animals = new Map(
  LINES.map((line): [string, Creature] => {
    // The size and head given here apply to all the animals, on top of what each line says.
    const animal = creatureOf(`${line} size=1.04 head=0.68`, 0);
    return [animal.name, { ...animal, look: { ...animal.look, metal: '#c9a04a', eyes: '#c8901c' } }];
  }),
);

export interface Mounted {
  human: Human;
  parts: readonly Part[];
  animal: CreatureRig;
}

/** Sets the rider on the animal's back, which carries the whole body from now on. */
export function mounted(rider: Human): Mounted | undefined {
  const creature = animals.get(rider.look.mount ?? '');
  // Without a known animal and a saddle for it there is no mount, and the caller keeps the rider
  // on foot.
  if (!creature || !saddles[creature.name]) return undefined;
  const animal = beast(creature);
  const hip = animal.find('hip');
  // Only `body` gets a new parent. Its place is now counted from the animal, hence the subtraction
  // of the hip's position.
  const carried = rider.bones.map((bone) =>
    bone.name === 'body' ? { ...bone, parent: named('trunk'), x: bone.x - hip.x, y: bone.y - hip.y } : bone,
  );
  const [root, ...others] = carried;
  // The animal's own root is left out, as the rider's serves both. Its other bones go straight
  // after that root, so the trunk comes before the body it carries.
  const below = animal.bones.slice(1).map((bone) => ({ ...bone, name: named(bone.name), parent: named(bone.parent!) }));
  return {
    human: { ...rider, bones: [root!, ...below, ...others] },
    // Between the rider's far leg and the near one.
    parts: animal.parts.map((part) => ({
      ...part,
      name: named(part.name),
      bone: named(part.bone),
      z: 3 + part.z * 0.08,
    })),
    animal,
  };
}

/** Adds the animal's part to a clip of its rider. */
export function withMount(name: string, clip: Clip, animal: CreatureRig): Clip {
  // The animal's move is fitted to the rider's length so that both end together. Each clip name of
  // the rider needs an entry in `beastMoves`. The animal's trails are emptied, which leaves the
  // rider's own.
  const { bones, pictures } = creatureClip(animal, { ...stretched(beastMoves[name]!, clip.length), trails: [] });
  const keys = Object.entries(bones).map(([bone, own]): [string, Key[]] => [named(bone), own]);
  // Only the part's own name was prefixed in `mounted`, so only a picture called `face` is
  // renamed; the others keep their names.
  const face = pictures?.face?.map((shown) => ({ ...shown, name: shown.name === 'face' ? named('face') : shown.name }));
  return {
    ...clip,
    bones: { ...clip.bones, ...Object.fromEntries(keys) },
    pictures: { ...clip.pictures, ...(face && { [named('face')]: face }) },
  };
}
