import { SECOND } from '../../core/utils/durations';
import type { Button } from '../../engine/controls/button';
import type { Label } from '../../engine/text/label';
import { timers } from '../../engine/time/timers';

/** Disables a button and counts the seconds down on it; then it reads `text` again. */
export function restButton(view: object, button: Button, text: string, seconds = 3): void {
  button.disabled = seconds > 0;
  button.find<Label>('lab_text')!.text = seconds > 0 ? `${seconds}` : text;
  if (seconds > 0) timers.once(SECOND, view, () => restButton(view, button, text, seconds - 1));
}
