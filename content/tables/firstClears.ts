import { listed } from './table';
import { diamonds, gold, type ItemValue } from './values';

/** The chest for the first victory over a stage of a series. Its id is its stage. */
export interface FirstClearRow {
  id: number;
  level: number;
  itemValue: ItemValue[];
}

const LAST_STAGE = 1000;
/** Every such stage has a chest worth twice the others. */
const MILESTONE = 50;

const chestEvery = (stages: number) =>
  Array.from({ length: LAST_STAGE / stages }, (_, index): FirstClearRow => {
    const level = (index + 1) * stages;
    const worth = stages * (level % MILESTONE === 0 ? 2 : 1);
    return { id: level, level, itemValue: [diamonds(worth * 6), gold(worth * (2000 + 40 * level))] };
  });

export const endlessFirstClears = listed('infinitefirstreward', chestEvery(5));
export const soloRideFirstClears = listed('soloridefirstreward', chestEvery(10));
