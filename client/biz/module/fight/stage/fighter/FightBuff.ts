import type { BuffRow } from '../../../../../../content/tables/battle/buffs';
import type { HyperSkeleton } from '../../../../../core/ani/HyperSkeleton';
import { CfgTables } from '../../../../../core/cfg/CfgTables';
import { Res } from '../../../../../core/res/Res';
import type { HeroObject } from '../HeroObject';
import { EffectHeightY, FighterZOrder } from '../layout';
import { isArt, playEffect } from '../playEffect';

/** It hangs beside the head, on the side that the fighter looks to. */
const SILENCE = 'res/ani/effect/buff_chenmo.ani';

/** One buff that a fighter holds: its row, and its effect on the fighter. */
export class FightBuff {
  readonly id: number;
  config: Readonly<BuffRow> | undefined;
  eff: HyperSkeleton | null = null;

  constructor(id: number) {
    this.id = id;
    this.config = CfgTables.getTable(Res.CONFIG.BUFF_DATA).getCfg(id);
    if (!this.config) console.log('[hero]', 'no buffer Data  id = ', id);
    else if (isArt(this.config.buffshow)) this.makeEffect(this.config);
  }

  /** Unless immediate, its name rises over the fighter, and `done` waits until that is gone. */
  addBuffEff(hero: HeroObject, immediate: boolean, done?: () => void): void {
    const { config, eff } = this;
    if (config && eff) {
      eff.scaleX = config.buffshow === SILENCE && !hero.isLeft ? -config.buffZoom : config.buffZoom;
      eff.scaleY = config.buffZoom;
      eff.y = EffectHeightY[config.hiteffectPosition] ?? 0;
      hero.addChild(eff);
    }
    if (config && !immediate) hero.showText(config.name, config.resulttype, done);
    else done?.();
  }

  effPlaybackRate(rate: number): void {
    this.eff?.playbackRate(rate);
  }

  destroy(): void {
    this.eff?.recover();
    this.eff = null;
    this.config = undefined;
  }

  private makeEffect({ buffshow, playtype }: Readonly<BuffRow>): void {
    // One that has played goes back to its pool, and may serve somebody else from then on.
    const letGo = () => {
      this.eff = null;
    };
    this.eff = playEffect(
      buffshow,
      playtype === 0 ? { toPLay: { loop: true }, autoRecover: false } : { onStop: letGo },
    );
    this.eff.name = `buff${this.id}`;
    this.eff.zOrder = FighterZOrder.Zorder_buf;
  }
}
