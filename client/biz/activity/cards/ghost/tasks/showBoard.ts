/** Fills the part `boardPane`. */

import { CanGet } from '../../../../../../protocol/enums/activity';
import type { ActGhostActiveTaskInfoResponse, ActTask, GhostLineBox } from '../../../../../../protocol/messages';
import { PublicReceiveType } from '../../../../../core/enums/popups';
import { taskById } from '../../../../../core/general/lookUps';
import { getTaskInfo, getTaskProgress } from '../../../../../core/general/tasks';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import type { ProgressBar } from '../../../../../engine/controls/progressBar';
import type { Node } from '../../../../../engine/nodes/node';
import type { Picture } from '../../../../../engine/nodes/picture';
import type { Label } from '../../../../../engine/text/label';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import type { NodesOf } from '../../../../../ui/parts/NodesOf';
import { evenPlaces } from '../../../../../ui/parts/progress/barPlaces';
import { showBoxBar } from '../../../../../ui/parts/progress/showBoxBar';
import { showPublicReceiveLayer } from '../../../../../ui/reward/PublicReceiveLayer';
import { UISkin } from '../../../../../ui/tables/UISkin';
import { type boardPane, COUNT_BOXES, PLAIN_CELL } from './boardPane';

/**
 * The node names come from the layout in `boardPane`, so renaming a node there shows up as a type
 * error in the functions below.
 */
type Pane = NodesOf<typeof boardPane>;
type Board = ActGhostActiveTaskInfoResponse;

/** A label of a cell holds so many signs. */
const LINE = 7;

/**
 * Fills the cell whose number is the task's own `position`, and changes nothing when the pane has
 * no such cell. A task that is absent from the table still gets its state marks and its tap, but
 * with empty texts.
 */
export function showCell(pane: Pane, task: ActTask, tap: () => void): void {
  const cell = pane.img_qmdj.find<Picture>(`img_task${task.position}`);
  if (!cell) return;
  const isTaken = task.canget === CanGet.TAKEN;
  const isOpen = task.canget === CanGet.OPEN;
  const row = taskById(task.taskid);
  const words = cell.find<Label>('lab_task')!;
  const progress = cell.find<Label>('lab_progress')!;
  // A taken task drops to the shared plain picture. Any other state uses the picture of its place,
  // so position 3 loads `res/ui/qmdj_renwu_3.png`.
  cell.skin = isTaken ? PLAIN_CELL : `res/ui/qmdj_renwu_${task.position}.png`;
  cell.find('img_red')!.visible = isOpen;
  cell.find('img_got')!.visible = isTaken;
  words.text = row ? getTaskInfo(row) : '';
  // The length is read back from the label, so the text must be set first. Seven signs stay at
  // size 17, eight go down to 14.
  words.fontSize = words.text.length > LINE ? 14 : 17;
  progress.text = row ? getTaskProgress(row, task.progress) : '';
  progress.color = isOpen || isTaken ? '#b6ff8a' : '#ffe9a0';
  btnAddClick(cell, cell, tap);
}

/**
 * Relies on the first three entries of `BOX_SKIN` being closed, ready and opened, in that order. A
 * state that is neither open nor taken counts as closed.
 */
function chestOf(canget: number): string {
  const [closed, ready, opened] = UISkin.BOX_SKIN;
  if (canget === CanGet.OPEN) return ready;
  return canget === CanGet.TAKEN ? opened : closed;
}

/** A line that has no box on the board is left out. */
export function showLineBox(pane: Pane, { positions, canget }: GhostLineBox, tap: () => void): void {
  // The positions are joined without a separator and in the given order: 1, 2, 3 looks for
  // `img_box123`, while 3, 2, 1 would look for `img_box321`.
  const box = pane.img_qmdj.find(`img_box${positions.join('')}`);
  if (!box) return;
  box.find('img_red')!.visible = canget === CanGet.OPEN;
  box.find<Picture>('img_icon')!.skin = chestOf(canget);
  btnAddClick(box, box, tap);
}

/** The activation count, its boxes, and the last of them as the grand prize. */
export function showCount(
  pane: Pane & Node,
  { tnbs, finishactivetasknum: count }: Pick<Board, 'tnbs' | 'finishactivetasknum'>,
  claim: (id: number) => void,
): void {
  // The grand prize is the last entry, so the order of `tnbs` matters. With an empty list the
  // condition reads 0 and the reward list is emptied.
  const grand = tnbs.at(-1);
  pane.lab_qmdj_tasknum.text = String(count);
  pane.lab_qmdj_info3.text = format(UIText.TEXT_ACT_SMKC_TASK_INFO4, grand?.condition ?? 0);
  showRewards(pane.list_qmdj_reward, grand?.curs ?? []);
  // The boxes are fixed nodes numbered from 1. Setting both true and false lets a later call with
  // more rows bring hidden boxes back.
  for (let index = 0; index < COUNT_BOXES; index++)
    pane.box_counts.find(`box_${index + 1}`)!.visible = index < tnbs.length;
  // Rows beyond the number of boxes are cut off, as they have no node to fill. One callback shows
  // what a box holds, the other passes its id to `claim`.
  showBoxBar(
    pane.box_counts,
    {
      rows: tnbs.slice(0, COUNT_BOXES),
      needed: ({ condition }) => condition,
      progress: count,
      claimed: tnbs.filter(({ canget }) => canget === CanGet.TAKEN).map(({ id }) => id),
      places: evenPlaces(COUNT_BOXES),
    },
    pane,
    ({ curs }) => showPublicReceiveLayer([PublicReceiveType.BOX, curs, 1]),
    ({ id }) => claim(id),
  );
  // With no rows there is no condition to measure the count against, so the bar is emptied here.
  if (!grand) pane.box_counts.find<ProgressBar>('prg_boxes')!.value = 0;
}
