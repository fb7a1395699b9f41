import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import { UISkin } from '../../../ui/tables/UISkin';
import { onTap } from './taps';

interface BoxRow {
  id: number;
}
/** The glow of a box that can be opened. */
type BoxEffect = Node & { ani1?: { play(from: number, loop: boolean): void; stop(): void } };

/** Shows one box of a progress bar: opened, ready to be opened, or closed. A tap on a ready one claims it. */
export function flushGameBox<Row extends BoxRow, T>(
  boxes: readonly Picture[],
  effects: readonly BoxEffect[],
  claimed: readonly number[],
  rows: readonly Row[],
  index: number,
  progress: number,
  needed: number,
  owner: T,
  [look, claim]: readonly [(this: T, row: Row) => unknown, (this: T, row: Row, index: number) => unknown],
): void {
  const box = boxes[index];
  const effect = effects[index];
  const row = rows[index];
  if (!box || !effect || !row) return;
  const opened = claimed.includes(row.id);
  const ready = !opened && progress >= needed;
  box.skin = UISkin.BOX_SKIN[opened ? 2 : ready ? 1 : 0];
  // The glow has a box of its own; the picture below it still takes the tap.
  box.alpha = ready ? 0 : 1;
  effect.visible = ready;
  if (ready) {
    effect.ani1?.stop();
    effect.ani1?.play(0, true);
    onTap(box, owner, claim, [row, index]);
  } else {
    onTap(box, owner, look, [row]);
  }
}
