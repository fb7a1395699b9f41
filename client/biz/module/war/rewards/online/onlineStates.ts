/*
 * Works out, from the time online and the claimed ids, which state each online reward is in. The
 * table's order is the order of claiming: the first row without a claim is next, and later ones
 * wait for it even when reached.
 */
import type { OnlineRewardRow } from '../../../../../../content/tables/campaign/idle';
import type { Values } from '../../../../../../protocol/enums/values';
import { time2Str2Ex } from '../../../../../core/utils/time';
import { ConquestMgr, type OnlineInfo } from '../../ConquestMgr';

export const OnlineRewardState = {
  NOT_AVAILABLE: 1,
  /** Reached, but an earlier one must be claimed first. */
  NOT_AVAILABLE_2: 2,
  AVAILABLE: 3,
  RECEIVED: 4,
} as const;
export type OnlineRewardState = Values<typeof OnlineRewardState>;

export interface OnlineEntry {
  row: Readonly<OnlineRewardRow>;
  state: OnlineRewardState;
}

/** The client counts the time on in these steps. */
export const ONLINE_TICK = 1000;

/**
 * Rows count in minutes, info in milliseconds. A row of 5 at 240,000 leaves 60,000; zero or less
 * means reached.
 */
const timeTo = (row: OnlineRewardRow, info: OnlineInfo) => row.time * 60_000 - info.time;

export const isReached = (row: OnlineRewardRow, info: OnlineInfo): boolean => timeTo(row, info) <= 0;
export const timeLeftText = (row: OnlineRewardRow, info: OnlineInfo): string => time2Str2Ex(timeTo(row, info) / 1000);

const onlineRows = () => ConquestMgr.getTable('ONLIE_REWARD').getArray();

/** Rewards are claimed in their order. */
export const nextOnlineReward = (info: OnlineInfo) => onlineRows().find(({ id }) => !info.received.includes(id));

/**
 * With 1 claimed and all of 1, 2 and 3 reached, the states are RECEIVED, AVAILABLE and
 * NOT_AVAILABLE_2. A claim is looked at before the time, so a claimed row stays RECEIVED whatever
 * the time says.
 */
export function onlineEntries(info: OnlineInfo): OnlineEntry[] {
  const next = nextOnlineReward(info);
  const stateOf = (row: OnlineRewardRow) => {
    if (info.received.includes(row.id)) return OnlineRewardState.RECEIVED;
    if (!isReached(row, info)) return OnlineRewardState.NOT_AVAILABLE;
    return row.id === next?.id ? OnlineRewardState.AVAILABLE : OnlineRewardState.NOT_AVAILABLE_2;
  };
  return onlineRows().map((row) => ({ row, state: stateOf(row) }));
}
