/*
 * Lists the reward bands of a race from the config table and shows the band that the player's own
 * rank falls in. The bands need no server and are drawn at once; the own band follows from the
 * rank in the reply.
 */
import { RushRankType } from '../../../../../protocol/enums/activity';
import { ActRushRankRankInfoRequest, type ActRushRankRankInfoResponse } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import { live } from '../../../../net/live';
import { bandOfRank, showBands, showOwnBand } from '../../../../ui/parts/players/showRanks';
import { gameview } from '../../../../ui/view/gameview';
import { UI_paihang_jiangli } from './rush.page';

/** What the places of a race are paid, and what the player's own would be. */
@gameview('ActionCBMB_RewardLayer')
export class ActionCBMB_RewardLayer extends UI_paihang_jiangli {
  constructor([type = RushRankType.TYPE_DIANJIN]: readonly [type?: RushRankType] = []) {
    super();
    const bands = CfgUtil.getJsonRes(Res.Json.JSON_ActTaskRankReward) ?? [];
    showBands(this.list_array, bands, '~');
    // Fills the own band before a reply is there, with rank 0 and no band.
    showOwnBand(this, 0, undefined, '');
    const showOwn = ({ my }: ActRushRankRankInfoResponse) => {
      // A player without an entry counts as rank 0, the same value as before the reply.
      const rank = my?.rank ?? 0;
      showOwnBand(this, rank, bandOfRank(bands, rank));
    };
    live(this, ActRushRankRankInfoRequest, showOwn, () => ({ type }));
  }
}
