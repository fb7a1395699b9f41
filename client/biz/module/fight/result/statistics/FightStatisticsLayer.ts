/*
 * Turns a battle report into two lists of heroes, one for each side, with a number and a bar for
 * the sum that the tab picks. The heroes are worked out once, in the constructor; a tab change
 * only assigns both lists again, and the row renderer reads the current tab for itself.
 */
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import type { CellOf } from '../../../../../engine/controls/list';
import { tweens } from '../../../../../engine/time/tweens';
import { gameview } from '../../../../../ui/view/gameview';
import { showFighter, showPlayers } from '../sides';
import { UI_zhandoutongji } from './FightStatisticsLayer.page';
import { type HeroStatistic, heroStatistics, type StatisticsReport } from './statistics';

/** By tab: damage dealt, damage taken, healing. */
const SUMS = ['dmg', 'hut', 'cur'] as const;
const GROW_MS = 300;

/** Compares the heroes of both sides of a battle. */
@gameview('FightStatisticsLayer')
export class FightStatisticsLayer extends UI_zhandoutongji {
  private readonly heroes: readonly HeroStatistic[];

  constructor(given: StatisticsReport | readonly [StatisticsReport]) {
    super();
    // A bare report has no key 0, which tells it from the one-element tuple.
    const report = 0 in given ? given[0] : given;
    this.heroes = heroStatistics(report);
    showPlayers(this, report.playerInfo ?? []);
    this.tab_kind.selectedIndex = 0;
    this.tab_kind.on('change', this, this.showTab);
    for (const list of [this.list_left, this.list_right]) list.onRender(this, this.showHero);
    this.showTab();
  }

  private showTab(): void {
    for (const of of ['left', 'right'] as const)
      this[`list_${of}`].array = this.heroes.filter(({ side }) => side === of);
  }
  private showHero(row: CellOf<FightStatisticsLayer['list_left'], HeroStatistic>): void {
    const { prg_share, lab_value, dataSource } = row;
    const sum = SUMS[this.tab_kind.selectedIndex]!;
    const value = dataSource.sums[sum];
    // Taken over both sides, so the bars of the two lists share one scale: with 200 as the most,
    // 50 grows to 0.25.
    const most = Math.max(...this.heroes.map(({ sums }) => sums[sum]));
    showFighter(row, dataSource.hero);
    lab_value.text = `${CfgUtil.formatNum(value)}`;
    // A row may be rendered again while its bar still grows, so the old tween goes first.
    tweens.clearAll(prg_share);
    prg_share.value = 0;
    // When nobody has any of this sum the bars stay at 0, and nothing is divided by zero.
    if (most > 0) tweens.to(prg_share, { value: value / most }, GROW_MS);
  }
}
