import type { Label } from './label';
import { Picture } from './picture';

/** A picture with a word on it that answers a tap. */
export class Button extends Picture {
  declare label: string;
  declare labelColors: string;
  declare labelSize: number;
  declare labelStroke: number;
  declare labelStrokeColor: string;
  /** Its own label, or the child "lab_text". */
  declare readonly text: Label;
  declare selected: boolean;
}
