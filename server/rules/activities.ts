import { activities } from '../../content/tables/activities';
import { ActType } from '../../protocol/enums/activity';
import type { Turn } from '../game/turn';
import { worldOf } from './world';

export const OPEN = 1;
export const CLOSED = 0;

const DAY = 24 * 3600_000;

interface Times {
  /** The length of the round in days, and the days of it on which the activity runs. */
  round: number;
  from: number;
  days: number;
}

/** The activities that come and go, counted from the server's opening. All others are always open. */
const TIMES: Partial<Record<ActType, Times>> = {
  [ActType.TYPE_翻牌活动]: { round: 21, from: 0, days: 7 },
  [ActType.TYPE_神魔卡池]: { round: 21, from: 7, days: 7 },
  [ActType.TYPE_周卡活动]: { round: 21, from: 14, days: 7 },
  [ActType.TYPE_点金冲榜]: { round: 4, from: 0, days: 1 },
  [ActType.TYPE_副本冲榜]: { round: 4, from: 1, days: 1 },
  [ActType.TYPE_剿匪冲榜]: { round: 4, from: 2, days: 1 },
  [ActType.TYPE_扫荡冲榜]: { round: 4, from: 3, days: 1 },
};

/** States that an operator set, which hold over the times. */
export const fixedStates = (turn: Turn) => turn.doc('activities', (): Record<string, number> => ({}));

function stateOf(turn: Turn, type: ActType): number {
  const fixed = fixedStates(turn)[type];
  if (fixed !== undefined) return fixed;
  const times = TIMES[type];
  if (!times) return OPEN;
  const day = Math.floor((turn.now - worldOf(turn).opened) / DAY) % times.round;
  return day >= times.from && day < times.from + times.days ? OPEN : CLOSED;
}

export const activityStates = (turn: Turn) =>
  activities.rows.map(({ type }) => ({ acttype: type, state: stateOf(turn, type) }));
