/*
 * Plays a series of battles whose result is already known from the reply. The base layer goes from
 * battle to battle; when none is left, `onFightsEnd` shows the result and closes. A player who
 * leaves earlier gets the result later through `showLater`.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import type { RewardRecord } from '../../../../../../protocol/messages';
import { gameview } from '../../../../../ui/view/gameview';
import { type FightKind, type FightReply, showFightResult } from '../../../plains/fight/fightRoad';
import type { FightLayerOptions } from '../../view/FightLayerOptions';
import { showLater } from '../modeRules';
import { SeriesFightLayer } from './SeriesFightLayer';

interface Options extends FightLayerOptions {
  resp: FightReply;
  flag: FightKind;
}

const DEFAULTS = { name: 'xiuluoshilian', manualInitFightData: true };

/** One pair of teams after another. All was fought and paid with the request. */
@gameview('ZyltFightLayer')
export class ZyltFightLayer extends SeriesFightLayer<Options, FightReply> {
  constructor(reply: FightReply, needSkip: boolean, options: Options) {
    super(reply, FightType.TYPE_修罗试炼, needSkip, { ...DEFAULTS, ...options });
  }

  /** Battles that pay nothing of their own have no count of it. */
  override showRewardsLabel(rewards?: readonly RewardRecord[] | null): void {
    super.showRewardsLabel(rewards?.length ? rewards : null);
  }

  override onClosed(): void {
    super.onClosed();
    if (!this.isOver) showLater(this, this.showOutcome);
  }
  protected override onFightsEnd(): void {
    // Set before closing, or `onClosed` would take the series for one left early and hold the
    // result a second time.
    this.isOver = true;
    this.showOutcome();
    this.closeFight();
  }
  /**
   * An arrow function, since `showLater` gets it as a bare callback and it still needs `this`.
   */
  private readonly showOutcome = () => showFightResult(this.options.flag, this.options.resp);
}
