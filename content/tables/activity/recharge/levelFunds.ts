/** The three funds that pay along the player's way: a free reward on each rung, and a better one for buyers. */
import { ActType } from '../../../../protocol/enums/activity';
import { campShard } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { listed } from '../../table';
import type { ActivityTask } from '../../tasks';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../../values';

export interface FundRungRow {
  id: number;
  /** The activity. */
  group: ActType;
  taskid: number;
  chargeid: number;
  /** For everybody, and for buyers. */
  itemValueFirst: ItemValue[];
  itemValueSecond: ItemValue[];
}

export interface LevelFund {
  type: ActType;
  goodsid: number;
  /** What the purchase brings at once. */
  itemValue: ItemValue[];
  rungs: FundRungRow[];
}

const ANY_CAMP = 100;

/**
 * Both ends are included: from 10 to 100 by 10 makes ten tasks. The span must be a multiple of the
 * step, or the last target falls short of the end. Rewards stay empty because the fund's rungs
 * carry them.
 */
const series = (first: number, goal: ActivityTask['goal'], from: number, to: number, by: number): ActivityTask[] =>
  Array.from({ length: (to - from) / by + 1 }, (_, index) => ({
    id: first + index,
    goal,
    target: from + by * index,
    rewards: [],
  }));

/**
 * The campaign starts at 20 and so has nine tasks, the other two have ten. Each series has its own
 * block of ids, and a rung refers to its task by that id.
 */
export const fundTasks = {
  tower: series(61001, 'passFloor', 10, 100, 10),
  campaign: series(62001, 'reachStage', 20, 100, 10),
  sweeps: series(63001, 'sweep', 5, 50, 5),
};

interface Terms {
  goodsid: number;
  /**
   * Rungs count up from here, one for each goal. The funds share one table, so their ranges must
   * not meet: 101 to 110, 201 to 209 and 301 to 310.
   */
  firstRung: number;
  goals: readonly ActivityTask[];
  /** By the step, from 1. */
  free(step: number): ItemValue;
  paid(step: number): ItemValue;
}

/**
 * Builds a fund with one rung for each goal. The purchase itself brings the paid reward of step 5
 * on top of its fixed goods, so a change to paid alters both.
 */
const fund = (type: ActType, { goodsid, firstRung, goals, free, paid }: Terms): LevelFund => ({
  type,
  goodsid,
  itemValue: [diamonds(980), item(Item.superSummonToken, 5), paid(5)],
  rungs: goals.map(({ id: taskid }, index) => {
    const step = index + 1;
    // Only the last rung gives hero shards; the others give two super summon tokens. It goes by
    // the number of goals, so it is step 9 in the campaign fund and step 10 in the others.
    const rarity = step === goals.length ? shard(campShard(ANY_CAMP, 5), 50) : item(Item.superSummonToken, 2);
    return {
      id: firstRung + index,
      group: type,
      taskid,
      chargeid: goodsid,
      itemValueFirst: [free(step)],
      itemValueSecond: [diamonds(100 + 40 * step), paid(step), rarity],
    };
  }),
});

export const levelFunds = [
  fund(ActType.TYPE_修炼塔基金, {
    goodsid: 91015,
    firstRung: 101,
    goals: fundTasks.tower,
    free: (step) => item(Item.stageJade, 20 + 10 * step),
    // Step 10 pays 2000 jade to buyers, against 120 for everybody.
    paid: (step) => item(Item.stageJade, 200 * step),
  }),
  fund(ActType.TYPE_征战基金, {
    goodsid: 91016,
    firstRung: 201,
    goals: fundTasks.campaign,
    free: (step) => heroExp(5000 * step),
    paid: (step) => heroExp(80_000 * step),
  }),
  fund(ActType.TYPE_扫荡基金, {
    goodsid: 91017,
    firstRung: 301,
    goals: fundTasks.sweeps,
    free: (step) => gold(10_000 * step),
    paid: (step) => gold(100_000 * step),
  }),
];

/**
 * All three funds go into one table, where group tells whose rung it is.
 */
export const fundRungs = listed(
  'actfundreward',
  levelFunds.flatMap(({ rungs }) => rungs),
);
