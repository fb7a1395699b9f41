import { applyFunc, type Callable } from '../../../core/utils/func';
import { format } from '../../../core/utils/string';
import { now, time2Str2 } from '../../../core/utils/time';
import { Script } from '../../../engine/nodes/script';
import type { Label } from '../../../engine/text/label';
import { timers } from '../../../engine/time/timers';

export interface CountdownOptions {
  /** What the label says, with the time at "%s", or made from the seconds that are left. */
  text?: string | ((seconds: number) => string);
  /** Once, when the time has come. */
  done?: Callable;
}

/**
 * Shows on its label how long it is until a time of the server, and nothing once that has come. It rests while the label
 * is not on the stage.
 */
export class CountdownCtrl extends Script {
  declare owner: Label;
  private until = 0;
  private options: CountdownOptions = {};

  run(end: number, options: CountdownOptions): void {
    this.until = end;
    this.options = options;
    this.tick();
  }
  override onEnable(): void {
    if (this.until > 0) this.tick();
  }
  override onDisable(): void {
    timers.clear(this, this.tick);
  }

  private tick(): void {
    const left = Math.max(0, this.until - now());
    const seconds = Math.ceil(left / 1000);
    const { text = '%s', done } = this.options;
    const shown = typeof text === 'string' ? format(text, time2Str2(seconds)) : text(seconds);
    this.owner.text = left > 0 ? shown : '';
    if (!this.running || this.until === 0) return;
    if (left > 0) {
      timers.once(left % 1000 || 1000, this, this.tick);
      return;
    }
    this.until = 0;
    applyFunc(done);
  }
}
