/*
 * Shows who has applied to the guild and lets the player accept or refuse them singly, or refuse
 * all at once. The list comes from a live request. After a decision the view does not ask for it
 * again but takes the applicant out of its own copy, and every change passes through
 * `showPlayers`, which keeps the copy, the list and the empty hint in step.
 */
import {
  type PlayerSummary,
  UnionApplyAllRefuseRequest,
  UnionApplyDealRequest,
  UnionApplyListRequest,
  type UnionMainResponse,
} from '../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { UIText } from '../../../../../core/text/UIText';
import type { CellOf } from '../../../../../engine/controls/list';
import { live } from '../../../../../net/live';
import { bareOperation, operation } from '../../../../../net/operation';
import { openInfo } from '../../../../../ui/helper/infoButtons';
import { showPlayerRow } from '../../../../../ui/parts/players/showPlayerRow';
import { UIName } from '../../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../../ui/toast/TipLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { openAbove } from '../../parts/openAbove';
import { UI_lianmengshenqing } from './GangApplyLayer.page';

/** Those who wait to be let in. */
@gameview('GangApplyLayer')
export class GangApplyLayer extends UI_lianmengshenqing {
  /**
   * The list as last shown, from which `deal` removes an applicant. It is replaced, never changed
   * in place, so a reply's own array stays as it came.
   */
  private players: readonly PlayerSummary[] = [];

  constructor([hall]: readonly [hall: UnionMainResponse]) {
    super();
    // The hall's reply is not used in this dialog itself, only handed on to the settings for
    // joining.
    btnAddClick(this.btn_settings, this, () => openAbove(UIName.UI_Name_GangRecruit, [hall]));
    btnAddClick(this.btn_clear, this, () => bareOperation(UnionApplyAllRefuseRequest)(this, this.emptied));
    openInfo(this, this.btn_info);
    this.list_players.onRender(this, this.showPlayer).array = [];
    live(this, UnionApplyListRequest, ({ players }) => this.showPlayers(players));
  }

  private showPlayers(players: readonly PlayerSummary[]): void {
    this.list_players.array = this.players = players;
    this.box_empty.visible = players.length === 0;
  }

  private showPlayer(row: CellOf<GangApplyLayer['list_players'], PlayerSummary>): void {
    const player = row.dataSource;
    showPlayerRow(row, player, player.power);
    btnAddClick(row.btn_refuse, this, () => this.deal(player, false));
    btnAddClick(row.btn_accept, this, () => this.deal(player, true));
  }

  /**
   * The filter runs in the callback and reads `players` at that time, not at the tap. With A, B
   * and C waiting, quick decisions on A and then B leave just C, and neither answer brings the
   * other applicant back.
   */
  private deal({ playerCode: code }: PlayerSummary, confirm: boolean): void {
    operation(UnionApplyDealRequest)({ code, confirm }, this, () => {
      this.showPlayers(this.players.filter(({ playerCode }) => playerCode !== code));
      showTipLayer(UIText.TEXT_GANG_RECRUIT_MSG3);
      // Only an acceptance changes the membership, so a refusal spares the request. The call is
      // optional because the member dialog may not be open.
      if (confirm) layerIsInStage(UIName.UI_Name_GangManager)?.FlushMemberList();
    });
  }

  /**
   * Handles the answer to refusing all: the list is emptied here without asking the server for it
   * again.
   */
  private emptied(): void {
    this.showPlayers([]);
    showTipLayer(UIText.TEXT_GANG_APPLY_INFO5);
  }
}
