/** The chests, the achievements and the shop of the guild battle. */
import { battlePoints } from '../../../content/tables/guild/battle';
import {
  AchievementGroup,
  type BattleAchievementRow,
  battleAchievements,
} from '../../../content/tables/guild/battleAchievements';
import { guildBattleStock } from '../../../content/tables/shopGoods/guildBattle';
import { tasks } from '../../../content/tables/tasks';
import { Result } from '../../../protocol/enums/result';
import {
  UnionWarAchReceiveRequest,
  UnionWarAchRequest,
  UnionWarBoxGetRequest,
  UnionWarBoxRequest,
  UnionWarShopBuyRequest,
  UnionWarShopRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { answerShop } from '../../rules/city/shop';
import { claim } from '../../rules/goods/claim';
import { battleOf } from '../../rules/guild/battle/course';
import { featsOf, fighterOf } from '../../rules/guild/battle/sides';
import { guildFor } from '../../rules/guild/rights';
import { progressOf } from '../../rules/task/tasks';

/**
 * Undefined while the guild has no battle, which the chest handlers check for themselves.
 */
const sideFor = (player: Player) => battleOf(player.turn, guildFor(player).code)?.own;

// Ids count from 1. The reward and the name are sent for opened chests alone, so the points of a
// closed one stay hidden. Without a battle there is no list at all.
answer(UnionWarBoxRequest, ({ player }) => {
  const side = sideFor(player);
  return {
    box: side?.chests.map(({ points, opener }, index) => ({
      id: index + 1,
      ...(opener && { reward: points, name: fighterOf(side, opener)!.name }),
    })),
  };
});

answer(UnionWarBoxGetRequest, ({ req: { id }, player, grant }) => {
  const side = sideFor(player);
  // Covers three cases with one refusal: no battle, no chests yet, and a member who did not fight
  // in this battle.
  if (!side?.chests.length || !fighterOf(side, player.code)) return refuse(Result.UnionWarBoxForbid);
  // Looks through all chests, not just the one asked for, since a player may open one per battle.
  if (side.chests.some(({ opener }) => opener === player.code)) refuse(Result.UnionWarBoxHasGet);
  // Id 3 opens chests[2]; an id of 0 or one past the end finds nothing and is refused.
  const chest = side.chests[id - 1] ?? refuse(Result.ParamError);
  if (chest.opener) refuse(Result.UnionWarBoxHasReward);
  // The chest itself keeps who opened it. That one mark closes it to the others and bars the
  // player from a second.
  chest.opener = player.code;
  return { rewards: grant([battlePoints(chest.points)]) };
});

/** It stays with the player, so that another guild does not pay the same again. */
const claimedBy = (player: Player) => player.doc('guildBattleAchievements', (): number[] => []);

/** Tells how far the player, or the player's guild, is with an achievement. */
function measureFor(player: Player) {
  const { code } = guildFor(player);
  // What its invented members have done by now counts too.
  battleOf(player.turn, code);
  // Read after the battle has been brought up to now, and once for all rows that the returned
  // function will measure.
  const feats = featsOf(player.turn, code);
  return ({ group, taskid }: BattleAchievementRow) => {
    const task = tasks.find(taskid)!;
    // The player's own achievements are measured like ordinary tasks; the rest go by the feats of
    // the guild.
    if (group === AchievementGroup.own) return progressOf(player, task);
    const [reached, target] = [feats[task.finish] ?? 0, task.finishref[0]!];
    // Progress is capped for display while the finish compares the real count: 12 feats for a
    // target of 10 show 10 and are finished. A feat not yet done counts as 0.
    return { progress: Math.min(reached, target), finish: reached >= target };
  };
}

answer(UnionWarAchRequest, ({ player }) => {
  // Built once for the whole list, so the battle and the feats are not worked out again for each
  // row.
  const measure = measureFor(player);
  return {
    tasks: battleAchievements.rows.map((row) => ({
      code: `${row.taskid}`,
      dataId: row.taskid,
      ...measure(row),
      reward: claimedBy(player).includes(row.taskid),
    })),
  };
});

answer(UnionWarAchReceiveRequest, ({ req: { code }, player, grant }) => {
  // The code is the task id as text, as the list sends it.
  const row = battleAchievements.rows.find(({ taskid }) => `${taskid}` === code) ?? refuse(Result.ParamError);
  const { finish } = measureFor(player)(row);
  // The claim comes before the grant and works on the same list that the achievements view reads
  // for its reward flag. It has one refusal for a reward already taken and one for a task not yet
  // finished.
  claim(claimedBy(player), row.taskid, finish, { taken: Result.TaskRewarded, early: Result.TaskCantReward });
  return { code, rewards: grant(tasks.find(row.taskid)!.itemValue) };
});

answerShop(
  {
    stock: guildBattleStock,
    // Called for its refusal of a player without a guild.
    opens: (player) => guildFor(player),
    // The param of an article is the lowest guild level that may buy it; a guild at exactly that
    // level passes.
    check(player, { param }) {
      if (guildFor(player).level < param) refuse(Result.ParamError);
    },
  },
  UnionWarShopRequest,
  UnionWarShopBuyRequest,
);
