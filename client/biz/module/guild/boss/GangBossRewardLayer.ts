import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import { showBands } from '../../../../ui/parts/players/showRanks';
import { gameview } from '../../../../ui/view/gameview';
import { UI_lianmengboss_jiangli } from './GangBossRewardLayer.page';

/** What the places by damage are paid when a boss falls. */
@gameview('GangBossRewardLayer')
export class GangBossRewardLayer extends UI_lianmengboss_jiangli {
  constructor() {
    super();
    showBands(this.list_bands, CfgUtil.getJsonRes(Res.Json.JSON_unionbossreward)!);
  }
}
