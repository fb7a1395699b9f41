/** The week's practice: deeds alone, since they count from the start of a round. */
import { Item } from '../../goods/itemIds';
import type { ActivityTask } from '../../tasks';
import { diamonds, gold, type ItemValue, item } from '../../values';

/**
 * A row's place matters: it sets the task's id, 42,001 to 42,014, and its gold, so a row put in
 * the middle renumbers all after it. A goal may stand twice with a higher target, as
 * claimIdleRewards does at 5 and 20.
 */
const PRACTICE: readonly [ActivityTask['goal'], number, ItemValue][] = [
  ['claimIdleRewards', 5, diamonds(10)],
  ['summon', 10, item(Item.summonToken, 1)],
  ['fuseEquipment', 10, item(Item.artifactIron, 10)],
  ['fightArena', 6, item(Item.arenaTicket, 2)],
  ['sweep', 4, item(Item.stageJade, 20)],
  ['fightDungeons', 10, diamonds(20)],
  ['convertGold', 10, diamonds(20)],
  ['buyInShop', 3, diamonds(20)],
  ['fightTower', 10, item(Item.stageJade, 30)],
  ['finishMissions', 5, item(Item.banditTicket, 2)],
  ['claimIdleRewards', 20, diamonds(30)],
  ['fightArena', 18, item(Item.treasureCompass, 1)],
  ['sweep', 12, diamonds(50)],
  ['summon', 40, item(Item.superSummonToken, 1)],
];

/**
 * Rows 0 to 9 add 10,000 gold to their prize, the last four 30,000.
 */
export const practiceTasks = PRACTICE.map(
  ([goal, target, prize], index): ActivityTask => ({
    id: 42_001 + index,
    goal,
    target,
    rewards: [prize, gold(index < 10 ? 10_000 : 30_000)],
  }),
);
