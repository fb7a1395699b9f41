import { CampType } from '../../../protocol/enums/hero';
import { RewardType } from '../../../protocol/enums/reward';
import { artifacts } from '../artifact/artifacts';
import { campShard } from '../goods/debris';
import { Item } from '../goods/itemIds';
import { source } from '../ledger';
import { listed } from '../table';
import { artifactShard, diamonds, gold, type ItemValue, item, money, shard } from '../values';

/** An errand that heroes are sent on. */
export interface MissionRow {
  id: number;
  quality: number;
  describe: string;
  rewardValue: ItemValue[];
  /** To accept it, and to end it at once. */
  costValue: ItemValue;
  costValueUp: ItemValue;
  /** Seconds. */
  time: number;
  /** The star that one hero needs, then three camps that must be there; -1 for none. */
  parameter: [star: number, ...camps: number[]];
  /** What each of those places holds: 1 a star, 2 a camp, -1 nothing. */
  type: number[];
  /** How often it is dealt. */
  weight: number;
}

/** By quality. */
const GRADES = [
  {
    hours: 4,
    hurry: 20,
    weight: 28,
    titles: '寻回走失的灵鹤 替樵夫驱狼 护送采药人 夜巡青石镇 追回失窃的香炉 清理古井鼠妖 给山神庙送信 看守灵田',
  },
  {
    hours: 6,
    hurry: 30,
    weight: 28,
    titles: '剿灭拦路山贼 护送商队过岭 探查竹海迷雾 捉拿偷丹小妖 修补渡口法阵 寻访隐居铁匠 平息矿洞异响 搭救落水书生',
  },
  {
    hours: 8,
    hurry: 40,
    weight: 22,
    titles: '夜袭黑风寨 追缉采花蜂妖 镇压碧波水怪 夺回被劫的贡品 破解古墓机关 查访无人荒村 降伏赤焰火猿 押送妖囚入塔',
  },
  {
    hours: 12,
    hurry: 50,
    weight: 13,
    titles: '荡平流沙匪巢 斩除千年树妖 深入寒冰古渊 追查邪修血案 重封白骨城门 智取蜃楼宝珠 迎战独角鬼王 寻回失落的剑谱',
  },
  {
    hours: 15,
    hurry: 60,
    weight: 6,
    titles: '云梦泽擒蛟 幽冥渡夺魂 昆仑墟寻仙草 大破万妖阵 守卫天门一夜 追捕堕仙 探访上古洞府 雷野取天火',
  },
  {
    hours: 18,
    hurry: 80,
    weight: 3,
    titles: '归墟斩龙 重铸镇天柱 封印混沌裂隙 独闯九幽魔宫 补全周天星图 讨伐上古凶兽 夺回蟠桃灵根 问道不周山',
  },
];

const ANY_CAMP = 100;
const COMMON = [CampType.TYPE_REN, CampType.TYPE_YAO, CampType.TYPE_XIAN];
const RARE = [CampType.TYPE_SHEN, CampType.TYPE_MO];
const inTurn = <T>(list: readonly T[], turn: number) => list[turn % list.length]!;

/** One camp for the two lowest qualities, three for the two highest, which may ask for gods and demons. */
function campsOf(quality: number, turn: number): number[] {
  const third = turn % 2 ? inTurn(RARE, (turn - 1) / 2) : inTurn(COMMON, turn + 2);
  return [inTurn(COMMON, turn), quality > 2 ? inTurn(COMMON, turn + 1) : -1, quality > 4 ? third : -1];
}

function rewardsOf(quality: number, turn: number): ItemValue[] {
  const piece = (count: number) => artifactShard(inTurn(artifacts.rows, (quality - 1) * 4 + turn).id, count);
  const prizes = [
    diamonds(5 * quality * (quality + 1)),
    item(Item.platformStone, 10 * quality),
    shard(campShard(ANY_CAMP, quality < 3 ? 4 : 5), quality < 3 ? 3 * quality : 2 * quality - 3),
    piece(quality),
    quality < 4 ? item(Item.stageJade, 20 * quality) : item(Item.artifactToken, quality - 3),
    item(Item.banditTicket, Math.ceil(quality / 2)),
  ];
  return [inTurn(prizes, turn), ...(quality > 3 ? [inTurn(prizes, turn + 3)] : []), gold(5000 * quality)];
}

export const missions = listed(
  'crusadedateduties',
  GRADES.flatMap(({ hours, hurry, weight, titles }, grade) =>
    titles.split(' ').map((describe, turn): MissionRow => {
      const quality = grade + 1;
      const camps = campsOf(quality, turn);
      return {
        id: quality * 100 + turn + 1,
        quality,
        describe,
        rewardValue: rewardsOf(quality, turn),
        costValue: money(RewardType.TYPE_情报, 2200),
        costValueUp: diamonds(hurry),
        time: hours * 3600,
        parameter: [quality + 1, ...camps],
        type: [1, ...camps.map((camp) => (camp < 0 ? -1 : 2))],
        weight,
      };
    }),
  ),
);

export const missionSource = source('JiaoFeiLayer', () => missions.rows.flatMap(({ rewardValue }) => rewardValue));
