import { overrideProp } from '../../../../core/utils/object';
import type { Node, Point } from '../../../../engine/nodes/node';

/** A part of a cell that lies in a layer of the list. */
export interface CellPart {
  node: Node;
  /** Its place among the children of the root. */
  index: number;
  /** Where it stands within the cell. */
  cellX: number;
  cellY: number;
}

/** A layer has no size that a part could keep its distance from. */
const FREE = { top: null, bottom: null, left: null, right: null, centerX: null, centerY: null };

function splitChildren(root: Node, cell: Node): CellPart[] | null {
  if (root.children.length === 0) {
    console.warn('[list]', 'item 根节点没有子节点');
    return null;
  }
  const parts = root.children.map((node, index): CellPart => {
    const { x, y }: Point = root === cell ? node : root.toParent(node.x, node.y);
    node.name ||= `child_${index}`;
    Object.assign(node, FREE);
    node.scaleX *= root.scaleX;
    node.scaleY *= root.scaleY;
    // The list fills a new cell before it is split: what the renderer hid stays hidden.
    node.visible &&= root.visible;
    overrideProp(node, 'parent', { get: () => root });
    return { node, index, cellX: x, cellY: y };
  });

  const findChild = root.find.bind(root);
  root.find = <T extends Node>(name: string) =>
    (parts.find(({ node }) => node.name === name)?.node as T | undefined) ?? findChild<T>(name);

  const place = () => {
    for (const { node, cellX, cellY } of parts) {
      node.x = cell.x + cellX;
      node.y = cell.y + cellY;
    }
  };
  place();
  afterChange(cell, 'x', place);
  afterChange(cell, 'y', place);
  afterChange(cell, 'visible', () => {
    for (const { node } of parts) node.visible = cell.visible;
  });
  return parts;
}

function afterChange(cell: Node, property: 'x' | 'y' | 'visible', follow: () => void): void {
  overrideProp(cell, property, {
    set(value, write) {
      write(value);
      follow();
    },
  });
}

/** The ways to take a cell apart. Its parts go on following it, and its root goes on finding them. */
export const layerSpliter = { default: splitChildren };
