import { RewardType } from '../../../protocol/enums/reward';
import { Item } from '../goods/itemIds';
import { goodsIn, source } from '../ledger';
import { keyed, listed } from '../table';
import { diamonds, gold, heroExp, type ItemValue, item, money } from '../values';
import { chapterLands } from './chapterLands';
import { idleDrops } from './idle';

/** A stage of the campaign. */
export interface StageRow {
  id: number;
  /** The chapter. */
  state: number;
  name: string;
  nextid: number;
  /** The player level to reach it, that is to fight the stage before it. */
  condition: number;
  /** The pictures of its map are "res/map/" with this name and "a.png" or "b.png". */
  map: string;
  /** What idle time brings each minute: gold, hero experience, player experience and intelligence. */
  coin: number;
  heroexp: number;
  playerexp: number;
  letter: number;
  /** The least and the most damage of the fight that plays while idle. */
  atk: [number, number];
}

export interface ChapterRow {
  id: number;
  statename: string;
  describe: string;
}

/** What a band of stages drops while idle, and who is fought there. */
export interface ProduceRow {
  id: number;
  levelmin: number;
  levelmax: number;
  itemValue: ItemValue[];
  monster: number[];
}

/** How much intelligence a player can hold in a band of stages. */
export interface IntelBandRow {
  id: number;
  levelmin: number;
  levelmax: number;
  resourcecap: number;
  /** What new missions cost when the free ones are spent: a ticket, or else diamonds. */
  costValueFirst: ItemValue;
  costValueSecond: ItemValue;
}

export interface StageRewardRow {
  id: number;
  /** How many stages must be won. */
  condition: number;
  itemValue: ItemValue[];
}

const CHAPTERS: readonly [string, string][] = [
  ['青石镇', '山脚下的小镇，炊烟里藏着妖气。修行，从守住一方灯火开始。'],
  ['落霞谷', '每到黄昏，谷中霞光如血。樵夫说，那是狼群的眼睛。'],
  ['迷雾竹海', '雾不散，竹不语。走得越深，身后的脚步声越近。'],
  ['黑风山', '风起时伸手不见五指，风停时洞府大门已开。'],
  ['碧波泽', '水面如镜，镜中却没有你的倒影。'],
  ['赤焰岭', '岩缝里淌着火，连石头都会喘息。'],
  ['流沙古道', '商队的铃声还在响，商队却已不见百年。'],
  ['寒冰渊', '冰下封着一支大军，他们的刀仍然锋利。'],
  ['云梦仙泽', '仙人醉卧之处，酒气化云，云里有龙。'],
  ['白骨荒原', '白骨铺成的路，通向一座没有门的城。'],
  ['幽冥渡', '摆渡人只收一枚铜钱，和一段回忆。'],
  ['昆仑墟', '神山将倾，守山的兽仍不肯离去。'],
  ['天门关', '推开这道门，便再没有凡人。'],
  ['万雷之野', '雷声是鼓，闪电是旗，这里永远在打仗。'],
  ['归墟海', '天下的水都流向这里，却从没有满过。'],
  ['混沌之巅', '天地未分时的样子，等你来写下第一笔。'],
];
const STAGES_PER_CHAPTER = 20;

export const LAST_STAGE = CHAPTERS.length * STAGES_PER_CHAPTER;
/** Where those stand who have won them all. It is not fought, and belongs to the last chapter. */
export const CLOSING_STAGE = LAST_STAGE + 1;

const stagesOf = (chapter: number) => ({
  levelmin: (chapter - 1) * STAGES_PER_CHAPTER + 1,
  levelmax: chapter < CHAPTERS.length ? chapter * STAGES_PER_CHAPTER : CLOSING_STAGE,
});

export const chapters = keyed(
  'world',
  'id',
  CHAPTERS.map(([statename, describe], index): ChapterRow => ({ id: index + 1, statename, describe })),
);

export const stages = keyed(
  'map',
  'id',
  Array.from({ length: CLOSING_STAGE }, (_, index): StageRow => {
    const id = index + 1;
    const chapter = Math.ceil(Math.min(id, LAST_STAGE) / STAGES_PER_CHAPTER);
    const strength = 60 + id * 18;
    return {
      id,
      state: chapter,
      name: id < CLOSING_STAGE ? `第${id}战` : '天下太平',
      nextid: id < CLOSING_STAGE ? id + 1 : -1,
      // Victories pay experience, so a lucky line-up would run away: from stage 120 on a level opens only two stages.
      condition: Math.floor(Math.max(1, id / 3, id / 2 - 20)),
      map: chapterLands[chapter - 1]!.map,
      coin: 50 + id * 8,
      heroexp: 160 + id * 6,
      playerexp: 4 + Math.round(id * 0.42),
      letter: 10 + Math.floor(id / 20),
      atk: [strength, strength * 2],
    };
  }),
);

export const produce = keyed(
  'worldproduce',
  'id',
  chapters.rows.map(
    ({ id }): ProduceRow => ({
      id,
      ...stagesOf(id),
      itemValue: idleDrops(id),
      monster: chapterLands[id - 1]!.monster,
    }),
  ),
);

export const intelBands = listed(
  'crusadedet',
  [10_000, 13_000, 16_000, 19_000, 22_000, 26_000, 30_000].map(
    (resourcecap, band): IntelBandRow => ({
      id: band + 1,
      levelmin: band * 50 + 1,
      levelmax: Math.min((band + 1) * 50, CLOSING_STAGE),
      resourcecap,
      costValueFirst: item(Item.banditTicket, 1),
      costValueSecond: diamonds(50),
    }),
  ),
);

export const stageRewards = keyed(
  'levelreward',
  'id',
  [3, 6, 10, 15, 20, 30, 40, 50, 60, 80, 100, 120, 140, 160, 180, 200, 220, 240, 260, 280, 300, 320].map(
    (condition, index): StageRewardRow => ({
      id: index + 1,
      condition,
      itemValue: [
        item(index % 2 ? Item.superSummonToken : Item.summonToken, index % 2 ? 2 : 5),
        gold(condition * 2000),
        diamonds(20 + condition),
      ],
    }),
  ),
);

export const idleSource = source('WarLayer', () => [
  ...stages.rows.flatMap(({ coin, heroexp, playerexp, letter }) => [
    gold(coin),
    heroExp(heroexp),
    money(RewardType.TYPE_PLAYER_EXP, playerexp),
    money(RewardType.TYPE_情报, letter),
  ]),
  ...goodsIn(produce),
]);
