import { KowState } from '../../../../protocol/enums/tournament';
import { getTimeNow } from '../../../core/general/clock';
import { UIText } from '../../../core/text/UIText';
import { formatUnixtimestamp } from '../../../core/utils/time';
import { timers } from '../../../engine/time/timers';

const SECOND = 1000;

interface Timed {
  state: number;
  nextTime: number;
}

/** What comes next, and when. */
export const stateTime = ({ state, nextTime }: Timed): string =>
  UIText.TEXT_TXDY_BAZHU_INFO3[state] + formatUnixtimestamp(nextTime);

/** Calls once when the time of a reply has come, so that an open page follows the season. */
export function whenOutdated(page: object, { nextTime }: Timed, ask: () => void): void {
  timers.clearAll(page);
  timers.loop(SECOND, page, () => {
    if (getTimeNow() < nextTime) return;
    timers.clearAll(page);
    ask();
  });
}

export const isKnockout = (state: number): boolean => state >= KowState.TOP8;
