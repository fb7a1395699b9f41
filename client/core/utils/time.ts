/*
 * Supplies the current time, delayed calls, and texts for durations and dates. The clock is a
 * replaceable field of `config`, read at each call, so `now` and `isToday` follow a change at
 * once. Points in time are milliseconds, as Date takes them, while the `time2Str` functions take
 * seconds. Three of these share `split` for their units, and the date texts use the device's time
 * zone.
 */
import type { Method } from '../../engine/base/events';
import { onReset } from '../../engine/base/reset';
import { stage } from '../../engine/nodes/stage';
import { timers } from '../../engine/time/timers';

const deviceClock = () => Date.now();

/** The words of time texts, and the clock: the device's until start-up puts the server's in its place. */
export const config = {
  DAY: '天',
  HOUR: '小时',
  MIN: '分',
  SEC: '秒',
  WEEK: ['周日', '周一', '周二', '周三', '周四', '周五', '周六'] as readonly string[],
  now: deviceClock,
};
onReset(() => {
  // A server clock put in earlier must not outlive a reset.
  config.now = deviceClock;
});

/** Milliseconds; while there is no server clock, those of the engine. */
export function now(): number {
  // A clock that answers 0 counts as not running yet, hence || and not ??.
  return config.now() || stage.now;
}

/** A timer of the engine; it stands still while the game is paused. */
export function once(
  delay: number,
  owner: unknown,
  method: Method,
  args?: readonly unknown[] | null,
  replace?: boolean,
): void {
  // Without an owner the call is booked on the stage.
  timers.once(delay, owner ?? stage, method, args ?? undefined, replace);
}

export function frameOnce(
  frames: number,
  owner: unknown,
  method: Method,
  args?: readonly unknown[] | null,
  replace?: boolean,
): void {
  timers.frameOnce(frames, owner ?? stage, method, args ?? undefined, replace);
}

const two = (value: number) => String(value).padStart(2, '0');

const nothing = '00:00:00';

/** Null when not a whole second is left. */
function split(seconds: number | null | undefined) {
  const whole = Math.floor(seconds ?? 0);
  // Written as a negation so that NaN ends here too, along with zero and negative values.
  if (!(whole > 0)) return null;
  // 90061 seconds give 1 day, 25 % 24 = 1 hour, 1501 % 60 = 1 minute and 1 second.
  return {
    days: Math.floor(whole / 86400),
    hours: Math.floor(whole / 3600) % 24,
    minutes: Math.floor(whole / 60) % 60,
    seconds: whole % 60,
  };
}

/** 62:05 */
export function time2Str(seconds: number): string {
  if (seconds < 0) return '';
  const whole = Math.floor(seconds);
  // Minutes run on past 59, as no hours are split off: 3725 gives 62 and 05.
  return `${two(Math.floor(whole / 60))}:${two(whole % 60)}`;
}

/** 1天01:02:05 */
export function time2Str2(seconds: number | null | undefined): string {
  const t = split(seconds);
  if (!t) return nothing;
  return `${t.days ? t.days + config.DAY : ''}${two(t.hours)}:${two(t.minutes)}:${two(t.seconds)}`;
}

/** The two largest units: 1天1小时 */
export function time2Str2Ex(seconds: number | null | undefined): string {
  const t = split(seconds);
  if (!t) return nothing;
  if (t.days) return `${t.days}${config.DAY}${t.hours}${config.HOUR}`;
  if (t.hours) return `${t.hours}${config.HOUR}${t.minutes}${config.MIN}`;
  return `${t.minutes}${config.MIN}${t.seconds}${config.SEC}`;
}

/** Days and hours, at least one hour: 1天01小时 */
export function time2Str3(seconds: number | null | undefined): string {
  const t = split(seconds);
  if (!t) return nothing;
  // Less than an hour is rounded up to one, without padding; longer times are rounded down.
  if (!t.days && !t.hours) return `1${config.HOUR}`;
  return `${t.days ? t.days + config.DAY : ''}${two(t.hours)}${config.HOUR}`;
}

export function isToday(time: number): boolean {
  return new Date(time).toDateString() === new Date(config.now()).toDateString();
}

/** 2024-05-01 08:00:00 */
export function formatUnixtimestamp(time: number): string {
  const date = new Date(time);
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())} ${getHourTime(time)}`;
}

/** 2024年05月01日 */
export function formatUnixtimestampEx(time: number): string {
  const date = new Date(time);
  return `${date.getFullYear()}年${two(date.getMonth() + 1)}月${two(date.getDate())}日`;
}

export function getWeek(time: number): string {
  // `getDay` counts from Sunday as 0, so WEEK has to begin with 周日.
  return config.WEEK[new Date(time).getDay()]!;
}

/** 08:00:00 */
export function getHourTime(time: number): string {
  const date = new Date(time);
  return `${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}`;
}
