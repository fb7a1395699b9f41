import { RewardType } from '../../protocol/enums/reward';
import { type ItemValue, money } from '../tables/values';

/** Goods whose sources are still to be built. Who declares a source for one strikes it here. */
export const GIVEN_LATER: readonly ItemValue[] = [...[RewardType.TYPE_平叛积分].map((type) => money(type, 1))];
