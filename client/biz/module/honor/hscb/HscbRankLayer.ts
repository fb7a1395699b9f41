/*
 * Fills the two tabs of the ranking dialog. The reward bands come from a table and are drawn at
 * once, while the ranks and the player's own row wait for the server's reply.
 */
import { ChibiRankRequest, type ChibiRankResponse, type ScoreEntry } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import type { CellOf } from '../../../../engine/controls/list';
import { live } from '../../../../net/live';
import { showBands, showRankRow } from '../../../../ui/parts/players/showRanks';
import { gameview } from '../../../../ui/view/gameview';
import { UI_paihangbang_huoshaochibi } from './HscbRankLayer.page';

/** Who has cleared the most levels this week, and what the places are paid. */
@gameview('HscbRankLayer')
export class HscbRankLayer extends UI_paihangbang_huoshaochibi {
  constructor() {
    super();
    this.tab_kind.selectedIndex = 0;
    this.tab_kind.on('change', this, this.showTab);
    // The first tab was chosen before the listener was there, so the panels are set once by hand.
    this.showTab();
    showBands(this.list_band, CfgUtil.getJsonRes(Res.Json.JSON_chibirankreward) ?? []);
    this.list_rank.onRender(this, this.showEntry);
    live(this, ChibiRankRequest, this.onRanks);
  }

  private showTab(): void {
    this.panel_rank.visible = this.tab_kind.selectedIndex === 0;
    // Derived from the other panel, so exactly one of them shows.
    this.panel_reward.visible = !this.panel_rank.visible;
  }

  private onRanks({ rank, my }: ChibiRankResponse): void {
    this.list_rank.array = rank;
    this.panel_self.visible = my !== null;
    // The layer itself stands in for a row here, as the labels of the player's own row are its
    // fields.
    if (my) showRankRow(this, my, my.score);
  }
  private showEntry(row: CellOf<HscbRankLayer['list_rank'], ScoreEntry>): void {
    showRankRow(row, row.dataSource, row.dataSource.score);
  }
}
