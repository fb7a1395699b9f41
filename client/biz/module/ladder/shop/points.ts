/*
 * Identifies the ladder points for the purses of the ladder's views.
 */
import { RewardType } from '../../../../../protocol/enums/reward';

export const LADDER_POINTS = { type: RewardType.TYPE_天梯积分, id: -1 };
