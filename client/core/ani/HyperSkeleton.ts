/*
 * Wraps one pooled animation in a scene node, so that callers can keep the node while the
 * animation inside it is exchanged. The address and config given to AnimationMgr.playAni reach
 * initObj, which sets listeners and rate and lets load fetch the animation. Calls then pass down
 * to that animation, and its label, complete and stopped events come back up through forward.
 * Rate, autoplay and default clip are kept here too, so that load can apply them to the next
 * animation. On recover and destroy the animation goes home before the reference to it is dropped.
 */
import type { AnimationEvent } from '../../engine/animation/animation';
import { pools } from '../../engine/base/pools';
import { Node } from '../../engine/nodes/node';
import { timers } from '../../engine/time/timers';
import { applyFunc } from '../utils/func';
import { isObjValid } from '../utils/object';
import type { AniConfig, AniEvent } from './AniConfig';
import { AnimationMgr, type PooledAnimation } from './AnimationMgr';
import { AniType } from './AniType';
import { forgetUser, sendHome } from './forget';
import { PooledFrameAnimation } from './PooledFrameAnimation';
import { PooledSkeleton } from './PooledSkeleton';
import { PooledSpineSkeleton } from './PooledSpineSkeleton';

/**
 * Every animation on the screen: a node that holds a pooled animation of the kind its file needs. It can be placed and
 * listened to like the animation itself, and what it holds goes back to its pool with it.
 */
export class HyperSkeleton extends Node {
  inPool?: boolean;
  private config: AniConfig = {};
  private instance: PooledAnimation | null = null;
  /** Settings that outlive a change of the file. */
  private _rate = 1;
  /**
   * Undefined means that nobody has set it; load then leaves the animation's own choice alone,
   * while false is passed on.
   */
  private _autoPlay: boolean | undefined;
  private _defaultClip: string | number | undefined;

  initObj(address: string, config: AniConfig = {}): void {
    this.config = config;
    const { layout, toPLay, onLabel, onComplete, onStop, autoRecover } = config;
    // Has to stand before load, which copies it to the instance.
    this._rate = config.playbackRate ?? 1;
    if (onLabel) this.on('label', onLabel.thisObj, onLabel.func);
    if (onComplete) this.on('complete', onComplete.thisObj, onComplete.func);
    if (onStop) this.on('stopped', this, this.tellStop);
    if (autoRecover) this.on('stopped', this, this.recoverLater);
    this.load(address);
    // An address of unknown kind leaves the node empty: it is neither placed nor played, but the
    // caller still receives it.
    if (!this.instance) return;
    if (layout) {
      if (!isObjValid(layout.parent)) {
        console.warn('[ani]', '父节点已失效，不能添加至其中！');
        this.recover();
        return;
      }
      this.x = layout.x ?? 0;
      this.y = layout.y ?? 0;
      this.zOrder = layout.zOrder ?? 0;
      layout.parent.addChild(this);
    }
    // An empty toPLay plays clip 0 in a loop; { loop: false } plays clip 0 once.
    if (toPLay) this.play(toPLay.nameOrIndex ?? 0, toPLay.loop ?? true);
  }

  load(address: string): void {
    // The old animation goes home first, even when the new address is empty or of unknown kind.
    this.instance?.recover();
    this.instance = null;
    if (!address) return;
    const type = this.config.aniType ?? AnimationMgr.getAniType(address);
    if (!type) {
      console.warn('[ani]', `不明动画类型：${address}`);
      return;
    }
    const instance = this.take(type, address);
    if (!instance) return;
    this.instance = instance;
    instance.rate = this._rate;
    // Goes through the setter, because a skeleton whose file was at hand has already begun in its
    // initObj and must be paused.
    if (this._autoPlay !== undefined) this.autoPlay = this._autoPlay;
    if (this._defaultClip !== undefined) instance.defaultClip = this._defaultClip;
    for (const event of ['label', 'complete', 'stopped']) instance.on(event, this, this.forward, [event]);
    this.addChild(instance);
  }

