/*
 * Builds the rows of the task file from short descriptions: a goal, a target, the words around it,
 * rewards and a view to open. Daily tasks, achievements and the artifact chain are described here,
 * while activities and the guild battle bring their own lists. All of them pass through `row`,
 * which gives each its id and type, and end in the one table `tasks`. The daily list also yields
 * the vitality table, and together with the vitality boxes it is what the task view reports as a
 * source of goods.
 */
import { FuncModule } from '../../protocol/enums/funcModule';
import type { Values } from '../../protocol/enums/values';
import { flipTasks } from './activity/cards/flipTasks';
import { boardTasks, ghostSummonTasks } from './activity/cards/ghostTasks';
import { treeTasks } from './activity/cards/treeTasks';
import { practiceTasks } from './activity/goals/practice';
import { rushTasks } from './activity/goals/rushRanks';
import { sevenDayTasks } from './activity/goals/sevenDayPlan';
import { warLogTasks } from './activity/goals/warLog';
import { fundTasks } from './activity/recharge/levelFunds';
import { Item } from './goods/itemIds';
import { battleGoals } from './guild/battleAchievements';
import { goodsIn, source } from './ledger';
import { keyed, listed } from './table';
import { diamonds, gold, heroExp, type ItemValue, item } from './values';

/** What a task counts. */
export const Goal = {
  winStages: 1001,
  claimIdleRewards: 1002,
  sweep: 1003,
  summon: 1004,
  raiseHeroes: 1005,
  fuseEquipment: 1006,
  fightArena: 1007,
  fightTower: 1008,
  fightDungeons: 1009,
  giveFriendship: 1010,
  buyInShop: 1011,
  convertGold: 1012,
  ownHeroes: 1013,
  playerLevel: 1014,
  finishMissions: 1015,
  reachArenaPlace: 1016,
  passFloor: 1017,
  reachStage: 1018,
  summonGodsAndDemons: 1081,
  /** In fen: all payments together, and those of the best day. */
  payInAll: 1019,
  payInADay: 1041,
  /** In guild battles: what the player did, and what the player's guild did. */
  challengeForts: 1051,
  takeStars: 1052,
  winHardChallenges: 1053,
  raiseGain: 1054,
  guildBattles: 1061,
  guildVictories: 1062,
  guildStars: 1063,
  guildRuins: 1064,
} as const;
export type Goal = Values<typeof Goal>;

export interface TaskRow {
  id: number;
  /** 0 for a daily task, 1 for an achievement, 2 for one that unlocks an artifact, 3 of an activity, 4 of the guild battle. */
  type: number;
  finish: Goal;
  /** The target stands first. */
  finishref: number[];
  /** The text around the target. */
  descriptio1: string;
  description2: string;
  itemValue: ItemValue[];
  /** Where the go button leads, "-1" for nowhere; the function that must be open, -1 for none. */
  linktype: string;
  /**
   * Each row built here carries -1 in all three places.
   */
  linkref: [number, number, number];
  linkmodular: number;
}

/** A task as an activity's table asks for it. Its words and the place that it leads to go with its goal. */
export interface ActivityTask {
  /**
   * Becomes the id of the task row unchanged, so it must differ from the ids of all other tasks,
   * not just those of its own activity.
   */
  id: number;
  goal: keyof typeof Goal;
  target: number;
  rewards: ItemValue[];
}

/** A daily task and the vitality that it brings. */
export interface DailyTaskRow {
  /**
   * Counts from 1 and is not the id of the task, which stands in `taskid`.
   */
  id: number;
  taskid: number;
  exp: number;
}

export interface VitalityBoxRow {
  id: number;
  condition: number;
  itemValue: ItemValue[];
}

/**
 * The common description from which `row` makes a `TaskRow`. `before` and `after` become the two
 * halves of the text, `view` becomes `linktype`, and a missing `module` becomes -1.
 */
