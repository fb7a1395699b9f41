import {
  DungeonChanllengeBattleClearRequest,
  DungeonChanllengeExecuteRequest,
  InfiniteChanllengeBattleClearRequest,
  SoloRideChanllengeBattleClearRequest,
} from '../../../../protocol/messages';
import { clearOperation, onceOperation } from '../../../net/operation';

/** The requests of the daily dungeon, and the settlements of the two trials that are fought in series. */
export const DungeonMgr = {
  getDailyFightExecute: onceOperation(DungeonChanllengeExecuteRequest),
  clearDailyFight: clearOperation(DungeonChanllengeBattleClearRequest),
  clearSoloRideFight: clearOperation(SoloRideChanllengeBattleClearRequest),
  clearInfiniteFight: clearOperation(InfiniteChanllengeBattleClearRequest),
};
