import type { ArenaChanllengeStartResponse } from '../../../../protocol/messages';
import { onReset } from '../../../engine/base/reset';

export const AddItemConst = {
  /** What the purchase dialog sells. The second kind is reserved. */
  ADD_ITEM_TYPE: { TYPE_竞技场次数: 1, TYPE_联盟BOSS次数: 2 } as const,
  /** The outcome of the arena battle that is being watched, until its result is shown. */
  arenaReward: null as ArenaChanllengeStartResponse | null,
};
onReset(() => {
  AddItemConst.arenaReward = null;
});
