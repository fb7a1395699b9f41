import type { ItemRecord } from '../../../biz/common/component/itemRenders';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { showRewards } from '../goods/showRewards';
import type { taskRow } from '../layout/rows';

type Filled<T> = T extends { cell?(cell: infer C): void } ? C : never;
type TaskRow = Filled<ReturnType<typeof taskRow<[]>>>;

interface Task {
  title: string;
  /** Such as "3/10". */
  progress?: string;
  rewards: readonly ItemRecord[];
  /** 1: to be taken, 2: taken, 3: not reached, 0: nothing to do. */
  canget: number;
}

interface TaskButtons {
  get(): unknown;
  /** Without a place to go there is no button. */
  go?: (() => unknown) | undefined;
}

/** Fills the part `taskRow`. */
export function showTask(
  row: TaskRow,
  { title, progress = '', rewards, canget }: Task,
  { get, go }: TaskButtons,
): void {
  row.lab_title.text = title;
  row.lab_progress.text = progress;
  showRewards(row.list_reward, rewards);
  row.btn_get.visible = canget === 1;
  row.btn_go.visible = canget === 3 && go !== undefined;
  row.img_got.visible = canget === 2;
  btnAddClick(row.btn_get, row, get);
  if (go) btnAddClick(row.btn_go, row, go);
}
