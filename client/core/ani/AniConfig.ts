import type { AnimationEvent } from '../../engine/animation/animation';
import type { Handler } from '../../engine/base/handler';
import type { Node } from '../../engine/nodes/node';
import type { Callable } from '../utils/func';
import type { AniType } from './AniType';

/** As the animation raises it; the target is the node that shows it. */
export type AniEvent = Omit<AnimationEvent, 'target'> & { target: Node };

interface AniListener {
  thisObj?: unknown;
  // biome-ignore lint/suspicious/noExplicitAny: runs on whatever owner stands beside it
  func(this: any, event: AniEvent): unknown;
}

/** How an animation is shown. */
export interface AniConfig {
  /** Taken from the address when absent. */
  aniType?: AniType;
  layout?: { parent: Node; x?: number; y?: number; zOrder?: number };
  /** What to play at once. */
  toPLay?: { nameOrIndex?: string | number; loop?: boolean };
  playbackRate?: number;
  onLabel?: AniListener;
  onComplete?: AniListener;
  onStop?: Callable;
  /** Goes back to its pool one frame after it stopped. */
  autoRecover?: boolean;
  /** Run with the instance when a skeleton's file has come. */
  onLoaded?: Handler;
}
