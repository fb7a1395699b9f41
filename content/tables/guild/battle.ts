/** The battle between two guilds: its forts, its gain levels, and what it pays. */
import { AttrType } from '../../../protocol/enums/hero';
import { RewardType } from '../../../protocol/enums/reward';
import { goodsIn, source } from '../ledger';
import { parameters } from '../parameters';
import { rankBands } from '../social/rankBands';
import { listed } from '../table';
import { type AttributeValue, attribute, diamonds, gold, type ItemValue, money } from '../values';

export const battlePoints = (count: number) => money(RewardType.TYPE_联盟战积分, count);

export interface FortRow {
  /** Its position; the strongest team holds the first. */
  id: number;
  /** A win at the hardest difficulty pays all of this, the others as much as their enemy has of its strength. */
  winValue: ItemValue[];
  failValue: ItemValue[];
  /** By difficulty: what is added to the enemy's attributes, in ten-thousandths. */
  difficulty1: number[];
  /** The score of a win and of a loss, by difficulty; the fourth is for a ruin. */
  starreward: number[];
  starrewardfail: number[];
}

export const forts = listed(
  'unionfight',
  Array.from({ length: 10 }, (_, index): FortRow => {
    const worth = 20 - index;
    return {
      id: index + 1,
      winValue: [battlePoints(10 * worth), gold(2000 * worth)],
      failValue: [battlePoints(30)],
      difficulty1: [-5000, -2000, 0],
      starreward: [2 * worth, 4 * worth, 6 * worth, worth],
      starrewardfail: [4, 6, 8, 2],
    };
  }),
);

export interface GainRow {
  id: number;
  level: number;
  attributeValue: AttributeValue[];
}

export const gains = listed(
  'unionfightbuff',
  Array.from(
    { length: parameters.unionBattleBuffLevel + 1 },
    (_, level): GainRow => ({
      id: level + 1,
      level,
      attributeValue: [
        attribute(AttrType.ATTACK_RATE, 200 * level),
        attribute(AttrType.DEFENCE_RATE, 200 * level),
        attribute(AttrType.LIFE_RATE, 300 * level),
      ],
    }),
  ),
);

/** By the score within the guild. */
export const battleBands = listed(
  'unionfightrankreward',
  rankBands([1, 2, 3, 10, 20, 50, 100, 999], (index) => [
    battlePoints([500, 420, 360, 300, 240, 180, 140, 100][index]!),
    diamonds([80, 60, 50, 40, 30, 20, 15, 10][index]!),
  ]),
);

/** There is a chest for each member and so many more, with battle points between these ends. */
export const BATTLE_CHESTS = {
  won: { spare: 6, points: [160, 360] },
  lost: { spare: 0, points: [80, 200] },
} as const;

export const battleSource = source('GangMainLayer', () => [
  ...forts.rows.flatMap(({ winValue }) => winValue),
  ...goodsIn(battleBands),
]);
