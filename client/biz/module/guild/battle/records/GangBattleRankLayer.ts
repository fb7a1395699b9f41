/*
 * Ranks guild members by score and star count, with the player's own entry apart from the list.
 * Each reply replaces the whole list and redraws or hides the own row.
 */
import { type UnionWarRankEntry, UnionWarRankRequest } from '../../../../../../protocol/messages';
import type { Label } from '../../../../../engine/text/label';
import { live } from '../../../../../net/live';
import { showRankRow } from '../../../../../ui/parts/players/showRanks';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_lianmengzhanpaihang } from './records.page';

/**
 * Serves list rows and the dialog itself, since the page gives the own row the same label names
 * directly on the dialog.
 */
function showEntry(row: Parameters<typeof showRankRow>[0] & { lab_star: Label }, entry: UnionWarRankEntry): void {
  showRankRow(row, entry, entry.score, { opensCard: false });
  row.lab_star.text = `x${entry.star}`;
}

/** The guild's members by their score in this battle. */
@gameview('GangBattleRankLayer')
export class GangBattleRankLayer extends UI_lianmengzhanpaihang {
  constructor() {
    super();
    this.list_ranks.onRender(this, (row) => showEntry(row, row.dataSource)).array = [];
    live(this, UnionWarRankRequest, ({ rank, my }) => {
      this.list_ranks.array = rank;
      this.box_empty.visible = rank.length === 0;
      // Without an own entry the box is hidden and its old texts do not matter.
      this.box_own.visible = !!my;
      if (my) showEntry(this, my);
    });
  }
}
