import { FightType } from '../../../../../../protocol/enums/fight';
import {
  type BattleResponse,
  InfiniteChanllengeExecuteRequest,
  InfiniteTickRequest,
} from '../../../../../../protocol/messages';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { timers } from '../../../../../engine/time/timers';
import { gameview } from '../../../../../ui/view/gameview';
import { executeFields } from '../../ctrl/fightFields';
import type { FightLayerOptions } from '../../view/FightLayerOptions';
import { QlzdjFightLayer, type TrialSeries } from './QlzdjFightLayer';
import { ENDLESS } from './seriesModes';

const DEFAULTS = { name: 'lingtaishilian', type: FightType.TYPE_灵台试炼, needSanxiao: true };
const TICK_MS = 60_000;

/** The endless trial: a series that opens with the match-3 phase. */
@gameview('SjslFightLayer')
export class SjslFightLayer extends QlzdjFightLayer {
  protected override readonly mode = ENDLESS;

  constructor(battle: TrialSeries | BattleResponse, needSkip?: boolean, options?: FightLayerOptions) {
    super(battle, needSkip, { ...DEFAULTS, ...options });
  }

  protected override initSpecial(): void {
    const { battleInfo, ctrl } = this;
    if ('battleResp' in battleInfo) this.setFights(battleInfo, true);
    else {
      void this.switchFightState('sanxiao');
      ctrl.initFightData(battleInfo, this.fightType);
      void ctrl.prepareFight({ sanxiao: true, skip: false });
    }
    this.tick();
    timers.loop(TICK_MS, this, this.tick);
  }
  /** The hub of the trials hears the reply: it brings the battles through `setFights`, or tells why there are none. */
  protected override sendExecuteRequest(newFight: BattleResponse): void {
    const req = InfiniteChanllengeExecuteRequest;
    const refusals = { thisObj: this, func: () => {}, onError: () => this.ctrl.abort() };
    ServiceHub.net.sendMsg({ req, ...executeFields(newFight) }, req.reply, refusals);
  }

  /** Tells the server that the player is still watching. */
  private tick(): void {
    ServiceHub.net.sendMsg(InfiniteTickRequest, null, null, false);
  }
}
