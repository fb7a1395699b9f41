import { FrameClip } from '../../engine/animation/frameClip';
import { AnimationMgr, type PooledAnimation } from './AnimationMgr';
import { forgetPlay } from './forget';

/** Pictures one after the other. All files share one pool. */
export class PooledFrameAnimation extends FrameClip implements PooledAnimation {
  inPool?: boolean;

  static getOne(address: string): PooledFrameAnimation | null {
    return AnimationMgr.getAniInstance(address, PooledFrameAnimation);
  }

  get url(): string {
    return this.source;
  }

  initObj(address: string): void {
    this.defaultClip = 0;
    this.autoPlay = false;
    this.source = address;
  }
  recover(): void {
    AnimationMgr.recoverAni(this);
  }
  onRecover(): void {
    forgetPlay(this);
    this.source = '';
  }
  /** Whoever holds one may be destroyed; the animation goes home instead. */
  override destroy(): void {
    if (this.inPool) super.destroy();
    else this.recover();
  }
}
