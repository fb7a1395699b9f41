import {
  type PlayerSummary,
  UnionApplyAllRefuseRequest,
  UnionApplyAllRefuseResponse,
  UnionApplyDealRequest,
  UnionApplyDealResponse,
  UnionApplyListRequest,
  UnionApplyListResponse,
  type UnionMainResponse,
} from '../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import type { CellOf } from '../../../../../engine/controls/list';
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
  private players: readonly PlayerSummary[] = [];

  constructor([hall]: readonly [hall: UnionMainResponse]) {
    super();
    const { net } = ServiceHub;
    net.listenResponse(UnionApplyListResponse, { thisObj: this, func: ({ players }) => this.showPlayers(players) });
    net.listenResponse(UnionApplyDealResponse, { thisObj: this, func: this.dealt });
    net.listenResponse(UnionApplyAllRefuseResponse, { thisObj: this, func: this.emptied });
    btnAddClick(this.btn_settings, this, () => openAbove(UIName.UI_Name_GangRecruit, [hall]));
    btnAddClick(this.btn_clear, this, () => net.sendMsg(UnionApplyAllRefuseRequest));
    openInfo(this, this.btn_info);
    this.list_players.onRender(this, this.showPlayer).array = [];
    net.sendMsg(UnionApplyListRequest);
  }

  private showPlayers(players: readonly PlayerSummary[]): void {
    this.list_players.array = this.players = players;
    this.box_empty.visible = players.length === 0;
  }

  private showPlayer(row: CellOf<GangApplyLayer['list_players'], PlayerSummary>): void {
    const player = row.dataSource;
    const deal = (confirm: boolean) =>
      ServiceHub.net.sendMsg({ req: UnionApplyDealRequest, code: player.playerCode, confirm });
    showPlayerRow(row, player, player.power);
    btnAddClick(row.btn_refuse, this, () => deal(false));
    btnAddClick(row.btn_accept, this, () => deal(true));
  }

  private dealt({ code, confirm }: UnionApplyDealResponse): void {
    const left = this.players.filter(({ playerCode }) => playerCode !== code);
    if (left.length === this.players.length) return;
    this.showPlayers(left);
    showTipLayer(UIText.TEXT_GANG_RECRUIT_MSG3);
    if (confirm) layerIsInStage(UIName.UI_Name_GangManager)?.FlushMemberList();
  }

  private emptied(): void {
    this.showPlayers([]);
    showTipLayer(UIText.TEXT_GANG_APPLY_INFO5);
  }
}

declare module '../../../../../core/hub/views' {
  interface Views {
    GangApplyLayer: typeof GangApplyLayer;
  }
}
