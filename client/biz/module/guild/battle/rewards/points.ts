/*
 * Describes battle points once for the chest icons, the shop and its purse.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';

export const BATTLE_POINTS = { type: RewardType.TYPE_联盟战积分, id: -1 };
