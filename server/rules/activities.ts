import { type ActivityRow, activities } from '../../content/tables/activities';
import { ActType } from '../../protocol/enums/activity';
import { Result } from '../../protocol/enums/result';
import type { Player } from '../game/player';
import { refuse } from '../game/refusal';
import { days } from '../game/time/periods';
import type { Turn } from '../game/turn';
import { campaignOf } from './campaign';

const OPEN = 1;
const CLOSED = 0;

/** The days on which an activity runs, from its first to the one after its last; with a round they come again. */
interface Days {
  from: number;
  to: number;
  round?: number;
}

/** Counted from the player's first day. */
const FIRST_DAYS: Partial<Record<ActType, Days>> = {
  [ActType.TYPE_十连预抽]: { from: 0, to: 3 },
  [ActType.TYPE_七日目标]: { from: 0, to: 8 },
  [ActType.TYPE_七天登录]: { from: 0, to: 14 },
  [ActType.TYPE_一元礼包]: { from: 3, to: 10 },
};

/** Counted from the server's opening. Their buttons share two rows over the city with those that are always there. */
const CALENDAR: Partial<Record<ActType, Days>> = {
  [ActType.TYPE_开服限时挑战]: { from: 0, to: 7 },
  [ActType.TYPE_翻牌活动]: { from: 0, to: 7, round: 21 },
  [ActType.TYPE_神魔卡池]: { from: 7, to: 14, round: 21 },
  [ActType.TYPE_周卡活动]: { from: 14, to: 21, round: 21 },
  [ActType.TYPE_征战日志]: { from: 0, to: 14, round: 28 },
  [ActType.TYPE_问卷调查]: { from: 21, to: 28, round: 28 },
  [ActType.TYPE_养成礼包]: { from: 7, to: 14, round: 14 },
  [ActType.TYPE_限时礼包]: { from: 3, to: 5, round: 7 },
  [ActType.TYPE_关羽限时]: { from: 0, to: 3, round: 7 },
  [ActType.TYPE_等级礼包限时]: { from: 3, to: 7, round: 7 },
  [ActType.TYPE_点金冲榜]: { from: 0, to: 1, round: 4 },
  [ActType.TYPE_副本冲榜]: { from: 1, to: 2, round: 4 },
  [ActType.TYPE_剿匪冲榜]: { from: 2, to: 3, round: 4 },
  [ActType.TYPE_扫荡冲榜]: { from: 3, to: 4, round: 4 },
  // Its window opens by itself at every log-in, and there is none yet.
  [ActType.TYPE_每日特惠]: { from: 0, to: 0 },
};

/** States that an operator set, which hold over everything else. */
export const fixedStates = (turn: Turn) => turn.doc('activities', (): Record<string, number> => ({}));

function runs(on: Days | undefined, today: number): boolean {
  if (!on) return true;
  const day = today % (on.round ?? Number.POSITIVE_INFINITY);
  return day >= on.from && day < on.to;
}

function isOpen(player: Player, { type, gradecondition, levelcondition }: ActivityRow): boolean {
  const { turn, profile } = player;
  return (
    profile.level >= gradecondition &&
    campaignOf(player).mapId >= levelcondition &&
    runs(FIRST_DAYS[type], turn.period(days(1, profile.createTime)).number) &&
    runs(CALENDAR[type], turn.period(days(1)).number)
  );
}

/** The states of all activities for a player. */
export function activityStates(player: Player): Record<string, number> {
  const fixed = fixedStates(player.turn);
  const stateOf = (row: ActivityRow) => fixed[row.type] ?? (isOpen(player, row) ? OPEN : CLOSED);
  return Object.fromEntries(activities.rows.map((row) => [row.type, stateOf(row)]));
}

/** Ends a request to an activity that is not open to the player. */
export function checkActivity(player: Player, type: ActType): void {
  if (activityStates(player)[type] !== OPEN) refuse(Result.ActNoOpen);
}
