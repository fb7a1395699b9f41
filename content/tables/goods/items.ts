/*
 * Builds the item table together with the three tables that say what opening an item yields:
 * packs, random drops and choices. Helpers for packs and chests produce the item row and its
 * content as a pair under one id, and the exports at the end send each half to its own table.
 * Choice items work differently, as they name a group that several choice rows share. Everything
 * is computed once when the module loads, so the helpers and lists must stand above the exports
 * that use them.
 */
import { ItemKind } from '../../../protocol/enums/item';
import { siegeTreasures } from '../contest/siege';
import { strategyBooks } from '../hero/strategies';
import { keyed, listed } from '../table';
import { diamonds, type GoodsRow, gold, heroExp, type ItemValue, item, shard, traitOf } from '../values';
import { Item } from './itemIds';

export interface ItemRow extends GoodsRow {
  /** What using it does (`ItemKind`; 3 lets the player choose from a pack), 0 for plain materials. */
  type: number;
  /** 1 when it can be used from the bag, and the player level for it. */
  available: number;
  lvLimit: number;
  /** The pack, random drop, choice or function behind it, -1 for none; `uinumber` are the arguments of the view. */
  packageid: number;
  /**
   * For chests this is the item's own id, under which `randomdrop` holds the content.
   */
  randomid: number;
  /**
   * Refers to `optionalgroup` of the choice rows, not to their `id`.
   */
  optionalgid: number;
  functionid: number;
  uinumber: number[];
  /** The animation over the cell of a precious item, "-1" for none. */
  trait: string;
  /** 1 when the bag marks it with a red dot as usable, and 1 when the bag lists it at all. */
  showRed: number;
  display: number;
}

/** A list of rewards under a number: what a pack holds, or what a random drop may give. */
export interface RewardListRow {
  /**
   * What an item's `packageid` or `randomid` must match for its content to be found.
   */
  id: number;
  name: string;
  itemValue: ItemValue[];
}

/**
 * One thing that can be picked. Rows with the same `optionalgroup` are offered by the same item,
 * and those with the same `branchgroup` share a page and should repeat its label.
 */
export interface ChoiceRow {
  id: number;
  /** The choice an item opens, its page and the page's label. */
  optionalgroup: number;
  branchgroup: number;
  pagename: string;
  itemname: string;
  itemValue: ItemValue;
}

/**
 * The defaults of a material that can't be used from the bag. The type leaves out what `row` fills
 * in itself, so a new required field in `ItemRow` fails to compile until it gets a default here.
 */
const PLAIN: Omit<ItemRow, keyof GoodsRow | 'trait'> = {
  type: 0,
  available: 0,
  lvLimit: 0,
  packageid: -1,
  randomid: -1,
  optionalgid: -1,
  functionid: -1,
  uinumber: [-1],
  showRed: 0,
  display: 1,
};

/**
 * The order of the spreads matters: `more` comes last so that it overrides the defaults and even
 * the derived picture. For 2301 the picture becomes 'item/2301.png', `functionid` changes from -1
 * to 10006, and `display` stays 1.
 */
const row = (
  id: number,
  name: string,
  quality: number,
  typedes: string,
  describe: string,
  effect: string,
  more: Partial<ItemRow> = {},
): ItemRow => ({
  id,
  name,
  icon: `item/${id}.png`,
  quality,
  describe,
  typedes,
  effect,
  trait: traitOf(quality),
  ...PLAIN,
  ...more,
});

