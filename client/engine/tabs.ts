import type { Button } from './button';
import { Node } from './node';
import { unbuilt } from './unbuilt';

/** A row of tabs. Event: change, when another one was selected, by a tap or from code alike. */
export class Tabs extends Node {
  declare labels: string;
  declare skin: string;
  declare space: number;
  declare selectedIndex: number;
  tab(_index: number): Button | undefined {
    return unbuilt();
  }
}
