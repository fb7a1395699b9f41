/*
 * Keeps the idle tab in step with the campaign: the current stage decides the map, the drops, the
 * yields and the state of the fight button, which are pushed to the layer's controllers. Starting
 * and stopping switch the moving road, the idle fight and the chest on and off together. The next
 * stage is shared state, written when the button's base state is refreshed and read again when a
 * fight is requested.
 */
import type { ProduceRow, StageRow } from '../../../../../content/tables/campaign/campaign';
import type { ItemValue } from '../../../../../content/tables/values';
import { FightType } from '../../../../../protocol/enums/fight';
import type { Playback } from '../../../../../protocol/messages';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { FightBaseState } from '../components/ZzPreFightCtrl';
import type { NewWarLayer } from '../NewWarLayer';
import { currentDrops, currentStage, idleYields, runningFight } from '../progress';
import { type WarMode, WarModeType } from './WarMode';

/** The tab between two stage fights: the heroes run along the road, and the chest fills. */
export class ZzGuajiMode implements WarMode {
  readonly mode = WarModeType.Guaji;
  /** None at the end of the campaign. */
  nextMapData: Readonly<StageRow> | undefined;
  curMapDrop: Readonly<ProduceRow> | undefined;
  private readonly layer: NewWarLayer;

  constructor(layer: NewWarLayer) {
    this.layer = layer;
    // These listen for the mode's whole life and not just while it is shown, so a change that
    // comes during a fight is taken in as well.
    DataEvents.on(GameEvent.Event_LV, this, this.onLevel);
    DataEvents.on(GameEvent.Event_FightChange, this, this.updateFightBtnState);
    DataEvents.on(GameEvent.Event_CHANGE_MISSION, this, this.updateMapDrop);
    DataEvents.on(GameEvent.Event_VIP, this, this.updateMapDrop);
    layer.on(GameEvent.WAR_FIGHT_REQUEST, this, this.onFightRequest);
  }

  init(): void {
    this.updateMapDrop();
    this.layer.rewardCtrl.updateInfo();
  }
  onStart(): void {
    const { rewardCtrl, btnCtrl, mapCtrl, guajiFightCtrl } = this.layer;
    rewardCtrl.uivisible = btnCtrl.uivisible = true;
    // The stage may have moved on while another mode had the tab, so a start reads it again and
    // asks the server for the chest's time.
    this.init();
    mapCtrl.setMapRun(true);
    guajiFightCtrl.setFightRun(true);
  }
  onStop(): void {
    const { rewardCtrl, btnCtrl, mapCtrl, guajiFightCtrl } = this.layer;
    rewardCtrl.uivisible = btnCtrl.uivisible = false;
    mapCtrl.setMapRun(false);
    guajiFightCtrl.setFightRun(false);
  }
  onHide(): void {
    this.onStop();
  }
  onDestroy(): void {
    DataEvents.offTarget(this);
  }

  updateMapDrop(): void {
    const stage = currentStage();
    // Without a current stage the controllers keep what they last showed.
    if (!stage) return;
    const { rewardCtrl, btnCtrl, mapCtrl, guajiFightCtrl } = this.layer;
    const chapter = CfgTables.getTable(Res.Json.JSON_world).getCfg(stage.state);
    mapCtrl.switchMap(stage.map);
    // Has to come before getCurrMapDropListData, which reads this field. The reward controller
    // keeps the same row to hand to the sweep view.
    rewardCtrl.curMapDrop = this.curMapDrop = currentDrops();
    btnCtrl.setCurrLevel(chapter?.statename ?? '', stage.name);
    guajiFightCtrl.updateCurrChap(chapter);
    rewardCtrl.setRewardListData(this.getGuajiRewardListData());
    rewardCtrl.setMapDropListData(this.getCurrMapDropListData());
    this.updateFightBtnBaseState();
    this.updateFightBtnState();
    rewardCtrl.updateTargetTaskProg();
  }
  getGuajiRewardListData(): number[] {
    return idleYields();
  }
  getCurrMapDropListData(): readonly ItemValue[] {
    return this.curMapDrop?.itemValue ?? [];
  }

  updateFightBtnBaseState(): void {
    const stage = currentStage();
    // While a fight is on, the button's base state and nextMapData stay as they were.
    if (!stage || this.layer.isFighting) return;
    this.nextMapData = CfgTables.getTable(Res.Json.JSON_map).data[stage.nextid];
    this.layer.preFightCtrl.setFightBaseState(...this.baseState());
  }
  /**
   * As a listener it is given the changed fight and passes over those outside the campaign. Called
   * without an argument, it looks up the running fight in any case.
   */
  updateFightBtnState(change?: { playback: Playback }): void {
    if (change && change.playback.battletype !== FightType.TYPE_征战) return;
    this.layer.preFightCtrl.setFightState(runningFight() !== undefined);
  }
  onFightRequest({ isFighting }: { isFighting: boolean }): void {
    if (isFighting) SystemEvents.event(GameEvent.WAR_FIGHT_REQUEST, { watchFighting: true });
    const [state, text] = this.baseState();
    if (state === FightBaseState.CanFight) SystemEvents.event(GameEvent.WAR_FIGHT_REQUEST);
    else ServiceHub.ui.floatTips(text);
  }

  /** The base state brings its own label, which must not wipe that of a running fight. */
  private onLevel(): void {
    this.updateFightBtnBaseState();
    this.updateFightBtnState();
  }
  /**
   * A missing next stage settles the matter before any level is compared. With a condition of 30,
   * level 29 gives InCond and a label that names 30, while level 30 gives CanFight.
   */
  private baseState(): [FightBaseState, label: string] {
    const next = this.nextMapData;
    if (!next) return [FightBaseState.NoFight, UIText.TEXT_GUAJI_BTN_7];
    if (ServiceHub.player.info.level >= next.condition) return [FightBaseState.CanFight, UIText.TEXT_GUAJI_BTN_3];
    return [FightBaseState.InCond, format(UIText.TEXT_GUAJI_BTN_5, next.condition)];
  }
}
