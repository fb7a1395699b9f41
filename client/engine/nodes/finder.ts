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
 * node of the second name somewhere within one of the first.
 */
export function findShown(path: string, root: Node = stage): Found[] {
  const found: Found[] = [];
  search(root, path.split(' '), found);
  return found;
}

function search(node: Node, names: readonly string[], found: Found[]): void {
  for (const child of node.children) {
    if (!child.visible) continue;
    const matches = child.name === names[0];
    if (matches && names.length === 1) found.push(describe(child));
    search(child, matches && names.length > 1 ? names.slice(1) : names, found);
  }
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
function labelOf(node: Node): string {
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
