/*
 * Replays a finished battle through the ordinary fight view. The constructor swaps the battle type
 * for the replay type but keeps the background of the original one, and at the end the view closes
 * itself after a short pause.
 */
import { FightType } from '../../../../../protocol/enums/fight';
import { Playback } from '../../../../../protocol/messages';
import { timers } from '../../../../engine/time/timers';
import { gameview } from '../../../../ui/view/gameview';
import { FightLayer } from './FightLayer';
import type { FightLayerOptions } from './FightLayerOptions';

const { TYPE_REPLAY } = FightType;
const DEFAULTS = { name: 'replay', showBack: true, hideSkip: true, hideBuffs: true, onceFight: true };
const LINGER_MS = 500;

/** A stored battle, shown once more on the ground where it was fought. */
@gameview('ReplayLayer')
export class ReplayLayer extends FightLayer {
  constructor([playback]: readonly [Playback, type?: number], needSkip?: boolean, options?: FightLayerOptions) {
    // Must be read from the original type, since the copy passed to the parent carries only
    // TYPE_REPLAY. The caller's object stays unchanged.
    const bg = FightLayer.getBgByFightType(playback.battletype);
    super(Playback.of({ ...playback, battletype: TYPE_REPLAY }), TYPE_REPLAY, needSkip, {
      ...DEFAULTS,
      bg,
      ...options,
    });
  }

  protected override sendBattleClear(): void {
    timers.once(LINGER_MS, this, this.closeFight);
  }
}
