/*
 * Shows a boss fight that is already decided: the options carry the reply, and the outcome is
 * built from it. `isRaid` steers both rules kept here. The raid takes its skip lock from the stage
 * reached and greets a victory with floating words alone, while the other modes open the win
 * screen.
 */
import { FightResult, FightType } from '../../../../../../protocol/enums/fight';
import type { Playback } from '../../../../../../protocol/messages';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { type ButtonLock, skipLock } from '../../ctrl/battleRules';
import { type FoughtResponse, genFightFullData } from '../../ctrl/genFightFullData';
import { showResult } from '../modeRules';
import { DecidedFightLayer, type DecidedOptions } from './DecidedFightLayer';

interface BossOptions extends DecidedOptions<FoughtResponse> {
  /** How far the raid has come. */
  stage?: number;
}

/** The guild's boss; by the option `type` also the world boss and the raid. */
@gameview('GangBossFightLayer')
export class GangBossFightLayer extends DecidedFightLayer<BossOptions> {
  constructor(playback: Playback, needSkip: boolean, options: BossOptions) {
    // The options are spread last, so a `name` among them replaces 'union_boss'.
    super(playback, FightType.TYPE_GANG_BOSS, needSkip, { name: 'union_boss', ...options });
  }

  private get isRaid(): boolean {
    return this.fightType === FightType.TYPE_奇袭乌巢;
  }
  protected override skipLock(): ButtonLock | undefined {
    // Only the raid is judged by stage: at 4 the skip is refused, at 5 it is granted.
    return skipLock(this.fightType, this.isRaid ? this.options.stage : undefined);
  }
  protected showOutcome(info: Playback): void {
    const outcome = { ...genFightFullData(this.options.resp), info };
    // Outside the raid the win screen opens whatever `info.result` says.
    if (!this.isRaid) showResult(UIName.UI_Name_XiuLianTaWin, outcome);
    else if (info.result === FightResult.WIN) ServiceHub.ui.floatTips(UIText.TEXT_QXWC_FIGHT_WIN);
    else showResult(UIName.UI_Name_Fail, outcome);
  }
}
