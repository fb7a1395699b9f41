import { Node } from './node';
import type { ScrollBar } from './scrollBar';
import { unbuilt } from './unbuilt';

/** A window over larger content that scrolls. */
export class Panel extends Node {
  declare readonly hScrollBar: ScrollBar;
  declare readonly vScrollBar: ScrollBar;
  /** Follow the children unless they are set. */
  declare contentWidth: number;
  declare contentHeight: number;
  refresh(): void {
    unbuilt();
  }
}
