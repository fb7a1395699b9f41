import { pools } from '../../../../../engine/base/pools';
import type { Node, Point } from '../../../../../engine/nodes/node';
import type { TimeLine } from '../../../../../engine/time/timeLine';
import { UI_chongjibo, UI_sanxiao_dh, UI_sanxiao_guangdian, UI_sanxiao_suipian } from './boardEffects.page';

export const EFFECT_Z = 10000;

// biome-ignore lint/suspicious/noExplicitAny: the form that a class must have to be extended by a function
type EffectPage = new (...args: any[]) => Node & { ani1: TimeLine };

/** A page that plays its time line, and goes back to its pool when that has ended. */
function pooledEffect<P extends EffectPage>(page: P, { loop = false } = {}) {
  return class extends page {
    showAt(parent: Node, { x, y }: Point, rotation = 0): this {
      parent.addChild(Object.assign(this, { x, y, rotation, zOrder: EFFECT_Z }));
      if (!loop) this.ani1.once('complete', this, this.recover);
      this.ani1.play(0, loop);
      return this;
    }
    recover(): void {
      pools.give(this);
    }
    onRecover(): void {
      this.ani1.offAllCaller(this);
      this.ani1.stop();
      this.removeSelf();
    }
    /** Its board may be destroyed; the effect goes home instead. */
    override destroy(): void {
      this.recover();
    }
  };
}

/** The blast of a row or a column. */
export class BoomObj extends pooledEffect(UI_sanxiao_dh) {}
/** The sparkle on a striped cell. */
export class CellLight extends pooledEffect(UI_sanxiao_guangdian, { loop: true }) {}
/** The shock wave of a rainbow. */
export class BoomEffect extends pooledEffect(UI_chongjibo) {}
/** What is left of a crushed gem. */
export class Splinters extends pooledEffect(UI_sanxiao_suipian) {
  initObj(skin: string): void {
    this.img_splinters.skin = skin;
  }
}
