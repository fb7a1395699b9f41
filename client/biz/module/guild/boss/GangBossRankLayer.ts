/*
 * Asks for the ranking of the boss it was opened with and redraws the champion, the rows and the
 * player's own panel from the reply.
 */
import { UnionBossRankRequest, type UnionBossRankResponse } from '../../../../../protocol/messages';
import { live } from '../../../../net/live';
import { gameview } from '../../../../ui/view/gameview';
import { showChampion, showDamageRow } from '../../boss/showDamage';
import { UI_lianmengboss_paihang } from './GangBossRankLayer.page';

/** What each member has dealt to one boss. */
@gameview('GangBossRankLayer')
export class GangBossRankLayer extends UI_lianmengboss_paihang {
  constructor([bossId]: readonly [bossId: number]) {
    super();
    // Clears the champion's place until the first reply.
    showChampion(this, undefined);
    live(this, UnionBossRankRequest, this.showRanking, () => ({ bossId }));
  }

  private showRanking({ rank, my }: UnionBossRankResponse): void {
    // Looked up by rank, not position; an empty ranking passes undefined.
    showChampion(
      this,
      rank.find((entry) => entry.rank === 1),
    );
    this.list_rank.onRender(this, (row) => showDamageRow(row, row.dataSource)).array = rank;
    this.box_empty.visible = rank.length === 0;
    // A null entry hides the panel, whose rows are then left unfilled.
    this.panel_self.visible = my !== null;
    if (my) showDamageRow(this, my);
  }
}
