import { onReset } from '../base/reset';
import type { TextDrawing, TextStyle } from '../nodes/drawing';
import type { Node } from '../nodes/node';
import { Label } from './label';

interface Order {
  owner: Node;
  style: Partial<TextStyle>;
  texts: string[];
}

let orders: Order[] = [];
onReset(() => {
  orders = [];
});

const isOpen = ({ owner, texts }: Order) => !owner.destroyed && texts.length > 0;

/**
 * For a long list with a new text in each cell: frames that have time to spare draw the texts, in this order and while
 * the owner lives, so that scrolling finds them done. They serve labels of this style that have no size of their own.
 */
export function writeAhead(owner: Node, style: Partial<TextStyle>, texts: readonly string[]): void {
  orders = [...orders.filter(isOpen), { owner, style, texts: [...texts] }];
}

/** For the renderer: the next of them, laid out. */
export function nextAhead(): TextDrawing | null {
  while (orders[0] && !isOpen(orders[0])) orders.shift();
  if (!orders[0]) return null;
  const { style, texts } = orders[0];
  const label = Object.assign(new Label(), style, { text: texts.shift() });
  const drawing = label.drawing();
  label.destroy();
  return drawing;
}
