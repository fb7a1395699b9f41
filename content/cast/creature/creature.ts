/*
 * Turns the record of a creature into a finished puppet of bones, parts and clips. The form picks
 * both the builder of the rig and the set of moves. Clips are made against that very rig, so it
 * has to be built first, and the trail part comes last because it depends on the finished clips.
 */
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
/**
 * Called with the creature because the serpent's moves depend on it; the others return a fixed
 * set.
 */
const moves: Readonly<Record<Form, (creature: Creature) => CreatureMoves>> = {
  beast: () => beastMoves,
  bird: () => birdMoves,
  serpent: serpentMoves,
  ghost: () => ghostMoves,
  construct: () => constructMoves,
  plant: () => plantMoves,
};

export function creaturePuppet(creature: Creature): Puppet {
  const rig = forms[creature.form](creature);
  const clips = Object.fromEntries(
    Object.entries(moves[creature.form](creature)).map(([name, move]) => [name, creatureClip(rig, move)]),
  );
  const parts = [...rig.parts, ...trailPart(clips, 330 * rig.size, creature.look.accent)];
  return { bones: rig.bones, parts, clips, unit: UNIT, scale: SCALE };
}
