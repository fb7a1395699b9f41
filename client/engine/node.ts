import type { Peer } from './backend';
import type { Drawing } from './drawing';
import { EventSource } from './events';
import type { Graphics } from './graphics';
import type { Script, ScriptClass } from './script';
import { unbuilt } from './unbuilt';

export interface Point {
  x: number;
  y: number;
}

/**
 * One thing on the stage. It knows no renderer: it marks itself changed, and the back end draws what changed.
 * Events: down, move, up, out, click, added, removed, resize.
 */
export class Node extends EventSource {
  name = '';
  /** The back end's object while the node is on the stage. */
  peer: Peer | null = null;

  // Accessors on the prototype from here on, so that one instance may wrap them.
  declare x: number;
  declare y: number;
  /** Unset, a node is as large as its text or picture. */
  declare width: number;
  declare height: number;
  /** Whether the size was set; 0 and "not a number" count as unset. */
  declare readonly hasWidth: boolean;
  declare readonly hasHeight: boolean;
  declare scaleX: number;
  declare scaleY: number;
  /** Degrees, clockwise. */
  declare rotation: number;
  declare alpha: number;
  declare visible: boolean;
  declare zOrder: number;
  /** 0..1 of the size; x and y are the place of this point. */
  declare anchorX: number;
  declare anchorY: number;
  declare pivotX: number;
  declare pivotY: number;

  // The place within the parent; null clears one, and the node stays where it is.
  declare top: number | null;
  declare bottom: number | null;
  declare left: number | null;
  declare right: number | null;
  declare centerX: number | null;
  declare centerY: number | null;

  /** A look only: the node and all below it lose their colour and still take taps. */
  declare gray: boolean;
  /** Looks gray and swallows taps. */
  declare disabled: boolean;
  /** Switches the scripts of this node, nothing else. */
  declare active: boolean;
  /** Draws nothing outside its own rectangle. */
  declare clipped: boolean;
  declare blend: 'normal' | 'add';

  /** False: the node and its children are passed over by every touch. */
  declare mouseEnabled: boolean;
  /** True: its own rectangle lets touches through, its children do not. */
  declare mouseThrough: boolean;

  declare readonly destroyed: boolean;
  declare readonly parent: Node | null;
  declare readonly children: readonly Node[];
  /** True from the moment its topmost parent is the stage. */
  declare readonly onStage: boolean;
  /** Rectangles, circles and pies under the node's own picture. */
  declare readonly graphics: Graphics;

  addChild<T extends Node>(_child: T): T {
    return unbuilt();
  }
  addChildAt<T extends Node>(_child: T, _index: number): T {
    return unbuilt();
  }
  childAt(_index: number): Node | undefined {
    return unbuilt();
  }
  indexOf(_child: Node): number {
    return unbuilt();
  }
  /** Among the direct children only. */
  find<T extends Node = Node>(_name: string): T | undefined {
    return unbuilt();
  }
  removeSelf(): this {
    return unbuilt();
  }
  removeChildren(): void {
    unbuilt();
  }
  /** Ends the node, its children, and their timers, tweens and listeners. Twice is harmless. */
  destroy(): void {
    unbuilt();
  }
  destroyChildren(): void {
    unbuilt();
  }

  toStage(_x: number, _y: number, _into?: Point): Point {
    return unbuilt();
  }
  fromStage(_x: number, _y: number, _into?: Point): Point {
    return unbuilt();
  }
  /** Whether a point of the stage lies on the node's rectangle. */
  contains(_stageX: number, _stageY: number): boolean {
    return unbuilt();
  }

  addScript<T extends Script>(_class: ScriptClass<T>, _properties?: Partial<T>): T {
    return unbuilt();
  }
  script<T extends Script>(_class: ScriptClass<T>): T | undefined {
    return unbuilt();
  }
  scripts(): readonly Script[] {
    return unbuilt();
  }

  /** What the node shows of its own, below its children. */
  drawing(): Drawing | null {
    return null;
  }
  /** The size of what it shows, used where none was set. */
  protected contentSize(): { width: number; height: number } {
    return { width: 0, height: 0 };
  }
  /** Tells the back end to draw it again; made of the bits of `Changed`. */
  protected touch(_changed: number): void {
    unbuilt();
  }
}
