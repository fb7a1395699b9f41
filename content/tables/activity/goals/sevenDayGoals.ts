/** The seven days as their window lists them: the goals of the plan, each day's packs, and the boxes. */
import { SevenDayRowType } from '../../../../protocol/enums/activity';
import { RewardType } from '../../../../protocol/enums/reward';
import { stages } from '../../campaign/campaign';
import { campShard } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { listed } from '../../table';
import { type ActivityTask, Goal, tasks } from '../../tasks';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../../values';
import { sevenDayPlan } from './sevenDayPlan';
import type { MilestoneRow } from './warLog';

export interface SevenDayRow {
  id: number;
  /** The day, and its label. */
  group: number;
  daynum: string;
  /** The tab, from 1, and its name. Of each pair the first holds for those who came in the server's first week. */
  finishclass: number;
  name1: string;
  name2: string;
  description1: string;
  description2: string;
  /** -1 for a pack. */
  taskid1: number;
  taskid2: number;
  type: SevenDayRowType;
  /** Of a pack: its price in diamonds, and the VIP level that it needs. */
  finishref: [price: number, vip: number];
  itemValue: ItemValue[];
  /** What stands for the day. */
  displayValue: ItemValue;
}

const ANY_CAMP = 100;
const PACK_TAB = { finishclass: 4, name1: '福利礼包', name2: '福利礼包' };

/** The best pack of each day, with its price. */
const SHOWCASE: readonly [ItemValue, number][] = [
  [item(Item.summonToken, 5), 100],
  [item(Item.stageJade, 300), 150],
  [shard(campShard(ANY_CAMP, 4), 30), 200],
  [item(Item.treasureCompass, 5), 250],
  [item(Item.artifactIron, 300), 300],
  [item(Item.superSummonToken, 5), 550],
  [shard(campShard(ANY_CAMP, 5), 50), 1200],
];

function describe({ id, target }: ActivityTask): string {
  const { finish, descriptio1, description2 } = tasks.find(id)!;
  const isMoney = finish === Goal.payInAll || finish === Goal.payInADay;
  const shown = finish === Goal.reachStage ? stages.find(target)!.name : isMoney ? target / 100 : target;
  return `${descriptio1}${shown}${description2}`;
}

const pack = (name: string, price: number, vip: number, ...itemValue: ItemValue[]) => ({
  ...PACK_TAB,
  description1: name,
  description2: name,
  taskid1: -1,
  taskid2: -1,
  type: SevenDayRowType.PACK,
  finishref: [price, vip] satisfies SevenDayRow['finishref'],
  itemValue,
});

function rowsOf(day: number, [best, price]: [ItemValue, number]): SevenDayRow[] {
  const goals = sevenDayPlan
    .filter((goal) => goal.day === day)
    .map(({ tab, name, tasks: [first, second] }) => ({
      finishclass: tab,
      name1: name,
      name2: name,
      description1: describe(first),
      description2: describe(second),
      taskid1: first.id,
      taskid2: second.id,
      type: SevenDayRowType.GOAL,
      finishref: [0, 0] satisfies SevenDayRow['finishref'],
      itemValue: first.rewards,
    }));
  const vip = Math.ceil(day / 2);
  const packs = [
    pack('免费福利', 0, 0, gold(5000 * day), diamonds(5)),
    pack('修为礼包', 10 + 10 * day, 0, heroExp(10_000 + 10_000 * day), gold(20_000 * day)),
    pack('今日珍品', price, 0, best),
    pack(`VIP${vip}专享`, 100 * vip, vip, item(Item.superSummonToken, vip), gold(50_000 * vip)),
  ];
  const shared = { group: day, daynum: `第${day}天`, displayValue: best };
  return [...goals, ...packs].map((row, index) => ({ id: day * 100 + index + 1, ...shared, ...row }));
}

export const sevenDayRows = listed(
  'actsevenday',
  SHOWCASE.flatMap((showcase, index) => rowsOf(index + 1, showcase)),
);

const DEEP_BOND_TITLE: ItemValue = { type: RewardType.TYPE_称号, id: 11, count: 1 };

/** The last one can be reached without paying. */
export const sevenDayBoxes = listed('actsevendayreward', [
  { id: 101, condition: 10, itemValue: [diamonds(30), gold(20_000)] },
  { id: 102, condition: 20, itemValue: [item(Item.summonToken, 2), gold(30_000)] },
  { id: 103, condition: 50, itemValue: [item(Item.superSummonToken, 1), diamonds(50)] },
  { id: 104, condition: 70, itemValue: [shard(campShard(ANY_CAMP, 4), 30), diamonds(80)] },
  { id: 105, condition: 100, itemValue: [DEEP_BOND_TITLE, shard(campShard(ANY_CAMP, 5), 50), diamonds(200)] },
] satisfies MilestoneRow[]);
