import type { Dialog } from './dialog';
import { EventSource } from './events';
import { unbuilt } from './unbuilt';

/** All open dialogs, by rising z-order. Events: open and close {dialog}; close without one when all closed at once. */
export class Dialogs extends EventSource {
  /** How dark the mask is. */
  maskAlpha = 0.8;
  /** Run around both animations and after closing, for every dialog. */
  beforeOpening: (dialog: Dialog) => void = () => {};
  beforeClosing: (dialog: Dialog) => void = () => {};
  afterClosed: (dialog: Dialog) => void = () => {};

  open(): readonly Dialog[] {
    return unbuilt();
  }
  top(): Dialog | undefined {
    return unbuilt();
  }
  closeAll(): void {
    unbuilt();
  }
  /** Sorts again after a z-order changed. */
  sort(): void {
    unbuilt();
  }
}

export const dialogs = new Dialogs();
