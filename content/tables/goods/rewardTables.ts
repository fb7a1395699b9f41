/*
 * Leads from the type of a reward to the table that describes its goods, so that code handling
 * mixed rewards need not know each table.
 */
import { RewardType } from '../../../protocol/enums/reward';
import { artifactShards } from '../artifact/artifacts';
import { equipment } from '../hero/equipment';
import { heroData } from '../hero/heroData';
import { souls } from '../hero/souls';
import { avatars, headFrames, heads, titles } from '../player/appearance';
import type { Table } from '../table';
import { debris } from './debris';
import { items } from './items';

/**
 * Partial makes the result possibly undefined, which callers must handle. A new type with a table
 * needs its entry here.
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
