/** In what the two trials that are fought in series differ. */
import {
  InfiniteFirstRewardRequest,
  InfiniteShownRequest,
  InfiniteUIRequest,
  SoloRideFirstRewardRequest,
  SoloRideShownRequest,
  SoloRideUIRequest,
} from '../../../../../../protocol/messages';
import { Res } from '../../../../../core/res/Res';
import { DungeonMgr } from '../../../trial/dungeon/DungeonMgr';

/**
 * `clear` is stored as a plain function reference, so a call through this record does not hand it
 * DungeonMgr as `this`.
 */
export const SOLO_RIDE = {
  chests: Res.Json.JSON_soloridefirstreward,
  chestRequest: SoloRideFirstRewardRequest,
  stateRequest: SoloRideUIRequest,
  shownRequest: SoloRideShownRequest,
  clear: DungeonMgr.clearSoloRideFight,
} as const;

/**
 * It has the same keys as SOLO_RIDE, so code that is given a SeriesMode can read each of them
 * without asking which trial it has.
 */
export const ENDLESS = {
  chests: Res.Json.JSON_infinitefirstreward,
  chestRequest: InfiniteFirstRewardRequest,
  stateRequest: InfiniteUIRequest,
  shownRequest: InfiniteShownRequest,
  clear: DungeonMgr.clearInfiniteFight,
} as const;

export type SeriesMode = typeof SOLO_RIDE | typeof ENDLESS;
