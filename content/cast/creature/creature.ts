import { figure, placeBones } from '../../draw/figure/rig';
import type { View } from '../../draw/figure/views';
import type { Puppet } from '../../skeleton/skeleton';
import { SCALE, trailPart, UNIT } from '../hero';
import { beast, beastMoves } from './beast';
import { bird, birdMoves } from './bird';
import { construct, constructMoves } from './construct';
import type { Creature, Form } from './creatures';
import { ghost, ghostMoves } from './ghost';
import { creatureClip } from './keys';
import { plant, plantMoves } from './plant';
import type { CreatureMoves, CreatureRig } from './rig';
import { serpent, serpentMoves } from './serpent';

const forms: Readonly<Record<Form, (creature: Creature) => CreatureRig>> = {
  beast,
  bird,
  serpent,
  ghost,
  construct,
  plant,
};
const moves: Readonly<Record<Form, (creature: Creature) => CreatureMoves>> = {
  beast: () => beastMoves,
  bird: () => birdMoves,
  serpent: serpentMoves,
  ghost: () => ghostMoves,
  construct: () => constructMoves,
  plant: () => plantMoves,
};

/** Its head, as heroes' heads are cut. */
export function creatureHead(creature: Creature): View {
  const { bones, parts, face, size } = forms[creature.form](creature);
  const at = placeBones(bones).get(face.bone)!;
  const radius = 138 * face.size * size;
  const [x, y] = [at[4] + face.x * size, -at[5] + face.y * size];
  return { drawing: figure(bones, parts), window: [x - radius, y - radius, 2 * radius, 2 * radius] };
}

export function creaturePuppet(creature: Creature): Puppet {
  const rig = forms[creature.form](creature);
  const clips = Object.fromEntries(
    Object.entries(moves[creature.form](creature)).map(([name, move]) => [name, creatureClip(rig, move)]),
  );
  const parts = [...rig.parts, ...trailPart(clips, 330 * rig.size, creature.look.accent)];
  return { bones: rig.bones, parts, clips, unit: UNIT, scale: SCALE };
}
