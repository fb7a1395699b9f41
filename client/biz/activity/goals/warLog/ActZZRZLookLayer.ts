/*
 * Lists the milestones of the track chosen on opening, each with its rewards and a claim button.
 * The live info gives the ids and claim states, and lineOf adds the text and rewards from config.
 * After a claim the list is not changed by hand; outdate is called on the live data instead.
 */
import { WarLogTrack } from '../../../../../protocol/enums/activity';
import {
  ActWarLogDrawRewardRequest,
  type ActWarLogDrawRewardResponse,
  ActWarLogInfoRequest,
  type WarLogMilestone,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { CompareActShow } from '../../../../core/general/heroes/ordering';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { live, outdate } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../ui/view/gameview';
import { yuan } from '../../parts/payment';
import { showClaim } from '../../parts/showClaim';
import { WarLogLookType } from './WarLogLookType';
import { UI_chakanjiangli } from './warLog.page';

/**
 * Each track has its own config table. A recharge line gets its description built from the amount
 * to pay, and a missing row is passed on as it is, which the renderer shows as an empty name
 * without rewards.
 */
function lineOf(type: WarLogTrack, id: number) {
  if (type === WarLogTrack.TOKENS) return CfgUtil.getJsonDataById(Res.Json.JSON_ActSecretReward, 'id', id);
  const row = CfgUtil.getJsonDataById(Res.Json.JSON_ActSecretCharge, 'id', id);
  return row && { ...row, description: format(UIText.TEXT_ACT_MRLC_INFO5, yuan(row.condition)) };
}

/** All milestones of one track of the campaign log. */
@gameview('ActZZRZLookLayer')
export class ActZZRZLookLayer extends UI_chakanjiangli {
  constructor([track = WarLogLookType.TOKENS]: readonly [track?: WarLogLookType] = []) {
    super();
    // The pop-up's argument and the server's track are separate sets of values, so one is mapped
    // to the other. The result picks the table, the list in the reply and the type sent with a
    // claim.
    const type = track === WarLogLookType.TOKENS ? WarLogTrack.TOKENS : WarLogTrack.RECHARGE;
    this.lst_array.onRender(this, (row) => {
      const { id, canget }: WarLogMilestone = row.dataSource;
      const line = lineOf(type, id);
      row.lab_name.text = line?.description ?? '';
      showRewards(row.lst_reward, line?.itemValue ?? []);
      showClaim(row.btn_get, canget, {
        get: () => operation(ActWarLogDrawRewardRequest)({ id, type }, this, this.claimed),
      });
    }).array = [];
    live(this, ActWarLogInfoRequest, ({ exprewards, payrewards }) => {
      const milestones = type === WarLogTrack.TOKENS ? exprewards : payrewards;
      // Sorts in place, so it has to come before the list takes the array.
      CompareActShow(milestones);
      this.lst_array.array = milestones;
    });
  }

  private claimed({ display }: ActWarLogDrawRewardResponse): void {
    showRewardLayer(display);
    outdate();
  }
}
