import type { Values } from '../../../../../../protocol/enums/values';
import type { ConquestIdleBonusResponse } from '../../../../../../protocol/messages';

export const GuajiRewardType = { TYPE_挂机: 0, TYPE_扫荡: 1 } as const;
export type GuajiRewardType = Values<typeof GuajiRewardType>;

/** What the replies to a claim and to a sweep have in common. Level and experience are those afterwards. */
export type IdleResult = Pick<ConquestIdleBonusResponse, 'time' | 'level' | 'exp' | 'rewards' | 'rndRewards'>;
