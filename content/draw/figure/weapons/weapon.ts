import type { Drawing } from '../look';
import { blades } from './blades';
import { bows } from './bows';
import { charms } from './charms';
import { heavyWeapons } from './heavyWeapons';
import { poleArms } from './poleArms';
import { staffs } from './staffs';

/** The way a weapon is used decides the stance and the fighting clips. */
export type Fighting = 'swing' | 'thrust' | 'shoot' | 'cast' | 'fist';

export interface Weapon {
  kind: Fighting;
  /** How far it reaches from the grip. */
  len: number;
  svg: Drawing;
}
export type Weapons = Readonly<Record<string, Weapon>>;

export const weapons: Weapons = { ...blades, ...heavyWeapons, ...poleArms, ...bows, ...staffs, ...charms };
