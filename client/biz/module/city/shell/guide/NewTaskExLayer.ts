import type { GuideFlowRow, GuideSegmentRow } from '../../../../../../content/tables/guide/guide';
import { GuideSaveRequest, GuideSaveResponse } from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { GameConfig } from '../../../../../core/config/GameConfig';
import { GuideTriggerType } from '../../../../../core/enums/guide';
import { DataEvents } from '../../../../../core/events/DataEvents';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { setUICenter } from '../../../../../core/general/widgets/motion';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { GameData } from '../../../../../core/state/GameData';
import type { GuideRecord } from '../../../../../core/state/guideRecord';
import type { Dialog } from '../../../../../engine/dialogs/dialog';
import { dialogs } from '../../../../../engine/dialogs/dialogs';
import type { PointerEvent } from '../../../../../engine/input/pointer';
import type { Node } from '../../../../../engine/nodes/node';
import { stage } from '../../../../../engine/nodes/stage';
import { timers } from '../../../../../engine/time/timers';
import { requests } from '../../../../../net/requests';
import { gameScreen, MainMenuBtnType, openArea } from '../../../../../ui/helper/mainMenu';
import type { GuideActionText } from '../../../../../ui/tables/guideCodes';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameArea } from '../../../../../ui/view/gameArea';
import { gameview } from '../../../../../ui/view/gameview';
import { GmOrderMgr } from '../../../../social/console/GmOrderMgr';
import { perform } from './actions/GuideActionTable';
import { actionOnTaskId, LAST_TEN_PULL_STEP } from './actions/legacySteps';
import { showGameGuide } from './dialogue/showGameGuide';
import { Finger } from './Finger';
import { xinshouex } from './NewTaskExLayer.page';
import { PlacementAid } from './PlacementAid';
import { scrollHome } from './targets';

type Segment = Readonly<GuideSegmentRow>;

/** What starts a segment, besides the kinds that need nothing. */
const Trigger = { MAP: 1, LEVEL: 2 } as const;
const SCREENS: Partial<Record<string, MainMenuBtnType>> = {
  WarLayer: MainMenuBtnType.TYPE_征战,
  CityLayer: MainMenuBtnType.TYPE_主城,
};
/** Left out where nothing is sold. */
const PAID_SEGMENTS = [17, 21, 28];
/** A step's id is its flow's times this, and its number. */
const STEPS = 100;
const SAVE_POINT = 1;
const OVER = -1;
/** The action of a step that closes what lies on top. */
const CLOSE_TOP: GuideActionText = 'cp';
const AFTER_TEN_PULL = 2000;
const MS = { naming: 10, afterResult: 300, guiding: 2000, refusal: 15_000 };

const segmentOf = (id = 0) => CfgUtil.getJsonDataById(Res.Json.JSON_GuideDate, 'id', id);

function isDue({ trigger, triggerref }: Segment): boolean {
  if (trigger === Trigger.MAP) return GameData.gameData.game.curMapId >= triggerref;
  return trigger !== Trigger.LEVEL || ServiceHub.player.info.level >= triggerref;
}

/**
 * Leads the player by the hand: for each segment a dialogue, then a finger from step to step. It swallows every tap
 * but the one on the finger, and does for the player what that would have done. Between segments it hides.
 */
@gameview('NewTaskExLayer', { modal: false })
export class NewTaskExLayer extends xinshouex {
  /** The player's record, or one of its own for a segment that was called by name, which is never saved. */
  info: GuideRecord | null = null;
  private guideType: number | undefined;
  private stepId = 0;
  /** The flow, while the finger goes through it. */
  private curData: Readonly<GuideFlowRow> | undefined;
  private isComplete = false;
  private specialID = 0;
  private readonly finger = new Finger(this);

  constructor() {
    super();
    const { listenResponse } = ServiceHub.net;
    DataEvents.on(GameEvent.Event_RESIZE, this, this.reCenter);
    DataEvents.on(GameEvent.Event_CHANGE_MISSION, this, () => this.checkSoon(Trigger.MAP));
    DataEvents.on(GameEvent.Event_LV, this, () => this.checkSoon(Trigger.LEVEL));
    DataEvents.on(GameEvent.Event_SUMMONEND, this, this.SummonEnd);
    listenResponse(GuideSaveResponse, { thisObj: this, func: this.GuideSaveResponse, onError() {} });
    this.newTaskID = 0;
    this.img_click.on('click', this, this.ClickFinger);
    this.img_bg.on('click', this, this.clickBeside);
    this.btn_skip.on('click', this, this.onSkip);
    this.btn_skip.visible = GameData.gm;
  }
  override onOpened(): void {
    this.reCenter();
    timers.callLater(this, this.reportVisible);
    // Whoever has opened it for a certain segment names that first.
    timers.callLater(this, this.start);
  }
  override onClosed(): void {
    this.CleanData();
    this.setGuiding(false);
    if (GameData.newTaskLay === this) GameData.newTaskLay = null;
  }
  CleanData(): void {
    this.__clear();
    this.finger.stop();
    this.info = null;
  }

