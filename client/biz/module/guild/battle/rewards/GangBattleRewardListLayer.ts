/*
 * Fills the band table of the page with the rows of JSON_unionfightrankreward, once, in the
 * constructor; nothing is asked from the server.
 */
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { Res } from '../../../../../core/res/Res';
import { showBands } from '../../../../../ui/parts/players/showRanks';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_zhanjijiangli } from './rewards.page';

/** What the places by score are paid. */
@gameview('GangBattleRewardListLayer')
export class GangBattleRewardListLayer extends UI_zhanjijiangli {
  constructor() {
    super();
    // The assertion relies on the table being loaded before this layer opens.
    showBands(this.list_bands, CfgUtil.getJsonRes(Res.Json.JSON_unionfightrankreward)!);
  }
}
