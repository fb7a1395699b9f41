import { getTimeNow } from '../../core/general/clock';
import { timers } from '../../engine/time/timers';

const SECOND = 1000;

function check(this: object, time: number, act: () => void): void {
  if (getTimeNow() < time) return;
  timers.clear(this, check);
  act();
}

/** Calls once when the server's clock has reached a time. An owner waits for one time only: the last that it named. */
export const whenDue = (owner: object, time: number, act: () => void): void =>
  timers.loop(SECOND, owner, check, [time, act]);
