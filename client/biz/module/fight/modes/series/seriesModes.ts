/** In what the two trials that are fought in series differ. */
import {
  InfiniteFirstRewardRequest,
  InfiniteUIRequest,
  SoloRideFirstRewardRequest,
  SoloRideUIRequest,
} from '../../../../../../protocol/messages';
import { Res } from '../../../../../core/res/Res';
import { DungeonMgr } from '../../../trial/dungeon/DungeonMgr';

export const SOLO_RIDE = {
  chests: Res.Json.JSON_soloridefirstreward,
  chestRequest: SoloRideFirstRewardRequest,
  stateRequest: SoloRideUIRequest,
  clear: DungeonMgr.clearSoloRideFight,
} as const;

export const ENDLESS = {
  chests: Res.Json.JSON_infinitefirstreward,
  chestRequest: InfiniteFirstRewardRequest,
  stateRequest: InfiniteUIRequest,
  clear: DungeonMgr.clearInfiniteFight,
} as const;

export type SeriesMode = typeof SOLO_RIDE | typeof ENDLESS;
