/** The tasks of the flip-card event with their boxes, and its turntable. */
import { flipBoxes, flipSlots, flipTasks } from '../../../../content/tables/activity/cards/flipTasks';
import { Item } from '../../../../content/tables/goods/itemIds';
import { item } from '../../../../content/tables/values';
import { ActType, CanGet } from '../../../../protocol/enums/activity';
import { SPINS_OF_A_BATCH } from '../../../../protocol/enums/cardEvents';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  ActFlopCardActiveInfoRequest,
  ActFlopCardBoxDrawRewardRequest,
  ActFlopCardTaskDrawRewardRequest,
  ActFlopCardTurnRequest,
} from '../../../../protocol/messages';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import { activity } from '../../../rules/activity/activity';
import { drawBatch } from '../../../rules/activity/draws';
import { ladder } from '../../../rules/activity/ladder';
import { taskLadder } from '../../../rules/activity/taskLadder';
import { grant, owned, pay, reward } from '../../../rules/goods/goods';

/**
 * Handles the tasks of the flip-card event, the boxes that finished tasks open, and a turntable
 * that is paid for with lamps. The boxes keep no progress of their own: they ask the task ladder
 * how many tasks are finished. The turntable depends on neither, but shares the info answer and
 * the red point with them.
 */
const event = activity(ActType.TYPE_翻牌活动);
const tasks = taskLadder(event, flipTasks);

/** Whether or not their rewards are taken. */
const finished = (player: Player) => flipTasks.filter((task) => tasks.stateOf(player, task) !== CanGet.NOT_YET).length;
const lampsOf = (player: Player) => owned(player, RewardType.TYPE_ITEM, Item.treasureLamp);

const boxes = ladder(event, {
  name: 'boxes',
  rows: flipBoxes,
  // Tasks count once finished, so a condition of 3 is met by two tasks already claimed and one
  // still waiting to be claimed.
  reached: (player, { condition }) => finished(player) >= condition,
  goods: ({ goods }) => goods,
});

event.answer(ActFlopCardActiveInfoRequest, ({ player }) => ({
  finishtasknum: finished(player),
  fatnbs: boxes.list(player),
  fats: tasks.list(player),
  fts: flipSlots.map(({ position, goods }) => ({ position, cur: reward(goods) })),
  itemnum: lampsOf(player),
}));

event.answer(ActFlopCardTaskDrawRewardRequest, ({ player, req }) => ({ curs: tasks.claim(player, req.id) }));
event.answer(ActFlopCardBoxDrawRewardRequest, ({ player, req }) => ({ curs: boxes.claim(player, req.id) }));

event.answer(ActFlopCardTurnRequest, ({ player, req: { type: spins } }) => {
  // The number of spins comes from the client and sets both the price and the number of draws, so
  // anything but one spin or a full batch is refused before payment.
  if (spins !== 1 && spins !== SPINS_OF_A_BATCH) refuse(Result.ParamError);
  pay(player, [item(Item.treasureLamp, spins)]);
  // Goods and positions are both read from these rows in the same order, so the places shown match
  // the prizes granted.
  const won = drawBatch(player.turn.random, flipSlots, spins);
  const prizes = won.map(({ goods }) => goods);
  const display = grant(player, prizes);
  // The lamps are counted after payment and grant, so the number takes in both.
  return { display, itemnum: lampsOf(player), positions: won.map(({ position }) => position) };
});

event.redPoint(
  RedPointId.活动_翻牌_活跃任务,
  (player) => lampsOf(player) > 0 || tasks.hasOpen(player) || boxes.hasOpen(player),
);
