import type { Dialog } from './dialog';
import type { Cell, List } from './list';
import type { Node } from './node';
import type { TimeLine } from './timeLine';
import { unbuilt } from './unbuilt';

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

export type Own<N extends string, T> = N extends '' ? object : { [K in N]: T };

/** A script on a node, by the path under which its class is registered, with the properties that the page gives it. */
export type ScriptEl = readonly [path: string, properties?: Readonly<Record<string, unknown>>];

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
  ({ kind: 'Cell', name: '', props, kids }) as unknown as El<object, All<K>>;

export const list = <const N extends string, C>(name: N, props: Props<List>, template: El<object, C>) =>
  ({ kind: 'List', name, props, kids: [template] }) as unknown as El<Own<N, List<C>>>;

/** One step of a time line: the node's values at a time, reached with an ease. */
export interface Key {
  node: string;
  at: number;
  values: Readonly<Record<string, number | string | boolean>>;
  ease?: string;
}

/** A named time line; it becomes a field beside the nodes. */
export const timeLine = <const N extends string>(name: N, keys: readonly Key[], labels: Record<string, number> = {}) =>
  ({ kind: 'TimeLine', name, props: { keys, labels }, kids: [] }) as unknown as El<Own<N, TimeLine>>;

/** Another page inside this one. */
export const nested = <const N extends string, T extends Node>(name: N, page: new () => T, props: Props<Node> = {}) =>
  ({ kind: 'Page', name, props: { ...props, page }, kids: [] }) as unknown as El<Own<N, T>>;

interface Size {
  width?: number;
  height?: number;
}

/** A class whose instances are built from the description: a plain page. */
export function Page<const K extends readonly AnyEl[]>(
  _path: string,
  _size: Size,
  ..._kids: K
): new () => Node & All<K> {
  return unbuilt();
}

/** The same for a view that the dialog layer shows. */
export function DialogPage<const K extends readonly AnyEl[]>(
  _path: string,
  _size: Size,
  ..._kids: K
): new () => Dialog & All<K> {
  return unbuilt();
}

/** Builds the nodes of a template, with its named ones as fields: for parts that code adds by itself. */
export function build<C>(_template: El<object, C>): Cell<C> {
  return unbuilt();
}
