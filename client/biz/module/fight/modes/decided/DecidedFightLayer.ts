import type { Playback } from '../../../../../../protocol/messages';
import type { FightData } from '../../ctrl/FightCtrl';
import { FightLayer } from '../../view/FightLayer';
import type { FightLayerOptions } from '../../view/FightLayerOptions';

export interface DecidedOptions<Reply> extends FightLayerOptions {
  /** The reply that brought the report, with its outcome. */
  resp: Reply;
}

/** A mode whose battle was fought and paid in one request: at the end there is only its result to show. */
export abstract class DecidedFightLayer<Options extends FightLayerOptions> extends FightLayer<Options, FightData> {
  protected abstract showOutcome(playback: Playback): void;

  protected override sendBattleClear(playback: Playback): void {
    this.showOutcome(playback);
    this.closeFight();
  }
}
