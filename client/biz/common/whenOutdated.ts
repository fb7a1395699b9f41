import { RestartGameResponse } from '../../../protocol/messages';
import { getTimeNow } from '../../core/general/clock';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { SECOND } from '../../core/utils/durations';
import { timers } from '../../engine/time/timers';

/** The server's midnight falls on a quarter of an hour, whatever its time zone. */
const QUARTER = 900 * SECOND;
/** By so much the two clocks may differ without harm. */
const SLACK = 2 * SECOND;

const nextQuarter = (time: number) => (Math.floor(time / QUARTER) + 1) * QUARTER + SLACK;

/**
 * Calls the method when what the server told of today's times and tries may no longer hold: the game has stood still,
 * the socket was lost, or a new day may have begun. It ends with the owner's timers and listeners.
 */
export function whenOutdated<Owner extends object>(owner: Owner, method: (this: Owner) => void): void {
  let last = getTimeNow();
  let due = nextQuarter(last);
  timers.loop(SECOND, owner, () => {
    const now = getTimeNow();
    const isOutdated = now - last > SECOND + SLACK || now >= due;
    last = now;
    if (!isOutdated) return;
    due = nextQuarter(now);
    method.call(owner);
  });
  whenReconnected(owner, method);
}

/** Calls the method when a lost socket is back: a request may have counted whose reply never came. */
export function whenReconnected<Owner extends object>(owner: Owner, method: (this: Owner) => void): void {
  // Of a refusal the game's root view tells, once for all who listen.
  ServiceHub.net.listenResponse(RestartGameResponse, { thisObj: owner, func: method, onError() {} });
}
