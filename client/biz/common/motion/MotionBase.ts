/*
 * Hands a subclass the time that has passed: once played, follow runs in each frame and gives
 * update the milliseconds since its last run. A plain play goes through stop and so through reset,
 * while resume leaves the state as it was.
 */
import { now } from '../../../core/utils/time';
import { EventSource } from '../../../engine/base/events';
import { timers } from '../../../engine/time/timers';

/** Moves a target frame by frame. Event: complete. */
export abstract class MotionBase<T extends object> extends EventSource {
  protected target: T | null;
  private time = 0;

  constructor(target: T) {
    super();
    this.target = target;
  }

  play(resume = false): void {
    if (!resume) this.stop();
    // Taken afresh on resume too, so that the time spent paused never reaches update as one big
    // step.
    this.time = now();
    timers.frameLoop(1, this, this.follow);
  }
  pause(): void {
    timers.clear(this, this.follow);
  }
  resume(): void {
    this.play(true);
  }
  stop(): void {
    this.pause();
    this.reset();
  }
  restart(): void {
    this.play();
  }
  destroy(): void {
    this.pause();
    this.target = null;
  }

  /** Back to the beginning, without moving on. */
  protected abstract reset(): void;
  protected abstract update(ms: number): void;

  private follow(): void {
    const time = now();
    this.update(time - this.time);
    this.time = time;
  }
}
