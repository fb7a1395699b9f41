/** The pace of a fight, in milliseconds. */
import { ACTION_TIME } from '../../../../../protocol/enums/fight';

// These go through `ServiceHub.fight.realPlayTime`, and so follow the speed.
/** What one action counts for when a running fight is joined late. */
export const CATCH_UP_ACT_TIME = ACTION_TIME;
export const START_DELAY = 500;
/** From the match-3 places to those of the fight, after a pause of the same length. */
export const POS_SWITCH_TIME = 200;
export const STEP_GAP = 400;
export const MOVE_TIME = 100;
export const BULLET_TIME = 200;

// These are the same at both speeds.
export const WALK_IN_TIME = 500;
export const CELL_PULSE_TIME = 200;

/** Points that a finger travels on the match-3 board before it counts as a move. */
export const DRAG_THRESHOLD = 80;
