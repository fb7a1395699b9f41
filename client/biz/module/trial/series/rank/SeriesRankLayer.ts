/*
 * Shows a trial's ranking and its reward bands. The bands come from a local table at once, while
 * the ranking waits for the server.
 */
import type { InfiniteRankRequest, InfiniteRankResponse, SeriesRankEntry } from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { liveAny } from '../../../../../net/live';
import { showBands, showRankRow } from '../../../../../ui/parts/players/showRanks';
import type { SeriesTrial } from '../seriesTrials';
import { UI_paihangbang_shilian } from './SeriesRankLayer.page';

/**
 * Has to match the order of the tab captions in the page.
 */
const RANKING_TAB = 0;

/** Who has come farthest in a trial, and what the places are paid. */
export abstract class SeriesRankLayer extends UI_paihangbang_shilian {
  constructor(trial: SeriesTrial) {
    super();
    this.lab_trial.text = trial.rankTitle;
    showBands(this.list_band, CfgUtil.getJsonRes(trial.bands) ?? []);
    this.tab_kind.selectedIndex = RANKING_TAB;
    this.tab_kind.on('change', this, this.showTab);
    // Called by hand so that the first sheet is right without a change event.
    this.showTab();
    this.list_rank.onRender(this, (row) => {
      const entry: SeriesRankEntry = row.dataSource;
      showRankRow(row, entry, entry.best);
    });
    // The cast gives both trials' rank requests one type, so showRanking handles a single reply
    // shape.
    liveAny(this, () => ({ req: trial.rankRequest }) as { req: typeof InfiniteRankRequest }, this.showRanking);
  }

  private showTab(): void {
    const isRanking = this.tab_kind.selectedIndex === RANKING_TAB;
    this.panel_rank.visible = isRanking;
    this.panel_reward.visible = !isRanking;
  }

  /**
   * A null `my` hides the own row. Otherwise the layer itself is passed as the row, since the own
   * row's parts are its members.
   */
  private showRanking({ rank, my }: Omit<InfiniteRankResponse, 'result'>): void {
    this.list_rank.array = rank;
    this.panel_self.visible = my !== null;
    if (my) showRankRow(this, my, my.best);
  }
}
