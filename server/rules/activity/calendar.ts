/** When the activities run. Their buttons share two rows over the city, so they take turns. */
import { ActType } from '../../../protocol/enums/activity';
import { type Cycle, DAY, daily, days, monthly, weekly } from '../../game/time/periods';

export interface Schedule {
  /** The rounds, for a player who came at a time. Everything about an activity starts fresh with each. */
  rounds(came: () => number): Cycle;
  /** For how many days of a round it runs; for all without it. */
  lasts?: number;
  /** It runs in its first round only. */
  once?: boolean;
}

const FAR_AWAY = Date.UTC(2100, 0);

/** One round that never ends. */
export const life: Cycle = () => ({ number: 0, start: 0, end: FAR_AWAY });

const each = (cycle: Cycle): Schedule => ({ rounds: () => cycle });

/** From a day after the server's opening up to, but without, another; and again every so many days. */
const serverDays = (from: number, to: number, every: number): Schedule => ({
  rounds: () => (time, turn) => days(every, turn.opened + from * DAY)(time, turn),
  lasts: to - from,
});

/** Once, counted from the player's first day. */
const ownDays = (from: number, to: number): Schedule => ({
  rounds: (came) => days(to - from, came() + from * DAY),
  once: true,
});

const CALENDAR: Partial<Record<ActType, Schedule>> = {
  [ActType.TYPE_开服限时挑战]: ownDays(0, 7),
  [ActType.TYPE_七日目标]: ownDays(0, 8),
  [ActType.TYPE_一元礼包]: ownDays(7, 14),
  [ActType.TYPE_等级礼包]: ownDays(0, 30),

  [ActType.TYPE_每日首充]: each(daily),
  [ActType.TYPE_每日礼包]: each(daily),
  [ActType.TYPE_每日特惠]: each(daily),
  [ActType.TYPE_每周特惠]: each(weekly),
  [ActType.TYPE_每月特惠]: each(monthly),
  [ActType.TYPE_签到]: each(monthly),
  [ActType.TYPE_每日累充]: each(days(7)),
  [ActType.TYPE_修行达标]: each(days(7)),
  [ActType.TYPE_材料特惠]: each(days(7)),
  [ActType.TYPE_神器直购礼包]: each(days(7)),
  [ActType.type_神器档位礼包]: each(days(7)),
  [ActType.TYPE_累充好礼]: each(days(14)),
  [ActType.TYPE_日常战令]: each(days(35)),

  [ActType.TYPE_限时抢购]: serverDays(0, 4, 7),
  [ActType.TYPE_关羽限时]: serverDays(0, 3, 7),
  [ActType.TYPE_限时兑换]: serverDays(0, 9, 14),

  [ActType.TYPE_翻牌活动]: serverDays(0, 7, 21),
  [ActType.TYPE_神魔卡池]: serverDays(7, 14, 21),
  [ActType.TYPE_周卡活动]: serverDays(14, 21, 21),

  [ActType.TYPE_征战日志]: serverDays(0, 14, 28),
  [ActType.TYPE_限时礼包]: serverDays(14, 21, 28),
  [ActType.TYPE_问卷调查]: serverDays(21, 28, 28),

  [ActType.TYPE_点金冲榜]: serverDays(0, 1, 4),
  [ActType.TYPE_副本冲榜]: serverDays(1, 2, 4),
  [ActType.TYPE_剿匪冲榜]: serverDays(2, 3, 4),
  [ActType.TYPE_扫荡冲榜]: serverDays(3, 4, 4),
};

const ALWAYS = each(life);

/** An activity that is not in the calendar runs for life, unless its own rule closes it. */
export const scheduleOf = (type: ActType): Schedule => CALENDAR[type] ?? ALWAYS;
