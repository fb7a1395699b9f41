import type { Node } from '../../../engine/nodes/node';

/** A plain tap in place of all that was wired before: the method gets these arguments and nothing else. */
export function onTap(
  node: Node,
  owner: unknown,
  method: (...args: never[]) => unknown,
  args: readonly unknown[],
): void {
  node.offPointer().on('click', node, () => method.apply(owner, args as never[]));
}
