/*
 * Gives the types of a button that holds several words.
 */
import { Button } from './button';

/** Event: change. */
export class ComboBox extends Button {
  declare labels: string;
  declare selectedIndex: number;
  declare readonly selectedLabel: string;
}
