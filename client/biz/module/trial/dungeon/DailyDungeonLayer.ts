/*
 * Shows the daily dungeon and sends the player's challenges and sweeps. The progress last received
 * from the server is the state behind tabs, stage rows and tries: onProgress stores it and
 * redraws, while a tap on a tab picks another theme out of it. Presses go through DungeonMgr; a
 * battle in the reply opens the fight, and a sweep shows its rewards and asks for the progress
 * again. Before the first progress the tabs and the picture come from the tables alone, and the
 * stage list is empty.
 */
import { FightType } from '../../../../../protocol/enums/fight';
import { DailyDungeonFunc } from '../../../../../protocol/enums/funcModule';
import { DungeonStageState } from '../../../../../protocol/kinds';
import {
  type DungeonChanllengeResponse,
  DungeonProgressAcquireRequest,
  type DungeonProgressAcquireResponse,
  type DungeonTheme,
  type RewardRecord,
} from '../../../../../protocol/messages';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { CellOf } from '../../../../engine/controls/list';
import { live } from '../../../../net/live';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UIName } from '../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { gameview } from '../../../../ui/view/gameview';
import { UI_richangfuben } from './DailyDungeonLayer.page';
import { DungeonMgr } from './DungeonMgr';
import { type StageCell, showStage } from './showStage';
import { obstacleTo, type Stage, type StageRow, stagesShown, themeRows } from './stages';

/** Five ladders of stages: each stage is won once, and swept from then on. */
@gameview('DailyDungeonLayer')
export class DailyDungeonLayer extends UI_richangfuben {
  /**
   * Asks for the progress anew; onProgress gets the reply.
   */
  readonly sendInfoCmd: () => void;
  private readonly themes = themeRows();
  /**
   * Index of the tab, from 0. The server's theme type is one higher.
   */
  private selected = 0;
  private progress: DungeonProgressAcquireResponse | null = null;
  /**
   * The same array that list_stage shows, so an index here is also the number of a row on the
   * screen.
   */
  private stages: readonly Stage[] = [];

  constructor() {
    super();
    // The render handler is set before the array, so that cells drawn from it already have one.
    this.list_theme.onRender(this, this.showTab).array = this.themes;
    this.list_stage.onRender(this, this.showStageRow);
    btnAddClick(this.btn_info, this, () => ServiceHub.ui.showFuncDesc(UIText.TEXT_DES_MEIRIFUBEN));
    btnAddClick(this.btn_onekey, this, this.sweepAll);
    onTap(this.chk_Onekey, this, this.tickPaidTries, []);
    DataEvents.on(GameEvent.Event_RED_TIP, this, () => this.list_theme.refresh());
    // The check box depends on the player's level, which can rise while the dungeon is open.
    DataEvents.on(GameEvent.Event_LV, this, this.showPaidTries);
    this.showTheme();
    this.showPaidTries();
    // Comes last because onProgress redraws both lists and needs their render handlers in place.
    this.sendInfoCmd = live(this, DungeonProgressAcquireRequest, this.onProgress);
  }

  override onOpened(): void {
    // A fight that was left halfway is taken up again as soon as the dungeon opens.
    const running = ServiceHub.fight.getFightInfo(FightType.TYPE_日常副本);
    if (running) ServiceHub.ui.showView(UIName.UI_Name_DailyDungeonFight, running, true);
  }

  /** False when that stage does not wait for a challenge. */
  challengeLevelByIdx(index: number): boolean {
    // An index past the shown rows gives undefined and so false. True does not promise a fight:
    // pressStage may still answer with a tip when level or power is too low.
    const stage = this.stages[index];
    if (stage?.state !== DungeonStageState.CHANLLENGE) return false;
    this.pressStage(stage);
    return true;
  }

  /**
   * Undefined until progress has come, or when the server does not list the theme. Tab 0 looks for
   * type 1, tab 4 for type 5.
   */
  private themeAt(index: number): DungeonTheme | undefined {
    return this.progress?.dungeons.find(({ type }) => type === index + 1);
  }
  private get theme(): DungeonTheme | undefined {
    return this.themeAt(this.selected);
  }

