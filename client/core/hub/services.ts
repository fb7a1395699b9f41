/** The records that the services of the hub take and give. */
import type { CallbackRecord } from '../utils/func';

/** A reward as the UI reads it; replies and tables spell it in several ways. */
export interface RewardLike {
  type: number;
  id?: number;
  dataId?: number;
  num?: number;
  number?: number;
  count?: number;
  lv?: number;
  level?: number;
  lvl?: number;
  star?: number;
  battle?: boolean | number;
  biggold?: number;
  /** For type -1, which shows a gain that is no reward. */
  res?: string;
  name?: string;
  quality?: number;
}

/** Where a view's animation node goes: into a field of its owner, or under a name among its siblings. */
export interface AniWrap {
  thisObj?: unknown;
  varName?: string;
  childName?: string;
  aniOnComplete?: string;
}

export type PromptButton = CallbackRecord & { label?: string };
