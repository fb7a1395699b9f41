import { DAILY_TASK, Goal, type TaskRow } from '../../../content/tables/tasks';
import { Deed, doneEver, doneSince, doneToday, mostInADay, onDeed } from '../../game/deeds';
import type { Player } from '../../game/player';
import { daily } from '../../game/time/periods';
import { campaignOf } from '../campaign/campaign';
import { collectionOf } from '../hero/collection';
import { towerOf } from '../trial/towerFloor';

/** Which deeds count: all, those of today, or those from a time on, such as the start of an activity. */
export type Scope = 'life' | 'today' | { since: number };

/** The best place that the player has ever held in the arena, 0 for none. It is the subject of that deed. */
const bestPlaceOf = (player: Player) => player.doc('bestArenaPlace', () => ({ place: 0 }));

onDeed(Deed.reachArenaPlace, (player, _count, place) => {
  const best = bestPlaceOf(player);
  if (place > 0 && (best.place === 0 || place < best.place)) best.place = place;
});

/** How far a player is with goals that are read off the present state, whatever the scope. The others are deeds. */
const standing: Partial<Record<Goal, (player: Player) => number>> = {
  [Goal.reachStage]: (player) => campaignOf(player).mapId,
  [Goal.passFloor]: (player) => towerOf(player).floor,
  [Goal.playerLevel]: (player) => player.profile.level,
  [Goal.ownHeroes]: (player) => Object.keys(collectionOf(player)).length,
};

function startOf({ turn }: Player, scope: Scope): number {
  if (scope === 'life') return 0;
  return scope === 'today' ? turn.period(daily).start : scope.since;
}

function done(player: Player, goal: Goal, scope: Scope): number {
  if (goal === Goal.payInADay) return mostInADay(player, Deed.pay, startOf(player, scope));
  const deed = goal === Goal.payInAll ? Deed.pay : goal;
  if (scope === 'life') return doneEver(player, deed);
  return scope === 'today' ? doneToday(player, deed) : doneSince(player, deed, scope.since);
}

/** The progress towards a task, which ends at its target. A daily task counts today's deeds unless told otherwise. */
export function progressOf(
  player: Player,
  { type, finish: goal, finishref: [target = 0] }: TaskRow,
  scope: Scope = type === DAILY_TASK ? 'today' : 'life',
) {
  if (goal === Goal.reachArenaPlace) {
    const { place } = bestPlaceOf(player);
    return { progress: place, finish: place > 0 && place <= target };
  }
  const reached = standing[goal]?.(player) ?? done(player, goal, scope);
  return { progress: Math.min(reached, target), finish: reached >= target };
}