interface Task {
  goal: Goal;
  target: number;
  before: string;
  after: string;
  rewards: ItemValue[];
  view: string;
  module?: FuncModule;
}

/**
 * The place in this list decides the id: the first task is 1001, the twelfth 1012. A task put in
 * the middle shifts the ids of those behind it, so a new one belongs at the end. Twelve tasks of
 * 10 vitality make 120, and the last box asks for 100, so a player may leave out two.
 */
const DAILY: readonly (Task & { vitality: number })[] = [
  task(Goal.claimIdleRewards, 2, '领取', '次野外收益', 'WarLayer', [gold(20000)], 10),
  task(Goal.winStages, 3, '在野外取得', '次胜利', 'WarLayer', [heroExp(20000)], 10),
  task(Goal.sweep, 1, '扫荡', '次', 'WarLayer', [item(Item.stageJade, 30)], 10),
  task(Goal.summon, 1, '召唤', '次英雄', 'SummonLayer', [item(Item.summonToken, 1)], 10, FuncModule.TYPE_酒肆),
  task(Goal.raiseHeroes, 5, '英雄升级', '次', 'RoleBagLayer', [gold(20000)], 10),
  task(Goal.fuseEquipment, 3, '合成装备', '件', 'GongFangLayer', [gold(30000)], 10, FuncModule.TYPE_工坊),
  task(Goal.fightArena, 3, '在论道会挑战', '次', 'ArenaLayer', [item(Item.arenaTicket, 1)], 10, FuncModule.TYPE_竞技场),
  task(
    Goal.fightTower,
    3,
    '挑战镇妖塔',
    '次',
    'XiuLianTaLayer',
    [item(Item.stageJade, 30)],
    10,
    FuncModule.TYPE_修炼塔,
  ),
  task(Goal.fightDungeons, 2, '完成日常副本', '次', 'DungeonLayer', [heroExp(20000)], 10, FuncModule.TYPE_历练),
  task(Goal.giveFriendship, 3, '赠送友情点', '次', 'FriendLayer', [gold(10000)], 10),
  task(Goal.buyInShop, 1, '在坊市购买', '次', 'ShopLayer', [gold(10000)], 10, FuncModule.TYPE_商铺),
  task(Goal.convertGold, 1, '兑换灵石', '次', 'JinBiLayer', [diamonds(10)], 10),
];

/**
 * Must stay a function declaration: `DAILY` above calls it while the module loads, before a
 * `const` in this place would have its value.
 */
function task(
  goal: Goal,
  target: number,
  before: string,
  after: string,
  view: string,
  rewards: ItemValue[],
  vitality = 0,
  module?: FuncModule,
) {
  return { goal, target, before, after, view, rewards, vitality, module };
}

/** The same goal with rising targets; diamonds and tokens rise with it. */
function ladder(goal: Goal, targets: readonly number[], before: string, after: string, view: string): Task[] {
  // The reward follows the place in the list and not the size of the target: the third target pays
  // 60 diamonds and 3 tokens, whatever its number.
  return targets.map((target, index) =>
    task(goal, target, before, after, view, [diamonds(20 * (index + 1)), item(Item.summonToken, index + 1)]),
  );
}

/**
 * Ids run on from 2001 across all four ladders: stages take 2001 to 2010, player levels 2011 to
 * 2018, and so on. A target added to an earlier ladder moves the ids of the later ones. Arena
 * targets fall, because a smaller place is the better one, yet their rewards rise like the others.
 */
const ACHIEVEMENTS: readonly Task[] = [
  ...ladder(Goal.reachStage, [10, 20, 40, 60, 80, 100, 150, 200, 250, 300], '在野外到达', '', 'WarLayer'),
  ...ladder(Goal.playerLevel, [10, 20, 30, 40, 50, 60, 80, 100], '修士等级达到', '级', 'WarLayer'),
  ...ladder(Goal.ownHeroes, [5, 10, 20, 30, 50, 80, 120], '收集', '位英雄', 'SummonLayer'),
  ...ladder(Goal.reachArenaPlace, [1000, 500, 100, 50, 10], '论道会排名进入前', '名', 'ArenaLayer'),
];

