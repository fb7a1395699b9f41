import type { BattleResp, BattleResponse, Playback } from '../../../../../../protocol/messages';
import { FightStatus } from '../../ctrl/FightCtrl';
import type { ClearCallback } from '../../ctrl/FightScene';
import { FightLayer } from '../../view/FightLayer';
import type { FightLayerOptions } from '../../view/FightLayerOptions';

export interface Series {
  battleResp: readonly BattleResp[];
}

/** One battle after another: the player's team stays, and one enemy team follows the other. */
export abstract class SeriesFightLayer<Options extends FightLayerOptions, Battles extends Series> extends FightLayer<
  Options,
  Battles | BattleResponse
> {
  /** No further battle begins. */
  protected isOver = false;
  private readonly coming: BattleResp[] = [];
  /** The codes of all battles so far. */
  private readonly known = new Set<string | undefined>();
  private isFirst = true;

  protected override initSpecial(): void {
    if (!('battleResp' in this.battleInfo)) return;
    this.setFights(this.battleInfo);
    this.nextFight();
  }

  /** The battles that come next. With `switchToFight` the first of a series begins now. */
  setFights({ battleResp }: Battles, switchToFight = false): void {
    const isBeginning = this.known.size === 0;
    // An execute that was asked twice is answered twice.
    const fresh = battleResp.filter(({ playback }) => !this.known.has(playback?.battlecode));
    for (const { playback } of fresh) this.known.add(playback?.battlecode);
    this.coming.push(...fresh);
    if (isBeginning) this.showRewardsLabel(battleResp[0]?.rewards);
    if (isBeginning && switchToFight)
      void this.switchFightState('fight').then(() => this.destroyed || this.nextFight());
    else if (this.ctrl.status === FightStatus.End) this.nextFight();
  }

  protected override sendBattleClear(playback: Playback, callback: ClearCallback): void {
    if (!this.nextFight()) this.onFightsEnd(playback, callback);
  }
  /** No other battle has come yet. */
  protected abstract onFightsEnd(last: Playback, callback: ClearCallback): void;

  private nextFight(): boolean {
    const { playback, rewards } = (!this.isOver && this.coming.shift()) || {};
    if (!playback) return false;
    const { ctrl, isFirst, needSkip } = this;
    this.isFirst = false;
    this.showRewardsLabel(rewards);
    ctrl.resetFight({ side: 'right' });
    ctrl.initFightData(playback, this.fightType, isFirst && needSkip);
    ctrl.startFight({ side: 'right', skip: isFirst && (needSkip || this.needSanxiao) });
    const next = this.coming[0]?.playback;
    if (next) ctrl.preload(next.format);
    return true;
  }
}
