import type { Values } from '../../../../protocol/enums/values';
import type { HeroRecord, PlatformGrid, PlatformUpPanelResponse } from '../../../../protocol/messages';
import { getTimeNow } from '../../../core/general/clock';
import { maxGridCount } from './terms';

/** Each is also the number of the ground that shows it. */
export const XtwdGridState = {
  FREE: 1,
  HERO: 2,
  COOLING: 3,
  /** The next one to unlock, and those behind it. */
  UNLOCKING: 4,
  UNLOCKED: 5,
} as const;
export type XtwdGridState = Values<typeof XtwdGridState>;

export interface Slot {
  state: XtwdGridState;
  index: number;
  lockTime: number;
  hero: HeroRecord | null;
}

function stateOf({ hero, lockTime }: PlatformGrid): XtwdGridState {
  if (hero) return XtwdGridState.HERO;
  return lockTime > getTimeNow() ? XtwdGridState.COOLING : XtwdGridState.FREE;
}

/** All slots that the platform can have, the locked ones too. */
export const slotsOf = ({ grids, broken, unlockedNum }: PlatformUpPanelResponse): Slot[] =>
  Array.from({ length: maxGridCount(broken) }, (_, place) => {
    const grid = grids[place];
    if (grid) return { state: stateOf(grid), index: grid.index, lockTime: grid.lockTime, hero: grid.hero };
    const state = place === unlockedNum ? XtwdGridState.UNLOCKING : XtwdGridState.UNLOCKED;
    return { state, index: place, lockTime: 0, hero: null };
  });
