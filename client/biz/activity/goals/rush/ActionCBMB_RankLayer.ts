/*
 * Shows the places of a race and, below them, the player's own row. The constructor prepares the
 * row renderer and then subscribes with live; a reply goes to showPlaces, which sorts the places,
 * fills the list and redraws the own row.
 */
import { RushRankType } from '../../../../../protocol/enums/activity';
import {
  ActRushRankRankInfoRequest,
  type ActRushRankRankInfoResponse,
  type ScoreEntry,
} from '../../../../../protocol/messages';
import { CompareKey } from '../../../../core/general/heroes/ordering';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { live } from '../../../../net/live';
import { showRankRow } from '../../../../ui/parts/players/showRanks';
import { gameview } from '../../../../ui/view/gameview';
import { UI_chongbang_paihang } from './rush.page';

/** Who leads a race. */
@gameview('ActionCBMB_RankLayer')
export class ActionCBMB_RankLayer extends UI_chongbang_paihang {
  constructor([type = RushRankType.TYPE_DIANJIN]: readonly [type?: RushRankType] = []) {
    super();
    this.lab_info3.text = UIText.TEXT_ACT_CBMB_RANK_INFO3[type] ?? '';
    this.panel_self.visible = false;
    this.list_array.onRender(this, (row) => {
      const place: ScoreEntry = row.dataSource;
      // An entry without playerInfo compares as undefined, so it still differs from the player's
      // code and opens a card.
      const opensCard = place.playerInfo?.playerCode !== GameData.gameData.playerCode;
      showRankRow(row, place, place.score, { opensCard });
    });
    live(this, ActRushRankRankInfoRequest, this.showPlaces, () => ({ type }));
  }

  private showPlaces({ rank, my }: ActRushRankRankInfoResponse): void {
    // Sorts the reply's array in place, so it has to run before the list takes that array.
    CompareKey(rank, 'rank', false);
    this.list_array.array = rank;
    // A player without a place has null here, and the own row stays hidden instead of showing old
    // values.
    this.panel_self.visible = my !== null;
    if (my) showRankRow(this, my, my.score, { opensCard: false });
  }
}