const materials = [
  row(Item.stageJade, '天星玉', 3, '培养材料', '星辰坠地所化的美玉，内蕴破境之力。', '英雄进阶'),
  row(Item.starStone, '星魂石', 4, '培养材料', '名将陨落时留下的星辉，静候下一位主人。', '英雄升星'),
  row(Item.artifactIron, '神铸精铁', 3, '神器材料', '千锤百炼的精铁，只有神器配得上它。', '强化神器'),
  row(Item.forgingFlame, '三昧火种', 4, '神器材料', '八卦炉里带出的一点真火，凡水浇它不灭。', '神锻神器'),
  row(Item.talentSpirit, '器灵精魄', 4, '神器材料', '古器千年孕出的一缕灵识，正在寻找新的居所。', '神器注灵'),
  row(Item.sealMarrow, '昆山玉髓', 3, '宝物材料', '昆仑深处的玉中之髓，以它温养，宝印日见光华。', '升级宝物'),
  row(Item.sealCinnabar, '九转朱砂', 4, '宝物材料', '炼过九次的朱砂，落印之处，万灵听令。', '宝物进阶'),
  row(Item.summonToken, '普通召唤令', 3, '召唤道具', '持此令可在召唤阵唤来一位英雄。', '普通召唤一次'),
  row(Item.superSummonToken, '高级召唤令', 5, '召唤道具', '金光流转的令牌，名将往往应召而来。', '高级召唤一次'),
  row(Item.soulCrystal, '魂玉精华', 4, '魂玉材料', '魂玉碎裂后凝成的精华，能助人参透功法。', '精炼魂玉、升级功法'),
  row(Item.soulCharm, '炼魂符', 4, '魂玉材料', '画满朱砂符文的黄纸，能稳住魂玉中的灵识。', '精炼魂玉'),
  row(Item.dew, '仙晨露', 3, '魂玉材料', '黎明第一缕光里收集的露水。', '重铸魂玉、在坊市兑换功法'),
  row(Item.arenaTicket, '论道令', 3, '挑战道具', '论道会的入场令牌。', '在论道会挑战一次'),
  row(Item.conversionStone, '轮回石', 4, '转换道具', '握住它，能听见前世的回响。', '在摘星楼转换英雄、兑换珍品'),
  row(Item.campToken, '招贤令', 4, '召唤道具', '指定一族，点名而来。', '在摘星楼召唤指定阵营的英雄'),
  row(Item.banditTicket, '悬赏令牌', 3, '刷新道具', '衙门发下的令牌，可以换一批悬赏。', '刷新奇遇任务'),
  row(Item.treasureCompass, '寻宝罗盘', 3, '寻宝道具', '指针总是指向埋宝的地方。', '普通寻宝一次'),
  row(Item.goldenCompass, '鎏金罗盘', 5, '寻宝道具', '更准，也更挑剔：它只认珍宝。', '高级寻宝一次'),
  row(Item.dragonCharm, '龙纹秘符', 4, '回退道具', '刻着盘龙的秘符，可令英雄回到从前。', '英雄七星回退'),
  row(Item.fateStone, '玉魂', 5, '置换道具', '古玉中孕出的精魂，能改写英雄的命格。', '英雄置换与高级回退'),
  row(Item.flipToken, '翻牌令', 4, '活动道具', '翻开一张牌，看看今天的运气。', '翻牌一次'),
  row(Item.destinyCharm, '天命符', 5, '活动道具', '写下心仪英雄的名字，静待天命。', '在翻牌活动的自选英雄中召唤一次'),
  row(Item.prayerCharm, '祈仙符', 5, '活动道具', '系在神树枝头，仙人便会循香而来。', '在周卡活动的自选英雄中召唤一次'),
  row(Item.treasureLamp, '宝灯', 4, '活动道具', '灯芯燃尽之处，便是宝物所在。', '幸运夺宝一次'),
  row(Item.adventToken, '降临令', 5, '活动道具', '神与魔都会回应的令牌。', '神魔降临召唤一次'),
  row(Item.vaultKey, '宝库钥匙', 4, '探险道具', '守卫贴身藏着的铜钥匙，齿上还沾着金粉。', '在宝库探险中打开宝箱'),
  row(Item.summonWeekCard, '召唤周卡', 4, '周卡', '购买后七天，每天有飞书送来召唤道具。', '连续七天获得奖励'),
  row(Item.generalWeekCard, '点将周卡', 5, '周卡', '购买后七天，每天有飞书助你点将。', '连续七天获得奖励'),
  row(Item.materialWeekCard, '珍材周卡', 5, '周卡', '购买后七天，每天有飞书送来稀有材料。', '连续七天获得奖励'),
  row(Item.platformStone, '仙台原石', 4, '仙台材料', '仙台崩落的原石，仍留着悟道之意。', '解锁与升级仙台'),
  row(Item.artifactToken, '神器令', 5, '召唤道具', '神器有灵，见令而至。', '在神器宝库寻宝一次'),
];

/** A book can be read by a hero, so it is a material and not used from the bag. */
const books = strategyBooks.map(({ id, name, describe }) =>
  row(id, `功法·${name}`, 4, '功法', describe, '英雄领悟功法'),
);

/**
 * The id is used three times, as item, as `packageid` and as the id of the content, which ties the
 * two tables together. Pack 2003 is item 2003 with `packageid` 2003 and can be opened from player
 * level 40. A `lvLimit` of 0 sets no level.
 */
const pack = (id: number, name: string, quality: number, lvLimit: number, itemValue: ItemValue[]) => ({
  row: row(id, name, quality, '礼包', '打开后获得其中全部物品。', '使用后获得其中物品', {
    type: ItemKind.PACKAGE,
    available: 1,
    lvLimit,
    packageid: id,
    showRed: 1,
  }),
  content: { id, name, itemValue },
});

const packs = [
  pack(2001, '新手礼包', 3, 0, [item(Item.summonToken, 5), gold(50000), heroExp(20000)]),
  pack(2002, '成长礼包', 4, 20, [item(Item.superSummonToken, 2), item(Item.stageJade, 200), gold(200000)]),
  pack(2003, '进阶礼包', 5, 40, [item(Item.superSummonToken, 5), item(Item.stageJade, 1000), diamonds(200)]),
  pack(2004, '灵石袋', 2, 0, [gold(20000)]),
  pack(2005, '修为丹', 2, 0, [heroExp(10000)]),
];

