/*
 * Shows the standings of one group at a time, with arrows to turn to the next. `group` is the
 * state behind it: `turnTo` changes it, redraws the title and asks again, and the reply fills the
 * list, whose rows `showMember` draws. The overview is separate from this. It comes with the
 * constructor's argument and later through `showOverview`, and touches only the two lines at the
 * bottom.
 */
import { KOW_GROUPS } from '../../../../../protocol/enums/tournament';
import {
  KowGroupInfoRequest,
  type KowGroupInfoResponse,
  type KowMember,
  type KowUIResponse,
} from '../../../../../protocol/messages';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { CellOf } from '../../../../engine/controls/list';
import { live } from '../../../../net/live';
import { showRankRow } from '../../../../ui/parts/players/showRanks';
import { openPlayerCard } from '../../../../ui/popups/player/openPlayerCard';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { gameview } from '../../../../ui/view/gameview';
import { stateTime } from '../stateTime';
import { UI_txdy_saikuang } from './TXDYSaiKuangLayer.page';

/** Pages through the standings of the eight groups. */
@gameview('TXDYSaiKuangLayer')
export class TXDYSaiKuangLayer extends UI_txdy_saikuang {
  private readonly ask: () => void;
  private group: number;

  constructor([overview]: readonly [KowUIResponse]) {
    super();
    this.showOverview(overview);
    this.list_members.onRender(this, this.showMember).array = [];
    btnAddClick(this.btn_left, this, () => this.turnTo(this.group - 1));
    btnAddClick(this.btn_right, this, () => this.turnTo(this.group + 1));
    // A player without a group has 0 here and starts at group 1. This has to be set before the
    // question below is made, which reads it.
    this.group = overview.group || 1;
    this.showGroup();
    // The season is over.
    const onError = () => this.close();
    // The argument is a function so that each asking sends the group chosen by then, not the one
    // the dialog opened with.
    this.ask = live(this, KowGroupInfoRequest, this.showStandings, () => ({ group: this.group }), { onError });
  }

  /** The main view has learnt a new one. */
  showOverview(overview: KowUIResponse): void {
    // The comparison picks the text: false gives 0, for a player in no group, and true gives 1,
    // for one whose group is named.
    this.lab_own.text = format(UIText.TEXT_TXDY_SAIKUANG_INFO4[Number(overview.group > 0)]!, overview.group);
    this.lab_time.text = stateTime(overview);
  }

  private turnTo(group: number): void {
    // At either end the arrow does nothing and no request is sent: from group 1, left would be 0.
    if (group < 1 || group > KOW_GROUPS) return;
    this.group = group;
    this.showGroup();
    // Otherwise a list scrolled down in one group would show the next one from the middle.
    this.list_members.scrollTo(0);
    this.ask();
  }

  private showGroup(): void {
    this.lab_group.text = format(UIText.TEXT_TXDY_SAIKUANG_INFO3, this.group);
  }

  private showStandings({ players }: KowGroupInfoResponse): void {
    this.list_members.array = players;
  }

  private showMember(row: CellOf<TXDYSaiKuangLayer['list_members'], KowMember>): void {
    const { groupRank: rank, groupScore, playerInfo } = row.dataSource;
    const score = UIText.TEXT_TXDY_SAIKUANG_INFO6 + groupScore;
    showRankRow(row, { rank, playerInfo }, score, { withServer: true, opensCard: false });
    // Puts the caption before the text already in the label, so it has to come after
    // `showRankRow`.
    row.lab_power.text = UIText.TEXT_TXDY_SAIKUANG_INFO5 + row.lab_power.text;
    // The player's own head opens no card.
    if (playerInfo && playerInfo.playerCode !== GameData.gameData.playerCode)
      onTap(row.img_headFrame, this, openPlayerCard, [playerInfo.playerCode, UI_ZORDER.ZORDER_4th_UI]);
  }
}
