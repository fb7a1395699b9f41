/*
 * Shows the reward bands from the config table and picks out the one that holds the given rank.
 */
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import { bandOfRank, showBands, showOwnBand } from '../../../../ui/parts/players/showRanks';
import { gameview } from '../../../../ui/view/gameview';
import { UI_tianti_jiangli } from './TianTiRewardLayer.page';

/** What the ladder's places are paid at the end of the week. */
@gameview('TianTiRewardLayer')
export class TianTiRewardLayer extends UI_tianti_jiangli {
  constructor(rank: number) {
    super();
    // A missing table counts as one without bands, so the list stays empty.
    const bands = CfgUtil.getJsonRes(Res.Json.JSON_sportsrankreward) ?? [];
    showBands(this.list_band, bands);
    showOwnBand(this, rank, bandOfRank(bands, rank));
    this.lab_ownReward.visible = true;
  }
}
