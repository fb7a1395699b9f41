/*
 * Checks how ListContent and ListItemLayerSplitCtrl together spread the parts of list cells over
 * shared layers. A helper builds a cell with a scaled root and three parts, and adding that cell
 * to a content is what splits it.
 */
import { expect, test, vi } from 'vitest';
import { Node } from '../../../../engine/nodes/node';
import { ListContent } from './ListContent';
import { ListItemLayerSplitCtrl } from './ListItemLayerSplitCtrl';

const node = (props: Partial<Node> = {}) => Object.assign(new Node(), props);

function splitCell(content: ListContent) {
  const cell = node({ y: 40 });
  const root = cell.addChild(node({ name: 'root', x: 10, width: 200, height: 100, scaleX: 0.5, scaleY: 0.5 }));
  const parts = [
    node({ name: 'img_bg', scaleX: 2 }),
    node({ name: 'img_red', width: 20, right: 0, visible: false }),
    node({ y: 60 }),
  ].map((part) => root.addChild(part));
  // Must be on the cell before the content gets it: addChild looks for the script at once and does
  // not come back to the cell later.
  cell.addScript(ListItemLayerSplitCtrl, { root: 'root' });
  return { cell: content.addChild(cell), root, parts };
}

test('the parts of all cells share a layer for each name, stacked as within a cell', () => {
  const content = new ListContent();
  for (let made = 0; made < 10; made++) splitCell(content);
  // Thirty parts end in three layers beside the base. The base lies at -1 + 1 = 0, each other
  // layer at the part's index + 1, and the nameless third part is called child_2 after its index
  // 2.
  expect(content.children.map(({ name, zOrder, children }) => [name, zOrder, children.length])).toEqual([
    ['base', 0, 10],
    ['img_bg', 1, 10],
    ['img_red', 2, 10],
    ['child_2', 3, 10],
  ]);
});

test('a split part keeps its place, size and root, and follows its cell', () => {
  const { cell, root, parts } = splitCell(new ListContent());
  const [back, red] = parts;
  const seen = () => parts.map(({ x, y, visible }) => `${x},${y} ${visible}`);
  // The root stands at x 10 with scale 0.5. The red part's `right: 0` puts it at 200 - 20 = 180
  // within the root, so at 10 + 180 * 0.5 = 100; the third part's y is 40 + 60 * 0.5 = 70.
  expect(seen()).toEqual(['10,40 true', '100,40 false', '10,70 true']);
  expect([back!.scaleX, root.find('img_red') === red, red!.parent === root]).toEqual([1, true, true]);
  Object.assign(cell, { x: 100, y: 140, visible: false });
  expect(seen()).toEqual(['110,140 false', '200,140 false', '110,170 false']);
});

test('cells without the script stay whole, and are reported once', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const content = new ListContent();
  for (const cell of [node(), node()]) content.addChild(cell);
  expect([content.find('base')!.children.length, error.mock.calls.length]).toEqual([2, 1]);
  error.mockRestore();
});
