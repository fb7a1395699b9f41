import { livingBuildings, passingThings } from './buildings/city';
import { fighters } from './cast/figures';
import { frameEffects } from './effects/frames/list';
import { effectSkeletons } from './effects/skeletons';

/** The addresses of all animations; a skeleton's picture lies beside it. */
export const animations: ReadonlySet<string> = new Set([
  ...[...fighters, ...livingBuildings, ...passingThings, ...effectSkeletons].map(({ address }) => address),
  ...Object.keys(frameEffects).map((address) => `${address}.ani`),
]);
