import { FightResult, FightType } from '../../../../../../protocol/enums/fight';
import type { BattleResp, BattleResponse, Playback } from '../../../../../../protocol/messages';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { now } from '../../../../../core/utils/time';
import { timers } from '../../../../../engine/time/timers';
import { showPromptBoard } from '../../../../../ui/prompt/showPromptBoard';
import { gameview } from '../../../../../ui/view/gameview';
import { FightStatus } from '../../ctrl/FightCtrl';
import type { ClearCallback, ClearReply } from '../../ctrl/FightScene';
import { clearFields } from '../../ctrl/fightFields';
import { FightLayer } from '../../view/FightLayer';
import type { FightLayerOptions } from '../../view/FightLayerOptions';
import { SeriesChest } from './SeriesChest';
import { type SeriesMode, SOLO_RIDE } from './seriesModes';

export interface Series {
  battleResp: readonly BattleResp[];
  /** The stages whose chest can be claimed; a mode without chests has no list. */
  box?: readonly number[];
  best?: number;
}

const TAG = '[qlzdjFight]';
const DEFAULTS = { name: 'yuangumijing', showBack: true, manualInitFightData: true };
const CHECK_MS = 500;
/** After the end of the last battle, by when the server has paid the series. */
const GRACE_MS = 1000;

/** The solo ride, and the base of every series: the player's team stays, and one enemy team follows another. */
@gameview('QlzdjFightLayer')
export class QlzdjFightLayer<Options extends FightLayerOptions = FightLayerOptions> extends FightLayer<
  Options,
  Series | BattleResponse
> {
  protected readonly mode: SeriesMode = SOLO_RIDE;
  private readonly coming: BattleResp[] = [];
  /** The codes of all battles so far. */
  private readonly known = new Set<string | undefined>();
  private chest: SeriesChest | null = null;
  private isFirst = true;
  private hasQuit = false;

  constructor(series: Series | BattleResponse, needSkip?: boolean, options = {} as Options) {
    super(series, FightType.TYPE_远古秘境, needSkip, { ...DEFAULTS, ...options });
  }

  protected override initSpecial(): void {
    if (!('battleResp' in this.battleInfo)) return;
    this.setFights(this.battleInfo);
    this.nextFight();
  }

  /**
   * The battles that come next. The server's clock may be ahead of the show, so they wait for those that are not played
   * yet. With `switchToFight` the first of a series begins now.
   */
  setFights({ battleResp, box, best = 0 }: Series, switchToFight = false): void {
    const isBeginning = this.known.size === 0;
    // An execute that was asked twice is answered twice.
    const fresh = battleResp.filter(({ playback }) => !this.known.has(playback?.battlecode));
    for (const { playback } of fresh) this.known.add(playback?.battlecode);
    this.coming.push(...fresh);
    if (box) this.showChest(box, best);
    if (isBeginning) this.showRewardsLabel(battleResp[0]?.rewards);
    if (isBeginning && switchToFight)
      void this.switchFightState('fight').then(() => this.destroyed || this.nextFight());
    else if (this.ctrl.status === FightStatus.End && !this.hasQuit) this.nextFight();
  }

  /** Leaves the series, and has its mode's screen show what it changed. */
  closeFight2(): void {
    ServiceHub.net.sendMsg(this.mode.stateRequest);
    this.closeFight();
  }
  override closeDialog(): void {
    showPromptBoard(UIText.TEXT_SJSL_QUIT_1, 2, this, [this.quit]);
  }

  protected override sendBattleClear(playback: Playback, callback: ClearCallback): void {
    const goesOn = !this.hasQuit && this.nextFight();
    console.log(TAG, goesOn ? '下一场战斗' : '战斗结束');
    if (!goesOn) this.onFightsEnd(playback, callback);
  }
  /** A series that was won to its end is paid without being asked. */
  protected onFightsEnd(last: Playback, { thisObj, func }: ClearCallback): void {
    if (this.hasQuit || last.result !== FightResult.WIN)
      this.mode.clear({ ...clearFields(last), stage: 0 }, thisObj, func, { errorBack: true });
    else timers.loop(CHECK_MS, this, this.leaveAfter, [last.endtime + GRACE_MS]);
  }
  /** The hub of the trials shows the rewards, but lets a refusal pass in silence: the view must go all the same. */
  protected override onFightClearResult(reply: ClearReply): void {
    super.onFightClearResult(reply);
    timers.callLater(this, this.closeFight2);
  }

  private nextFight(): boolean {
    const { playback, rewards } = this.coming.shift() ?? {};
    if (!playback) return false;
    const { ctrl, isFirst, needSkip } = this;
    this.isFirst = false;
    timers.clear(this, this.leaveAfter);
    this.showRewardsLabel(rewards);
    ctrl.resetFight({ side: 'right' });
    ctrl.initFightData(playback, this.fightType, isFirst && needSkip);
    ctrl.startFight({ side: 'right', skip: isFirst && (needSkip || this.needSanxiao) });
    const next = this.coming[0]?.playback;
    if (next) ctrl.preload(next.format);
    return true;
  }
  private leaveAfter(time: number): void {
    if (now() > time) this.closeFight2();
  }
  private quit(): void {
    // The series may have ended while the player thought about it.
    if (this.destroyed || this.hasQuit) return;
    this.hasQuit = true;
    if (this.ctrl.status === FightStatus.End) this.ctrl.settle();
    else this.ctrl.endFight();
  }
  private showChest(box: readonly number[], best: number): void {
    this.chest ??= this.img_box.addChild(new SeriesChest(this.mode));
    this.img_box.visible = true;
    this.chest.show(box, best);
  }
}

declare module '../../../../../core/hub/views' {
  interface Views {
    QlzdjFightLayer: typeof QlzdjFightLayer;
  }
}