  private start(): void {
    const game = gameScreen();
    const loading = game && [game.cityLayer, game.warLayer].find(({ inited }) => !inited);
    if (loading) loading.once('complete', this, this.start);
    else if (GameConfig.isTeachTest) new PlacementAid(this);
    else if (this.isOpend && !this.info) this.resume();
  }
  private resume(): void {
    const record = GameData.gameGuide;
    if (!record || record.finish) {
      this.close();
      return;
    }
    this.info = record;
    record.guildid ||= 1;
    if (!record.changename) {
      timers.once(MS.naming, this, this.askName);
      return;
    }
    const flow = segmentOf(record.guildid)?.flow ?? 0;
    if (flow > 0) this.newTaskID = flow * STEPS;
    this.CheckGuild();
  }
  private askName(): void {
    ServiceHub.ui.showView({
      name: UIName.UI_Name_GuideChangeName,
      showType: UI_SHOW_TYPE.TYPE_ADD_CHILD,
      zorder: UI_ZORDER.ZORDER_HERO_SHOW + 130,
      opener: this,
    });
  }
  onNewNameGived(): void {
    if (this.info) this.info.changename = 1;
    this.SaveGuildData(true);
    this.CheckGuild();
  }
  private onSkip(): void {
    GmOrderMgr.reqGmOrder('exitGuide', this, () => {
      if (GameData.gameGuide) GameData.gameGuide.finish = true;
      this.close();
    });
  }
  private reCenter(): void {
    this.height = gameArea().height;
    this.img_bg.setSize(stage.width + 100, stage.height + 100);
    setUICenter(this);
  }

  // Segments.
  private checkSoon(trigger: number): void {
    timers.frameOnce(1, this, this.CheckGuild, [trigger]);
  }
  /** Starts the segment that is next if its time has come; with both arguments, the one that is named. */
  CheckGuild(trigger?: number, segmentId?: number): void {
    if (!segmentId && !this.info?.changename) return;
    if (this.isSkipped() || layerIsInStage(UIName.UI_Name_GameGuide)) return;
    if (trigger && segmentId) {
      // Its own steps may call for it again.
      if (this.visible && this.info?.guildid === segmentId) return;
      this.info = { guildid: segmentId };
      this.guideType = trigger;
      this.isComplete = false;
    }
    const segment = segmentOf(this.info?.guildid);
    if (!segment) {
      this.visible = false;
      this.close();
    } else if (trigger && trigger !== segment.trigger) return;
    else if (!GameConfig.isCanPay && PAID_SEGMENTS.includes(segment.id)) this.goToNext(segment);
    else this.begin(segment);
  }
  private isSkipped(): boolean {
    const isSkipped = !!GameConfig.skipGuide && GameConfig.skipGuide === this.info?.guildid;
    if (isSkipped) timers.callLater(this, this.close);
    return isSkipped;
  }
  private begin(segment: Segment): void {
    this.curData = undefined;
    this.finger.hide();
    this.visible = isDue(segment);
    if (!this.visible) return;
    const screen = SCREENS[segment.linktype];
    if (screen !== undefined) scrollHome();
    // That closes all dialogs too. On the same screen they stay until the dialogue is over.
    if (screen !== undefined && screen !== gameScreen()?.mainUI.curBtn?.btnType) openArea(screen);
    showGameGuide([segment.guidesay, this, this.CloseGameGuide]);
  }
  private CloseGameGuide(): void {
    const { info } = this;
    const segment = segmentOf(info?.guildid);
    if (!info || !segment || this.isSkipped()) return;
    this.finger.show();
    if (this.guideType !== GuideTriggerType.BREAKTHROUGH && segment.linktype !== '-1') dialogs.closeAll();
    if (segment.flow > 0) {
      this.newTaskID = info.newtaskid = segment.flow * STEPS;
      this.CountData();
      this.FlushFinger();
    } else {
      info.guildid = segment.next;
      this.complete();
      this.SaveGuildData();
    }
  }
  /** False when there is none. */
  private goToNext({ next }: Segment): boolean {
    this.info!.guildid = next;
    const isMore = segmentOf(next) !== undefined;
    if (isMore) this.CheckGuild();
    else this.complete();
    return isMore;
  }
  private complete(): void {
    this.visible = false;
    this.isComplete = true;
    // The record that it was called with has no further use.
    if (this.guideType) timers.callLater(this, this.close);
  }

