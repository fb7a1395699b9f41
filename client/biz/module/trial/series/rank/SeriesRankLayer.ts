import type { InfiniteRankResponse, SeriesRankEntry } from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { showBands, showRankRow } from '../../../../../ui/parts/players/showRanks';
import type { SeriesTrial } from '../seriesTrials';
import { UI_paihangbang_shilian } from './SeriesRankLayer.page';

const RANKING_TAB = 0;

/** Who has come farthest in a trial, and what the places are paid. */
export abstract class SeriesRankLayer extends UI_paihangbang_shilian {
  private readonly trial: SeriesTrial;
  private hasRanking = false;

  constructor(trial: SeriesTrial) {
    super();
    this.trial = trial;
    this.lab_trial.text = trial.rankTitle;
    showBands(this.list_band, CfgUtil.getJsonRes(trial.bands) ?? []);
    this.tab_kind.selectedIndex = RANKING_TAB;
    this.tab_kind.on('change', this, this.showTab);
    ServiceHub.net.listenResponse(trial.rankRequest.reply, { thisObj: this, func: this.showRanking });
  }

  override onOpened(): void {
    this.showTab();
  }

  private showTab(): void {
    const isRanking = this.tab_kind.selectedIndex === RANKING_TAB;
    this.panel_rank.visible = isRanking;
    this.panel_reward.visible = !isRanking;
    if (isRanking && !this.hasRanking) ServiceHub.net.sendMsg(this.trial.rankRequest);
  }

  private showRanking({ rank, my }: Omit<InfiniteRankResponse, 'result'>): void {
    this.hasRanking = true;
    this.list_rank.onRender(this, (row) => {
      const entry: SeriesRankEntry = row.dataSource;
      showRankRow(row, entry, entry.best);
    }).array = rank;
    this.panel_self.visible = my !== null;
    if (my) showRankRow(this, my, my.best);
  }
}
