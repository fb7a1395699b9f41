import { CountdownCtrl, type CountdownOptions } from '../../../biz/common/component/CountdownCtrl';
import type { Label } from '../../../engine/text/label';

/**
 * Lets a label count down to a time of the server, in ms: `showCountdown(this.lab_time, end, { text: '%s后刷新', done })`.
 * It ends with its label; another call begins anew.
 */
export function showCountdown(label: Label, end: number, options: CountdownOptions = {}): void {
  (label.script(CountdownCtrl) ?? label.addScript(CountdownCtrl)).run(end, options);
}
