import type { Hand } from '../../client/app/dev/play/Hand';
import { Button } from '../../client/engine/controls/button';
import { ProgressBar } from '../../client/engine/controls/progressBar';
import type { Node } from '../../client/engine/nodes/node';
import { DigitClip } from '../../client/engine/text/digitClip';

/** Looks at a view that has come to rest: animations come and go. */
const MOMENTS = [0, 200, 300, 700, 900];

/** What stood there in each of several moments, and what did in any of them. */
export interface Sight {
  steady: readonly string[];
  ever: readonly string[];
}

/** Seconds run on while one looks. */
const withoutSeconds = (text: string) => text.replace(/\d+(:\d\d){1,2}|\d+秒/g, '…');

function drawn(node: Node): string {
  if (node instanceof DigitClip) return `"${node.value}"`;
  const drawing = node.drawing();
  if (drawing?.kind === 'picture') return drawing.skin;
  if (drawing?.kind === 'text') return `"${drawing.lines.map(({ text }) => text).join('')}" ${drawing.style.color}`;
  if (drawing?.kind === 'rich') return `"${drawing.runs.map(({ text, image }) => text || image).join('')}"`;
  return '';
}

/** The words, pictures and states that a player sees, each with the way to it: 'list_mail btn_get: "领取" #fff gray'. */
export function look(node: Node, way = '', isGray = false): string[] {
  if (!node.visible || node.alpha === 0) return [];
  const looksGray = isGray || node.looksGray;
  const facts = [
    withoutSeconds(drawn(node)),
    node instanceof ProgressBar ? `${Math.round(node.value * 100)}%` : '',
    node instanceof Button && node.selected ? 'selected' : '',
  ].filter(Boolean);
  const own = facts.length > 0 ? [[`${way}:`, ...facts, ...(looksGray ? ['gray'] : [])].join(' ')] : [];
  const below = (child: Node) => look(child, child.name ? `${way} ${child.name}`.trim() : way, looksGray);
  return [...own, ...node.children.flatMap(below)];
}

/** Each of the others takes away one that is equal. */
function without(facts: readonly string[], others: readonly string[]): string[] {
  const left = [...others];
  return facts.filter((fact) => {
    const place = left.indexOf(fact);
    if (place >= 0) left.splice(place, 1);
    return place < 0;
  });
}

/** What is seen of the view of that name in the next two seconds. */
export async function watch(hand: Hand, name: string): Promise<Sight> {
  const looks: string[][] = [];
  for (const ms of MOMENTS) {
    await hand.pass(ms);
    const view = hand.find(name);
    looks.push(view ? look(view) : ['The view is gone']);
  }
  return {
    steady: looks.reduce((all, one) => without(all, without(all, one))),
    ever: looks.reduce((all, one) => all.concat(without(one, all))),
  };
}

/** A lottery's light is the same one at each of its places. */
const wayOf = (fact: string): string => fact.replace(/^\w+ |:.*/g, '').replace(/\d+/g, '');

/** What one of them shows for sure and the other never. */
const differences = (open: Sight, fresh: Sight): string[] => [
  ...without(open.steady, fresh.ever).map((fact) => `shows ${fact}`),
  ...without(fresh.steady, open.ever).map((fact) => `lacks ${fact}`),
];

/**
 * Tells what is no longer true of a view that lay open, by a fresh one. What differs between two fresh ones, as luck or
 * others make it, tells nothing.
 */
export function untruths(open: Sight, fresh: Sight, ...[one, other]: readonly [Sight, Sight]): string[] {
  const passing = differences(one, other).map(wayOf);
  return differences(open, fresh).filter((fact) => !passing.includes(wayOf(fact)));
}
