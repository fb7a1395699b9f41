/*
 * Shows one hero's skeleton as a node that can be dragged. A clip that stops leads back to the
 * standing one, which is played with `true` as its second argument.
 */
import { HyperSkeleton } from '../../core/ani/HyperSkeleton';
import { pools } from '../../engine/base/pools';
import { drag } from '../../engine/input/drag';
import { Node, type Point } from '../../engine/nodes/node';

const STAND = 'ani_stand';

/** A hero that stands where the finger drags it, and goes back to standing after any other clip. */
export class RolePreviewNode extends Node {
  private readonly ani = this.addChild(pools.take(HyperSkeleton));

  constructor(animation: string, scale: number, { x, y }: Point) {
    super();
    this.x = x;
    this.y = y;
    this.scaleX = this.scaleY = Math.max(0, scale);
    // In the node's own coordinates: 80 to either side of its origin, 220 above it and 20 below.
    this.hitArea = { x: -80, y: -220, width: 160, height: 240 };
    this.ani.initObj(animation, { toPLay: { nameOrIndex: STAND } });
    this.ani.on('stopped', this, this.stand);
    this.on('down', this, drag, [this]);
  }
  private stand(): void {
    if (this.ani.animationName !== STAND) this.ani.play(STAND, true);
  }
  override destroy(): void {
    // The skeleton was taken from a pool, so it is recovered before the node itself goes.
    this.ani.recover();
    super.destroy();
  }
}
