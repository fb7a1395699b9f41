/*
 * Shows the ranking of the raid and the player's own place in it. `live` makes the request and
 * hands the reply to `WuchaoRankResponse`, which fills the list and the own row. `showEntry` draws
 * both, since the layer carries the same named fields as a cell of the list.
 */
import { type WuchaoRankEntry, WuchaoRankRequest, type WuchaoRankResponse } from '../../../../../../protocol/messages';
import type { CellOf } from '../../../../../engine/controls/list';
import { live } from '../../../../../net/live';
import { showRankRow } from '../../../../../ui/parts/players/showRanks';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_qxwc_paihang } from './QxwcRankLayer.page';

function showEntry(row: CellOf<QxwcRankLayer['list_rank']> | QxwcRankLayer, entry: WuchaoRankEntry): void {
  showRankRow(row, entry);
  row.lab_floor.text = `${entry.floor}`;
  row.lab_explore.text = `${entry.explore}`;
}

/** Who has come farthest in this run through the vault. */
@gameview('QxwcRankLayer')
export class QxwcRankLayer extends UI_qxwc_paihang {
  constructor() {
    super();
    this.list_rank.onRender(this, (row) => showEntry(row, row.dataSource));
    live(this, WuchaoRankRequest, this.WuchaoRankResponse);
  }

  private WuchaoRankResponse({ rank, my }: WuchaoRankResponse): void {
    this.list_rank.array = rank;
    // A player without an entry gets null, and the own row is hidden.
    this.panel_self.visible = my !== null;
    if (my) showEntry(this, my);
  }
}
