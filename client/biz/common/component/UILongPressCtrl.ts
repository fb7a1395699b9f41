import { classes } from '../../../engine/base/classes';
import type { Handler } from '../../../engine/base/handler';
import type { PointerEvent } from '../../../engine/input/pointer';
import { Script } from '../../../engine/nodes/script';
import { stage } from '../../../engine/nodes/stage';

const HOLD_MS = 500;

/** A button with one action for a tap and another, which may repeat, for a finger that stays on it. */
export class UILongPressCtrl extends Script {
  /** So long the finger must stay before the time between two firings begins to count. */
  longpressTime = HOLD_MS;
  mLongPressIntervalTime = 500;
  /** How much of that time has passed; it goes on from press to press. */
  mLongPressTriggleTime = 100;
  /** The first firing ends the press. */
  isOnceFlag = true;
  PressScale = 1.2;
  clickHandler: Handler | null = null;
  longPressHandler: Handler | null = null;

  private rest = { x: 1, y: 1 };
  private finger = { x: 0, y: 0 };
  private isPressed = false;
  private isRepeating = false;
  private pressTime = 0;
  private frameTime = 0;

  override onEnable(): void {
    this.rest = { x: this.owner.scaleX, y: this.owner.scaleY };
    this.owner.on('down', this, this.press);
  }
  override onDisable(): void {
    this.cancelLongPress();
    this.owner.off('down', this, this.press);
    this.clickHandler = this.longPressHandler = null;
  }
  override onReset(): void {
    this.pressTime = 0;
    this.isPressed = false;
    this.longpressTime = HOLD_MS;
    this.clickHandler = this.longPressHandler = null;
  }

  override onUpdate(): void {
    if (!this.isPressed) return;
    const elapsed = stage.now - this.frameTime;
    this.frameTime = stage.now;
    if (stage.now - this.pressTime <= this.longpressTime) return;
    if (this.mLongPressTriggleTime >= this.mLongPressIntervalTime) this.fire();
    else this.mLongPressTriggleTime += elapsed;
  }

  /** Ends the press; no tap follows. */
  cancelLongPress(): void {
    this.isPressed = this.isRepeating = false;
    this.owner.off('up', this, this.release).off('out', this, this.cancelLongPress).off('move', this, this.move);
    this.scale(1);
  }

  private press({ stageX, stageY }: PointerEvent): void {
    this.isPressed = true;
    this.pressTime = this.frameTime = stage.now;
    this.finger = { x: stageX, y: stageY };
    this.owner.on('up', this, this.release).on('out', this, this.cancelLongPress).on('move', this, this.move);
    this.scale(this.PressScale);
  }
  private release(event: PointerEvent): void {
    this.cancelLongPress();
    this.clickHandler?.runWith([event]);
  }
  private move(event: PointerEvent): void {
    this.finger = { x: event.stageX, y: event.stageY };
    if (!this.isRepeating) return;
    event.capture();
    const { x, y } = this.owner.fromStage(event.stageX, event.stageY);
    if (x < 0 || y < 0 || x > this.owner.width || y > this.owner.height) this.cancelLongPress();
  }

  private fire(): void {
    if (this.isOnceFlag) this.cancelLongPress();
    else if (this.longPressHandler && !this.isRepeating) {
      // The touch is taken for good, or the waiting layer of a request would come between finger and button.
      this.isRepeating = true;
      stage.pointer('move', this.finger.x, this.finger.y);
    }
    this.longPressHandler?.run();
    this.scale(1);
    this.mLongPressTriggleTime = 0;
  }
  private scale(by: number): void {
    this.owner.scaleX = this.rest.x * by;
    this.owner.scaleY = this.rest.y * by;
  }
}

// Pages name it by its path.
classes.add('biz/common/component/UILongPressCtrl', UILongPressCtrl);
