/*
 * Ties the tabs of the looks to their reward types, player fields and badges, and words how long a
 * look lasts.
 */
import { RewardType } from '../../../../../protocol/enums/reward';
import type { Values } from '../../../../../protocol/enums/values';
import { UIText } from '../../../../core/text/UIText';

/**
 * The values are positions in LOOK_KINDS, so both must keep the same order.
 */
export const ChangeTabType = { HEAD: 0, FRAME: 1, AVATAR: 2, TITLE: 3 } as const;
export type ChangeTabType = Values<typeof ChangeTabType>;

/** By tab: the reward type, the field of the player's record, the badge. */
export const LOOK_KINDS = [
  { type: RewardType.TYPE_头像, field: 'headImgID', badge: '主公_头像切页' },
  { type: RewardType.TYPE_头像框, field: 'headFrameID', badge: '主公_头像框切页' },
  { type: RewardType.TYPE_形象, field: 'avatar', badge: '主公_形象切页' },
  { type: RewardType.TYPE_称号, field: 'title', badge: '主公_称号切页' },
] as const;

export const FOREVER = -1;

/**
 * A term of 24 gives "24" followed by the word for hours; -1 gives the text for a look without an
 * end.
 */
export const termText = (term: number): string =>
  term === FOREVER ? UIText.TEXT_TX_DETAIL_LAB_3 : `${term}${UIText.TEXT_HOUR}`;
