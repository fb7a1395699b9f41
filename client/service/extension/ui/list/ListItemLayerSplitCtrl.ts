import { Script } from '../../../../engine/nodes/script';
import { type CellPart, layerSpliter } from './layerSpliter';

/** On the template of a list whose `contentKind` is `ListContent`. */
export class ListItemLayerSplitCtrl extends Script {
  type: keyof typeof layerSpliter = 'default';
  /** The child of the cell whose children are split; without one, the cell itself. */
  root = '';
  private parts: readonly CellPart[] | null | undefined;

  get layers(): readonly CellPart[] | null {
    const { owner: cell } = this;
    if (this.parts === undefined) {
      const root = this.root ? cell.find(this.root) : undefined;
      this.parts = layerSpliter[this.type](root ?? cell, cell);
    }
    return this.parts;
  }
}
