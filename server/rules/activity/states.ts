/** Which activities are open to a player, and from when to when. */
import { activities } from '../../../content/tables/activity/activities';
import type { ActType } from '../../../protocol/enums/activity';
import type { Player } from '../../game/player';
import { DAY, type Period } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { campaignOf } from '../campaign/campaign';
import { scheduleOf } from './calendar';

export const CLOSED = 0;
export const OPEN = 1;

/** The state of an activity that the calendar and the player's level allow. */
export type StateRule = (player: Player, run: Period) => number;

const stateRules = new Map<ActType, StateRule>();

export function setStateRule(type: ActType, rule: StateRule): void {
  if (stateRules.has(type)) throw new Error(`The state of the activity ${type} has two rules`);
  stateRules.set(type, rule);
}

/** States that an operator set, which hold over everything else. */
export const fixedStates = (turn: Turn) => turn.doc('activities', (): Record<string, number> => ({}));

/** Only some schedules ask when the player came, and who reads the profile is woken by each of its changes. */
export const roundOf = (player: Player, type: ActType): Period =>
  player.turn.period(scheduleOf(type).rounds(() => player.profile.createTime));

/** The part of a round in which the calendar lets the activity run, if there is one. */
export function scheduledIn(round: Period, type: ActType): Period | undefined {
  const { lasts, once } = scheduleOf(type);
  if (round.number < 0 || (once && round.number > 0)) return undefined;
  return lasts === undefined ? round : { ...round, end: round.start + lasts * DAY };
}

function runningNow(player: Player, type: ActType): Period | undefined {
  const run = scheduledIn(roundOf(player, type), type);
  return run && !player.turn.reached(run.end) ? run : undefined;
}

/** The present run. What an operator opens out of its time runs to the end of the round. */
export const runOf = (player: Player, type: ActType): Period => runningNow(player, type) ?? roundOf(player, type);

const ROWS = new Map(activities.rows.map((row) => [row.type, row]));

/** Whether the player has the level and the stage that an activity asks for. */
export function isFarEnough(player: Player, type: ActType): boolean {
  const { gradecondition, levelcondition } = ROWS.get(type)!;
  if (gradecondition > 1 && player.profile.level < gradecondition) return false;
  return levelcondition <= 1 || campaignOf(player).mapId >= levelcondition;
}

export function stateOf(player: Player, type: ActType): number {
  const fixed = fixedStates(player.turn)[type];
  if (fixed !== undefined) return fixed;
  const run = runningNow(player, type);
  if (!run || !isFarEnough(player, type)) return CLOSED;
  return stateRules.get(type)?.(player, run) ?? OPEN;
}

/** The states of all activities for a player. */
export const activityStates = (player: Player): Record<string, number> =>
  Object.fromEntries(activities.rows.map(({ type }) => [type, stateOf(player, type)]));
