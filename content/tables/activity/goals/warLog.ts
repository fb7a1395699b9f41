/** The campaign log: daily tasks pay tokens, and tokens and payments each reach milestones. */
import { RewardType } from '../../../../protocol/enums/reward';
import { campShard } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { listed } from '../../table';
import type { ActivityTask } from '../../tasks';
import { diamonds, gold, type ItemValue, item, shard } from '../../values';

export interface MilestoneRow {
  id: number;
  /** Tokens, or fen. */
  condition: number;
  itemValue: ItemValue[];
}

/**
 * The five tasks below thus bring 50 tokens a day, one step of tokenMilestones, and the last
 * milestone at 350 takes seven full days.
 */
export const TOKENS_A_TASK = 10;

const DEEDS = [
  ['claimIdleRewards', 3],
  ['sweep', 1],
  ['fightDungeons', 2],
  ['fightArena', 2],
  ['convertGold', 2],
] as const;

/**
 * The rewards stay empty because the pay is the token count above.
 */
export const warLogTasks = DEEDS.map(
  ([goal, target], index): ActivityTask => ({ id: 43_001 + index, goal, target, rewards: [] }),
);

const ANY_CAMP = 100;
const STAR_RIVER_FRAME: ItemValue = { type: RewardType.TYPE_头像框, id: 6, count: 1 };

/**
 * Ids and conditions follow the order of the rows, so a new row belongs at the end.
 */
export const tokenMilestones = listed(
  'actsecretreward',
  [
    [diamonds(20), gold(20_000)],
    [item(Item.summonToken, 1), gold(30_000)],
    [item(Item.arenaTicket, 3), gold(40_000)],
    [diamonds(50), item(Item.stageJade, 40)],
    [item(Item.treasureCompass, 2), gold(60_000)],
    [shard(campShard(ANY_CAMP, 4), 15), gold(80_000)],
    [STAR_RIVER_FRAME, item(Item.superSummonToken, 1), diamonds(100)],
  ].map((itemValue, index) => {
    // Runs from 50 to 350, and also fills the description, which keeps the text and the threshold
    // equal.
    const condition = 50 * (index + 1);
    return { id: 101 + index, description: `积攒${condition}个密令经验`, condition, itemValue };
  }),
);

/**
 * Yuan become fen here. The shard counts are a second list read by the same index and need an
 * entry for each amount. The third step, 500 yuan, has condition 50,000 and gives 30 shards, 6
 * tokens, 600 jade and 600,000 gold.
 */
export const rechargeMilestones = listed(
  'actsecretcharge',
  [100, 200, 500, 1000, 2000, 3000, 5000].map(
    (yuan, index): MilestoneRow => ({
      id: 201 + index,
      condition: yuan * 100,
      itemValue: [
        shard(campShard(ANY_CAMP, 5), [10, 20, 30, 50, 80, 100, 150][index]!),
        item(Item.superSummonToken, 2 * (index + 1)),
        item(Item.stageJade, 200 * (index + 1)),
        gold(200_000 * (index + 1)),
      ],
    }),
  ),
);
