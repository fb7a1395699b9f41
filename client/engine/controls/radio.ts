import type { PointerEvent } from '../input/pointer';
import { Button } from './button';

/** A tap selects it and never the other way round. Event: change, by a tap only. */
export class Radio extends Button {
  override handlePointer({ type }: PointerEvent): void {
    if (type !== 'click' || this.selected) return;
    this.selected = true;
    this.event('change');
  }
}
