import type { El } from '../../engine/pages/page';

/** The nodes that a part gives to its page, for the function that fills it. */
export type NodesOf<Part extends (...args: never) => unknown> =
  ReturnType<Part> extends El<infer Nodes> ? Nodes : never;
