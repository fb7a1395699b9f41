import { List } from '../../../engine/controls/list';
import { Panel } from '../../../engine/controls/panel';
import { ScrollBox } from '../../../engine/controls/scrollBox';
import { Node } from '../../../engine/nodes/node';
import type { Point } from '../../../engine/nodes/placed';
import { stage } from '../../../engine/nodes/stage';
import { View } from '../../../engine/nodes/view';

/** Where a finger tries to meet a node, in parts of its width and height. */
const SPOTS = [0.5, 0.15, 0.85];

/** The node and all that hold it. */
export const lineOf = (node: Node | null): Node[] => (node ? [node, ...lineOf(node.parent)] : []);
export const pathOf = (node: Node) =>
  lineOf(node)
    .map(({ name }) => name)
    .filter(Boolean)
    .reverse()
    .slice(1)
    .join(' ');
/** A bare page within a view is never opened or closed. */
export const isOpen = (node: Node) => lineOf(node).every((one) => !(one instanceof View) || one.isOpend !== false);
export const middleOf = (it: Node | Point): Point =>
  it instanceof Node ? it.toStage(it.width / 2, it.height / 2) : it;

export function hitAt(node: Node): Node {
  const { x, y } = middleOf(node);
  return stage.hit(x, y);
}

/** Its middle, or where else a finger meets it: a backdrop has its panel in the middle. */
export function freeSpot(node: Node): Point | undefined {
  if (!node.onStage || !isOpen(node)) return undefined;
  for (const holder of lineOf(node.parent)) if (holder instanceof ScrollBox) scrollTo(node, holder);
  const spots = SPOTS.flatMap((down) => SPOTS.map((across) => node.toStage(node.width * across, node.height * down)));
  return spots.find(({ x, y }) => {
    const hit = stage.hit(x, y);
    // The words on a button let the tap through to it.
    return lineOf(hit).includes(node) || (!node.mouseEnabled && hit !== stage && lineOf(node).includes(hit));
  });
}

/** Brings what lies outside the window into its middle. */
function scrollTo(node: Node, box: ScrollBox): void {
  const middle = middleOf(node);
  const { x, y } = box.fromStage(middle.x, middle.y);
  const across = x < 0 || x > box.width ? x - box.width / 2 : 0;
  const down = y < 0 || y > box.height ? y - box.height / 2 : 0;
  if (!across && !down) return;
  if (box instanceof List) box.scrollBar.value += box.direction === 'vertical' ? down : across;
  else if (box instanceof Panel) {
    box.hScrollBar.value += across;
    box.vScrollBar.value += down;
  }
}
