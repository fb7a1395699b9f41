/** The raid of the vault: its floors, and what is found on them. */
import { BOSS_POSITION, RAID_POSITIONS } from '../../../protocol/enums/raid';
import { curveAt } from '../battle/curve';
import { leaderAt } from '../battle/leaders';
import { Item } from '../goods/itemIds';
import { costs, source } from '../ledger';
import { keyed, listed } from '../table';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../values';

/** One position of a floor. */
export interface RaidPostRow {
  id: number;
  /** The floor, and the position on it. */
  hierarchy: number;
  level: number;
  /** The hero who guards it, and that hero's level. */
  main: number;
  grade: number[];
  /** The level of the steady player whose hero the guard matches, and the part of that strength which it has. */
  match: number;
  factor: number;
  /** What its fall adds to the exploration, and what it leaves on the ground. */
  explore: number;
  drop: ItemValue[];
}

export const RAID_FLOORS = 30;
const [FIRST_MATCH, LAST_MATCH] = [12, 150];

function dropAt(floor: number, position: number): ItemValue[] {
  if (position === BOSS_POSITION)
    return [floor % 3 === 0 ? item(Item.vaultKey, 1) : diamonds(5), item(Item.starStone, Math.ceil(floor / 6))];
  const kinds = [
    gold(3000 + 500 * floor),
    item(Item.stageJade, 8 + floor),
    heroExp(2000 + 300 * floor),
    item(Item.artifactIron, 2 + Math.floor(floor / 3)),
  ];
  return [kinds[(floor + position) % kinds.length]!];
}

function post(floor: number, position: number, index: number): RaidPostRow {
  const isBoss = position === BOSS_POSITION;
  const match = Math.round(FIRST_MATCH + (LAST_MATCH - FIRST_MATCH) * ((floor - 1) / (RAID_FLOORS - 1)) ** 2);
  return {
    id: floor * 10 + index + 1,
    hierarchy: floor,
    level: position,
    main: leaderAt(match, floor * RAID_POSITIONS.length + index),
    grade: [curveAt(match).heroLevel],
    match,
    factor: isBoss ? 0.6 : 0.4,
    explore: isBoss ? 20 : 10,
    drop: dropAt(floor, position),
  };
}

export const raidPosts = keyed(
  'glorywuchao',
  'id',
  Array.from({ length: RAID_FLOORS }, (_, index) =>
    RAID_POSITIONS.map((position, place) => post(index + 1, position, place)),
  ).flat(),
);

export interface RaidChestRow {
  id: number;
  /** The floor to pass, and that in words. */
  condition: number;
  descriptio: string;
  itemValue: ItemValue[];
}

const FLOORS_TO_A_CHEST = 3;

/** The client finds the next one by adding 10 to the id of the last. */
export const raidChests = keyed(
  'wuchaolvreward',
  'id',
  Array.from({ length: RAID_FLOORS / FLOORS_TO_A_CHEST }, (_, index): RaidChestRow => {
    const number = index + 1;
    const condition = number * FLOORS_TO_A_CHEST;
    return {
      id: number * 10,
      condition,
      descriptio: `通关第${condition}层`,
      itemValue: [
        number % 5 === 0 ? item(Item.superSummonToken, 1) : diamonds(10 + 5 * number),
        item(Item.soulCrystal, 2 + number),
        gold(10_000 * number),
      ],
    };
  }),
);

export const raidStakes = listed('wuchaoguess', [
  { id: 1, itemValue: [gold(10_000), gold(50_000), diamonds(20), diamonds(100)] },
]);

/** What a stake comes back as, in tenths of itself. */
export const BET_RETURNS = [11, 12, 13] as const;

/** A locked chest takes its key and holds one of these. */
export const raidLockedChest = listed('wuchaokeyrandom', [
  {
    id: 1,
    costValue: item(Item.vaultKey, 1),
    itemValue: [diamonds(30), shard(8015, 2), item(Item.summonToken, 2), item(Item.soulCharm, 3)],
  },
]);

export const QUIZ_PAYS = { right: [diamonds(10), gold(10_000)], wrong: [gold(3000)] } as const;

export const raidCosts = costs('raid bets', () => raidStakes.rows[0]!.itemValue);
export const raidSource = source('HonorMainLayer', () => [
  ...raidPosts.rows.flatMap(({ drop }) => drop),
  ...[...raidChests.rows, ...raidLockedChest.rows].flatMap(({ itemValue }) => itemValue),
]);
