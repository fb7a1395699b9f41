/** Three rounds in a life. In each the player looks at up to three ten-pulls, and keeps one. */
import { tenPull } from '../../../content/tables/activity/tenPull';
import { ActType } from '../../../protocol/enums/activity';
import { TenPullState } from '../../../protocol/enums/firstGifts';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  ActTenGachaDisplayRequest,
  ActTenGachaDrawRewardRequest,
  ActTenGachaInfoRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import type { Random } from '../../game/random';
import { refuse } from '../../game/refusal';
import { activity } from '../../rules/activity/activity';
import { deal, drawBatch } from '../../rules/activity/draws';
import { progressOf } from '../../rules/task/tasks';

/**
 * display tells that the player has revealed the group. kept is set only in the last round, where
 * it marks the end of the whole activity.
 */
interface Group {
  heroids: number[];
  display: boolean;
  kept?: boolean;
}

const act = activity(ActType.TYPE_十连预抽);
/** The groups are rolled when they are first asked for; those of the last round stay. */
const pullsOf = act.doc('pulls', (): { round: number; groups: Group[] } => ({ round: 1, groups: [] }));

/**
 * Rounds start at 1. The round never grows past the number of tasks, because keeping a group in
 * the last one sets kept instead, so there is a task for each round.
 */
const taskOf = (player: Player) => tenPull.tasks[pullsOf(player).round - 1]!;
const isUnlocked = (player: Player) => progressOf(player, taskOf(player), 'life').finish;
const isOver = (player: Player) => pullsOf(player).groups.some(({ kept }) => kept);

/**
 * Each group gets one leader and is filled up with followers to the number of heroes in the table.
 * Shuffling keeps the leader from always standing first.
 */
const roll = (random: Random): Group[] =>
  deal(random, tenPull.leaders, tenPull.groups).map((leader) => {
    const heroes = random.shuffled([leader, ...drawBatch(random, tenPull.followers, tenPull.heroes - 1)]);
    return { heroids: heroes.map(({ id }) => id), display: false };
  });

function groupsOf(player: Player): Group[] {
  const pulls = pullsOf(player);
  // The roll is stored, so that the heroes a player was shown are the ones granted later. Emptying
  // the list is therefore all it takes to start a new round.
  if (pulls.groups.length === 0) pulls.groups = roll(player.turn.random);
  return pulls.groups;
}

function stateOf(player: Player, { display, kept }: Group): number {
  // Must come first: once a group is kept the activity is over, and the next line would give NONE
  // for the kept group too.
  if (kept) return TenPullState.KEPT;
  if (isOver(player) || !isUnlocked(player)) return TenPullState.NONE;
  return display ? TenPullState.MAY_KEEP : TenPullState.MAY_REVEAL;
}

function unlockedGroup(player: Player, type: number): Group {
  // Also an operator's order opens no fourth round.
  if (isOver(player)) refuse(Result.ActHadGet);
  if (!isUnlocked(player)) refuse(Result.ActNOFinish);
  // The type counts from 1, as the info reply numbers the groups. One outside the list is a bad
  // parameter.
  return groupsOf(player)[type - 1] ?? refuse(Result.ParamError);
}

act.openWhile((player) => !isOver(player));
act.redPoint(RedPointId.活动_十连预抽奖励, (player) => !isOver(player) && isUnlocked(player));

answer(ActTenGachaInfoRequest, ({ player }) => {
  // The window asks once more after the claim that ends it.
  if (!isOver(player)) act.check(player);
  const task = taskOf(player);
  return {
    group: pullsOf(player).round,
    taskid: task.id,
    progress: progressOf(player, task, 'life').progress,
    tgs: groupsOf(player).map((group, index) => ({ ...group, type: index + 1, canget: stateOf(player, group) })),
  };
});

act.answer(ActTenGachaDisplayRequest, ({ req: { type }, player }) => {
  const group = unlockedGroup(player, type);
  // Each group is revealed once, but revealing one does not bar the others, so the player can
  // compare them before keeping one.
  if (group.display) refuse(Result.ActHadSelect);
  group.display = true;
  return {};
});

act.answer(ActTenGachaDrawRewardRequest, ({ req: { type }, player, grant }) => {
  const group = unlockedGroup(player, type);
  // Only a revealed group can be kept.
  if (!group.display) refuse(Result.ActCannotGet);
  const pulls = pullsOf(player);
  // With three tasks, keeping a group in round 1 or 2 moves on to the next round with no groups,
  // and in round 3 it marks the group and ends the activity. The heroes granted below come from
  // the group fetched before this reset.
  if (pulls.round === tenPull.tasks.length) group.kept = true;
  else Object.assign(pulls, { round: pulls.round + 1, groups: [] });
  return { display: grant(group.heroids.map((id) => ({ type: RewardType.TYPE_HERO, id, count: 1 }))) };
});
