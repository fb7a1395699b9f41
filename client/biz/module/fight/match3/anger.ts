import type { HeroObject } from '../stage/HeroObject';
import { ANGER_PIP_COUNT } from '../stage/layout';

export type Angry = Pick<HeroObject, 'curAnger' | 'maxAnger' | 'addAnger'>;

/**
 * Point by point; each that leaves the hero with a full row of pips also charges the hero behind the middle, who has no
 * element. False when the hero is full already, and the points are lost.
 */
export function charge(hero: Angry, points: number, middle?: Angry): boolean {
  if (hero.curAnger >= hero.maxAnger) return false;
  for (let point = 0; point < points; point++) {
    hero.addAnger(1);
    if (hero.curAnger % ANGER_PIP_COUNT === 0) middle?.addAnger(1);
  }
  return true;
}
