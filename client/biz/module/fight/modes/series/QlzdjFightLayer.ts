import { FightResult, FightType } from '../../../../../../protocol/enums/fight';
import type { BattleResponse, Playback } from '../../../../../../protocol/messages';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../core/state/GameData';
import { UIText } from '../../../../../core/text/UIText';
import { timers } from '../../../../../engine/time/timers';
import { showPromptBoard } from '../../../../../ui/prompt/showPromptBoard';
import { gameview } from '../../../../../ui/view/gameview';
import { FightStatus } from '../../ctrl/FightCtrl';
import type { ClearCallback, ClearReply } from '../../ctrl/FightScene';
import { clearFields } from '../../ctrl/fightFields';
import type { FightLayerOptions } from '../../view/FightLayerOptions';
import { SeriesChest } from './SeriesChest';
import { type Series, SeriesFightLayer } from './SeriesFightLayer';
import { type SeriesMode, SOLO_RIDE } from './seriesModes';

export interface TrialSeries extends Series {
  /** The stages whose chest can be claimed. */
  box: readonly number[];
  best: number;
}

const DEFAULTS = { name: 'yuangumijing', showBack: true, manualInitFightData: true };

/** The solo ride, and the base of the endless trial. The server pays the victories that were seen here to their end. */
@gameview('QlzdjFightLayer')
export class QlzdjFightLayer extends SeriesFightLayer<FightLayerOptions, TrialSeries> {
  protected readonly mode: SeriesMode = SOLO_RIDE;
  private chest: SeriesChest | null = null;
  /** By any of its battles the server knows the run. */
  private battle: Playback | null = null;

  constructor(series: TrialSeries | BattleResponse, needSkip?: boolean, options: FightLayerOptions = {}) {
    super(series, FightType.TYPE_远古秘境, needSkip, { ...DEFAULTS, ...options });
  }

  override setFights(series: TrialSeries, switchToFight?: boolean): void {
    this.battle ??= series.battleResp[0]?.playback ?? null;
    this.showChest(series);
    super.setFights(series, switchToFight);
  }

  /** Leaves the series, and has its mode's screen show what it changed. */
  closeFight2(): void {
    this.isOver = true;
    ServiceHub.net.sendMsg(this.mode.stateRequest);
    this.closeFight();
  }
  override closeDialog(): void {
    showPromptBoard(UIText.TEXT_SJSL_QUIT_1, 2, this, [this.quit]);
  }
  /** Whoever walks away is paid as if he had quit. */
  override onClosed(): void {
    super.onClosed();
    if (this.battle && !this.isOver && GameData.webManager) this.mode.clear(quitFields(this.battle), this);
  }

  protected override sendBattleClear(playback: Playback, callback: ClearCallback): void {
    if (!this.isOver && playback.result === FightResult.WIN) this.tellVictory(playback);
    super.sendBattleClear(playback, callback);
  }
  /** After a victory the next battles are on their way, or the word that there are none. */
  protected override onFightsEnd(last: Playback, { thisObj, func }: ClearCallback): void {
    if (!this.isOver && last.result === FightResult.WIN) return;
    this.isOver = true;
    this.mode.clear(quitFields(last), thisObj, func, { errorBack: true });
  }
  /** The root of the game shows the rewards, but lets a refusal pass in silence: the view must go all the same. */
  protected override onFightClearResult(reply: ClearReply): void {
    super.onFightClearResult(reply);
    timers.callLater(this, this.closeFight2);
  }

  private tellVictory({ battlecode: battleCode }: Playback): void {
    const { shownRequest: req } = this.mode;
    const options = { thisObj: this, func: this.goOn, onError: this.leaveAtEnd };
    ServiceHub.net.sendMsg({ req, battleCode }, req.reply, options, false);
  }
  private goOn(series: TrialSeries): void {
    this.setFights(series);
    this.leaveAtEnd();
  }
  private leaveAtEnd(): void {
    if (this.ctrl.status === FightStatus.End && !this.isOver) this.closeFight2();
  }
  private quit(): void {
    // The series may have ended while the player thought about it.
    if (this.destroyed || this.isOver) return;
    this.isOver = true;
    if (!this.ctrl.report) this.closeFight2();
    else if (this.ctrl.status === FightStatus.End) this.ctrl.settle();
    else this.ctrl.endFight();
  }
  private showChest({ box, best }: TrialSeries): void {
    this.chest ??= this.img_box.addChild(new SeriesChest(this.mode));
    this.img_box.visible = true;
    this.chest.show(box, best);
  }
}

const quitFields = (battle: Playback) => ({ ...clearFields(battle), stage: 0 });
