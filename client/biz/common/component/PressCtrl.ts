import type { PointerEvent } from '../../../engine/input/pointer';
import { Script } from '../../../engine/nodes/script';
import { stage } from '../../../engine/nodes/stage';
import { timers } from '../../../engine/time/timers';

const HOLD_MS = 500;
/** A finger that trembles this much still stands still. */
const STILL = 10;

/** What a finger can do on a node beside a tap. */
export interface Gestures {
  /** It rests on the node; with `every`, again after each so many ms. */
  hold?(): void;
  every?: number;
  /** How long it must rest, where half a second is too short. */
  holdMs?: number;
  /** It moves, after a hold where `dragAfterHold` is set: so it is in lists, which scroll else. */
  drag?(event: PointerEvent): void;
  dragAfterHold?: boolean;
  /** It leaves, after a hold or a drag. */
  drop?(event: PointerEvent): void;
}

/** Long press and drag. A touch that became one of them is no tap any more, and no list scrolls by it. */
export class PressCtrl extends Script {
  gestures: Gestures = {};
  private x = 0;
  private y = 0;
  private state: 'none' | 'pressed' | 'taken' = 'none';

  override onEnable(): void {
    this.owner.on('down', this, this.press).on('move', this, this.move);
    this.owner.on('up', this, this.leave).on('out', this, this.leave);
  }
  override onDisable(): void {
    timers.clearAll(this);
    this.state = 'none';
    this.owner.offAllCaller(this);
  }

  private press({ stageX, stageY }: PointerEvent): void {
    this.x = stageX;
    this.y = stageY;
    this.state = 'pressed';
    const { hold, dragAfterHold, holdMs = HOLD_MS } = this.gestures;
    if (hold || dragAfterHold) timers.once(holdMs, this, this.hold);
  }
  private hold(): void {
    const { hold, every } = this.gestures;
    if (this.state === 'pressed') {
      this.state = 'taken';
      // The finger stands still, but only a movement can take the rest of the touch.
      stage.pointer('move', this.x, this.y);
    }
    if (every) timers.once(every, this, this.hold);
    hold?.();
  }
  private move(event: PointerEvent): void {
    const { drag, dragAfterHold } = this.gestures;
    const moved = Math.hypot(event.stageX - this.x, event.stageY - this.y) >= STILL;
    if (this.state === 'pressed' && moved) {
      timers.clear(this, this.hold);
      this.state = drag && !dragAfterHold ? 'taken' : 'none';
    }
    if (this.state !== 'taken') return;
    event.capture();
    if (moved) drag?.(event);
  }
  private leave(event: PointerEvent): void {
    timers.clear(this, this.hold);
    const { state } = this;
    this.state = 'none';
    if (state === 'taken') this.gestures.drop?.(event);
  }
}
