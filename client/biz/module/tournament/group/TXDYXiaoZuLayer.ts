/*
 * Shows the player's standing in the group and the opponents on offer, and sends the refreshes and
 * challenges. One question, `ask`, brings everything on the page: its reply goes to `showGroup`,
 * which sets the labels and hands the opponents to the list, and the list draws them with
 * `showOpponent`. Both operations end by asking again instead of changing the page themselves, so
 * scores, tries and price come from a single kind of reply.
 */
import { priceAt } from '../../../../../protocol/enums/prices';
import {
  KowGroupChanllengeRequest,
  type KowGroupChanllengeResponse,
  KowGroupRefreshRequest,
  KowGroupUIRequest,
  type KowGroupUIResponse,
  type KowMember,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { formatUnixtimestamp } from '../../../../core/utils/time';
import type { CellOf } from '../../../../engine/controls/list';
import { live } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { serverName } from '../../../../ui/parts/players/serverNames';
import { showPedestal } from '../../../../ui/parts/players/showPedestal';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { UI_txdy_xiaozu } from './TXDYXiaoZuLayer.page';

/** Three members of the player's group, to be challenged for score. */
@gameview('TXDYXiaoZuLayer', { subView: true })
export class TXDYXiaoZuLayer extends UI_txdy_xiaozu {
  private readonly prices = globalParameter('txdyScoreRefreshCost');
  private readonly allowance = globalParameter('txdyScoreChallengeNumber');
  /**
   * Set last in the constructor. The refresh button can refer to it earlier because its handler
   * reads the field only when clicked.
   */
  private readonly ask: () => void;

  constructor() {
    super();
    // The next refresh has another price, and the reply to the question brings the opponents too.
    btnAddClick(this.btn_refresh, this, () => operation(KowGroupRefreshRequest)({}, this, this.ask));
    // The renderer is in place before any opponents are, and the list stays empty until the first
    // reply.
    this.list_oppo.onRender(this, this.showOpponent).array = [];
    // At the end of the stage the main view leaves this page.
    this.ask = live(this, KowGroupUIRequest, this.showGroup, undefined, { onError() {} });
  }

  Clean(): void {
    this.destroy();
  }

  private showGroup({ endTime, groupRank, groupScore, times, refresh, oppos }: KowGroupUIResponse): void {
    // A price of 0 shows the free label and a positive one the gem box, so the two are never
    // visible together.
    const price = priceAt(this.prices, refresh);
    this.lab_time.text = UIText.TEXT_TXDY_XIAOZU_INFO9 + formatUnixtimestamp(endTime);
    this.lab_rank.text = `${groupRank}`;
    this.lab_score.text = `${groupScore}`;
    // Tries left out of the allowance: 8/10 after two of ten are used.
    this.lab_times.text = `${times}/${this.allowance}`;
    this.lab_price.text = `${price}`;
    this.box_price.visible = price > 0;
    this.lab_free.visible = price === 0;
    this.list_oppo.array = oppos;
  }

  private showOpponent(cell: CellOf<TXDYXiaoZuLayer['list_oppo'], KowMember>): void {
    const { groupScore, playerInfo: player } = cell.dataSource;
    // Without `playerInfo` there is no figure to draw and no code to challenge.
    if (!player) return;
    showPedestal(cell.box_figure, player);
    cell.lab_server.text = serverName(player.serverId);
    cell.lab_level.text = player.level + UIText.TEXT_TXDY_XIAOZU_INFO8;
    cell.lab_score.text = UIText.TEXT_TXDY_XIAOZU_INFO3 + groupScore;
    cell.lab_power.text = `${CfgUtil.formatNum(player.power)}`;
    // Bound while rendering because the request needs the code of the member this cell now shows.
    btnAddClick(cell.btn_fight, this, () =>
      operation(KowGroupChanllengeRequest)({ code: player.playerCode }, this, this.onFought),
    );
  }

  /**
   * With the box ticked the rewards come at once; otherwise the fight view opens, if there is a
   * playback, and is given the whole reply. The question is asked again either way, since the
   * fight has used a try and may have changed the score.
   */
  private onFought(resp: KowGroupChanllengeResponse): void {
    const playback = resp.battleResp?.playback;
    if (this.chk_skip.selected) showRewardLayer(resp.rewards);
    else if (playback) ServiceHub.ui.showView(UIName.UI_Name_TXDYFight, playback, false, { resp });
    this.ask();
  }
}
