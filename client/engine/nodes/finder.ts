import { List } from '../controls/list';
import type { Node } from './node';
import { stage } from './stage';

/** A visible node as a player meets it; the rectangle is in points of the screen. */
export interface Found {
  name: string;
  role: 'button' | 'input' | 'text' | 'box';
  label: string;
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * Finds what can be seen by names that stay the same, so that tests need no coordinates: "MailLayer btn_close" is every
 * node of the second name somewhere within one of the first. "list_mail[3]" is that row of a list, which scrolls to it
 * if it must; of anything else it is that child.
 */
export function findNodes(path: string, root: Node = stage): Node[] {
  const found = path
    .split(' ')
    .reduce((holders, step) => holders.flatMap((holder) => within(holder, step)), [root] as Node[]);
  return [...new Set(found)];
}

/** The same for whoever stands outside the page. */
export const findShown = (path: string, root?: Node): Found[] => findNodes(path, root).map(describe);

function within(holder: Node, step: string): Node[] {
  const [, name = step, index] = /^(.+)\[(\d+)\]$/.exec(step) ?? [];
  const found = named(holder, name);
  // A cell whose parts lie in the layers of its list still knows them.
  const part = holder.find(name);
  if (part?.visible && !found.includes(part)) found.push(part);
  return index ? found.flatMap((node) => partOf(node, Number(index)) ?? []).filter(({ visible }) => visible) : found;
}

function named(holder: Node, name: string, found: Node[] = []): Node[] {
  for (const child of holder.children) {
    if (!child.visible) continue;
    if (child.name === name) found.push(child);
    named(child, name, found);
  }
  return found;
}

function partOf(node: Node, index: number): Node | null | undefined {
  if (!(node instanceof List)) return node.children[index];
  if (!node.cell(index) && index < (node.array?.length ?? 0)) node.scrollTo(index);
  return node.cell(index);
}

function describe(node: Node): Found {
  const from = stage.toScreen(node.toStage(0, 0));
  const to = stage.toScreen(node.toStage(node.width, node.height));
  return {
    name: node.name,
    role: roleOf(node),
    label: labelOf(node),
    x: Math.min(from.x, to.x),
    y: Math.min(from.y, to.y),
    width: Math.abs(to.x - from.x),
    height: Math.abs(to.y - from.y),
  };
}

function roleOf(node: Node): Found['role'] {
  if ('editable' in node) return 'input';
  if (node.hearsClicks) return 'button';
  return 'text' in node ? 'text' : 'box';
}

/** Its own words, or those on it. */
export function labelOf(node: Node): string {
  const { label } = node as { label?: unknown };
  if (typeof label === 'string' && label !== '') return label;
  const text = label === undefined && (node as { text?: unknown }).text;
  if (typeof text === 'string') return text;
  return node.children
    .filter((child) => child.visible)
    .map(labelOf)
    .filter((words) => words !== '')
    .join(' ');
}
