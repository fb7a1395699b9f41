import { flushGameBox } from '../../core/general/widgets/boxes';
import type { ProgressBar } from '../../engine/controls/progressBar';
import type { Node } from '../../engine/nodes/node';
import type { Picture } from '../../engine/nodes/picture';
import type { Label } from '../../engine/text/label';

interface BoxBarState<Row> {
  /** One for each chest, in rising order. */
  rows: readonly Row[];
  /** What a chest asks for. */
  needed: (row: Row) => number;
  progress: number;
  /** The ids of those that were opened. */
  claimed: readonly number[];
}

/** Fills the part `boxBar`. A tap on a chest that can be opened claims it; on any other one it shows what is in it. */
export function showBoxBar<Row extends { id: number }, T>(
  boxBar: Node,
  { rows, needed, progress, claimed }: BoxBarState<Row>,
  owner: T,
  look: (this: T, row: Row) => unknown,
  claim: (this: T, row: Row, index: number) => unknown,
): void {
  const chests = rows.flatMap((_, index) => boxBar.find(`box_${index + 1}`) ?? []);
  const boxes = chests.map((chest) => chest.find<Picture>('img_box')!);
  const effects = chests.map((chest) => chest.find('ui_effect')!);
  for (const [index, chest] of chests.entries()) {
    const need = needed(rows[index]!);
    chest.find<Label>('lab_need')!.text = `${need}`;
    flushGameBox(boxes, effects, claimed, rows, index, progress, need, owner, [look, claim]);
  }
  boxBar.find<ProgressBar>('prg_boxes')!.value = partOf(progress, rows.map(needed));
}

/** The chests stand in even steps, whatever they ask for. */
function partOf(progress: number, steps: readonly number[]): number {
  const next = steps.findIndex((step) => step > progress);
  if (next < 0) return 1;
  const from = steps[next - 1] ?? 0;
  return (next + (progress - from) / (steps[next]! - from)) / steps.length;
}
