import type { Animation } from '../../engine/animation/animation';
import { type Template, templates } from '../../engine/animation/templates';
import { pools } from '../../engine/base/pools';
import { onReset } from '../../engine/base/reset';
import { timers } from '../../engine/time/timers';
import { Logger } from '../log/Logger';
import { LogLevel } from '../log/LogLevel';
import { type RefMap, ResLoader } from '../res/ResLoader';
import { late } from '../utils/late';
import { isObjValid } from '../utils/object';
import { now } from '../utils/time';
import type { AniConfig } from './AniConfig';
import { AniType } from './AniType';
import type { HyperSkeleton } from './HyperSkeleton';

/** An animation that comes from a pool and goes back to it. */
export interface PooledAnimation extends Animation {
  readonly url: string;
  inPool?: boolean;
  recover(): void;
}

/** How many files of each kind stay loaded without being in use. */
const KEPT = 30;
/** Milliseconds a picture; an animation of this pace runs at rate 1. */
const FRAME_INTERVAL = 24;
/** Skeletons that come in such numbers that they have to go again. */
const MANAGED = /ani\/(effect|hero|exhibition)/;

interface SkeletonUse {
  lastUseTime: number;
  ref: number;
}

const frameClips: RefMap = new Map();
const skeletons = new Map<string, SkeletonUse>();
const recovered = new Map<string, number>();
onReset(() => {
  for (const map of [frameClips, skeletons, recovered]) map.clear();
});

function useOf(address: string): number {
  return skeletons.get(address)?.ref ?? ResLoader.getResRefCount(address, frameClips);
}

/** All recoveries of one frame in one line each. */
function tellRecovered(): void {
  for (const [address, count] of recovered) {
    console.debug('[ani]', '回收动画实例：', address, count, '个，当前引用：', useOf(address));
  }
  recovered.clear();
}

/** Those to be freed: the first unused ones, so that as few as possible remain above the limit. */
function surplus(addresses: readonly string[]): string[] {
  const free = addresses.filter((address) => useOf(address) === 0).slice(0, Math.max(0, addresses.length - KEPT));
  if (free.length > 0 && Logger.instance?.willLog(LogLevel.Debug)) {
    console.debug('[ani]', '需要清理的动画数量：', free.length, free);
  }
  return free;
}

function clearFrameClips(): void {
  for (const address of surplus([...frameClips.keys()])) {
    if (!templates.get(address)?.users) templates.destroy(address);
    ResLoader.clearRes(address, frameClips);
  }
}

function clearSkeletons(): void {
  const byAge = [...skeletons].sort(([, a], [, b]) => a.lastUseTime - b.lastUseTime).map(([address]) => address);
  for (const address of surplus(byAge)) {
    for (const instance of pools.parked(address)) (instance as PooledAnimation).destroy();
    if (!templates.get(address)?.users) templates.destroy(address);
    pools.clear(address);
    skeletons.delete(address);
    console.debug('[ani]', '清理骨骼动画资源：', address);
  }
}

/** Makes every animation of the game, keeps them in pools, and frees files that nobody has used for long. */
export const AnimationMgr = {
  /** Sets the class that `playAni` shows animations with. */
  init({ aniShellCls }: { aniShellCls: typeof HyperSkeleton }): void {
    AnimationMgr.playAni = (address, config) => pools.take(aniShellCls, address, config);
  },

  playAni: late('AnimationMgr.init') as (address: string, config?: AniConfig) => HyperSkeleton,

  /** 0 for no address, nothing for a file of another kind. */
  getAniType(address: string): AniType | 0 | undefined {
    if (!address) return 0;
    if (address.endsWith('.ani')) return AniType.Animation;
    if (address.endsWith('.sk')) return AniType.BuildInSkeleton;
    return address.endsWith('.json') ? AniType.AdaptSkeleton : undefined;
  },

  /** Takes one out of its pool or makes one. Skeletons have a pool for each file, as they keep it. */
  getAniInstance<T extends PooledAnimation>(address: string, of: new () => T, ...args: unknown[]): T | null {
    const type = AnimationMgr.getAniType(address);
    if (!type) {
      console.error('[ani]', `不明动画类型，无法创建：${address}`);
      return null;
    }
    const isFrames = type === AniType.Animation;
    const instance = isFrames
      ? pools.take(of, address, ...args)
      : pools.takeNamed(address, () => new of(), address, ...args);
    if (isFrames) {
      ResLoader.addResRefCount(address, frameClips);
    } else if (MANAGED.test(address)) {
      skeletons.set(address, { lastUseTime: now(), ref: useOf(address) + 1 });
    } else {
      console.debug('[ani]', `创建骨骼动画（不进行缓存管理）：${address}`);
      return instance;
    }
    const origin = instance.inPool === undefined ? '创建' : '重用';
    console.debug('[ani]', origin, '骨骼动画：', address, '，当前引用：', useOf(address));
    return instance;
  },

  recoverAni(instance: PooledAnimation): void {
    if (!isObjValid(instance)) return;
    const { url } = instance;
    if (AnimationMgr.getAniType(url) === AniType.Animation) {
      ResLoader.rmResRefCount(url, frameClips);
      pools.give(instance);
    } else {
      pools.give(instance, url);
      const use = skeletons.get(url);
      if (use) use.ref--;
    }
    recovered.set(url, (recovered.get(url) ?? 0) + 1);
    timers.frameOnce(1, AnimationMgr, tellRecovered);
  },

  /** Frees what is not in use beyond the limit, of one kind or of all. */
  clearAniRes(type?: AniType): void {
    if (!type || type === AniType.Animation) clearFrameClips();
    if (type !== AniType.Animation) clearSkeletons();
  },

  getTemplet(address: string): Template | undefined {
    return templates.get(address);
  },

  playbackRate2Interval(rate: number): number {
    return FRAME_INTERVAL / rate;
  },
  interval2PlaybackRate(interval: number): number {
    return FRAME_INTERVAL / interval;
  },
};
