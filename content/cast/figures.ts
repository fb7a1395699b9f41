/** Everybody who can fight, by name. */
import { lookNamed } from '../draw/figure/looks';
import { MONSTERS } from '../names/monsters';
import type { SkeletonSource } from '../skeleton/files';
import type { Puppet } from '../skeleton/skeleton';
import { heroLines } from '../tables/hero/heroLines';
import { creaturePuppet } from './creature/creature';
import { creatures } from './creature/creatures';
import { heroPuppet } from './hero';

/**
 * Creatures are looked up first, so a name that is also a hero's gives the creature.
 */
export function puppetNamed(name: string): Puppet {
  const creature = creatures.find((each) => each.name === name);
  return creature ? creaturePuppet(creature) : heroPuppet(lookNamed(name));
}

const source = (id: number, name: string): SkeletonSource => ({
  address: `res/ani/hero/${id}/skeleton.json`,
  // Nothing is drawn until somebody calls this.
  puppet: () => puppetNamed(name),
});

/**
 * A monster's number comes from its place in the list, the first being 28001, so inserting or
 * reordering monsters changes the addresses of those after it.
 */
export const fighters: readonly SkeletonSource[] = [
  ...heroLines.map(({ id, name }) => source(id, name)),
  // The last letter of a monster is its camp.
  ...MONSTERS.map((monster, place) => source(28001 + place, monster.slice(0, -1))),
];
