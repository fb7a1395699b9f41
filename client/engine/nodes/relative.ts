import type { Placed } from './placed';

/** A node's place within its parent, kept while either of them changes its size. */
export interface Relative {
  top: number | null;
  bottom: number | null;
  left: number | null;
  right: number | null;
  centerX: number | null;
  centerY: number | null;
}

export const noRelative = (): Relative => ({
  top: null,
  bottom: null,
  left: null,
  right: null,
  centerX: null,
  centerY: null,
});

/** The centre goes before the edges; two opposite edges give the size too. */
export function placeWithin(parent: Placed, node: Placed, relative: Relative): void {
  const { top, bottom, left, right, centerX, centerY } = relative;
  const { width, height } = parent;
  if (centerX === null && left !== null && right !== null)
    node.width = (width - left - right) / Math.abs(node.scaleX || 1);
  if (centerY === null && top !== null && bottom !== null)
    node.height = (height - top - bottom) / Math.abs(node.scaleY || 1);
  const x = start(width, node.width * Math.abs(node.scaleX), left, right, centerX);
  const y = start(height, node.height * Math.abs(node.scaleY), top, bottom, centerY);
  if (x !== null) node.x = x + lead(node.pivotX, node.width, node.scaleX);
  if (y !== null) node.y = y + lead(node.pivotY, node.height, node.scaleY);
}

function start(room: number, size: number, near: number | null, far: number | null, center: number | null) {
  if (center !== null) return (room - size) / 2 + center;
  if (near !== null) return near;
  return far === null ? null : room - far - size;
}

/** From the node's outer edge to its pivot; a mirrored node has it counted from the other side. */
function lead(pivot: number, size: number, scale: number): number {
  return scale < 0 ? (pivot - size) * scale : pivot * scale;
}
