import { Goal, type TaskRow } from '../../content/tables/tasks';
import type { Player } from '../game/player';
import { campaignOf } from './campaign';

/** How far a player is with goals that can be read off the present state. */
const standing: Partial<Record<Goal, (player: Player, now: number) => number>> = {
  [Goal.reachStage]: (player, now) => campaignOf(player, now).mapId,
  [Goal.playerLevel]: (player) => player.profile.level,
  [Goal.ownHeroes]: (player) => new Set(player.roster.heroes.map(({ dataId }) => Math.floor(dataId / 100))).size,
};

/** The progress towards a task, which ends at its target. */
export function progressOf(player: Player, { finish, finishref }: TaskRow, now: number) {
  const [target = 0] = finishref;
  const progress = Math.min(standing[finish]?.(player, now) ?? 0, target);
  return { progress, finish: progress >= target };
}