  private onProgress(progress: DungeonProgressAcquireResponse): void {
    this.progress = progress;
    this.showTheme();
    this.showPaidTries();
  }
  /**
   * Rows are listed only when the server has sent the theme, which is what lets showStageRow take
   * the theme for granted.
   */
  private showTheme(): void {
    const { theme } = this;
    const rows = this.themes[this.selected] ?? [];
    this.list_theme.refresh();
    this.img_picture.skin = rows[0]?.picture ?? '';
    this.lab_times.text = theme ? triesText(theme) : '';
    this.list_stage.array = this.stages = theme ? stagesShown(rows, theme) : [];
  }
  private showPaidTries(): void {
    const isOffered = ServiceHub.player.info.level >= globalParameter('everydayCopyMopUpOption');
    this.chk_Onekey.visible = this.lab_Onekey.visible = isOffered;
  }
  /**
   * The data of a tab is the whole ladder of its theme, whose first row lends icon and name. A tab
   * is gray unless the server has opened the theme and the player has the function too; the red
   * dot needs a free try besides.
   */
  private showTab(cell: CellOf<DailyDungeonLayer['list_theme'], readonly StageRow[]>, index: number): void {
    const { icon, name } = cell.dataSource[0]!;
    const theme = this.themeAt(index);
    const isOpen = theme?.open === true && checkFunctionIsOpen(DailyDungeonFunc[index]!);
    const isSelected = index === this.selected;
    cell.img_icon.skin = icon;
    cell.lab_name.text = cell.lab_selected.text = name;
    cell.img_select.visible = cell.lab_selected.visible = isSelected;
    cell.img_frame.visible = cell.lab_name.visible = !isSelected;
    cell.img_icon.gray = cell.img_frame.gray = cell.img_select.gray = !isOpen;
    cell.find('img_red')!.visible = isOpen && theme.freetimes > 0;
    onTap(cell, this, this.select, [index]);
  }
  private showStageRow(cell: StageCell): void {
    showStage(cell, this.theme!);
    btnAddClick(cell.btn_fight, this, this.pressStage, [cell.dataSource]);
  }

  private select(index: number): void {
    // With true, checkFunctionIsOpen tells the player itself what is lacking, so no tip is added
    // here. The tip below is for a theme that the server keeps closed although the function is
    // open.
    if (index === this.selected || !this.progress || !checkFunctionIsOpen(DailyDungeonFunc[index]!, true)) return;
    if (!this.themeAt(index)?.open) {
      showTipLayer(UIText.TEXT_DAILY_DUNGEON_LAB_3);
      return;
    }
    this.selected = index;
    this.showTheme();
    // Scrolled here and not in showTheme, which also runs whenever new progress arrives.
    this.list_stage.scrollTo(0);
  }
  /**
   * Level and power are asked about for a challenge alone; a stage already won is swept without
   * that check.
   */
  private pressStage({ row, state }: Stage): void {
    if (state === undefined) showTipLayer(UIText.TEXT_DAILY_DUNGEON_OPEN_4);
    else if (state === DungeonStageState.SWEEP) DungeonMgr.getDungeonSweep(row.id, this, this.onSwept);
    else if (state === DungeonStageState.CHANLLENGE) {
      const obstacle = obstacleTo(row);
      if (obstacle) showTipLayer(obstacle.full);
      else DungeonMgr.getDungeonChanllenge(row.id, this, this.onChallenged);
    }
  }
  /**
   * Without a free try the box needs the VIP level from the settings. If that is 1, a player with
   * VIP 0 and no free try gets the tip, and the box ends up unticked even if it was ticked before.
   * In other cases the tap just flips it.
   */
  private tickPaidTries(): void {
    const { chk_Onekey: box, theme } = this;
    const vip = globalParameter('everydayCopyMopUpVip');
    const isRefused = theme !== undefined && theme.freetimes <= 0 && ServiceHub.player.info.vipLvl < vip;
    if (isRefused) showTipLayer(format(UIText.TEXT_DAILY_DUNGEON_OPEN_3, vip));
    box.selected = !isRefused && !box.selected;
  }
  private sweepAll(): void {
    const fields = { type: this.selected + 1, usePayTimes: this.chk_Onekey.selected };
    DungeonMgr.getDungeonSweepOneButton(fields, this, this.onSwept);
  }

  private onChallenged({ battle }: DungeonChanllengeResponse): void {
    if (battle) ServiceHub.ui.showView(UIName.UI_Name_DailyDungeonFight, battle);
  }
  /**
   * Serves the single sweep and the sweep of a theme. The rewards come with the reply, but tries
   * and prices change only with the progress asked for afterwards.
   */
  private onSwept({ rewards }: { rewards: readonly RewardRecord[] }): void {
    showRewardLayer(rewards);
    this.sendInfoCmd();
  }
}

/**
 * Paid tries are named once the free ones are used up: 2 free shows the free count, 0 free and 1
 * paid shows the 1.
 */
const triesText = ({ freetimes, paytimes }: DungeonTheme) =>
  freetimes === 0
    ? format(UIText.TEXT_DAILY_DUNGEON_LAST_TIME, paytimes)
    : format(UIText.TEXT_DAILY_DUNGEON_FREE_TIME, freetimes);
