import { Node } from './node';
import { unbuilt } from './unbuilt';

/** The payload of an animation's events. */
export interface AnimationEvent {
  name: string;
  target: Animation;
  isStop: boolean;
  /** True when somebody stopped it before its end. */
  immediate: boolean;
}

/** What frame clips and skeletons have in common. Events: complete, stopped, label. */
export class Animation extends Node {
  /** The file's address; set to another one, it loads that one. */
  declare source: string;
  declare readonly isPlaying: boolean;
  declare readonly clip: string;
  declare readonly clips: readonly string[];
  /** 1 is as drawn. */
  declare rate: number;
  /** Tells whether the clip exists. Before the file has come, the wish is kept and runs on arrival. */
  play(_clip: string | number = 0, _loop = true, _force = true, _start = 0): boolean {
    return unbuilt();
  }
  stop(): void {
    unbuilt();
  }
  paused(): void {
    unbuilt();
  }
  resume(): void {
    unbuilt();
  }
}
