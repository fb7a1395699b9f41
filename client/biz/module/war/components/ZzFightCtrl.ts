/*
 * Hosts a FightCtrl on the campaign's page: it is the scene the controller works with, and it
 * carries the controller's two requests to ConquestMgr. init hands over the fight data, startFight
 * shows the fight's boxes and sets the controller going, and stopFight hides them and resets it.
 * Two listeners have different lives: FIGHT_RESULT is heard while the script is enabled, the
 * execute response from onAwake until onDestroy, so a report can still be taken after the fight
 * was left. close merely raises an event on the owner and stops nothing itself.
 */
import { FightType } from '../../../../../protocol/enums/fight';
import { type BattleResponse, ConquestEnemyExecuteResponse, type Playback } from '../../../../../protocol/messages';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { Animation } from '../../../../engine/animation/animation';
import type { ProgressBar } from '../../../../engine/controls/progressBar';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import { Script } from '../../../../engine/nodes/script';
import type { DigitClip } from '../../../../engine/text/digitClip';
import type { Label } from '../../../../engine/text/label';
import { MotionCtrl } from '../../../common/component/MotionCtrl';
import { battleRowOf, skipLock } from '../../fight/ctrl/battleRules';
import { FightCtrl, type FightData, FightStatus } from '../../fight/ctrl/FightCtrl';
import type { ClearCallback, ExecuteCallback, FightScene } from '../../fight/ctrl/FightScene';
import { clearFields, executeFields } from '../../fight/ctrl/fightFields';
import { RESULT_FILES } from '../../fight/result/outcome/crests';
import { ConquestMgr } from '../ConquestMgr';

/** The stage fight, played on the campaign's own page. Its settlement is heard by the game, which raises FIGHT_RESULT. */
export class ZzFightCtrl extends Script implements FightScene {
  name = 'zhengzhan';
  fightType: number = FightType.TYPE_征战;
  roleY: readonly number[] = [];
  leftOffset = '0,0';
  rightOffset = '0,0';
  roleScale = 1;
  fightSceneCenterX = '180,460';
  readonly sceneFiles = RESULT_FILES;

  fightScene!: Node;
  /** What makes room for the fight's own boxes. */
  boxDesk!: Node;
  boxTop!: Node;
  boxBottom!: Node;
  boxShenqiLeft!: Node;
  topMask!: Node;
  pgbInit!: ProgressBar;
  aniStart!: Animation;
  bgRound!: Node;
  lblRound!: Label;
  boxTotalDamage!: Node;
  imgLblTotalDmg!: Picture;
  fntTotalDamage!: DigitClip;
  lblPlayerLeftName!: Label;
  lblPlayerRightName!: Label;
  imgPlayerLeftRace!: Picture;
  imgPlayerRightRace!: Picture;
  btnSpeedup!: Picture;
  btnSkip!: Picture;
  btnBuffs!: Node;

  /**
   * Set in onAwake, so init, startFight, stopFight and the getters that read it can't be used
   * before then.
   */
  ctrl!: FightCtrl;

  get fightLayer(): Node {
    return this.fightScene;
  }
  get shakeMotion(): MotionCtrl | undefined {
    return this.owner.script(MotionCtrl);
  }
  /**
   * A node that is switched visible but hangs outside the stage counts as not visible.
   */
  get visible(): boolean {
    return this.owner.visible && this.owner.onStage;
  }
  get isFighting(): boolean {
    return this.ctrl.isFighting;
  }
  get fightStatus(): FightStatus {
    return this.ctrl.status;
  }
  set fightStatus(status: FightStatus) {
    this.ctrl.status = status;
  }

  override onAwake(): void {
    // hideSkipBtn is true just for a row whose skipSwitch is 0; without a row the comparison gives
    // false. The lock is passed as a function, so it is worked out when asked for and not frozen
    // here.
    this.ctrl = FightCtrl.getOne(this, {
      type: this.fightType,
      uiConfig: { hideSkipBtn: battleRowOf(this.fightType)?.skipSwitch === 0 },
      skipFight: { lock: () => skipLock(this.fightType) },
      getFightExecuFunc: (newFight, callback) => this.sendFight(newFight, callback),
      sendFightClearFunc: (playback, callback) => this.sendBattleClear(playback, callback),
      onAbort: { thisObj: this, func: this.close },
    });
    this.showFightParts(false);
    const func = this.keepUnwatched;
    // Success and error share one handler, which copes with a response that has no battle report.
    // Listening here and not in onEnable keeps it working after stopFight has disabled the script.
    ServiceHub.net.listenResponse(ConquestEnemyExecuteResponse, { thisObj: this, func, onError: func });
  }
  override onEnable(): void {
    SystemEvents.on(GameEvent.FIGHT_RESULT, this, this.onFightResult);
  }
  override onDisable(): void {
    SystemEvents.offAllCaller(this);
  }
  override onDestroy(): void {
    ServiceHub.net.rmListener(this);
    // The controller doesn't exist yet if the script is destroyed before onAwake.
    this.ctrl?.recover();
  }

  init(data: FightData, needSkip = false): void {
    this.ctrl.initFightData(data, this.fightType, needSkip);
  }
  startFight(): void {
    this.showFightParts(true);
    // Enabled before the controller starts, so that the listener for the result is in place first.
    this.enabled = true;
    this.ctrl.startFight();
  }
  stopFight(): void {
    this.showFightParts(false);
    this.enabled = false;
    // Also fighters who still wait for their report leave the road.
    this.ctrl.resetFight({ force: true });
  }
  close(): void {
    this.owner.event('close');
  }

  sendFight(newFight: BattleResponse, { thisObj, func }: ExecuteCallback): void {
    ConquestMgr.reqConquestEnemyExecute(executeFields(newFight), thisObj, func);
  }
  sendBattleClear(playback: Playback, { thisObj, func }: ClearCallback): void {
    ConquestMgr.reqConquestEnemyStuff(clearFields(playback), thisObj, func, { errorBack: true });
  }
  onFightResult({ type }: { type: number }): void {
    // The event carries the type of the fight, and a result of another type must not close this
    // one.
    if (type === this.fightType) this.close();
  }

  private showFightParts(visible: boolean): void {
    this.ctrl.setExtUIVisible(visible);
    this.boxDesk.visible = !visible;
  }
  /** A report that comes after the player has left goes on in the background, as any other. */
  private keepUnwatched({ battleResp }: ConquestEnemyExecuteResponse): void {
    const playback = battleResp?.playback;
    // In any other status nothing is stored here, because the callback that sendFight passed on
    // serves the fight on the page.
    if (playback && this.fightStatus === FightStatus.None)
      ServiceHub.fight.setFightInfo(this.fightType, { playback }, true);
  }
}
