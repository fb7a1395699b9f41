/*
 * Replaces a frame animation with a pooled HyperSkeleton while the views around it go on as
 * before. The new node gets the members that such views use, then the old one's looks, listeners
 * and place among its siblings. Only then is the old node destroyed and turned into a relay, so
 * that references kept elsewhere still work.
 */
import type { AniEvent } from '../../core/ani/AniConfig';
import { AnimationMgr } from '../../core/ani/AnimationMgr';
import { HyperSkeleton } from '../../core/ani/HyperSkeleton';
import type { AniWrap } from '../../core/hub/services';
import { pools } from '../../engine/base/pools';
import type { Node } from '../../engine/nodes/node';

/** What views that were written for frame animations use beside `source` and `play`. */
interface FrameMembers {
  readonly _url: string;
  readonly _actionName: string;
  /** Milliseconds a picture. */
  interval: number;
  loadAnimation(url: string): void;
}
type ConvertedAni = HyperSkeleton & FrameMembers;

/**
 * A pattern whose members are copied onto each skeleton; `this` in them is the skeleton, not this
 * object.
 */
const frameMembers: FrameMembers & ThisType<HyperSkeleton> = {
  get _url() {
    return this.url;
  },
  get _actionName() {
    return this.animationName;
  },
  get interval() {
    return AnimationMgr.playbackRate2Interval(this.rate);
  },
  set interval(ms) {
    // Time for a picture and speed run against each other: halving the interval doubles the rate.
    this.playbackRate(AnimationMgr.interval2PlaybackRate(ms));
  },
  loadAnimation(url) {
    this.url = url;
  },
};

/** Puts a pooled animation, which can show any kind of file, in the place of a page's frame animation. */
export function genSkeletonFromAni(
  old: Node & { source?: string; aniShell?: Node },
  { thisObj, varName, childName, aniOnComplete }: AniWrap = {},
): ConvertedAni {
  const shell = pools.take(HyperSkeleton, old.source ?? '') as ConvertedAni;
  // Copies the accessors themselves. Object.assign would read each getter once, on the pattern
  // instead of the skeleton, and lose the setters.
  Object.defineProperties(shell, Object.getOwnPropertyDescriptors(frameMembers));
  const { x, y, scaleX, scaleY, rotation, alpha, visible, zOrder, name, parent } = old;
  Object.assign(shell, { x, y, scaleX, scaleY, rotation, alpha, visible, zOrder, name: childName ?? name });
  // Owner and arguments go along, so that handlers run as before, and a listener meant for one
  // event stays so.
  for (const { event, owner, method, args, once } of old.listeners())
    once ? shell.once(event, owner, method, args) : shell.on(event, owner, method, args);
  if (aniOnComplete)
    shell.on('stopped', shell, ({ immediate }: AniEvent) => {
      // A stop marked as immediate does not start the follow-up animation.
      if (!immediate) shell.play(aniOnComplete, true);
    });
  // Takes the index of the old node, which moves up by one: with the old one at 1, the new one
  // gets 1 and the siblings keep their order. Without a parent the new node is left for the caller
  // to add.
  parent?.addChildAt(shell, parent.indexOf(old));

  // Makes the new node known to its view under `varName`. The other branches only log a setting
  // that does not fit; the conversion goes on and the node is returned all the same.
  if (varName && !thisObj) console.error('转换配置中没设置 thisObj 属性');
  else if (varName) Reflect.set(thisObj as object, varName, shell);
  else if (childName && !parent) console.error('ani 还没添加到场景中，无法设置 __proxyMap');
  else if (!childName && parent) console.error('没给包装动画配置指定 varName 或者 childName');
  // Everything needed from the old node has been read by now. It is destroyed before leadOn
  // replaces its methods, as otherwise a call to one of them during destruction would reach the
  // new node.
  old.destroy();
  leadOn(old, shell);
  return shell;
}

/** Whoever still holds the old node reaches the new one through it. */
function leadOn(old: { aniShell?: Node }, shell: ConvertedAni): void {
  old.aniShell = shell;
  // Bound to the new node, since callers will invoke them on the old one.
  for (const name of ['on', 'once', 'off', 'play', 'stop', 'loadAnimation'] as const)
    Reflect.set(old, name, shell[name].bind(shell));
  // Accessors instead of copied values, so that a read through the old node gives the present
  // value and a write takes effect on the new one.
  for (const name of ['source', 'url', 'interval'] as const)
    Object.defineProperty(old, name, {
      get: () => shell[name],
      set: (value: never) => {
        shell[name] = value;
      },
    });
}
