/** The five tiers of the Central Plains, and what they pay. */
import { RewardType } from '../../../protocol/enums/reward';
import { Item } from '../goods/itemIds';
import { goodsIn, source } from '../ledger';
import { type RankBandRow, rankBands } from '../social/rankBands';
import { keyed, listed } from '../table';
import { diamonds, gold, type ItemValue, item, money } from '../values';

export interface TierRow {
  id: number;
  /** The tier, from 1. */
  rank: number;
  name: string;
  icon: string;
  /** Of a challenge in it, and of the match for promotion into it. */
  costValue: ItemValue;
  winRewardValue: ItemValue;
  loseRewardValue: ItemValue;
  /** The teams that bar the way up, and the player level that they are a match for. */
  robotid: number[];
  robotLevel: number;
  /** The id of the next tier, or -1. */
  promotion: number;
  /** The wins that open the match for promotion. */
  condition: number;
  /** Teams on each side. */
  pvptype: number;
  /** For the promotion out of it. */
  promotionRewardValue: ItemValue;
}

const TIER_NAMES = ['白银', '黄金', '铂金', '钻石', '王者'];
const TEAMS = [1, 1, 2, 2, 3];
const GUARD_LEVELS = [40, 55, 75, 100];

export const plainsTiers = keyed(
  'plainsarena',
  'id',
  TIER_NAMES.map((name, index): TierRow => {
    const rank = index + 1;
    return {
      id: 100 + rank,
      rank,
      name,
      icon: `res/ui/zylt_dw${rank}.png`,
      costValue: item(Item.arenaTicket, 1),
      winRewardValue: gold(10_000 * rank),
      loseRewardValue: gold(500 * rank),
      robotid: Array.from({ length: TEAMS[rank] ?? 0 }, (_, team) => 100 * rank + team + 1),
      robotLevel: GUARD_LEVELS[index] ?? -1,
      promotion: rank < TIER_NAMES.length ? 101 + rank : -1,
      condition: 10,
      pvptype: TEAMS[index]!,
      promotionRewardValue: diamonds(50 * rank),
    };
  }),
);

/** The rows of all tiers, numbered within each from 1: 101, 102, …, 201. */
const byTier = <Row>(rowsOf: (rank: number) => readonly Row[]) =>
  plainsTiers.rows.flatMap(({ rank }) =>
    rowsOf(rank).map((row, index) => ({ ...row, id: 100 * rank + index + 1, rank })),
  );

export const plainsChests = listed(
  'plainsarenasignreward',
  byTier(() => [
    { condition: 3, itemValue: [item(Item.banditTicket, 5)] },
    { condition: 6, itemValue: [item(Item.superSummonToken, 1)] },
    { condition: 10, itemValue: [item(Item.superSummonToken, 1)] },
  ]),
);

export interface TierRewardRow {
  id: number;
  description: string;
  /** The tier to reach. */
  condition: number;
  itemValue: ItemValue[];
}

/** Each is paid once in a player's life. */
export const plainsTierRewards = listed(
  'plainsarenareward',
  [
    item(Item.superSummonToken, 1),
    item(Item.superSummonToken, 2),
    item(Item.goldenCompass, 1),
    item(Item.superSummonToken, 5),
  ].map(
    (prize, index): TierRewardRow => ({
      id: index + 1,
      description: `达到${TIER_NAMES[index + 1]}段位`,
      condition: index + 2,
      itemValue: [prize, item(Item.dew, 200)],
    }),
  ),
);

/** The head frame of a tier's first three. */
const tierFrame = (rank: number) => 105 + rank;

const bandsOf = (rank: number): RankBandRow[] =>
  rankBands([1, 2, 3, 5, 10, 20, 50, 100, 200], (index) => {
    const gems = (300 - 30 * index) * rank;
    const points = rank === 1 && index === 0 ? 5000 : 15 * gems;
    const frames = index < 3 ? [{ type: RewardType.TYPE_头像框, id: tierFrame(rank), count: 1 }] : [];
    return [diamonds(gems), money(RewardType.TYPE_竞技场积分, points), ...frames];
  });

export const plainsBands = listed('plainsarenarankreward', byTier(bandsOf));

export const plainsSource = source('ZyltMainLayer', () => [
  ...plainsTiers.rows.map(({ winRewardValue }) => winRewardValue),
  ...goodsIn(plainsChests, plainsBands),
]);
