import { Node } from '../../../../engine/nodes/node';
import { ListItemLayerSplitCtrl } from './ListItemLayerSplitCtrl';

/** Holds the cells of a list with all parts of one name in one layer, so that what looks alike is drawn in one go. */
export class ListContent extends Node {
  private readonly layers = new Map<string, { node: Node }>();
  private readonly base = this.getLayerByName('base', -1);
  private hasComplained = false;

  override addChild<T extends Node>(cell: T): T {
    this.base.addChild(cell);
    const splitter = cell.script(ListItemLayerSplitCtrl);
    if (!splitter && !this.hasComplained) {
      this.hasComplained = true;
      console.error('[list]', 'render 没挂载 ListItemLayerSplitCtrl 组件');
    }
    for (const { node, index } of splitter?.layers ?? []) this.getLayerByName(node.name, index).addChild(node);
    return cell;
  }

  /** The first cell that brings a name decides how high its layer lies. */
  getLayerByName(name: string, index: number): Node {
    const known = this.layers.get(name);
    if (known) return known.node;
    const node = Object.assign(new Node(), { name, zOrder: index + 1 });
    this.layers.set(name, { node });
    return super.addChild(node);
  }
}
