import type { Node } from './node';

/** By itself, or by anything that holds it. */
export const isHidden = (node: Node | null): boolean => node !== null && (!node.visible || isHidden(node.holder));
