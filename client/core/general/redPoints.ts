import { RedPointId } from '../../../protocol/enums/redPointId';
import { CfgUtil } from '../cfg/CfgUtil';
import { DataEvents } from '../events/DataEvents';
import { GameEvent } from '../events/GameEvent';
import { ServiceHub } from '../hub/ServiceHub';
import { Res } from '../res/Res';
import { GameData } from '../state/GameData';

/** Badges that this client sets by itself, until the player has looked there once. */
export const OWN_RED_POINTS: readonly number[] = [
  RedPointId.历练_武魂殿切页,
  RedPointId.活动_月卡显示一次,
  RedPointId.安卓_加群,
  RedPointId.安卓_好评,
  RedPointId.活动_超值首充显示一次,
  RedPointId.活动_每日首充显示一次,
];

/** Whether the badge is on. That of an activity waits until the player may take part. */
export function getIsRed(id: number, actType?: number): boolean {
  const row = actType === undefined ? undefined : CfgUtil.getJsonDataById(Res.Json.JSON_ActControl, 'type', actType);
  if (row && ServiceHub.player.info.level < row.gradecondition) return false;
  if (row && GameData.gameData.game.curMapId < row.levelcondition) return false;
  return GameData.redTips[id] ?? false;
}

export function initRedTrue(): void {
  for (const id of OWN_RED_POINTS) GameData.redTips[id] = true;
  DataEvents.emit(GameEvent.Event_RED_TIP);
}

/** Switches a badge that the player has. */
export function checkRedTipType(id: number, on = false): void {
  const { redTips } = GameData;
  if (redTips[id] === undefined) {
    console.error(`gd.redTips    no type = ${id}`);
    return;
  }
  if (redTips[id] === on) return;
  redTips[id] = on;
  DataEvents.emit(GameEvent.Event_RED_TIP);
}
