/*
 * Fills the ranking tab of the arena view and handles the likes. A reply replaces the kept
 * ranking, the rows and the count of likes together. A like is then entered into the kept entry,
 * so the list can be redrawn without asking for the whole ranking again.
 */
import {
  ArenaRankRequest,
  type ArenaRankResponse,
  ArenaRankWorshipRequest,
  type ArenaRankWorshipResponse,
  type RankEntry,
} from '../../../../protocol/messages';
import { globalParameter } from '../../../core/cfg/globalParameter';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import type { CellOf } from '../../../engine/controls/list';
import { live } from '../../../net/live';
import { operation } from '../../../net/operation';
import { showRankRow } from '../../../ui/parts/players/showRanks';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import type { ArenaLayer } from './ArenaLayer';

/**
 * A score of 0 is shown as the initial score from the global parameters.
 */
const scoreText = ({ score }: RankEntry) => UIText.TEXT_ARENA_LAB_6 + (score || globalParameter('arenaInitialScore'));

/** The arena's ranking tab, where the first hundred can be liked. */
export class ArenaRanking {
  /** Asks for the present state, if the tab is open. */
  readonly ask: () => void;
  private readonly view: ArenaLayer;
  private ranking: ArenaRankResponse | undefined;
  private totalLikeNum = 0;

  constructor(view: ArenaLayer) {
    this.view = view;
    view.list_rank.onRender(view, (row) => this.showRow(row)).array = [];
    // Null while the tab is closed; the arena view uses the opposite condition for its own
    // request.
    const fields = () => (view.panel_rank.visible ? {} : null);
    this.ask = live(view, ArenaRankRequest, (reply) => this.show(reply), fields);
  }

  private show(ranking: ArenaRankResponse): void {
    const { view } = this;
    const { rank, my } = ranking;
    this.ranking = ranking;
    // Counted anew from each reply, so likes given earlier count towards the limit too.
    this.totalLikeNum = rank.filter(({ liked }) => liked).length;
    view.list_rank.array = rank;
    // A reply without an own entry hides the row, and the old texts in it stay unseen.
    view.panel_self.visible = my !== null;
    if (!my) return;
    // The view itself is passed as the row, since the parts of the player's own row are fields of
    // the page.
    showRankRow(view, my);
    view.lab_points.text = scoreText(my);
  }

  private showRow(row: CellOf<ArenaLayer['list_rank'], RankEntry>): void {
    const entry = row.dataSource;
    showRankRow(row, entry);
    row.lab_points.text = scoreText(entry);
    row.lab_fans.text = `${entry.fans}`;
    // Closed for an entry already liked and for the player's own.
    row.btn_like.disabled = entry.liked || entry.playerInfo?.playerCode === this.ranking?.my?.playerInfo?.playerCode;
    btnAddClick(row.btn_like, this, this.like, [entry.rank]);
  }

  private like(rank: number): void {
    // With a limit of 3 and three liked entries, the tip appears and no request goes out.
    if (this.totalLikeNum >= globalParameter('rankWorshipNumber')) ServiceHub.ui.floatTips(UIText.TEXT_RANK_TIP1);
    else operation(ArenaRankWorshipRequest)({ rank }, this.view, (reply) => this.onLiked(reply));
  }

  private onLiked({ rewards, rank, fans }: ArenaRankWorshipResponse): void {
    showRewardLayer(rewards);
    // The reward is shown in any case, but an entry that is not in the kept ranking leaves count
    // and list unchanged.
    const entry = this.ranking?.rank.find((one) => one.rank === rank);
    if (!entry) return;
    // This object is also the row's data, so a refresh is enough to show the new number and close
    // the button.
    Object.assign(entry, { fans, liked: true });
    this.totalLikeNum++;
    this.view.list_rank.refresh();
  }
}
