import { fault } from '../base/guard';
import { onReset } from '../base/reset';
import { type Backend, Changed } from './backend';
import type { Node } from './node';

/** Nodes on the stage that changed since the last drawing; each stands here once. */
const changed: Node[] = [];
/** Nodes that left the stage and may still have a peer. */
const gone: Node[] = [];

export function noteChange(node: Node): void {
  changed.push(node);
}
export function noteLeaving(node: Node): void {
  gone.push(node);
}

/** Brings the back end up to date with the tree and costs nothing for a node that did not change. */
export function passOn(backend: Backend): void {
  // A node that only moved to another parent is on the stage again and keeps its peer, if that parent has one.
  for (const node of gone) {
    if (!node.onStage) release(node);
    else if (node.holder && !node.holder.peer) forget(node);
  }
  gone.length = 0;
  // The list grows while new children get their peers.
  for (let i = 0; i < changed.length; i++) {
    const node = changed[i]!;
    const bits = node.changes;
    node.changes = 0;
    if (!node.onStage || bits === 0) continue;
    if (!node.peer) {
      // It came onto the stage just now, or was hidden so far; either way its holder brings it in.
      if (node.visible && node.holder?.peer) askAgain(node.holder);
      continue;
    }
    // Most parts of most cells are never shown, so a node gets its peer when it first is.
    if (bits & Changed.children)
      for (const child of node.children) if (!child.peer && child.visible) appear(child, backend);
    try {
      backend.update(node, bits);
    } catch (error) {
      // One node that cannot say what it shows leaves the others drawn.
      fault('drawing', node, error);
    }
  }
  changed.length = 0;
}

/** Begins with the root of a tree, also with another back end than before. */
export function showTree(root: Node, backend: Backend): void {
  forget(root);
  appear(root, backend);
}
function forget(node: Node): void {
  release(node);
  for (const child of node.children) forget(child);
}

/** Gives a node its peer; everything about it is new to the back end. */
function appear(node: Node, backend: Backend): void {
  node.peer = backend.create(node);
  node.changes = Changed.place | Changed.children | Changed.drawing;
  changed.push(node);
}

function askAgain(holder: Node): void {
  if (holder.changes === 0) changed.push(holder);
  holder.changes |= Changed.children;
}

function release(node: Node): void {
  node.peer?.destroy();
  node.peer = null;
}

onReset(() => {
  for (const node of [...gone, ...changed]) node.changes = 0;
  gone.length = 0;
  changed.length = 0;
});
