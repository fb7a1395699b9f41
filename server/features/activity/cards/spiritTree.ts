/** Daily tasks bring water for the tree, whose growth opens boxes, and crystals, whose count reaches targets. */
import { treeTasks, water } from '../../../../content/tables/activity/cards/treeTasks';
import { crystalTargets, GROWTH_OF_A_WATERING, treeBoxes } from '../../../../content/tables/activity/cards/weekly';
import { money, summed } from '../../../../content/tables/values';
import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  ActWeeklyCardActiveBoxDrawRewardRequest,
  ActWeeklyCardActiveInfoRequest,
  ActWeeklyCardActiveTaskCurrencyRequest,
  ActWeeklyCardActiveTaskDrawRewardRequest,
  ActWeeklyCardTargetDrawRewardRequest,
  ActWeeklyCardTargetInfoRequest,
} from '../../../../protocol/messages';
import { prepare } from '../../../accounts/prepared';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import { activity } from '../../../rules/activity/activity';
import { ladder } from '../../../rules/activity/ladder';
import { taskLadder } from '../../../rules/activity/taskLadder';
import { owned, pay, reward } from '../../../rules/goods/goods';

/**
 * Runs the spirit tree of the weekly card event. A watering turns one water into growth, growth
 * opens the boxes, and the crystals a player holds open the targets. Growth is stored for the
 * event, while water and crystals are ordinary currencies among the player's goods, so they have
 * to be cleared separately when the event ends.
 */
const { TYPE_营养水: WATER, TYPE_树神水晶: CRYSTAL } = RewardType;

const event = activity(ActType.TYPE_周卡活动);
const treeOf = event.doc('tree', () => ({ growth: 0 }));
/**
 * The last box sets the full height, so treeBoxes must stay sorted by rising condition.
 */
const isGrown = (player: Player) => treeOf(player).growth >= treeBoxes.at(-1)!.condition;

const tasks = taskLadder(event, treeTasks, { isDaily: true, unclaimed: 'granted' });
const boxes = ladder(event, {
  name: 'boxes',
  rows: treeBoxes,
  reached: (player, { condition }) => treeOf(player).growth >= condition,
  goods: ({ itemValue }) => itemValue,
});
const targets = ladder(event, {
  name: 'targets',
  rows: crystalTargets,
  // Targets look at the crystals held now, not at a total ever earned. Spending crystals would
  // therefore close targets not yet claimed; nothing in this module spends them before the end.
  reached: (player, { condition }) => owned(player, CRYSTAL, -1) >= condition,
  goods: ({ itemValue }) => itemValue,
});

// The rewards are matched to the tasks by index, which holds as long as the ladder lists them in
// the order of treeTasks.
event.answer(ActWeeklyCardActiveInfoRequest, ({ player, run }) => ({
  keynum: treeOf(player).growth,
  wcabs: boxes.list(player),
  wcats: tasks.list(player).map((task, index) => ({ ...task, curs: treeTasks[index]!.rewards.map(reward) })),
  end: run.end,
}));
event.answer(ActWeeklyCardActiveTaskDrawRewardRequest, ({ player, req }) => ({ display: tasks.claim(player, req.id) }));
event.answer(ActWeeklyCardActiveBoxDrawRewardRequest, ({ player, req }) => ({ display: boxes.claim(player, req.id) }));

event.answer(ActWeeklyCardActiveTaskCurrencyRequest, ({ player }) => {
  // Checked before payment, so a full-grown tree takes no more water.
  if (isGrown(player)) refuse(Result.ActTreeGrown);
  pay(player, [water(1)]);
  treeOf(player).growth += GROWTH_OF_A_WATERING;
  return {};
});

event.answer(ActWeeklyCardTargetInfoRequest, ({ player }) => ({ wcts: targets.list(player) }));
// The request names no target: everything open is claimed at once. When that yields nothing, the
// refusal tells a player who has taken all the targets from one who has not yet reached the next.
event.answer(ActWeeklyCardTargetDrawRewardRequest, ({ player }) => {
  const display = targets.claimOpen(player);
  return display.length > 0 ? { display } : refuse(targets.isDone(player) ? Result.ActHadGet : Result.ActNOFinish);
});

/**
 * Water left over once the tree is grown must not light the red point, since watering would be
 * refused.
 */
const mayWater = (player: Player) => owned(player, WATER, -1) > 0 && !isGrown(player);

event.redPoint(RedPointId.活动_周卡_目标任务奖励, targets.hasOpen);
event.redPoint(
  RedPointId.活动_周卡_活跃任务,
  (player) => tasks.hasOpen(player) || boxes.hasOpen(player) || mayWater(player),
);

/**
 * Pays away exactly what the player owns of both currencies, so 7 water and 30 crystals both drop
 * to zero.
 */
function clearGoods(player: Player): void {
  const left = [WATER, CRYSTAL].map((type) => money(type, owned(player, type, -1)));
  pay(player, summed(left));
}

// Without this, leftover crystals would count towards the targets of the next round from its first
// day.
event.atEndForEach(clearGoods);

// Their plenty of every currency would leave nothing to collect.
prepare(clearGoods);
