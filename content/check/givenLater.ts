import type { ItemValue } from '../tables/values';

/** Goods whose sources are still to be built. Who declares a source for one strikes it here. */
export const GIVEN_LATER: readonly ItemValue[] = [];
