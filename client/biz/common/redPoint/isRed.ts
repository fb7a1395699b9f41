import { RedPointId } from '../../../../protocol/enums/redPointId';
import { getIsRed } from '../../../core/general/redPoints';

export type Badge = keyof typeof RedPointId;

/** Whether one of these badges is on. */
export const isRed = (...badges: readonly Badge[]): boolean => badges.some((badge) => getIsRed(RedPointId[badge]));
