/*
 * Sets what a guild needs to grow and what its members' donations bring. Plain lists become the
 * level, donation and chest tables, with ids that follow the position in the list. A donation
 * gives experience and daily progress to the guild and a reward to the giver; the chests are
 * opened by that same progress.
 */
import { RewardType } from '../../../protocol/enums/reward';
import { source } from '../ledger';
import { listed } from '../table';
import { diamonds, gold, type ItemValue, money } from '../values';

export interface GuildLevelRow {
  id: number;
  grade: number;
  /** What completes the level; 0 at the last. */
  exp: number;
  /**
   * It is 20 at grade 1 and rises by 10 a grade, so grade 10 has 110.
   */
  numbermax: number;
}

export const guildLevels = listed(
  'uniondata',
  [6000, 12_000, 36_000, 84_000, 180_000, 360_000, 720_000, 1_080_000, 1_800_000, 0].map(
    (exp, index): GuildLevelRow => ({ id: index + 1, grade: index + 1, exp, numbermax: 20 + 10 * index }),
  ),
);

export interface DonationRow {
  id: number;
  type: number;
  costValue: ItemValue;
  /** What the guild gains: experience, and progress towards the day's chests. */
  rewardexp: number;
  rewardstage: number;
  rewardValue: ItemValue;
  vipcondition: number;
}

/**
 * The columns are read by position. The last one becomes `vipcondition`, 0 for the first two
 * donations and 2 for the dearest.
 */
const DONATIONS: readonly [price: ItemValue, exp: number, progress: number, points: number, vip: number][] = [
  [gold(100_000), 100, 55, 110, 0],
  [diamonds(100), 200, 110, 288, 0],
  [diamonds(300), 300, 220, 880, 2],
];

export const donations = listed(
  'unioncontribution',
  DONATIONS.map(
    ([costValue, rewardexp, rewardstage, points, vipcondition], index): DonationRow => ({
      id: index + 1,
      type: index + 1,
      costValue,
      rewardexp,
      rewardstage,
      rewardValue: money(RewardType.TYPE_联盟积分, points),
      vipcondition,
    }),
  ),
);

export interface DonationChestRow {
  id: number;
  /** The progress of the day that opens it. */
  stagecondition: number;
  itemValue: ItemValue[];
}

/**
 * The first column is on the scale of `rewardstage`: five donations of 110 make 550, which passes
 * the chest at 500 but not the one at 1000.
 */
const CHESTS: readonly [progress: number, points: number, gold: number][] = [
  [500, 40, 50_000],
  [1000, 80, 100_000],
  [2000, 120, 200_000],
  [3000, 150, 300_000],
];

export const donationChests = listed(
  'unionstagereward',
  CHESTS.map(
    ([stagecondition, points, coins], index): DonationChestRow => ({
      id: 20001 + index,
      stagecondition,
      itemValue: [money(RewardType.TYPE_联盟积分, points), gold(coins)],
    }),
  ),
);

export const donationSource = source('GangMainLayer', () => donations.rows.map(({ rewardValue }) => rewardValue));
