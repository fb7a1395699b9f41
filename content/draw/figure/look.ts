/** How a hero looks. Everything that wears something is drawn from this one record. */
import type { BuildName, StanceName } from './builds';

export interface Look {
  id: number;
  name: string;
  camp: number;
  female: boolean;
  /** z tank, w warrior, c archer or assassin, f caster, y healer. */
  duty: string;
  build: BuildName;
  wear: string;
  weapon: string;
  skin: string;
  metal: string;
  main: string;
  second: string;
  accent: string;
  hair: string;
  /** The skin of an animal; else the same as the skin. */
  fur: string;
  eyes: string;
  front?: string;
  back?: string;
  hat?: string;
  /** In the other hand, on the back, beside the head, under the feet, round the head. */
  off?: string;
  backItem?: string;
  pet?: string;
  ride?: string;
  mount?: string;
  aura?: string;
  /** Legs of another kind: snake or fish. */
  lower?: string;
  /** An animal's head. */
  beast?: string;
  headless?: string;
  old?: boolean;
  stance?: StanceName;
  eye?: string;
  brow?: string;
  mouth?: string;
  jaw?: string;
  mark?: string;
  mask?: string;
  beard?: string;
  ear?: string;
  /** How far the face turns away, in points, and the head to its side, in degrees. */
  turn?: number;
  tilt?: number;
  // Colours of single parts

  cape?: string;
  horn?: string;
  tail?: string;
  wing?: string;
  hat2?: string;
  earColor?: string;
  lowerColor?: string;
  beardColor?: string;
  browColor?: string;
}

export type Drawing = (hero: Look) => string;
export type Drawings = Readonly<Record<string, Drawing>>;
