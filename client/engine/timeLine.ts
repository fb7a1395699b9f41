import { EventSource } from './events';
import { unbuilt } from './unbuilt';

/** Moves several nodes of a page together. Events: label, complete, stopped. */
export class TimeLine extends EventSource {
  declare readonly isPlaying: boolean;
  play(_from: number | string = 0, _loop = false): void {
    unbuilt();
  }
  stop(): void {
    unbuilt();
  }
  pause(): void {
    unbuilt();
  }
  resume(): void {
    unbuilt();
  }
}
