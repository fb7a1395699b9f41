import type { Callable } from '../../../core/utils/func';
import { now, time2Str2 } from '../../../core/utils/time';
import type { Label } from '../../../engine/text/label';
import { showCountdown } from '../../../ui/parts/controls/showCountdown';

interface TimeLeft {
  /** What the label says of the whole seconds that are left. */
  text?(seconds: number): string;
  /** When the time runs out while it is shown; not for an end that was past already. */
  done?: Callable;
}

/** Counts down to the end of an activity, in whole seconds. */
export function showTimeLeft(label: Label, end: number, { text = time2Str2, done }: TimeLeft = {}): void {
  showCountdown(label, end, {
    text: () => text(Math.max(0, Math.floor((end - now()) / 1000))),
    done: end >= now() ? done : undefined,
  });
}
