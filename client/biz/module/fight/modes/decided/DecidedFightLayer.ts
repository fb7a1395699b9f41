import type { Playback } from '../../../../../../protocol/messages';
import type { FightData } from '../../ctrl/FightCtrl';
import type { FightInfo } from '../../ctrl/fightRecords';
import { FightLayer } from '../../view/FightLayer';
import type { FightLayerOptions } from '../../view/FightLayerOptions';
import { showLater } from '../modeRules';

export interface DecidedOptions<Reply> extends FightLayerOptions {
  /** The reply that brought the report, with its outcome. */
  resp: Reply;
}

/** A mode whose battle was fought and paid in one request: at the end there is only its result to show. */
export abstract class DecidedFightLayer<Options extends FightLayerOptions> extends FightLayer<Options, FightData> {
  /** That of the view which showed this battle before, if the player walked away from it and came back. */
  private readonly outcome = (this.battleInfo as Partial<FightInfo>).outcome;
  private hasEnded = false;

  protected abstract showOutcome(playback: Playback): void;

  override onClosed(): void {
    super.onClosed();
    const { report } = this.ctrl;
    if (report && !this.hasEnded) showLater(this, this.outcome ?? (() => this.showOutcome(report)));
  }
  protected override sendBattleClear(playback: Playback): void {
    this.hasEnded = true;
    if (this.outcome) this.outcome();
    else this.showOutcome(playback);
    this.closeFight();
  }
}
