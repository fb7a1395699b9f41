/*
 * Connects the campaign's side buttons with the views they open and keeps their numbers and places
 * up to date. On start it binds the taps, fills everything once and then tells its owner that it
 * is ready; after that, data and system events refresh progress, the intel counter and the set of
 * open buttons. The openers raise an event with the view's name and leave the showing to its
 * listeners.
 */
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { RankType } from '../../../../../protocol/enums/social';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { btnAddClick, btnAddClickWithName } from '../../../../core/general/widgets/buttons';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import type { Node } from '../../../../engine/nodes/node';
import { Script } from '../../../../engine/nodes/script';
import type { Label } from '../../../../engine/text/label';
import { timers } from '../../../../engine/time/timers';
import { UIName } from '../../../../ui/tables/UIName';
import { RedPointCtrl } from '../../../common/component/RedPointCtrl';
import { clearedStages, intelCap } from '../progress';
import { COLUMNS } from './sideButtons';

const BANNER_MS = 1500;
/**
 * In the coordinates of the intel box: the disc reaches from 50 - 37 = 13 to 50 + 37 = 87 in both
 * directions.
 */
const PIE = { centre: 50, radius: 37, colour: '#6cf24f' };

/**
 * Returns a handler, so the event is raised at the tap and not while the buttons are being bound.
 */
const opener = (name: string, args?: unknown[]) => () => SystemEvents.event(GameEvent.OPEN_FUNC, { name, args });

/** The ways that lead from the campaign to other views, and the numbers on them. */
export class ZzBtnCtrl extends Script {
  /**
   * These nodes are assigned from outside under their field names and have to be there when
   * onStart runs.
   */
  btnWorldMap!: Node;
  btnWorld!: Node;
  btnRank!: Node;
  btnDaily!: Node;
  btnJiaofei!: Node;
  btnZhenrong!: Node;
  btnShenqi!: Node;
  btnLvlReward!: Node;
  btnOnline!: Node;
  lab_state!: Label;
  lab_name!: Label;
  boxIntel!: Node;
  lblIntel!: Label;
  lblRewardCount!: Label;
  lblRewardTip!: Label;
  boxWorldLevel!: Node;
  lblWorldTitle!: Label;
  lblWorldAbout!: Label;
  lblWorldLevel!: Label;

