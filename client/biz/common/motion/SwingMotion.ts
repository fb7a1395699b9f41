import type { Point } from '../../../engine/nodes/placed';
import { TimeLine } from '../../../engine/time/timeLine';

interface SwingConfig {
  axis: 'x' | 'y';
  /** From one end to the other. */
  range: number;
  /** Swings a second. */
  rate: number;
  loop: boolean;
}

/** Swings its target about the place where it is now. Event: complete, after each swing. */
export class SwingMotion extends TimeLine {
  private readonly endless: boolean;

  constructor(target: Point, { axis, range, rate, loop }: SwingConfig) {
    const middle = target[axis];
    const quarter = 250 / rate;
    super([
      { target, at: 0, values: { [axis]: middle } },
      { target, at: quarter, values: { [axis]: middle - range / 2 }, ease: 'cubicOut' },
      { target, at: 3 * quarter, values: { [axis]: middle + range / 2 }, ease: 'cubicInOut' },
      { target, at: 4 * quarter, values: { [axis]: middle }, ease: 'cubicIn' },
    ]);
    this.endless = loop;
  }

  override play(): void {
    super.play(0, this.endless);
  }
  /** Also after its end: then it begins anew. */
  override resume(): void {
    super.resume();
    if (!this.isPlaying) this.play();
  }
  /** An endless one just goes on. */
  restart(): void {
    if (!this.endless || !this.isPlaying) this.play();
  }
  /** It stays where it is. */
  override stop(): void {
    this.pause();
  }
  destroy(): void {
    super.stop();
  }
}
