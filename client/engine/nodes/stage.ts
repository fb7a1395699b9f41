import { beforeReset, onReset } from '../base/reset';
import { Pointer } from '../input/pointer';
import { players } from '../time/players';
import { timers } from '../time/timers';
import { tweens } from '../time/tweens';
import { type Backend, Changed } from './backend';
import { passOn, showTree } from './changes';
import { Node } from './node';
import type { Point } from './placed';
import { updateScripts } from './script';

/** Milliseconds of one update: some motion counts updates, so there are never more of them. */
export const FRAME = 1000 / 60;

/** The device's time. It goes on when somebody sets the clock back, since buttons and moves reckon with what has passed. */
function deviceClock(): () => number {
  let last = 0;
  let taken = 0;
  return () => {
    const now = Date.now();
    taken += Math.max(0, last - now);
    last = now;
    return now + taken;
  };
}

/** The root of all nodes, with the frame loop and the fitting to the screen. Events: resize, key, hidden, shown. */
export class Stage extends Node {
  designWidth = 640;
  designHeight = 1136;
  /** Stage units to screen points. */
  clientScale = 1;
  /** The screen's size in points. */
  browserWidth = 0;
  browserHeight = 0;
  /** The whole design area with empty bands, or one side growing until the screen is full. */
  scaleMode: 'showall' | 'fixedauto' = 'fixedauto';
  /** Held upright: a screen that lies on its side shows the stage turned. */
  screenMode: 'none' | 'vertical' = 'none';
  turned = false;
  background = '#232628';
  /** 0 stops timers, tweens and animations. */
  timeScale = 1;
  /** False while the game is paused. */
  rendering = true;
  /** How many milliseconds the last update took. */
  delta = 0;
  /** The device's time, before the steps that tests take. */
  clock = deviceClock();
  readonly touches = new Pointer(this);
  private _backend: Backend | null = null;
  private _stepped = 0;

  /** Milliseconds of the device, from the injected clock. */
  get now(): number {
    return this.clock() + Math.round(this._stepped);
  }
  get backend(): Backend {
    if (!this._backend) throw new Error('The stage has not started');
    return this._backend;
  }

  start(backend: Backend, designWidth: number, designHeight: number): void {
    this._backend = backend;
    this.name = 'stage';
    this.designWidth = designWidth;
    this.designHeight = designHeight;
    this.setSize(designWidth, designHeight);
    if (!this.onStage) this._enterStage();
    showTree(this, backend);
  }

  /** The screen's size in points or one of the modes changed. */
  fit(browserWidth: number, browserHeight: number): void {
    this.browserWidth = browserWidth;
    this.browserHeight = browserHeight;
    this.turned = this.screenMode === 'vertical' && browserWidth > browserHeight;
    const [across, down] = this.turned ? [browserHeight, browserWidth] : [browserWidth, browserHeight];
    const { designWidth, designHeight } = this;
    this.clientScale = Math.min(across / designWidth, down / designHeight);
    const fill = this.scaleMode === 'fixedauto';
    const width = fill ? Math.round(across / this.clientScale) : designWidth;
    const height = fill ? Math.round(down / this.clientScale) : designHeight;
    this.touch(Changed.place);
    if (width === this.width && height === this.height) this.event('resize');
    else this.setSize(width, height);
  }
  /** A point of the screen in stage units. */
  fromScreen(screenX: number, screenY: number, into: Point = { x: 0, y: 0 }): Point {
    const { browserWidth, browserHeight, clientScale } = this;
    const x = (screenX - browserWidth / 2) / clientScale;
    const y = (screenY - browserHeight / 2) / clientScale;
    into.x = this.width / 2 + (this.turned ? y : x);
    into.y = this.height / 2 + (this.turned ? -x : y);
    return into;
  }

  /** The way back. */
  toScreen({ x, y }: Point): Point {
    const { browserWidth, browserHeight, clientScale } = this;
    const across = (x - this.width / 2) * clientScale;
    const down = (y - this.height / 2) * clientScale;
    return {
      x: browserWidth / 2 + (this.turned ? -down : across),
      y: browserHeight / 2 + (this.turned ? across : down),
    };
  }

  /** One update and one drawing; called by the browser's driver at most 60 times a second. */
  update(ms: number): void {
    const delta = ms * this.timeScale;
    this.delta = delta;
    if (delta > 0) {
      timers.update(delta);
      updateScripts();
      tweens.update(delta);
      players.update(delta);
    }
    timers.runDeferred();
    passOn(this.backend);
    this.backend.draw();
  }
  /** Lets time pass in updates of 1/60 s, or in the longer ones of a slow phone, as the browser's driver does. */
  step(ms: number, frame = FRAME): void {
    for (let left = ms; left > 0.001; left -= frame) {
      const part = Math.min(left, frame);
      this._stepped += part;
      this.update(part);
    }
  }

  /** A finger at a point of the stage; the browser's driver and tests call it alike. */
  pointer(type: 'down' | 'move' | 'up' | 'cancel', x: number, y: number, time = this.now): void {
    this.touches[type](x, y, time);
  }
  /** Down, up and click at one place. */
  tap(x: number, y: number): void {
    this.pointer('down', x, y);
    this.pointer('up', x, y);
  }

  /** A key was let go; raised as the event "key" with its name, such as "Tab" or "Enter". */
  key(name: string): void {
    this.event('key', name);
  }

  /** It is under every finger that nothing else takes. */
  override hit(x: number, y: number): Node {
    for (let i = this.children.length - 1; i >= 0; i--) {
      const found = this.children[i]!.hit(x, y);
      if (found) return found;
    }
    return this;
  }

  reset(): void {
    this.touches.cancel();
    this.touches.onClick = () => {};
    this.offAll();
    this.scaleMode = 'fixedauto';
    this.screenMode = 'none';
    this.timeScale = 1;
    this.rendering = true;
    this.clock = deviceClock();
    this._stepped = 0;
  }
}

export const stage = new Stage();
beforeReset(() => stage.destroyChildren());
onReset(() => stage.reset());
