/*
 * Plays a fight of the war gods' hall that is already decided, then opens the win or fail screen
 * with the rewards from the reply in the options.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import type { Playback } from '../../../../../../protocol/messages';
import { UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { gameview } from '../../../../../ui/view/gameview';
import type { FoughtResponse } from '../../ctrl/genFightFullData';
import { screenFor, showResult } from '../modeRules';
import { DecidedFightLayer, type DecidedOptions } from './DecidedFightLayer';

/** The hall of the war gods. */
@gameview('ZsdFightLayer')
export class ZsdFightLayer extends DecidedFightLayer<DecidedOptions<FoughtResponse>> {
  constructor(playback: Playback, needSkip: boolean, options: DecidedOptions<FoughtResponse>) {
    super(playback, FightType.TYPE_战神殿, needSkip, { name: 'zsd', ...options });
  }

  protected showOutcome(info: Playback): void {
    const { battleResult, rewards } = this.options.resp;
    // A `battleResult` of zero or none falls back to the playback's result. The explicit level
    // replaces the defaults of `showResult`, which would put a failure on the 2nd level and a win
    // on the 4th.
    showResult(screenFor(battleResult || info.result), { info, rewards }, UI_ZORDER.ZORDER_5th_UI);
  }
}