  /**
   * Everything registered here uses this as its target, which lets onDisable remove it in two
   * calls without naming the events.
   */
  override onEnable(): void {
    DataEvents.on(GameEvent.Event_CHANGE_MISSION, this, this.showProgress);
    DataEvents.on(GameEvent.Event_VIP, this, this.showIntel);
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showIntel);
    SystemEvents.on(GameEvent.PLAYER_LVL_UP, this, this.showOpenButtons);
  }
  override onDisable(): void {
    DataEvents.offTarget(this);
    SystemEvents.offAllCaller(this);
  }
  override onStart(): void {
    btnAddClick(this.btnWorldMap, this, opener(UIName.UI_Name_WorldMap));
    btnAddClick(this.btnDaily, this, opener(UIName.UI_Name_Task));
    btnAddClick(this.btnLvlReward, this, opener(UIName.UI_Name_GqReward));
    btnAddClick(this.btnRank, this, opener(UIName.UI_Name_Rank, [RankType.TYPE_ZHENGZHAN]));
    btnAddClick(this.btnJiaofei, this, opener(UIName.UI_Name_Jiaofei));
    // The only button here that gets a label text together with its handler.
    btnAddClickWithName(this.btnZhenrong, this, opener(UIName.UI_Name_BuZhen), UIText.TEXT_GUAJI_BTN_6);
    btnAddClick(this.btnWorld, this, this.showWorldLevel);
    this.showOpenButtons();
    this.showProgress();
    // Comes last, because the layer answers it by publishing the guide's view, which looks up
    // buttons through getBtn.
    this.owner.event(GameEvent.INIT_COMPLETE, { target: this });
  }

  /** By the names that the guide knows. */
  getBtn(name: string): Node | undefined {
    // Built from the fields at each call. An unknown name gives undefined, which the layer's view
    // passes on.
    return new Map([
      ['btn_daily', this.btnDaily],
      ['btn_mission', this.btnLvlReward],
      ['btn_rank', this.btnRank],
      ['btn_jiaofei', this.btnJiaofei],
    ]).get(name);
  }
  setCurrLevel(chapter: string, stage: string): void {
    this.lab_state.text = chapter;
    this.lab_name.text = stage;
  }
  get uivisible(): boolean {
    // Also false once the button is destroyed, whatever was set before.
    return !this.btnShenqi.destroyed && this.btnShenqi.visible;
  }
  /**
   * Showing does more than hiding: which functions are open and the red point of the daily button
   * are read again, as they may have changed in the meantime.
   */
  set uivisible(visible: boolean) {
    // It ends itself after the last artifact.
    if (!this.btnShenqi.destroyed) this.btnShenqi.visible = visible;
    if (!visible) return;
    this.showOpenButtons();
    this.btnDaily.script(RedPointCtrl)?.refresh();
  }

  private showOpenButtons(): void {
    const { btnDaily, btnJiaofei, btnRank, btnOnline } = this;
    // Both flags are set first, because the two positions below are chosen by reading them back.
    btnDaily.visible = checkFunctionIsOpen(FuncModule.TYPE_日常);
    btnJiaofei.visible = checkFunctionIsOpen(FuncModule.TYPE_剿匪);
    // The neighbour of a way that is still closed stands in its place.
    btnRank.x = btnDaily.visible ? COLUMNS.rank : COLUMNS.daily;
    btnOnline.x = btnJiaofei.visible ? COLUMNS.online : COLUMNS.intel;
  }

  private showProgress(): void {
    const cleared = clearedStages();
    const rewards = CfgTables.getTable(Res.Json.JSON_levelreward).getArray();
    // Takes the first reward beyond the cleared stages, which is the nearest one if the table
    // rises by condition. With 12 stages cleared and conditions of 10, 20 and 30 it finds 20, and
    // the label shows 8.
    const next = rewards.find(({ condition }) => condition > cleared);
    // When no reward is left, the whole box around the tip is hidden and the count keeps its old
    // text unseen.
    this.lblRewardTip.parent!.visible = next !== undefined;
    if (next) this.lblRewardCount.text = `${next.condition - cleared}`;
    this.lblRewardTip.text = UIText.TEXT_GUAJI_LAB_3;
    // A new band holds more.
    this.showIntel();
  }

  private showIntel(): void {
    const { qbNum } = GameData.gameData.game;
    this.lblIntel.text = `${CfgUtil.formatNum(qbNum)}`;
    // Cleared before drawing, or a smaller sector would lie on top of the larger one from before.
    const pie = this.boxIntel.graphics.clear();
    // The filled share of the cap as an angle: 30 of 120 gives 90 degrees, a quarter of the disc.
    pie.pie(PIE.centre, PIE.centre, PIE.radius, 0, (qbNum / intelCap()) * 360, PIE.colour);
  }

  private showWorldLevel(): void {
    this.lblWorldTitle.text = UIText.TEXT_GUAJI_WORLDLEVEL_LAB_1;
    this.lblWorldAbout.text = UIText.TEXT_GUAJI_WORLDLEVEL_LAB_2;
    // Read at the tap, so the banner shows the level known at that moment.
    this.lblWorldLevel.text = UIText.TEXT_GUAJI_WORLDLEVEL_LAB_3 + GameData.gameData.game.worldLevel;
    this.boxWorldLevel.visible = true;
    // The banner has no button of its own here; this timer takes it away after 1500 milliseconds.
    timers.once(BANNER_MS, this, this.hideWorldLevel);
  }
  private hideWorldLevel(): void {
    this.boxWorldLevel.visible = false;
  }
}
