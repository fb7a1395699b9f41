import { Panel } from '../controls/panel';
import type { Node } from '../nodes/node';

export type Area = readonly [left: number, top: number, right: number, bottom: number];

/** False if an area of a node lies wholly beyond the edge of a list or panel that holds it, unless that paints ahead. */
export function isInSight(node: Node, [left, top, right, bottom]: Area): boolean {
  const corners = [
    { x: left, y: top },
    { x: right, y: top },
    { x: left, y: bottom },
    { x: right, y: bottom },
  ];
  for (let at = node; at.holder; at = at.holder) {
    for (const corner of corners) at.toParent(corner.x, corner.y, corner);
    if (!at.holder.clipped || (at.holder instanceof Panel && at.holder.paintsAhead)) continue;
    const { width, height } = at.holder;
    if (corners.every(({ x }) => x < 0) || corners.every(({ x }) => x > width)) return false;
    if (corners.every(({ y }) => y < 0) || corners.every(({ y }) => y > height)) return false;
  }
  return true;
}
