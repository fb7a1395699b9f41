import { getTimeNow } from '../../core/general/clock';
import { SECOND } from '../../core/utils/durations';
import { timers } from '../../engine/time/timers';

function check(this: object, time: number, act: () => void): void {
  if (getTimeNow() < time) return;
  timers.clear(this, check);
  act();
}

/** Calls once when the server's clock has reached a time. An owner waits for one time only: the last that it named. */
export const whenDue = (owner: object, time: number, act: () => void): void =>
  timers.loop(SECOND, owner, check, [time, act]);
