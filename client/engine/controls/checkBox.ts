import type { PointerEvent } from '../input/pointer';
import { Button } from './button';

/** Event: change, by a tap only, so that its listener may set it back. */
export class CheckBox extends Button {
  override handlePointer({ type }: PointerEvent): void {
    if (type !== 'click') return;
    this.selected = !this.selected;
    this.event('change');
  }
}
