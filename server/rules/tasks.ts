import { lineIdOf } from '../../content/tables/heroLines';
import { Goal, type TaskRow } from '../../content/tables/tasks';
import { doneEver, doneToday } from '../game/deeds';
import type { Player } from '../game/player';
import { campaignOf } from './campaign';

const DAILY = 0;

/** How far a player is with goals that can be read off the present state. The others are deeds. */
const standing: Partial<Record<Goal, (player: Player) => number>> = {
  [Goal.reachStage]: (player) => campaignOf(player).mapId,
  [Goal.playerLevel]: (player) => player.profile.level,
  [Goal.ownHeroes]: (player) => new Set(player.roster.heroes.map(({ dataId }) => lineIdOf(dataId))).size,
};

/** The progress towards a task, which ends at its target. */
export function progressOf(player: Player, { type, finish, finishref }: TaskRow) {
  const [target = 0] = finishref;
  const reached = standing[finish]?.(player) ?? (type === DAILY ? doneToday : doneEver)(player, finish);
  return { progress: Math.min(reached, target), finish: reached >= target };
}
