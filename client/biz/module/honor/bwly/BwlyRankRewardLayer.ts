import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import { showBands } from '../../../../ui/parts/players/showRanks';
import { gameview } from '../../../../ui/view/gameview';
import { UI_bwly_paihangjiangli } from './rewards.page';

/** What the attackers are mailed, by their damage to all three guards. */
@gameview('BwlyRankRewardLayer')
export class BwlyRankRewardLayer extends UI_bwly_paihangjiangli {
  constructor() {
    super();
    showBands(this.list_bands, CfgUtil.getJsonRes(Res.Json.JSON_GuardReward) ?? []);
  }
}
