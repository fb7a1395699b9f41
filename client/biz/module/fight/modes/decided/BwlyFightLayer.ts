/*
 * Plays a battle whose reply is already in the options, then joins the playback with the rewards
 * and damage of that reply for the result window.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import type { Playback } from '../../../../../../protocol/messages';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import type { FoughtResponse } from '../../ctrl/genFightFullData';
import { showResult } from '../modeRules';
import { DecidedFightLayer, type DecidedOptions } from './DecidedFightLayer';

/** The defence of the city: only the damage counts. */
@gameview('BwlyFightLayer')
export class BwlyFightLayer extends DecidedFightLayer<DecidedOptions<FoughtResponse>> {
  constructor(playback: Playback, needSkip: boolean, options: DecidedOptions<FoughtResponse>) {
    super(playback, FightType.TYPE_保卫洛阳, needSkip, { name: 'baoweiluoyang', ...options });
  }

  /**
   * The playback comes from the base class: the one being cleared, or the controller's report if
   * the view was closed before the end.
   */
  protected showOutcome(info: Playback): void {
    const { rewards, damage } = this.options.resp;
    showResult(UIName.UI_Name_XiuLianTaWin, { info, rewards, damage });
  }
}