  /** Once, unless told to loop; without arguments the default clip, looping. To frames, a number is the first picture. */
  play(clip?: string | number, loop = clip === undefined, force?: boolean | string, start?: number): boolean {
    if (!this.instance) return false;
    // Frame animations are asked for by first picture, loop and name.
    if (typeof force === 'string') return this.instance.play(force, loop, true, Number(clip));
    return this.instance.play(clip, loop, force, start);
  }
  stop(): void {
    this.instance?.stop();
  }
  paused(): void {
    this.instance?.paused();
  }
  resume(): void {
    this.instance?.resume();
  }
  playbackRate(rate: number): void {
    this.rate = rate;
  }

  get url(): string {
    return this.instance?.url ?? '';
  }
  set url(address: string) {
    // Compared with the address the instance holds, which getOne may have changed: as a built-in
    // skeleton, x.ani becomes x/skeleton.sk.
    if (address !== this.url) this.load(address);
  }
  /** Tells `CfgUtil.wrapAni` that there is nothing left to wrap. */
  get aniShell(): this {
    return this;
  }
  get animationName(): string {
    return this.clip;
  }

  // What pages and views know of the engine's own animations.
  get source(): string {
    return this.url;
  }
  set source(address: string) {
    this.url = address;
  }
  get clip(): string {
    return this.instance?.clip ?? '';
  }
  get clips(): readonly string[] {
    return this.instance?.clips ?? [];
  }
  get isPlaying(): boolean {
    return this.instance?.isPlaying ?? false;
  }
  get rate(): number {
    return this.instance?.rate ?? this._rate;
  }
  set rate(rate: number) {
    this._rate = rate;
    if (this.instance) this.instance.rate = rate;
  }
  get autoPlay(): boolean {
    return this.instance?.autoPlay ?? this._autoPlay ?? true;
  }
  set autoPlay(autoPlay: boolean) {
    this._autoPlay = autoPlay;
    if (!this.instance) return;
    this.instance.autoPlay = autoPlay;
    // One whose file was there has begun by itself.
    if (!autoPlay) this.instance.paused();
  }
  get defaultClip(): string | number {
    // Answers what was set here, else 0; the instance's own default, such as ani_stand for a hero,
    // is not consulted.
    return this._defaultClip ?? 0;
  }
  set defaultClip(clip: string | number) {
    this._defaultClip = clip;
    if (this.instance) this.instance.defaultClip = clip;
  }

  recover(): void {
    pools.give(this);
  }
  onRecover(): void {
    // Clears the timers too, so a recoverLater still pending cannot take the node away from its
    // next user.
    forgetUser(this);
    sendHome(this);
    this.instance = null;
    // Comes after sendHome: the pooled children have left by then, and what remains belongs to
    // this node alone.
    this.destroyChildren();
    this.config = {};
    this._rate = 1;
    this._autoPlay = undefined;
    this._defaultClip = undefined;
    this.name = '';
    this.x = 0;
    this.y = 0;
    this.zOrder = 0;
  }
  override destroy(): void {
    if (!this.inPool) console.debug('[ani]', '销毁前自动回收动画实例 ', this.url);
    sendHome(this);
    this.instance = null;
    super.destroy();
  }

  private take(type: AniType, address: string): PooledAnimation | null {
    if (type === AniType.AdaptSkeleton) return PooledSpineSkeleton.getOne(address, this.config.onLoaded);
    if (type === AniType.BuildInSkeleton) return PooledSkeleton.getOne(address, this.config.onLoaded);
    return PooledFrameAnimation.getOne(address);
  }

  private forward(name: string, event: AnimationEvent): void {
    // Works on a copy with the target exchanged, so listeners see this node and the animation's
    // own event stays as it was.
    this.event(name, { ...event, target: this });
  }
  private tellStop(event: AniEvent): void {
    applyFunc(this.config.onStop, null, [event]);
  }
  private recoverLater(): void {
    // The frame in between lets listeners hear what follows the stop, such as complete; recovering
    // at once would remove them.
    timers.frameOnce(1, this, this.recover);
  }
}

// Importing this module is what gives playAni its class. AnimationMgr imports HyperSkeleton as a
// type only, so the two do not depend on each other in a circle at runtime.
AnimationMgr.init({ aniShellCls: HyperSkeleton });
