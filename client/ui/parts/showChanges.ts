import type { List } from '../../engine/controls/list';
import type { Node } from '../../engine/nodes/node';
import type { Label } from '../../engine/text/label';

export interface Change {
  name: string;
  before: string | number;
  after: string | number;
}

interface ChangeRow {
  lab_name: Label;
  lab_before: Label;
  lab_after: Label;
  img_arrow: Node;
}

/** Shows what a level, a star or a new thing changed. What stayed as it was has no arrow. */
export function showChanges(list: List<ChangeRow>, changes: readonly Change[]): void {
  list.onRender(list, (row) => {
    const { name, before, after } = row.dataSource as Change;
    const changed = `${before}` !== `${after}`;
    row.lab_name.text = name;
    row.lab_before.text = `${before}`;
    row.lab_after.text = `${after}`;
    row.img_arrow.visible = row.lab_after.visible = changed;
  }).array = changes;
}
