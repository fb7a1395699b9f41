import type { Build } from '../builds';
import type { Look } from '../look';
import { armour } from './armour';
import { robes } from './robes';

/** The torso and the skirt, and the two halves of an arm and of a leg. */
export interface Outfit {
  torso: string;
  skirt: string;
  upper: string;
  fore: string;
  thigh: string;
  shin: string;
}
export type Wardrobe = Readonly<Record<string, (build: Build, hero: Look) => Outfit>>;

export const clothes: Wardrobe = { ...robes, ...armour };
