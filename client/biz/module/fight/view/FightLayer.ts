/*
 * Carries one battle from the opening of its view to the settlement, between a `FightCtrl` and the
 * hooks of a mode. The constructor builds the controller, enters the first phase and hands over
 * the data, but the fight starts only when the view has grown to full size. If a match-3 board
 * comes first, the start waits until the board is left and the fighters have reached their places.
 * Requests run from the controller through this view to the mode's hook; replies return through
 * `hearFirst`, to the view before the controller.
 */
import type { BattleRow } from '../../../../../content/tables/battle/battles';
import { FightType } from '../../../../../protocol/enums/fight';
import { RewardType } from '../../../../../protocol/enums/reward';
import type { BattleResponse, Playback, RewardRecord } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick, btnAddClickWithName } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { SoundMgr } from '../../../../core/sound/SoundMgr';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { loader } from '../../../../engine/loading/loader';
import { backOut } from '../../../../engine/time/ease';
import { timers } from '../../../../engine/time/timers';
import { tweens } from '../../../../engine/time/tweens';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameArea } from '../../../../ui/view/gameArea';
import { gameview } from '../../../../ui/view/gameview';
import { MotionCtrl } from '../../../common/component/MotionCtrl';
import { type ButtonLock, battleRowOf, skipLock } from '../ctrl/battleRules';
import { FightCtrl, type FightData } from '../ctrl/FightCtrl';
import type {
  ClearCallback,
  ClearReply,
  ExecuteCallback,
  ExecuteReply,
  FightCallback,
  FightScene,
  FightSceneCfg,
} from '../ctrl/FightScene';
import type { Slot } from '../ctrl/roleLayout';
import { BOARD_FILES } from '../match3/board/boardFiles';
import { SanxiaoPhase } from '../match3/SanxiaoPhase';
import { RESULT_FILES } from '../result/outcome/crests';
import type { HeroObject } from '../stage/HeroObject';
import { FightRolePos } from '../stage/layout';
import { UI_zhandou } from './FightLayer.page';
import type { FightLayerOptions } from './FightLayerOptions';
import { getBgByFightType } from './fightBackgrounds';

export type FightPhase = 'sanxiao' | 'fight';

const TAG = '[fightLayer]';
const OPEN_MS = 300;
const CLEAR_AGAIN_MS = 1000;
const GUIDE_FIGHT = 0;

/**
 * The base of every mode's fight view: the scene of a `FightCtrl`. A mode says through the hooks how its battle is
 * executed and settled. `Data` is other than `FightData` only for modes that hand over their battles themselves.
 */
