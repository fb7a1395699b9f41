import type { PointerEvent } from '../input/pointer';
import { Node } from '../nodes/node';
import type { Point } from '../nodes/placed';
import { stage } from '../nodes/stage';
import { timers } from '../time/timers';
import { tweens } from '../time/tweens';
import { Glide } from './glide';
import { ScrollBar } from './scrollBar';
import { ScrollMark } from './scrollMark';

/** How far a finger moves before it is clear what it wants. */
const THRESHOLD = 10;
/** The last part of a movement, in ms, tells how fast the finger let go. */
const FLICK = 100;
/** Points per millisecond above which a touch only stops what moves. */
const FAST = 0.15;

interface Step extends Point {
  time: number;
}

/** A window over something larger: a finger moves it, it glides on, and it gives way at its edges. */
export abstract class ScrollBox extends Node {
  protected readonly across = new Glide('x', new ScrollBar());
  protected readonly down = new Glide('y', new ScrollBar());
  private readonly _glides = [this.across, this.down] as const;
  private readonly _marks = new Map<Glide, ScrollMark>();
  /** Where the finger was; empty without one. */
  private _steps: Step[] = [];
  private _scrolling = false;
  /** Whether something further out had the first choice to take this movement. */
  private _passed = false;

  constructor() {
    super();
    this.mouseEnabled = true;
    for (const { bar } of this._glides) bar.on('change', this, this.placeContent);
  }

  /** Moves the content to where the bars and the finger want it. */
  protected abstract placeContent(): void;

  /** To be called when the window or its content got another size. */
  protected fitBars(contentWidth: number, contentHeight: number): void {
    const { width, height } = this;
    this.across.length = width;
    this.down.length = height;
    this.across.bar.max = Math.round(contentWidth - width);
    this.down.bar.max = Math.round(contentHeight - height);
    // What fits may stand out, as a glow does; and clipping costs time.
    this.clipped = this._glides.some(({ bar }) => bar.max > 0);
  }
  /** Ends all movement where it is. */
  protected halt(): void {
    for (const glide of this._glides) {
      tweens.clearAll(glide.bar);
      glide.halt();
    }
  }

  override handlePointer(event: PointerEvent): void {
    const { x, y } = this.fromStage(event.stageX, event.stageY);
    const step = { x, y, time: event.time };
    if (event.type === 'down') this._press(event, step);
    else if (this._steps.length > 0 && event.type === 'move') this._move(event, step);
    else if (this._steps.length > 0) this._letGo(step);
  }

  private _press(event: PointerEvent, step: Step): void {
    const fast = this._glides.some(({ speed }) => Math.abs(speed) > FAST);
    timers.clear(this, this._glide);
    for (const glide of this._glides) {
      tweens.clearAll(glide.bar);
      glide.grab();
    }
    this._steps = [step];
    this._passed = false;
    this._scrolling = fast;
    if (fast) event.capture();
  }
  private _move(event: PointerEvent, step: Step): void {
    const last = this._steps.at(-1)!;
    // Also those before it scrolls: a quick flick has no others.
    this._steps.push(step);
    if (this._scrolling) {
      for (const glide of this._glides) if (glide.followsFinger) glide.drag(last[glide.axis] - step[glide.axis]);
      this.placeContent();
      this._showMarks();
    } else if (this._takes(step)) {
      // It starts from here, so that the content does not jump by the threshold.
      this._scrolling = true;
      event.capture();
    }
  }
  /** The first points of a movement choose between lists that lie within each other. */
  private _takes(step: Step): boolean {
    const from = this._steps[0]!;
    const ways = { x: Math.abs(step.x - from.x), y: Math.abs(step.y - from.y) };
    const wanted = this._glides.some(({ axis, bar, followsFinger }) => {
      if (ways[axis] < THRESHOLD) return false;
      // Everything is in sight already: pulling further tells that the player wants more.
      if (bar.max === 0 && step[axis] < from[axis] && !this._passed) bar.event('scrollEnd');
      return followsFinger && (this._passed || ways[axis] >= Math.max(ways.x, ways.y));
    });
    this._passed = Math.max(ways.x, ways.y) >= THRESHOLD;
    return wanted;
  }
  private _letGo(step: Step): void {
    const from = this._steps.findLast(({ time }) => step.time - time >= FLICK) ?? this._steps[0]!;
    // It stood there until the next step.
    const ms = Math.min(step.time - from.time, FLICK);
    for (const glide of this._glides) {
      const way = this._scrolling && glide.followsFinger ? from[glide.axis] - step[glide.axis] : 0;
      if (glide.pull > 0) glide.bar.event('scrollEnd');
      glide.letGo(ms > 0 ? way / ms : 0);
    }
    this._steps = [];
    timers.frameLoop(1, this, this._glide);
  }
  private _glide(): void {
    const moving = this._glides.filter((glide) => glide.glide(stage.delta));
    this.placeContent();
    if (moving.length > 0) {
      this._showMarks();
      return;
    }
    timers.clear(this, this._glide);
    for (const mark of this._marks.values()) mark.fade();
  }

  private _showMarks(): void {
    for (const glide of this._glides) {
      if (glide.bar.hide || !glide.followsFinger) continue;
      let mark = this._marks.get(glide);
      if (!mark) {
        mark = new ScrollMark(glide.axis);
        this._marks.set(glide, mark);
        super.addChildAt(mark, this.children.length);
      }
      mark.show(glide.bar.value, glide.bar.max, this.width, this.height);
    }
  }
}
