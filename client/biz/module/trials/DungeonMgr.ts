import {
  DungeonChanllengeBattleClearRequest,
  DungeonChanllengeExecuteRequest,
  InfiniteChanllengeBattleClearRequest,
  SoloRideChanllengeBattleClearRequest,
} from '../../../../protocol/messages';
import { clearOperation, executeOperation } from '../../../net/operation';

/** The requests of the daily dungeon, and the settlements of the two trials that are fought in series. */
export const DungeonMgr = {
  getDailyFightExecute: executeOperation(DungeonChanllengeExecuteRequest),
  clearDailyFight: clearOperation(DungeonChanllengeBattleClearRequest),
  clearSoloRideFight: clearOperation(SoloRideChanllengeBattleClearRequest),
  clearInfiniteFight: clearOperation(InfiniteChanllengeBattleClearRequest),
};
