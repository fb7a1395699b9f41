import type { Backend } from './backend';
import { Node } from './node';
import { unbuilt } from './unbuilt';

/** The root of all nodes, with the frame loop and the fitting to the screen. Event: resize. */
export class Stage extends Node {
  declare readonly designWidth: number;
  declare readonly designHeight: number;
  /** Stage units to screen points. */
  declare readonly clientScale: number;
  declare readonly browserWidth: number;
  declare readonly browserHeight: number;
  declare scaleMode: 'showall' | 'fixedauto';
  declare background: string;
  /** 0 stops timers, tweens and animations. */
  declare timeScale: number;
  /** False while the game is paused. */
  declare rendering: boolean;
  /** Milliseconds of the device, from the injected clock. */
  declare readonly now: number;
  /** How many of them the last update took. */
  declare readonly delta: number;
  declare readonly backend: Backend;

  start(_backend: Backend, _designWidth: number, _designHeight: number): void {
    unbuilt();
  }
  /** The screen's size in points changed. */
  fit(_browserWidth: number, _browserHeight: number): void {
    unbuilt();
  }
  /** Lets time pass in updates of 1/60 s, as the browser's driver does frame by frame. */
  step(_ms: number): void {
    unbuilt();
  }
  /** A finger at a point of the stage; the browser's driver and tests call it alike. */
  pointer(_type: 'down' | 'move' | 'up', _x: number, _y: number): void {
    unbuilt();
  }
  /** Down, up and click at one place. */
  tap(_x: number, _y: number): void {
    unbuilt();
  }
}

export const stage = new Stage();
