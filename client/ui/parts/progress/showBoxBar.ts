import { flushGameBox } from '../../../core/general/widgets/boxes';
import type { ProgressBar } from '../../../engine/controls/progressBar';
import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { timers } from '../../../engine/time/timers';
import { partOf } from './barPlaces';
import type { UI_readyChest } from './readyChest.page';

interface BoxBarState<Row> {
  /** One for each chest, in rising order. */
  rows: readonly Row[];
  /** What a chest asks for. */
  needed: (row: Row) => number;
  /** The words below it, if the number is not enough. */
  caption?: (row: Row) => string;
  progress: number;
  /** The ids of those that were opened. */
  claimed: readonly number[];
  /** Those that the `boxBar` was given, if its chests don't stand in even steps. */
  places?: readonly number[];
  /** Asked at a tap on a ready chest; who says no tells the player why. */
  mayOpen?: () => boolean;
}

/** A chest that was opened and hears nothing of its claim for so long can be opened again. */
const PATIENCE = 1500;

/** Fills the part `boxBar`. A tap on a ready chest opens and then claims it; on any other one it shows what is in it. */
export function showBoxBar<Row extends { id: number }, T>(
  boxBar: Node,
  { rows, needed, caption, progress, claimed, places, mayOpen }: BoxBarState<Row>,
  owner: T,
  look: (this: T, row: Row) => unknown,
  claim: (this: T, row: Row, index: number) => unknown,
): void {
  const chests = rows.flatMap((_, index) => boxBar.find(`box_${index + 1}`) ?? []);
  const boxes = chests.map((chest) => chest.find<Picture>('img_box')!);
  const effects = chests.map((chest) => chest.find<InstanceType<typeof UI_readyChest>>('ui_effect')!);

  function show(index: number): void {
    timers.clearAll(effects[index]!);
    flushGameBox(boxes, effects, claimed, rows, index, progress, needed(rows[index]!), owner, [look, open]);
  }
  function open(row: Row, index: number): void {
    if (mayOpen?.() === false) return;
    const effect = effects[index]!;
    boxes[index]!.offPointer();
    effect.ani1.stop();
    effect.ani1_0.once('complete', effect, () => {
      timers.once(PATIENCE, effect, () => show(index));
      claim.call(owner, row, index);
    });
    effect.ani1_0.play();
  }

  for (const [index, chest] of chests.entries()) {
    chest.find<Label>('lab_need')!.text = caption?.(rows[index]!) ?? `${needed(rows[index]!)}`;
    if (!effects[index]!.ani1_0.isPlaying) show(index);
  }
  boxBar.find<ProgressBar>('prg_boxes')!.value = partOf(progress, rows.map(needed), places);
}