/**
 * These three helpers repeat the goals and words of the achievements, but each gives a single
 * reward chosen by the chain.
 */
const reach = (stage: number, reward: ItemValue) =>
  task(Goal.reachStage, stage, '在野外到达', '', 'WarLayer', [reward]);
const rise = (level: number, reward: ItemValue) =>
  task(Goal.playerLevel, level, '修士等级达到', '级', 'WarLayer', [reward]);
const collect = (heroes: number, reward: ItemValue) =>
  task(Goal.ownHeroes, heroes, '收集', '位英雄', 'SummonLayer', [reward], 0, FuncModule.TYPE_酒肆);

/** The deed of a daily task, counted over the player's whole life. */
const ever = (goal: Goal, target: number, reward: ItemValue): Task => ({
  ...DAILY.find((daily) => daily.goal === goal)!,
  target,
  rewards: [reward],
});

/** Four tasks for each artifact of the chain. They lead through the first days, and their rewards begin its cultivation. */
const CHAIN: readonly (readonly [Task, Task, Task, Task])[] = [
  [
    reach(3, gold(10000)),
    ever(Goal.summon, 1, item(Item.summonToken, 1)),
    ever(Goal.raiseHeroes, 5, heroExp(5000)),
    rise(5, diamonds(20)),
  ],
  [
    reach(10, gold(20000)),
    ever(Goal.claimIdleRewards, 1, heroExp(10000)),
    ever(Goal.raiseHeroes, 30, item(Item.stageJade, 50)),
    rise(10, diamonds(30)),
  ],
  [
    reach(20, gold(30000)),
    ever(Goal.sweep, 1, heroExp(20000)),
    ever(Goal.fuseEquipment, 1, item(Item.artifactIron, 20)),
    collect(8, item(Item.summonToken, 2)),
  ],
  [
    reach(30, gold(50000)),
    ever(Goal.fightTower, 5, item(Item.artifactIron, 40)),
    ever(Goal.raiseHeroes, 120, item(Item.stageJade, 100)),
    rise(20, diamonds(50)),
  ],
  [
    reach(40, item(Item.artifactIron, 80)),
    ever(Goal.fightDungeons, 2, item(Item.forgingFlame, 20)),
    ever(Goal.fuseEquipment, 10, item(Item.talentSpirit, 20)),
    rise(28, item(Item.artifactToken, 1)),
  ],
];

/**
 * Takes the type and the first id, and returns a function that fits `map`, whose index is added to
 * that id. Callers whose tasks have an id of their own pass it as `first` with index 0.
 */
const row =
  (type: number, first: number) =>
  ({ goal, target, before, after, rewards, view, module }: Task, index: number): TaskRow => ({
    id: first + index,
    type,
    finish: goal,
    finishref: [target],
    descriptio1: before,
    description2: after,
    itemValue: rewards,
    linktype: view,
    linkref: [-1, -1, -1],
    linkmodular: module ?? -1,
  });

/**
 * Shared by `tasks` and `dailyTasks`, so that `taskid` keeps pointing at the right row.
 */
const FIRST_DAILY = 1001;

export const DAILY_TASK = 0;
export const ACHIEVEMENT = 1;
/** Such a task is shown with its artifact, and in no list of tasks. */
export const CHAIN_TASK = 2;
/**
 * Each artifact has its own ten ids: the first has 4011 to 4014, the second 4021 to 4024, the
 * fifth 4051 to 4054. More than ten tasks for one artifact would run into the ids of the next.
 */
const chainSteps = CHAIN.map((step, index) => step.map(row(CHAIN_TASK, 4011 + 10 * index)));
/**
 * One inner list for each artifact, in the order of the chain.
 */
export const chainTaskIds = chainSteps.map((step) => step.map(({ id }) => id));

