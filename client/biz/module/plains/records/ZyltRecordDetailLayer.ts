/*
 * Shows the battles of one recorded fight with the outcome, power and lineup of both sides, and
 * leads on to a replay or statistics. The constructor receives the record and its playbacks ready
 * made, so nothing has to be fetched here. It fits the popup to the number of battles and then
 * gives the list a row handler, which maps the positions in each report onto fixed grid cells.
 */
import { FightResult, Position } from '../../../../../protocol/enums/fight';
import { RewardType } from '../../../../../protocol/enums/reward';
import type { LineupEntry, PlainsRecord, Playback } from '../../../../../protocol/messages';
import { RoleShowInfoType } from '../../../../core/enums/popups';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { formatUnixtimestamp } from '../../../../core/utils/time';
import type { CellOf } from '../../../../engine/controls/list';
import type { Node } from '../../../../engine/nodes/node';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { nameWithServer } from '../../../../ui/parts/players/serverNames';
import { openHeroCard } from '../../../../ui/popups/hero/openHeroCard';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { openStatistics } from '../../fight/result/outcome/outcome';
import { powerText } from '../tiers';
import { showOutcome } from './showOutcome';
import { UI_zyltjiluxiangqing } from './ZyltRecordDetailLayer.page';

/** Row by row, with the front columns facing each other. */
const PLACES = {
  A: ['BUL', 'FUL', 'BML', 'FML', 'BDL', 'FDL'],
  B: ['FUR', 'BUR', 'FMR', 'BMR', 'FDR', 'BDR'],
} as const;
/**
 * Height counted per battle when fitting the popup, 8 more than the 340 of the row itself.
 */
const ROW = 348;

/** The battles of one fight. */
@gameview('ZyltRecordDetailLayer')
export class ZyltRecordDetailLayer extends UI_zyltjiluxiangqing {
  constructor([{ fighterA, fighterB }, reports]: readonly [PlainsRecord, readonly Playback[]]) {
    super();
    this.lab_nameA.text = fighterA ? nameWithServer(fighterA) : '';
    this.lab_nameB.text = fighterB ? nameWithServer(fighterB) : '';
    // One battle leaves 736 - 348 = 388 to spare, so the frame shrinks from 850 to 462. Three
    // battles need 1044, and the floor of 0 keeps the popup at full height while the list scrolls.
    const spare = Math.max(this.list_battles.height - reports.length * ROW, 0);
    this.list_battles.height -= spare;
    this.img_frame.height -= spare;
    this.list_battles.onRender(this, this.showBattle).array = reports;
  }

  private showBattle(row: CellOf<ZyltRecordDetailLayer['list_battles'], Playback>): void {
    const report = row.dataSource;
    row.lab_count.text = `${row.index + 1}/${this.list_battles.array?.length}`;
    row.lab_time.text = formatUnixtimestamp(report.endtime);
    // The result is read from the left side's view: `WIN` marks A as the winner, any other result
    // marks B.
    showOutcome(row, report.result === FightResult.WIN);
    for (const [index, side] of (['A', 'B'] as const).entries()) {
      // A place without a hero gives undefined and is kept, so that index and cell stay in step.
      // Cell 1 of side A takes whoever stands at `FUL`, whatever the order of the report.
      const entries = PLACES[side].map((place) => report.format.find(({ position }) => position === Position[place]));
      // Index 0 of `playerInfo` belongs to A and index 1 to B; a missing player counts as power 0.
      row[`lab_power${side}`].text = powerText(report.playerInfo[index]?.power ?? 0);
      // The array holds the six places and not the heroes found, so empty places get a cell too
      // and the rest don't move up.
      row[`list_hero${side}`].onRender(this, (cell) => showEntry(cell.img_bg, entries[cell.index])).array =
        PLACES[side];
    }
    btnAddClick(row.btn_replay, this, () => ServiceHub.ui.showView(UIName.UI_Name_Replay, [report]));
    btnAddClick(row.btn_statistics, this, () => openStatistics(report));
  }
}

/** A report has no codes of heroes, so the card is that of the hero book. */
function showEntry(cell: Node, entry: LineupEntry | undefined): void {
  // Set in both directions, so a cell hidden for one report shows again when it is drawn with a
  // hero.
  cell.visible = entry !== undefined;
  if (!entry) return;
  const card = [entry, RoleShowInfoType.TYPE_BASE] as const;
  showItem(cell, { type: RewardType.TYPE_HERO, id: entry.dataId, star: entry.star }, () => openHeroCard(card));
}
