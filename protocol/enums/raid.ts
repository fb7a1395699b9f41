import type { Values } from './values';

/** What stands or lies on a position of the vault. */
export const WuchaoEventType = {
  Enemy: 1,
  Boss: 2,
  /** The supply shop. */
  NewGoods: 3,
  /** A bet. */
  Guess: 4,
  Chest: 5,
  Drop: 6,
  Quiz: 7,
} as const;
export type WuchaoEventType = Values<typeof WuchaoEventType>;

export const BOSS_POSITION = 100;
export const RAID_POSITIONS = [1, 2, 3, 4, BOSS_POSITION] as const;

export const isRaidEnemy = ({ type }: { type: number }): boolean =>
  type === WuchaoEventType.Enemy || type === WuchaoEventType.Boss;
