import { Animation } from './animation';

/** An animation of bones that carry pictures (".sk" and ".json"). */
export class Skeleton extends Animation {}
