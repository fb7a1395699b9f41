import type { ItemValue } from '../../content/tables/values';
import type { FormatRecord } from '../../protocol/messages';

/** What is kept of a player. Powers, caps and everything else that follows from this is worked out when asked for. */

export interface Profile {
  nickname: string;
  /** The player chose the name; the next one costs. */
  named: boolean;
  serverId: number;
  createTime: number;
  /** When the present level was reached. */
  upgradeTime: number;
  level: number;
  exp: number;
  head: number;
  headFrame: number;
  avatar: number;
  title: number;
  region: number;
  city: number;
  /** May give orders to the server. */
  gm: boolean;
}

/** Amounts by reward type. */
export type Purse = Record<string, number>;

/** Counts by item, within packages by reward type. */
export type Bag = Record<string, Record<string, number>>;

/** What luck gave a jade. */
export interface SoulRoll {
  property: number[];
  skill: number[];
}

export interface Soul extends SoulRoll {
  code: string;
  dataId: number;
  /** The last recast, until it is saved or recast again. */
  pending?: SoulRoll;
}

export interface Hero {
  code: string;
  dataId: number;
  star: number;
  level: number;
  stage: number;
  lock: boolean;
  /** Weapon, helmet, armour, boots; 0 for none. */
  equips: [number, number, number, number];
  /** Two slots; the jades lie here while worn. */
  souls: [Soul | null, Soul | null];
  magics: [number, number, number];
  starStage: number[];
  /** By star: what was given to rise from it, heroes as their shards. */
  fed?: Record<number, ItemValue[]>;
}

export interface Roster {
  /** Counts every hero and jade ever made, so that codes never come again. */
  made: number;
  heroes: Hero[];
  /** Jades that no hero wears. */
  souls: Soul[];
}

/** Formations by their kind (`FormatType`). */
export type Formats = Record<string, Format>;
export type Format = Pick<FormatRecord, 'FU' | 'FM' | 'FD' | 'BU' | 'BM' | 'BD' | 'NB1' | 'NB2' | 'NB3'>;