/** The same goes for a task of an activity. */
export const ACTIVITY_TASK = 3;

/** One task of each goal. */
const MODELS: readonly Task[] = [
  ...DAILY,
  ...ACHIEVEMENTS,
  task(Goal.finishMissions, 1, '完成奇遇', '次', 'JiaoFeiLayer', [], 0, FuncModule.TYPE_剿匪),
  task(Goal.passFloor, 1, '通关镇妖塔第', '层', 'XiuLianTaLayer', [], 0, FuncModule.TYPE_修炼塔),
  task(Goal.summonGodsAndDemons, 1, '在神魔降临中召唤', '次', 'Act_SMKCMainLayer', []),
  task(Goal.payInAll, 1, '累计充值', '元', 'ChongZhiLayer', []),
  task(Goal.payInADay, 1, '单日充值满', '元', 'ChongZhiLayer', []),
];

/**
 * Takes words, view and module from the first model with the same goal, then puts the activity's
 * own target and rewards over it. A `passFloor` task with target 30 thus reads 通关镇妖塔第, 30, 层. The
 * `!` checks nothing at run time, so a goal that an activity begins to use needs an entry in
 * `MODELS`.
 */
const activityRow = ({ id, goal, target, rewards }: ActivityTask) =>
  row(ACTIVITY_TASK, id)({ ...MODELS.find((model) => model.goal === Goal[goal])!, target, rewards }, 0);

const GUILD_BATTLE_TASK = 4;
/**
 * These goals bring their own words, so no model is looked up. Only the goal's name is turned into
 * its number, and the go button leads nowhere.
 */
const battleTasks = battleGoals.map(({ id, goal, ...rest }) =>
  row(GUILD_BATTLE_TASK, id)({ ...rest, goal: Goal[goal], view: '-1' }, 0),
);

/**
 * `keyed` throws while the module loads if two rows share an id, so the ranges of all these
 * sources must stay apart.
 */
export const tasks = keyed('task', 'id', [
  ...DAILY.map(row(DAILY_TASK, FIRST_DAILY)),
  ...ACHIEVEMENTS.map(row(ACHIEVEMENT, 2001)),
  ...chainSteps.flat(),
  ...[...ghostSummonTasks, ...boardTasks].map(activityRow),
  ...battleTasks,
  ...flipTasks.map(activityRow),
  ...treeTasks.map(activityRow),
  ...Object.values(fundTasks).flat().map(activityRow),
  ...[Object.values(rushTasks).flat(), practiceTasks, sevenDayTasks, warLogTasks].flat().map(activityRow),
]);

/**
 * Uses the same index as the daily rows above: row 3 points at task 1003.
 */
export const dailyTasks = listed(
  'signtask',
  DAILY.map(({ vitality }, index): DailyTaskRow => ({ id: index + 1, taskid: FIRST_DAILY + index, exp: vitality })),
);

/**
 * `condition` is the vitality to be reached. At 10 for each daily task, the first box takes one
 * task, the second three and the last ten.
 */
export const vitalityBoxes = listed('signtaskreward', [
  { id: 101, condition: 10, itemValue: [gold(20000), heroExp(10000)] },
  { id: 102, condition: 25, itemValue: [item(Item.stageJade, 50), diamonds(10)] },
  { id: 103, condition: 50, itemValue: [item(Item.summonToken, 1), diamonds(20)] },
  { id: 104, condition: 75, itemValue: [item(Item.treasureCompass, 1), diamonds(30)] },
  { id: 105, condition: 100, itemValue: [item(Item.superSummonToken, 1), diamonds(50)] },
] satisfies VitalityBoxRow[]);

/**
 * Covers the daily tasks and the boxes only. Rewards of achievements, the chain, activities and
 * the guild battle are not counted here.
 */
export const taskSource = source('TaskLayer', () => [
  ...DAILY.flatMap(({ rewards }) => rewards),
  ...goodsIn(vitalityBoxes),
]);
