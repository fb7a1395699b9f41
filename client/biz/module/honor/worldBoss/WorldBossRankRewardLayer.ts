/*
 * Lists the bands of the rank reward table and shows the player's own. The rank comes wrapped in
 * an array, just as the lair passes it on.
 */
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import { bandOfRank, showBands, showOwnBand } from '../../../../ui/parts/players/showRanks';
import { gameview } from '../../../../ui/view/gameview';
import { UI_menghuo_paihangjiangli } from './worldBossPopups.page';

/** What the places of the world boss's ranking are paid. */
@gameview('WorldBossRankRewardLayer')
export class WorldBossRankRewardLayer extends UI_menghuo_paihangjiangli {
  constructor([rank]: readonly [rank: number]) {
    super();
    const bands = CfgUtil.getJsonRes(Res.Json.JSON_worldrankreward)!;
    showBands(this.list_bands, bands);
    // A rank that no band holds, such as 0, falls back to the table's last band.
    showOwnBand(this, rank, bandOfRank(bands, rank) ?? bands.at(-1));
  }
}
