import type { ArenaChanllengeStartResponse } from '../../../../protocol/messages';
import { onReset } from '../../../engine/base/reset';

export const AddItemConst = {
  /** The outcome of the arena battle that is being watched, until its result is shown. */
  arenaReward: null as ArenaChanllengeStartResponse | null,
};
onReset(() => {
  AddItemConst.arenaReward = null;
});
