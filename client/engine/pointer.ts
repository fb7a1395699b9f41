import type { Node } from './node';

/** The payload of down, move, up, out and click. */
export interface PointerEvent {
  readonly type: 'down' | 'move' | 'up' | 'out' | 'click';
  /** The node that was hit, and the one whose listener runs. */
  readonly target: Node;
  readonly currentTarget: Node;
  /** In stage units. */
  readonly stageX: number;
  readonly stageY: number;
  /** Keeps it from the parents. */
  stopPropagation(): void;
}
