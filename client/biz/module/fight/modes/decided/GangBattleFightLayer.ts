/*
 * Plays a guild war battle that came with its outcome. DecidedFightLayer picks the moment, and
 * this class only names the result window and hands it the reply.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import type { Playback, UnionWarChanllengeResponse } from '../../../../../../protocol/messages';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { showResult } from '../modeRules';
import { DecidedFightLayer, type DecidedOptions } from './DecidedFightLayer';

/** The war of the guilds. */
@gameview('GangBattleFightLayer')
export class GangBattleFightLayer extends DecidedFightLayer<DecidedOptions<UnionWarChanllengeResponse>> {
  constructor(playback: Playback, needSkip: boolean, options: DecidedOptions<UnionWarChanllengeResponse>) {
    super(playback, FightType.TYPE_联盟战, needSkip, { name: 'union', ...options });
  }

  /**
   * It takes no playback, since the window gets the whole reply as it came.
   */
  protected showOutcome(): void {
    showResult(UIName.UI_Name_GangBattleWin, this.options.resp);
  }
}
