/*
 * Runs the campaign's tab by switching between an idle mode and a stage fight, with one mode
 * current at a time. Changes of mode go through enter, which stops the old mode, creates the new
 * one on first use and starts it if the tab is visible. A new fight begins with a request for the
 * enemy, whose reply brings the battle, while a fight that is already running is picked up again
 * when the tab is shown.
 */
import { FightType } from '../../../../protocol/enums/fight';
import { FormatType } from '../../../../protocol/kinds';
import { ConquestEnemyResponse } from '../../../../protocol/messages';
import { TaskTabType } from '../../../core/enums/tabs';
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import type { Node } from '../../../engine/nodes/node';
import { timers } from '../../../engine/time/timers';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import type { GameLayer } from '../city/shell/GameLayer';
import { ConquestMgr } from './ConquestMgr';
import { ZzBtnCtrl } from './components/ZzBtnCtrl';
import { ZzFightCtrl } from './components/ZzFightCtrl';
import { ZzMapCtrl } from './components/ZzMapCtrl';
import { ZzPreFightCtrl } from './components/ZzPreFightCtrl';
import { ZzGuajiFightCtrl } from './idle/ZzGuajiFightCtrl';
import { type WarMode, WarModeType } from './modes/WarMode';
import { ZzFightMode } from './modes/ZzFightMode';
import { ZzGuajiMode } from './modes/ZzGuajiMode';
import { ui_zhengzhan } from './NewWarLayer.page';
import { runningFight } from './progress';
import { ZzGuajiRewardCtrl } from './rewards/ZzGuajiRewardCtrl';

/**
 * Ties each mode type to its class. ModeArgs reads the parameters of init from here, so toMode
 * checks its arguments for the mode it is given.
 */
const MODES = { [WarModeType.Guaji]: ZzGuajiMode, [WarModeType.Fight]: ZzFightMode };
type ModeArgs<Mode extends WarModeType> = Parameters<InstanceType<(typeof MODES)[Mode]>['init']>;

/** What the guide gets: the tab, which also answers for its side buttons. */
export type WarView = NewWarLayer & { readonly [K in `btn_${string}`]: Node | undefined };

/** The campaign's tab. The game keeps one, and shows it in turn with the city. */
@gameview('NewWarLayer', { modal: false })
export class NewWarLayer extends ui_zhengzhan {
  /**
   * The page's script list must contain each of these classes, since the results are taken as
   * present.
   */
  readonly mapCtrl = this.script(ZzMapCtrl)!;
  readonly btnCtrl = this.script(ZzBtnCtrl)!;
  readonly preFightCtrl = this.script(ZzPreFightCtrl)!;
  readonly rewardCtrl = this.script(ZzGuajiRewardCtrl)!;
  readonly guajiFightCtrl = this.script(ZzGuajiFightCtrl)!;
  readonly fightCtrl = this.script(ZzFightCtrl)!;
  /**
   * Stays null until publish has run, which is what inited reports.
   */
  __view: WarView | null = null;

  private readonly game: Pick<GameLayer, 'changeBGM'>;
  /**
   * A mode is kept after its first use, so coming back to it calls init on the same instance
   * again.
   */
  private readonly modes = new Map<WarModeType, WarMode>();
  private current: WarMode | undefined;
  /** Modes drive scripts, so they wait until those have started. */
  private prepared = false;
  /**
   * Holds the last mode asked for before preparation; a later wish replaces an earlier one, and
   * without any the tab starts idle.
   */
  private pending: [WarModeType, unknown[]] = [WarModeType.Guaji, []];

  constructor(game: Pick<GameLayer, 'changeBGM'>) {
    super();
    this.game = game;
    this.name = 'NewWarLayer';
    // No mode is current yet, so the setter below only stores the value and raises no event.
    this.visible = false;
    ServiceHub.net.listenResponse(ConquestEnemyResponse, { thisObj: this, func: this.onEnemy });
    SystemEvents.on(GameEvent.WAR_FIGHT_REQUEST, this, this.onFightRequest);
    // ZzBtnCtrl raises this on its owner at the end of its onStart, so the listener has to be in
    // place from the beginning.
    this.once(GameEvent.INIT_COMPLETE, this, this.publish);
  }
  override onAwake(): void {
    timers.frameOnce(1, this, this.prepare);
  }
  override destroy(): void {
    // The current mode is stopped before the modes are destroyed, and the listeners are removed
    // before the node itself goes.
    this.current?.onStop();
    this.current = undefined;
    for (const mode of this.modes.values()) mode.onDestroy();
    SystemEvents.offAllCaller(this);
    ServiceHub.net.rmListener(this);
    super.destroy();
  }

