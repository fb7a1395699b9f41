/*
 * Leads from a reward's type to the table that holds rewards of that type. The lookup is a plain
 * read of a fixed map, so a type without an entry gives undefined and callers must allow for it.
 */
import { RewardType } from '../../protocol/enums/reward';
import { avatars, headFrames, heads, titles } from './appearance';
import { artifactShards } from './artifacts';
import { debris } from './debris';
import { equipment } from './equipment';
import { heroData } from './heroData';
import { items } from './items';
import { souls } from './souls';
import type { Table } from './table';

/**
 * A new kind of reward with its own table needs an entry here.
 */
const TABLES: Partial<Record<number, Table>> = {
  [RewardType.TYPE_ITEM]: items,
  [RewardType.TYPE_HERO]: heroData,
  [RewardType.TYPE_EQUIP]: equipment,
  [RewardType.TYPE_碎片]: debris,
  [RewardType.TYPE_魂玉]: souls,
  [RewardType.TYPE_称号]: titles,
  [RewardType.TYPE_头像]: heads,
  [RewardType.TYPE_头像框]: headFrames,
  [RewardType.TYPE_形象]: avatars,
  [RewardType.TYPE_神器碎片]: artifactShards,
};

/** The table that a kind of reward is in; a currency has none. */
export const rewardTable = (type: number): Table | undefined => TABLES[type];
