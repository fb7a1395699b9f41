/*
 * Puts the state of the tournament into words and answers questions about it for the views.
 */
import { KowState } from '../../../../protocol/enums/tournament';
import { UIText } from '../../../core/text/UIText';
import { formatUnixtimestamp } from '../../../core/utils/time';

interface Timed {
  state: number;
  nextTime: number;
}

/** What comes next, and when. */
export const stateTime = ({ state, nextTime }: Timed): string =>
  UIText.TEXT_TXDY_BAZHU_INFO3[state] + formatUnixtimestamp(nextTime);

/**
 * Relies on the order of the numbers in `KowState`: the rounds after the best eight, and the end
 * of the season, count as well.
 */
export const isKnockout = (state: number): boolean => state >= KowState.TOP8;

/**
 * The state alone is not enough, as a player with group 0 has no group to play in.
 */
export const playsGroup = ({ state, group }: { state: number; group: number }): boolean =>
  state === KowState.GROUP && group > 0;