/**
 * Like `pack`, but the link is `randomid`, and the level stays at the default 0. The listed goods
 * are alternatives of which one is given, whereas a pack gives all of its goods.
 */
const chest = (id: number, name: string, quality: number, itemValue: ItemValue[]) => ({
  row: row(id, name, quality, '宝箱', '打开后随机获得其中一种物品。', '使用后随机获得一种物品', {
    type: ItemKind.RANDOM_DROP,
    available: 1,
    randomid: id,
    showRed: 1,
  }),
  content: { id, name, itemValue },
});

const chests = [
  chest(2101, '木匣', 2, [gold(10000), heroExp(5000), item(Item.summonToken, 1), item(Item.stageJade, 20)]),
  chest(2102, '玉匣', 4, [gold(100000), item(Item.superSummonToken, 1), item(Item.stageJade, 200), diamonds(50)]),
  chest(Item.gloryCasket, '荣耀宝匣', 4, [gold(50000), heroExp(30000), item(Item.superSummonToken, 1), diamonds(30)]),
];

/**
 * `optionalgid` is a group number from `CHOICES`: item 2201 offers group 1 with its two pages, and
 * 2202 offers group 2 with a single page.
 */
const choices = [
  row(2201, '五星碎片自选匣', 5, '自选礼包', '从中选择一种物品带走。', '自选一种物品', {
    type: ItemKind.CHOICE,
    available: 1,
    optionalgid: 1,
    showRed: 1,
  }),
  row(2202, '培养自选匣', 4, '自选礼包', '从中选择一种物品带走。', '自选一种物品', {
    type: ItemKind.CHOICE,
    available: 1,
    optionalgid: 2,
    showRed: 1,
  }),
];

/** Group, page and its label, then what can be chosen. */
const CHOICES: readonly [group: number, page: number, label: string, name: string, value: ItemValue][] = [
  [1, 1, '人族', '关羽碎片', shard(2140105, 10)],
  [1, 1, '人族', '赵云碎片', shard(2140305, 10)],
  [1, 2, '妖族', '九尾狐碎片', shard(2240105, 10)],
  [1, 2, '妖族', '牛魔王碎片', shard(2240205, 10)],
  [2, 1, '材料', '天星玉', item(Item.stageJade, 500)],
  [2, 1, '材料', '神铸精铁', item(Item.artifactIron, 100)],
  [2, 1, '材料', '仙晨露', item(Item.dew, 200)],
];

/**
 * A link item has no content in any table here; `functionid` alone says where it leads. It keeps
 * `showRed` at 0, so the bag puts no red dot on it.
 */
const links = [
  row(2301, '天机秘卷', 4, '引路道具', '秘卷上只有一行字：速来天机阁。', '前往天机阁', {
    type: ItemKind.LINK,
    available: 1,
    functionid: 10006,
  }),
];

/**
 * All groups share one key, so an id must be unique across them, including the ids that the books
 * bring from `strategyBooks`.
 */
export const items = keyed('item', 'id', [
  ...materials,
  ...books,
  ...packs.map((one) => one.row),
  ...chests.map((one) => one.row),
  ...choices,
  ...links,
]);

/**
 * Only the rows from `packs` belong to an item of this file. The others are reward lists without a
 * bag item, yet they share the same numbers, so a new pack must avoid their ids as well.
 */
export const packages = listed('packagedata', [
  { id: 2, name: '膜拜获得', itemValue: [gold(3000)] },
  { id: 30, name: '收藏奖励', itemValue: [diamonds(100), gold(50000)] },
  { id: 40, name: '分享奖励', itemValue: [diamonds(50)] },
  ...siegeTreasures,
  { id: 90000, name: '公众号礼包', itemValue: [diamonds(100), item(Item.summonToken, 2), gold(50000)] },
  ...packs.map((one) => one.content),
] satisfies RewardListRow[]);

export const randomDrops = listed('randomdrop', chests.map((one) => one.content) satisfies RewardListRow[]);

/**
 * The id is the position counted from 1, so inserting or moving an entry of `CHOICES` renumbers
 * those after it, and additions belong at the end. Group 1 now has ids 1 to 4 and group 2 has 5 to
 * 7. `itemname` is written by hand beside the value and must be changed along with it.
 */
export const optionalChoices = listed(
  'optionaldate',
  CHOICES.map(
    ([optionalgroup, branchgroup, pagename, itemname, value], index): ChoiceRow => ({
      id: index + 1,
      optionalgroup,
      branchgroup,
      pagename,
      itemname,
      itemValue: value,
    }),
  ),
);
