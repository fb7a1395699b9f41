import type { List } from '../controls/list';
import { Dialog } from '../dialogs/dialog';
import type { Node } from '../nodes/node';
import { View } from '../nodes/view';
import type { Key, TimeLine } from '../time/timeLine';
import { type PageClass, pageClass } from './pageClass';

/**
 * Pages are written as calls. The type of such a call knows the nodes, so a view reaches them as its own fields and a
 * misspelt name is an error. V is what the element gives to its page, C what a template gives to its cells.
 */
export interface El<V = object, C = object> {
  readonly kind: string;
  readonly name: string;
  readonly props: Readonly<Record<string, unknown>>;
  readonly kids: readonly El[];
  vars?(v: V): void;
  cell?(c: C): void;
}

// biome-ignore lint/suspicious/noExplicitAny: any element may be a child
export type AnyEl = El<any, any>;

/** What the children give together. */
export type All<K extends readonly AnyEl[]> = (
  { [I in keyof K]: K[I] extends El<infer V, infer _> ? (v: V) => void : never }[number] extends (v: infer A) => void
    ? A
    : object
) extends infer R
  ? unknown extends R
    ? object
    : R
  : never;

type Own<N extends string, T> = N extends '' ? object : { [K in N]: T };

/** A script on a node, by the path under which its class is registered, with the properties that the page gives it. */
export type ScriptEl = readonly [path: string, properties?: Readonly<Record<string, unknown>>];

/** In a script's property: another node of the page, or a script on it. */
export const ref = (node: string, script?: string) => ({ node, script });

/** Properties that bear the names of their nodes. */
export const refs = (...nodes: readonly string[]) => Object.fromEntries(nodes.map((node) => [node, ref(node)]));

export type Props<T> = Partial<Omit<T, 'children' | 'parent' | 'scripts'>> & {
  scripts?: readonly ScriptEl[];
  /** The name for look-ups, where it differs from the field's. */
  name?: string;
};

/** An element of one node class; the kind is the name under which the class is registered. */
export const make =
  <T extends Node>(kind: string) =>
  <const N extends string, const K extends readonly AnyEl[] = []>(name: N, props: Props<T> = {}, ...kids: K) =>
    ({ kind, name, props, kids }) as unknown as El<Own<N, T> & All<K>>;

/** The template of a list's cells: its nodes become fields of each cell, not of the page. */
export const cell = <const K extends readonly AnyEl[]>(props: Props<Node>, ...kids: K) =>
  ({ kind: 'Box', name: '', props, kids }) as unknown as El<object, All<K>>;

export const list = <const N extends string, C>(name: N, props: Props<List>, template: El<object, C>) =>
  ({ kind: 'List', name, props, kids: [template] }) as unknown as El<Own<N, List<C>>>;

/** One step of a time line: the node's values at a time in ms, reached with an ease of ease.ts. */
export interface KeyEl extends Omit<Key, 'target'> {
  node: string;
}

/** A named time line; it becomes a field beside the nodes. Labels are times with a name. */
export const timeLine = <const N extends string>(
  name: N,
  keys: readonly KeyEl[],
  labels: Readonly<Record<string, number>> = {},
) => ({ kind: 'TimeLine', name, props: { keys, labels }, kids: [] }) as unknown as El<Own<N, TimeLine>>;

/** Another page inside this one. */
export const nested = <const N extends string, T extends Node>(name: N, page: PageClass<T>, props: Props<Node> = {}) =>
  ({ kind: 'Page', name, props: { ...props, page }, kids: [] }) as unknown as El<Own<N, T>>;

/** A class whose instances are built from the description: a plain page. */
export const Page = <const K extends readonly AnyEl[]>(path: string, props: Props<View>, ...kids: K) =>
  pageClass<View & All<K>>(path, View, { kind: 'View', name: '', props, kids });

/** The same for a view that the dialog layer shows. */
export const DialogPage = <const K extends readonly AnyEl[]>(path: string, props: Props<Dialog>, ...kids: K) =>
  pageClass<Dialog & All<K>>(path, Dialog, { kind: 'Dialog', name: '', props, kids });
