import { RewardType } from '../../../protocol/enums/reward';
import { source } from '../ledger';
import { money } from '../values';

const ESSENCE: Readonly<Record<number, number>> = { 1: 10, 2: 30, 3: 100, 4: 500, 5: 3000 };
const SOULS: Readonly<Record<number, number>> = { 1: 1, 2: 1, 3: 1, 4: 3, 5: 15 };

/** For a hero, by the star with which its line comes. The shops ask a multiple of it for the same hero. */
export const essenceFor = (firstStar: number) => money(RewardType.TYPE_武将精魄, ESSENCE[firstStar] ?? 0);

/** For so many shards of a star. */
export const soulsFor = (star: number, shards: number) => money(RewardType.TYPE_将点魂, (SOULS[star] ?? 0) * shards);

export const sacrificeSource = source('AltarLayer', () => [essenceFor(1), soulsFor(1, 1)]);
