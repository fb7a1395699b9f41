import type { ZOrderLevel } from '../tables/ZOrderLevel';

/** From this value on a dialog lies where its caller asked; below it, in the band of its level. */
export const OWN_PLACE = 300;

const BAND = 40;
const STEP = 5;
/** Of dialogs without a level: the lowest band. */
const LOWEST = 5;

/**
 * Where a dialog goes: above the open ones of its band, below the bands of more urgent ones. The open z-orders come from
 * the lowest to the topmost. What lay there when the player last touched the screen never covers the answer, whatever its
 * band; `touched` is the place of the topmost of them. A root view lies at the floor, since it takes the place of all others.
 */
export function bandPlace(
  level: ZOrderLevel | undefined,
  isRoot: boolean,
  open: readonly number[],
  touched = 0,
): number {
  const floor = BAND * (LOWEST - (level ?? LOWEST)) + 1;
  if (isRoot) return floor;
  const ceiling = Math.max(floor + BAND, touched);
  const topmost = open.findLast((zOrder) => zOrder <= ceiling);
  return topmost === undefined || topmost < floor ? floor : topmost + STEP;
}
