import type { List } from '../../../engine/controls/list';
import type { Label } from '../../../engine/text/label';
import { GOOD } from '../Words';

export interface Change {
  name: string;
  before: string | number;
  after: string | number;
}

interface ChangeRow {
  lab_name: Label;
  lab_before: Label;
  lab_after: Label;
}

/** Shows what a level, a star or a new thing changed. What stayed as it was is not green. */
export function showChanges(list: List<ChangeRow>, changes: readonly Change[]): void {
  list.onRender(list, (row) => {
    const { name, before, after } = row.dataSource as Change;
    row.lab_name.text = name;
    row.lab_before.text = `${before}`;
    row.lab_after.text = `${after}`;
    row.lab_after.color = row.lab_after.text === row.lab_before.text ? row.lab_before.color : GOOD;
  }).array = changes;
}
