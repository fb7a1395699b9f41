import { FightType } from '../../../../../../protocol/enums/fight';
import type {
  ActChanllengeExecuteResponse,
  BattleResponse,
  Playback,
  RewardRecord,
} from '../../../../../../protocol/messages';
import { gameview } from '../../../../../ui/view/gameview';
import { ActionMgr } from '../../../../activity/ActionMgr';
import type { FightData } from '../../ctrl/FightCtrl';
import type { ExecuteCallback } from '../../ctrl/FightScene';
import { executeFields } from '../../ctrl/fightFields';
import type { FightLayerOptions } from '../../view/FightLayerOptions';
import { screenFor, showResult } from '../modeRules';
import { DecidedFightLayer } from './DecidedFightLayer';

/** The challenge of limited time: its execute request pays too. */
@gameview('XSTZFightLayer')
export class XSTZFightLayer extends DecidedFightLayer<FightLayerOptions> {
  private rewards: readonly RewardRecord[] = [];

  constructor(battle: FightData, needSkip?: boolean, options?: FightLayerOptions) {
    super(battle, FightType.TYPE_限时挑战, needSkip, { name: 'xstz', ...options });
  }

  protected override canSkipFight(): boolean {
    return true;
  }
  protected override sendExecuteRequest(newFight: BattleResponse, { thisObj, func }: ExecuteCallback): void {
    ActionMgr.getFightExecute(executeFields(newFight), thisObj, func);
  }
  protected override onGetFightExecuResult(reply: ActChanllengeExecuteResponse): void {
    this.rewards = reply.rewards;
    this.btnSkip.visible = reply.battleResp?.playback?.skip ?? this.btnSkip.visible;
    super.onGetFightExecuResult(reply);
  }
  protected showOutcome(info: Playback): void {
    showResult(screenFor(info.result), { info, rewards: this.rewards });
  }
}

declare module '../../../../../core/hub/views' {
  interface Views {
    XSTZFightLayer: typeof XSTZFightLayer;
  }
}
