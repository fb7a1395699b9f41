import { getTimeNow } from '../../core/general/clock';
import { SECOND } from '../../core/utils/durations';
import { timers } from '../../engine/time/timers';

function check(this: object, time: number, act: () => void): void {
  if (getTimeNow() < time) return;
  timers.clear(this, check);
  act();
}

/**
 * Calls once when the server's clock has reached a time, or the first of several. A time that a reply left out reads
 * as 0, and never comes. An owner waits only for what it named last.
 */
export function whenDue(owner: object, times: number | readonly number[], act: () => void): void {
  const first = Math.min(...[times].flat().filter((time) => time > 0));
  timers.loop(SECOND, owner, check, [first, act]);
}
