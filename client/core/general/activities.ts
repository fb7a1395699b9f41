import { ActType } from '../../../protocol/enums/activity';
import { GameData } from '../state/GameData';

/** The activity's state, or false for one that the server has not told of. */
export function getIsActOpen(type: number): number | false {
  return GameData.ActStatus[type] ?? false;
}

/** States in which activities can be entered, where it is not only the first. */
const OPEN_STATES: Readonly<Record<number, readonly number[]>> = {
  [ActType.TYPE_限时兑换]: [1, 5],
  [ActType.TYPE_养成礼包]: [1, 4],
  [ActType.TYPE_开服限时挑战]: [1, 3],
};

export function getActState(type: number): boolean {
  // Codes can be redeemed at any time.
  if (type === ActType.TYPE_兑换码) return true;
  return (OPEN_STATES[type] ?? [1]).includes(GameData.ActStatus[type] ?? 0);
}
