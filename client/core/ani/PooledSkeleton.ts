import { Skeleton } from '../../engine/animation/skeleton';
import type { Handler } from '../../engine/base/handler';
import { AnimationMgr, type PooledAnimation } from './AnimationMgr';
import { forgetPlay } from './forget';

/** Heroes stand when nothing else is asked of them; other skeletons play their first clip. */
const defaultClip = (address: string) => (address.includes('ani/hero') ? 'ani_stand' : 0);

/** A skeleton that keeps its file in the pool, so that the next user need not wait for it. */
export class PooledSkeleton extends Skeleton implements PooledAnimation {
  inPool?: boolean;
  private onLoaded: Handler | undefined;

  /** Runs the handler once the file is there, before anything plays. */
  static getOne(address: string, onLoaded?: Handler): PooledSkeleton | null {
    return AnimationMgr.getAniInstance(address.replace('.ani', '/skeleton.sk'), PooledSkeleton, onLoaded);
  }

  get url(): string {
    return this.source;
  }

  initObj(address: string, onLoaded?: Handler): void {
    this.defaultClip = defaultClip(address);
    this.autoPlay = true;
    if (this.source === address && this.template) {
      this.play();
      return;
    }
    this.onLoaded = onLoaded;
    this.source = address;
  }
  recover(): void {
    AnimationMgr.recoverAni(this);
  }
  onRecover(): void {
    forgetPlay(this);
    this.onLoaded = undefined;
    // What did not come is asked for again by the next user.
    if (!this.template) this.source = '';
  }
  /** Whoever holds one may be destroyed; the animation goes home instead. */
  override destroy(): void {
    if (this.inPool) super.destroy();
    else this.recover();
  }

  protected override resized(): void {
    super.resized();
    if (!this.template || !this.onLoaded) return;
    const { onLoaded } = this;
    this.onLoaded = undefined;
    onLoaded.runWith([this]);
  }
}
