import {
  FriendAddupResponse,
  FriendApplicantRequest,
  FriendApplicantResponse,
  type FriendRecord,
  FriendSearchRequest,
  FriendSearchResponse,
  FriendUpdateRequest,
  FriendUpdateResponse,
  type PlayerSummary,
} from '../../../../protocol/messages';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import type { CellOf } from '../../../engine/controls/list';
import { showErrorByResult } from '../../../ui/helper/failures';
import { showPlayerRow } from '../../../ui/parts/players/showPlayerRow';
import { showTipLayer } from '../../../ui/toast/TipLayer';
import { gameview } from '../../../ui/view/gameview';
import { UI_tianjiahaoyou } from './FriendFindLayer.page';
import { friendCount } from './friendCount';

/** Recommended players and the search by name; any of them can be asked for friendship. */
@gameview('FriendFindLayer')
export class FriendFindLayer extends UI_tianjiahaoyou {
  /** Those of the shown players who have been asked. */
  private readonly sendList = new Set<string>();
  /** The applications that are still on their way, the oldest first. */
  private readonly saveCode: string[] = [];

  constructor([info]: readonly [info?: readonly FriendRecord[]] = []) {
    super();
    const { net } = ServiceHub;
    net.listenResponse(FriendUpdateResponse, { thisObj: this, func: ({ recommend }) => this.showPlayers(recommend) });
    net.listenResponse(FriendSearchResponse, { thisObj: this, func: ({ players }) => this.showPlayers(players) });
    net.listenResponse(FriendApplicantResponse, { thisObj: this, func: this.onApplied, onError: this.onRefused });
    // Only its refusal is of interest.
    net.listenResponse(FriendAddupResponse, { thisObj: this, func: () => {} });
    btnAddClick(this.btn_find, this, this.ButtonFind);
    btnAddClick(this.btn_flush, this, this.ButtonFlush);
    this.list_array.onRender(this, this.showRow).array = [];
    this.showCount(info);
    this.ButtonFlush();
  }

  showCount(friends?: readonly FriendRecord[]): void {
    this.lab_friendnum.text = friendCount(friends);
  }

  /** Marks a player who was asked from their card. */
  FlushSendCode(playerCode: string): void {
    this.sendList.add(playerCode);
    this.list_array.refresh();
  }

  ButtonFlush(): void {
    ServiceHub.net.sendMsg(FriendUpdateRequest);
  }
  ButtonFind(): void {
    ServiceHub.net.sendMsg({ req: FriendSearchRequest, keyword: this.edit_name.text });
  }
  ButtonAdd(playerCode: string): void {
    ServiceHub.net.sendMsg({ req: FriendApplicantRequest, playerCode });
    this.saveCode.push(playerCode);
  }

  private onApplied(): void {
    for (const code of this.saveCode.splice(0)) this.sendList.add(code);
    this.list_array.refresh();
    showTipLayer(UIText.TEXT_FRIEND_FIND_INFO8);
  }
  /** The reply names nobody, but replies come in the order of their requests. */
  private onRefused({ result }: FriendApplicantResponse): void {
    this.saveCode.shift();
    showErrorByResult(result!);
  }

  private showPlayers(players: readonly PlayerSummary[]): void {
    this.sendList.clear();
    this.list_array.array = players;
    this.list_array.scrollTo(0);
    this.box_empty.visible = players.length === 0;
  }
  private showRow(row: CellOf<FriendFindLayer['list_array'], PlayerSummary>): void {
    const { btn_add, dataSource: player } = row;
    const isAsked = this.sendList.has(player.playerCode);
    // The search does not tell since when somebody is away.
    showPlayerRow(row, { ...player, offline: 0 }, player.power);
    const label = isAsked ? UIText.TEXT_FRIEND_FIND_INFO7 : UIText.TEXT_FRIEND_FIND_INFO5;
    btnAddClickWithName(btn_add, this, this.ButtonAdd, label, [player.playerCode]);
    btn_add.disabled = isAsked;
  }
}