  // Steps.
  get newTaskID(): number {
    return this.stepId;
  }
  private set newTaskID(id: number) {
    this.stepId = id;
    if (GameData.gameGuide) GameData.gameGuide.newtaskid = id;
  }
  get currStep(): number {
    return this.stepId % STEPS;
  }
  private CountData(): void {
    this.curData = CfgUtil.getJsonDataById(Res.Json.JSON_Guide, 'id', Math.floor(this.newTaskID / STEPS));
    this.isComplete = false;
    if (this.curData) return;
    this.complete();
    this.SaveGuildData();
  }
  private FlushFinger(): void {
    const { curData: flow, currStep: step, finger } = this;
    if (this.isComplete || !flow || finger.isHidden) return;
    finger.say(flow.tiptext[step]);
    finger.CheckMoveType(flow, step);
    if (flow.guildtype[step] === SAVE_POINT) this.SaveGuildData();
  }
  private ClickFinger(): void {
    const { curData: flow, newTaskID } = this;
    if (this.isComplete || !flow || !this.finger.hasArrived) return;
    console.log('[guide]', `this.newTaskID====${newTaskID}`);
    if (!this.onStepAction(this.currStep) && !actionOnTaskId(newTaskID)) return;
    if (newTaskID === LAST_TEN_PULL_STEP) this.specialID = newTaskID;
    this.newTaskID++;
    console.log('[guide]', 'curStep:', this.currStep);
    if ((flow.guildtype[this.currStep] ?? OVER) < 0) this.endFlow();
    else this.FlushFinger();
  }
  /** A board that any tap closes says so, and keeps its word when the finger is there to close it. */
  private clickBeside({ stageX, stageY }: PointerEvent): void {
    const top = dialogs.top() as (Dialog & { img_click?: Node }) | undefined;
    if (this.curData?.action[this.currStep] !== CLOSE_TOP || !top?.img_click) return;
    const { x, y } = top.holder!.fromStage(stageX, stageY);
    if (top.hit(x, y) === top.img_click) this.ClickFinger();
  }
  private onStepAction(step: number): boolean | undefined {
    const action = this.curData?.action[step];
    return !!action && perform(action);
  }
  private endFlow(): void {
    console.log('[guide]', 'overoveroveroveroverover');
    this.curData = undefined;
    const segment = segmentOf(this.info?.guildid);
    if (segment) {
      if (!this.goToNext(segment)) this.newTaskID = OVER;
      this.SaveGuildData(true);
    } else this.complete();
    if (this.specialID === LAST_TEN_PULL_STEP) showGameGuide([AFTER_TEN_PULL]);
    this.specialID = 0;
  }

  // The finger waits out of sight while a summon or a sign-in shows what it brought.
  HideDrawEx(): void {
    this.finger.hide();
    timers.loop(MS.refusal, this, this.giveUpResult);
  }
  SummonEnd(): void {
    timers.once(MS.afterResult, this, this.ShowDrawEx);
  }
  /** What is still to come or on show will tell of its end; what was refused never does. */
  private giveUpResult(): void {
    if (this.finger.isHidden && !requests.areAwaited() && !layerIsInStage(UIName.UI_Name_SummonShow)) this.ShowDrawEx();
  }
  ShowDrawEx(): void {
    timers.clear(this, this.giveUpResult);
    if (!this.curData) return;
    this.finger.show();
    this.FlushFinger();
  }

  // The record.
  SaveGuildData(force = false): void {
    const { info } = this;
    if (!info || this.guideType === GuideTriggerType.BREAKTHROUGH) return;
    if (!force && this.newTaskID === 0 && info.guildid !== OVER) return;
    const guide = JSON.stringify(info);
    console.log('[guide]', '提交引导数据:', guide);
    ServiceHub.net.sendMsg({ req: GuideSaveRequest, guide }, null, null, false);
    timers.once(MS.guiding, this, this.refreshGuiding);
  }
  private GuideSaveResponse({ finish }: GuideSaveResponse): void {
    if (GameData.gameGuide) GameData.gameGuide.finish = finish;
  }

  override get visible(): boolean {
    return super.visible;
  }
  override set visible(visible: boolean) {
    if (visible === super.visible) return;
    super.visible = visible;
    timers.callLater(this, this.reportVisible);
  }
  private reportVisible(): void {
    if (this.visible) this.setGuiding(true);
    else {
      this.img_tip.visible = false;
      // The fight that the last step has begun is still the guide's.
      timers.once(MS.guiding, this, this.refreshGuiding);
    }
  }
  private refreshGuiding(): void {
    this.setGuiding(this.visible);
  }
  private setGuiding(isGuiding: boolean): void {
    if (GameData.gameGuide) GameData.gameGuide.isGuiding = isGuiding;
    console.log('[guide]', '引导信息 - 是否正在引导：', isGuiding);
  }
}
