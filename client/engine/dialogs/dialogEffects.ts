import { backOut, cubicIn } from '../time/ease';
import { tweens } from '../time/tweens';
import type { Dialog } from './dialog';

/** Moves a dialog in or out and tells when it is done. */
export type DialogEffect = (dialog: Dialog, done: () => void) => void;

const OPEN_MS = 220;
const CLOSE_MS = 120;
const SMALL = 0.8;

/** Where a scaled dialog has to stand to keep its middle. */
function scaled(dialog: Dialog, scale: number) {
  const away = (1 - scale) / 2;
  return {
    x: dialog.x + (dialog.width - 2 * dialog.pivotX) * away,
    y: dialog.y + (dialog.height - 2 * dialog.pivotY) * away,
    scaleX: scale,
    scaleY: scale,
  };
}

export const grow: DialogEffect = (dialog, done) => {
  tweens.from<Dialog>(dialog, scaled(dialog, SMALL), OPEN_MS, { ease: backOut, done });
};
export const shrink: DialogEffect = (dialog, done) => {
  tweens.to<Dialog>(dialog, { ...scaled(dialog, SMALL), alpha: 0 }, CLOSE_MS, { ease: cubicIn, done });
};
