import type { ScrollBar } from './scrollBar';

/** What is left of the speed after a millisecond. */
const FRICTION = 0.998;
/** How hard an edge pulls back, per millisecond. */
const SPRING = 0.012;
/** Points per millisecond below which it rests. */
const REST = 0.02;
/** No flick throws it faster, however short it was. */
const FASTEST = 8;

/** Beyond an edge the content follows the finger less and less, and never by more than the window's length. */
const stretch = (way: number, length: number) =>
  Math.sign(way) * length * (1 - 1 / ((Math.abs(way) * 0.55) / length + 1));
const unstretch = (pull: number, length: number) =>
  Math.sign(pull) * (length / 0.55) * (1 / (1 - Math.abs(pull) / length) - 1);

/** One direction of scrolling: it follows the finger, glides on when let go, and springs back from beyond its edges. */
export class Glide {
  readonly axis: 'x' | 'y';
  readonly bar: ScrollBar;
  /** The window's length, which limits how far an edge gives way. */
  length = 1;
  /** How far it is beyond an edge: below 0 before the start. */
  pull = 0;
  /** Points per millisecond. */
  speed = 0;
  private _finger = 0;
  private _left = 0;

  constructor(axis: 'x' | 'y', bar: ScrollBar) {
    this.axis = axis;
    this.bar = bar;
  }

  /** How far the content is moved out of its place. */
  get offset(): number {
    return this.bar.value + this.pull;
  }
  get followsFinger(): boolean {
    return this.bar.touchScrollEnable && this.bar.max > 0;
  }

  grab(): void {
    this.speed = 0;
    this._finger = this.bar.value + unstretch(this.pull, this.length);
  }
  drag(by: number): void {
    this._finger += by;
    this.bar.value = this._finger;
    this.pull = stretch(this._finger - this.bar.value, this.length);
  }
  letGo(speed: number): void {
    this.speed = Math.min(Math.max(speed, -FASTEST), FASTEST);
    this._left = this.bar.value;
  }
  halt(): void {
    this.speed = 0;
    this.pull = 0;
  }

  /** Lets time pass; tells whether it still moves. */
  glide(ms: number): boolean {
    // Somebody else moved it meanwhile.
    if (this.bar.value !== this._left) this.halt();
    if (this.pull !== 0) this._spring(ms);
    else if (this.speed !== 0) this._roll(ms);
    this._left = this.bar.value;
    return this.pull !== 0 || this.speed !== 0;
  }

  private _roll(ms: number): void {
    const speed = this.speed * FRICTION ** ms;
    const place = this.bar.value + (speed - this.speed) / Math.log(FRICTION);
    this.bar.value = place;
    this.pull = place - this.bar.value;
    this.speed = Math.abs(speed) < REST ? 0 : speed;
  }
  private _spring(ms: number): void {
    const push = this.speed + SPRING * this.pull;
    const fade = Math.exp(-SPRING * ms);
    const pull = (this.pull + push * ms) * fade;
    this.speed = (push - SPRING * (this.pull + push * ms)) * fade;
    if (pull * this.pull > 0) {
      this.pull = pull;
      if (Math.abs(pull) < 0.5 && Math.abs(this.speed) < REST) this.halt();
    } else {
      // Back inside, it rolls on with the speed it has.
      this.pull = 0;
      this.bar.value += pull;
    }
  }
}