@gameview('FightLayer')
export class FightLayer<Options extends FightLayerOptions = FightLayerOptions, Data extends object = FightData>
  extends UI_zhandou
  implements FightScene
{
  static readonly getBgByFightType = getBgByFightType;

  /**
   * Three heights for the left side, then three for the right, each 22 points higher up: 708 in
   * the middle on the left, 686 on the right.
   */
  readonly roleY = [550, 708, 866, 528, 686, 844];
  readonly leftOffset = '0,0';
  readonly rightOffset = '0,0';
  readonly roleScale = 1;
  readonly fightSceneCenterX = '110, 520';
  readonly shakeMotion = this.script(MotionCtrl);
  override openEffect = null;

  /**
   * Stays undefined when the view was made without battle data, which is why `destroy` asks for it
   * with care.
   */
  readonly ctrl!: FightCtrl;
  readonly battleInfo: Data;
  readonly options: Options;
  readonly fightType: number;
  readonly needSkip: boolean;
  readonly needSanxiao: boolean;
  /** While the match-3 board is up. */
  sanxiao: SanxiaoPhase | null = null;
  protected readonly battleCfg: Readonly<BattleRow> | undefined;
  private fightState: FightPhase | null = null;
  /** The fighters are on their way from the match-3 places. */
  private isSwitching = false;
  /**
   * Whether this view found the game visible and hid it. Closing shows the game again only then,
   * so a fight opened over another leaves it hidden for the one below.
   */
  private hidesGame = false;

  constructor(battleInfo: Data, type: number, needSkip = false, options = {} as Options) {
    super();
    this.battleInfo = battleInfo;
    // A type in the options wins over the argument.
    this.fightType = options.type ?? type;
    this.needSkip = needSkip;
    // A fight that is to be skipped gets no board, even if the options ask for one.
    this.needSanxiao = Boolean(options.needSanxiao) && !needSkip;
    // A copy with the settled values, so that modes read the same answers here and the caller's
    // object stays as it was.
    this.options = { ...options, type: this.fightType, needSkip, needSanxiao: this.needSanxiao };
    // Without data the view stays invisible and has no controller; since it never grows open, the
    // game behind it is not hidden either.
    if (!battleInfo) {
      console.error(TAG, options.name, 'battleInfo = null');
      this.box_view.visible = false;
      return;
    }
    if (!options.name) console.warn(TAG, '请指定战斗类型名称');
    this.battleCfg = battleRowOf(this.fightType);
    // A replay may lack a row of its own, so it gives no warning.
    if (!this.battleCfg && this.fightType !== FightType.TYPE_REPLAY)
      console.warn(TAG, '找不到指定类型的战斗配置', this.fightType);

    btnAddClickWithName(this.btn_fight, this, this.startFightAfterSanxiao, UIText.TEXT_FIGHT_LAB_2);
    btnAddClick(this.btn_des, this, this.openDes);
    // `sceneConfig` reads the type, the options and the battle row, so these must be set before
    // this line.
    this.ctrl = FightCtrl.getOne(this, this.sceneConfig());
    void this.switchFightState(this.firstFightState);
    this.updateBg();
    // The opening story has no game around it yet.
    const music = options.bgMusic ?? Res.Sound.sound_war;
    if (GameData.gameLayer) GameData.gameLayer.changeBGM(music);
    else SoundMgr.playBGM(music);
    // A mode with `manualInitFightData` has to make these two calls itself. Phase and background
    // are set by now, and `sceneFiles` depends on both.
    if (!options.manualInitFightData) {
      this.ctrl.initFightData(battleInfo as FightData, this.fightType, needSkip);
      void this.ctrl.prepareFight({ sanxiao: this.needSanxiao });
    }
    this.growOpen();
    // Put off because the fields of a subclass are not set while this constructor runs, and a
    // mode's override may read them.
    timers.callLater(this, this.initSpecial);
    timers.callLater(this, this.updateLayout);
  }

  get firstFightState(): FightPhase {
    return this.needSanxiao ? 'sanxiao' : 'fight';
  }
  get sceneFiles(): string[] {
    return [this.img_bg.skin, ...RESULT_FILES, ...(this.sanxiao ? BOARD_FILES : [])];
  }

  override onOpened(): void {
    GameData.gameLayer?.changeZorderTitleMenu(1);
  }
  /**
   * Undoes what opening changed outside this view. The game may have been destroyed in the
   * meantime, so it is touched only if it still lives.
   */
  override onClosed(): void {
    const game = GameData.gameLayer;
    if (game && !game.destroyed) game.changeZorderTitleMenu();
    if (game && this.hidesGame) game.visible = true;
    this.clearSanxiao();
    GameData.teachSanXiao = false;
  }
  override destroy(): void {
    // The controller gives back what it holds while the nodes of the view still exist.
    this.ctrl?.recover();
    super.destroy();
  }
  closeFight(): void {
    GameData.gameLayer?.changeBGM();
    this.close();
  }

  /** Resolves when the fighters stand where the phase wants them. */
  async switchFightState(phase: FightPhase): Promise<void> {
    const before = this.fightState;
    if (phase === before) return;
    // Set before the wait, so a second call for the same phase returns at once and does not send
    // the fighters off twice.
    this.fightState = phase;
    if (phase === 'sanxiao') return this.initSanxiao();
    // A fight without a board begins in this phase, and its fighters have no way to go.
    if (before !== 'sanxiao') return;
    this.sanxiao?.leave(() => this.clearSanxiao());
    this.isSwitching = true;
    await new Promise<void>((arrived) => this.ctrl.switchAllHerosPos(FightRolePos, arrived));
    this.isSwitching = false;
  }
  startFight(force = false): void {
    // Two clicks on the fight button are harmless here: the second finds the phase set already,
    // but `isSwitching` refuses its start, and the first one starts the fight on arrival. `force`
    // passes over `isOpend` alone; with the board up nothing starts.
    if ((force || this.isOpend) && this.fightState === 'fight' && !this.isSwitching) this.ctrl.startFight();
  }

  /** The server found the settlement too early: it is asked again, each second until it agrees. */
  sendBattleClear2(): void {
    timers.once(CLEAR_AGAIN_MS, this, this.settleAgain);
  }
  private settleAgain(): void {
    this.ctrl.settle();
  }

  getHeroByPos(slot: Slot): HeroObject | undefined {
    return this.ctrl.getHeroAtPos(slot);
  }
  getHeroByPosStr(slot: Slot): HeroObject | undefined {
    return this.getHeroByPos(slot);
  }
  updateBg(image?: string): void {
    // An image given here comes first, then the one in the options, then the default of the fight
    // type.
    this.img_bg.skin = image ?? this.options.bg ?? getBgByFightType(this.fightType);
    void this.coverUntilLoaded(this.img_bg.skin);
  }
  /** What a series has won so far. */
  showRewardsLabel(rewards?: readonly RewardRecord[] | null): void {
    // An empty list still shows the panel, with zeros; only a missing one hides it.
    this.img_reward.visible = Boolean(rewards);
    if (!rewards) return;
    // Of several records of one type the last counts and they are not added up; a type without a
    // record gives 0.
    const amount = (of: number) => `${CfgUtil.formatNum(rewards.findLast(({ type }) => type === of)?.number ?? 0)}`;
    this.lab_1.text = UIText.TEXT_QLZDJ_REWARD_LAB_1;
    this.lab_yb.text = amount(RewardType.TYPE_GOLD);
    this.lab_jy.text = amount(RewardType.TYPE_HERO_EXP);
  }

  // What a mode overrides.
  /** At the end of the frame in which the view was made. */
  protected initSpecial(): void {}
  protected get layout(): { infoBottom?: number } {
    return {};
  }
  protected skipLock(): ButtonLock | undefined {
    return skipLock(this.fightType);
  }
  protected sendExecuteRequest(_newFight: BattleResponse, _callback: ExecuteCallback): void {
    notImplemented();
  }
  /** Before the controller takes the reply. */
  protected onGetFightExecuResult({ result }: ExecuteReply): void {
    console.log(TAG, '战报结果：', result);
    // Any number other than 0 is a failure and breaks the fight off. The controller still gets the
    // reply afterwards.
    if (result?.number) this.ctrl.abort();
  }
  /** Asks the server to settle, or shows the result that the mode holds already. */
  protected sendBattleClear(_playback: Playback, _callback: ClearCallback): void {
    notImplemented();
  }
  protected onFightClearResult({ result }: ClearReply): void {
    console.log(TAG, '战斗结束结果：', result);
  }
  /** The back button. */
  closeDialog(): void {
    this.closeFight();
  }
  protected onGuideSkipBtnClick(): void {
    layerIsInStage(UIName.UI_Name_GameStart)?.BeginSwitch();
    ServiceHub.fight.rmFightInfo(GUIDE_FIGHT);
  }
  protected getBattleBack(): void {
    notImplemented();
  }
  protected getBattleEndBack(): void {}
  protected sendBattleClearLater(): void {
    notImplemented();
  }

  protected initSanxiao(): void {
    // One that is still sinking must first give back what it borrowed, the main menu too.
    this.clearSanxiao();
    // The board calls back when it is done, and so takes the same way into the fight as the
    // button.
    this.sanxiao = new SanxiaoPhase(this, () => void this.startFightAfterSanxiao());
  }
  protected clearSanxiao(): void {
    // May be called again at no cost: the end of the sinking, the sending of a fight and the
    // closing of the view all come here.
    this.sanxiao?.clear();
    this.sanxiao = null;
  }
  protected async startFightAfterSanxiao(): Promise<void> {
    // The start must wait for the walk, since `startFight` refuses while the fighters are under
    // way.
    await this.switchFightState('fight');
    this.startFight();
  }
  protected openDes(): void {
    ServiceHub.ui.showView({ name: UIName.UI_Name_SanxiaoDes, zorder: UI_ZORDER.ZORDER_5th_UI });
  }

  private sceneConfig(): FightSceneCfg {
    // The skip button is hidden by the option or by a `skipSwitch` of 0. A type without a battle
    // row has no switch, so its button depends on the option alone.
    const { hideSkip, hideBuffs, hideSpeedUp, showBack, showGuideSkipBtn, onceFight } = this.options;
    return {
      type: this.fightType,
      uiConfig: {
        hideSkipBtn: hideSkip || this.battleCfg?.skipSwitch === 0,
        hideBuffsBtn: hideBuffs,
        hideSpeedUpBtn: hideSpeedUp,
        showBackBtn: showBack,
        showGuideSkipBtn,
      },
      skipFight: { lock: () => this.skipLock() },
      onceFight,
      getFightExecuFunc: (newFight, callback) => this.sendFight(newFight, callback),
      sendFightClearFunc: (playback, callback) => this.beforeSendBattleClear(playback, callback),
      onBackBtnClick: { thisObj: this, func: this.closeDialog },
      onGuideSkipBtnClick: { thisObj: this, func: this.onGuideSkipBtnClick },
      onAbort: { thisObj: this, func: this.closeFight },
    };
  }
  private sendFight(newFight: BattleResponse, callback: ExecuteCallback): void {
    // A board that is still sinking is cut short, so that it is gone before the mode sends its
    // request.
    this.clearSanxiao();
    this.sendExecuteRequest(newFight, this.hearFirst(this.onGetFightExecuResult, callback));
  }
  private beforeSendBattleClear(playback: Playback, callback: ClearCallback): void {
    this.sendBattleClear(playback, this.hearFirst(this.onFightClearResult, callback));
  }
  /**
   * Wraps a callback so that the view's hook hears the reply first. Each is called with its own
   * `this`, and if the hook throws, the controller does not get the reply.
   */
  private hearFirst<Reply>(
    hook: (reply: Reply) => void,
    { thisObj, func }: FightCallback<[Reply]>,
  ): FightCallback<[Reply]> {
    const both = (reply: Reply) => {
      hook.call(this, reply);
      func.call(thisObj, reply);
    };
    return { thisObj, func: both };
  }

  private async coverUntilLoaded(background: string): Promise<void> {
    this.img_curtain.visible = true;
    await loader.load(background);
    // The background may have changed during the load: if A is replaced by B, the end of A finds B
    // set and leaves the curtain alone. If the picture gave no frame, the curtain stays down.
    if (!this.destroyed && this.img_bg.skin === background) this.img_curtain.visible = !loader.frame(background);
  }
  /** The buttons stand at its lower edge, above the main menu. */
  private fitScreen(): void {
    const { width, height } = gameArea();
    this.box_view.setSize(width, height);
  }
  private growOpen(): void {
    this.fitScreen();
    DataEvents.on(GameEvent.Event_RESIZE, this, this.fitScreen);
    // The game is hidden only now, because it can be seen around the view while that grows. The
    // start is forced and does not ask whether the view counts as open.
    const done = () => {
      this.hideGame();
      this.startFight(true);
    };
    // Grows from a twentieth to the scale that the box has now, going a little beyond it before it
    // settles.
    tweens.from(this.box_view, { scaleX: 0.05, scaleY: 0.05 }, OPEN_MS, { ease: backOut, done });
  }
  /** Nothing of the city can be seen now, and a fight needs the whole frame. */
  private hideGame(): void {
    const game = GameData.gameLayer;
    this.hidesGame = game?.visible ?? false;
    if (game) game.visible = false;
  }
  private updateLayout(): void {
    const { infoBottom } = this.layout;
    // Compared with undefined, so that a mode can ask for 0; without a value the distance of the
    // page stays.
    if (infoBottom !== undefined) this.boxBottom.bottom = infoBottom;
  }
}

/**
 * Hooks without a useful default throw, so a mode that forgot one fails at its first use and does
 * not wait for a reply that never comes.
 */
function notImplemented(): never {
  throw new Error('方法未实现');
}