  get isFighting(): boolean {
    return this.current?.mode === WarModeType.Fight;
  }
  toMode<Mode extends WarModeType>(mode: Mode, ...args: ModeArgs<Mode>): void {
    this.enter(mode, args);
  }
  private prepare(): void {
    this.prepared = true;
    this.enter(...this.pending);
  }
  private enter(type: WarModeType, args: unknown[]): void {
    if (!this.prepared) this.pending = [type, args];
    // Asking for the current mode again changes nothing and drops the new arguments, so a second
    // battle that arrives during a fight is ignored.
    if (!this.prepared || type === this.current?.mode) return;
    this.current?.onStop();
    const mode: WarMode = this.modes.get(type) ?? new MODES[type](this);
    this.modes.set(type, mode);
    // Set before init and onStart, so isFighting already answers for the new mode when they or
    // changeBGM run.
    this.current = mode;
    mode.init(...args);
    // In a hidden tab the mode is only set up; the visible setter starts it later.
    if (this.visible) mode.onStart();
    this.game.changeBGM();
  }

  showLayer(visible: boolean): void {
    this.visible = visible;
  }
  override get visible(): boolean {
    return super.visible;
  }
  override set visible(visible: boolean) {
    // Setting the same value again must not start or hide a mode twice.
    if (visible === super.visible) return;
    super.visible = visible;
    if (!this.current) return;
    // Matters only when the tab appears: a running fight is entered with its record, and otherwise
    // the idle mode is started.
    const record = runningFight();
    if (!visible) {
      // The tab already counts as hidden here, so leaving a fight sets up the idle mode without
      // starting it. The onHide below then goes to that idle mode.
      this.toMode(WarModeType.Guaji);
      this.current.onHide();
    } else if (this.isFighting) this.toMode(WarModeType.Guaji);
    else if (record) this.toMode(WarModeType.Fight, record, true);
    else this.current.onStart();
    // Raised last, so listeners find the mode already settled.
    SystemEvents.event(GameEvent.ZZ_WAR_LAYER_VISIBLE, visible);
  }

  // The way into a stage fight.
  goFight(): void {
    // Passes no options, so this way leads through the line-up dialog.
    this.onFightRequest();
  }
  private onFightRequest({
    immediately,
    watchFighting,
  }: {
    immediately?: boolean;
    watchFighting?: boolean;
  } = {}): void {
    // A fight that is on is left alone. Otherwise watchFighting goes before immediately, and with
    // neither the enemy is requested only once the line-up is saved.
    if (this.isFighting) return;
    if (watchFighting) this.watchFight();
    else if (immediately) this.askEnemy();
    else
      ServiceHub.ui.showView(UIName.UI_Name_BuZhen, {
        type: FormatType.NORMAL,
        saveBtnLabel: UIText.TEXT_BUZHEN_INFO8,
        onSaved: () => this.askEnemy(),
      });
  }
  private watchFight(): void {
    const record = runningFight();
    if (record) this.toMode(WarModeType.Fight, record, true);
    else console.warn('[zz]', '怎么没找到进行中的征战战斗');
  }
  private askEnemy(): void {
    ServiceHub.fight.rmFightInfo(FightType.TYPE_征战);
    // Passes no callback: the reply reaches onEnemy through the listener set in the constructor.
    ConquestMgr.reqConquestEnemy(this);
  }
  private onEnemy({ battle }: ConquestEnemyResponse): void {
    // A fresh battle comes without the second argument, true, that a resumed one gets.
    this.toMode(WarModeType.Fight, battle!);
  }

  // For the guide.
  get inited(): boolean {
    return this.__view !== null;
  }
  goSweep(): void {
    this.rewardCtrl.showView(UIName.UI_Name_Sweep);
  }
  getBoxReward(): void {
    this.rewardCtrl.getGuajiReward();
  }
  openJiaofei(): void {
    ServiceHub.ui.showView(UIName.UI_Name_Jiaofei);
  }
  openDaily(): void {
    ServiceHub.ui.showView(UIName.UI_Name_Task, [TaskTabType.TYPE_RICHANG]);
  }
  openReward(): void {
    console.warn('暂未实现');
  }
  private publish(): void {
    // The layer's own property comes first, and the side buttons are asked only when it is null or
    // undefined. So btn_rank, which the layer lacks, leads to btnRank of the script.
    const get = (_layer: unknown, name: string | symbol): unknown =>
      Reflect.get(this, name) ?? (typeof name === 'string' ? this.btnCtrl.getBtn(name) : undefined);
    this.__view = new Proxy<NewWarLayer>(this, { get }) as WarView;
    // The view is stored before the event, so inited is already true for its handlers.
    this.event('complete', { view: this.__view });
  }
}
