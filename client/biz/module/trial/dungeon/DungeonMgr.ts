/*
 * Turns request classes into plain functions for the views of the daily dungeon and of two other
 * trials. A caller passes a stage id, or the fields where a request needs more, then itself and
 * the function that takes the reply, as DailyDungeonLayer does with its sweeps. No state is kept
 * here; the views hold what comes back.
 */
import type { CommandMessage, Draft, RequestClass } from '../../../../../protocol/codec';
import {
  DungeonChanllengeBattleClearRequest,
  DungeonChanllengeExecuteRequest,
  DungeonChanllengeRequest,
  DungeonSweepOneButtonRequest,
  DungeonSweepRequest,
  InfiniteChanllengeBattleClearRequest,
  SoloRideChanllengeBattleClearRequest,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import { clearOperation, executeOperation, operation, type Replied } from '../../../../net/operation';

/** A request that names a stage and nothing else. */
const stageOperation =
  <Request extends CommandMessage & { id: number }, Reply extends CommandMessage>(req: RequestClass<Request, Reply>) =>
  <Caller extends object>(id: number, caller: Caller, func?: Replied<Caller, Reply>): void =>
    operation(req)({ id } as Draft<Request>, caller, func);

/** The requests of the daily dungeon, and the settlements of the two trials that are fought in series. */
export const DungeonMgr = {
  // Falls back to an empty list, because themeRows loops over the result without a check and then
  // simply yields no themes.
  getDailyDungeonList: () => CfgUtil.getJsonRes(Res.Json.JSON_bubblebattle) ?? [],
  getDungeonChanllenge: stageOperation(DungeonChanllengeRequest),
  getDungeonSweep: stageOperation(DungeonSweepRequest),
  getDungeonSweepOneButton: operation(DungeonSweepOneButtonRequest),
  getDailyFightExecute: executeOperation(DungeonChanllengeExecuteRequest),
  clearDailyFight: clearOperation(DungeonChanllengeBattleClearRequest),
  clearSoloRideFight: clearOperation(SoloRideChanllengeBattleClearRequest),
  clearInfiniteFight: clearOperation(InfiniteChanllengeBattleClearRequest),
};
