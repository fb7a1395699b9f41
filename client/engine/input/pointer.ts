import { moment } from '../base/events';
import { call } from '../base/guard';
import type { Node } from '../nodes/node';

type PointerType = 'down' | 'move' | 'up' | 'out' | 'click';
const POINTER_EVENTS: ReadonlySet<string> = new Set<PointerType>(['down', 'move', 'up', 'out', 'click']);

export function isPointerEvent(event: string): boolean {
  return POINTER_EVENTS.has(event);
}

/** The payload of down, move, up, out and click. */
export interface PointerEvent {
  readonly type: PointerType;
  /** The node that was hit, and the one whose listener runs. */
  readonly target: Node;
  readonly currentTarget: Node;
  /** In stage units. */
  readonly stageX: number;
  readonly stageY: number;
  /** When the finger was there, in ms; a busy device tells it late and several at once. */
  readonly time: number;
  /** Keeps it from the parents. */
  stopPropagation(): void;
  /**
   * The rest of this touch belongs to the current target alone, as when a list begins to scroll: everybody else under
   * the finger gets `out` and hears neither `up` nor `click`.
   */
  capture(): void;
}

class Touch implements PointerEvent {
  readonly type: PointerType;
  readonly target: Node;
  currentTarget: Node;
  readonly stageX: number;
  readonly stageY: number;
  readonly time: number;
  stopped = false;
  captured = false;

  constructor(type: PointerType, target: Node, x: number, y: number, time: number) {
    this.type = type;
    this.target = target;
    this.currentTarget = target;
    this.stageX = x;
    this.stageY = y;
    this.time = time;
  }
  stopPropagation(): void {
    this.stopped = true;
  }
  capture(): void {
    this.captured = true;
  }
}

/** Makes events for the nodes out of what one finger does. */
export class Pointer {
  private readonly _root: Node;
  /** The node that was pressed, and those under the finger: a node with all that hold it. */
  private _pressed: Node | null = null;
  private _under: readonly Node[] = [];
  private _captor: Node | null = null;
  private _x = 0;
  private _y = 0;
  private _time = 0;
  /** Told of every click before its listeners run, since a close button is gone after them. */
  onClick: (node: Node, heard: boolean) => void = () => {};
  /** The node whose click is being heard, and which click of all it is. */
  tapped: Node | null = null;
  clicks = 0;

  constructor(root: Node) {
    this._root = root;
  }

  down(x: number, y: number, time: number): void {
    // The end of the last touch may have been lost outside the window.
    this.cancel();
    this._at(x, y, time);
    this._under = pathOf(this._find(x, y));
    this._pressed = this._under[0]!;
    this._send('down', this._under);
  }
  move(x: number, y: number, time: number): void {
    if (!this._pressed) return;
    this._at(x, y, time);
    if (this._captor) {
      this._send('move', [this._captor]);
      return;
    }
    const under = pathOf(this._find(x, y));
    const left = this._under.filter((node) => !under.includes(node));
    this._under = under;
    this._leave(left);
    this._send('move', under);
  }
  up(x: number, y: number, time: number): void {
    const pressed = this._pressed;
    if (!pressed) return;
    this._at(x, y, time);
    const captor = this._captor;
    const path = captor ? [captor] : pathOf(this._find(x, y));
    const left = captor ? [] : this._under.filter((node) => !path.includes(node));
    this._forget();
    this._leave(left);
    this._send('up', path);
    if (captor || path[0] !== pressed || pressed.disabled) return;
    this.tapped = pressed;
    this.clicks++;
    call('click', pressed, this.onClick, [pressed, pressed.hearsClicks]);
    this._send('click', path);
    this.tapped = null;
  }
  /** The finger is gone without an end, as when the system takes the touch for itself. */
  cancel(): void {
    const left = this._captor ? [this._captor] : this._under;
    this._forget();
    this._leave(left);
  }

  private _at(x: number, y: number, time: number): void {
    this._x = x;
    this._y = y;
    this._time = time;
  }
  private _forget(): void {
    this._pressed = null;
    this._captor = null;
    this._under = [];
  }
  private _find(x: number, y: number): Node {
    return this._root.hit(x, y) ?? this._root;
  }
  /** Bubbles along the path as it was found, even if a listener destroys a node of it. */
  private _send(type: PointerType, path: readonly Node[]): void {
    const target = path[0]!;
    const event = new Touch(type, target, this._x, this._y, this._time);
    const began = moment();
    for (const node of path) {
      event.currentTarget = node;
      // A disabled node swallows the tap, but the list that it lies in still scrolls.
      if (!target.disabled) node.hear(event, began);
      else if (node !== target) call(type, node, node.handlePointer, [event]);
      if (event.captured && !this._captor && this._pressed) this._capture(node);
      if (event.stopped || event.captured) return;
    }
  }
  private _capture(captor: Node): void {
    const left = this._under.filter((node) => node !== captor);
    this._captor = captor;
    this._under = [captor];
    this._leave(left);
  }
  private _leave(nodes: readonly Node[]): void {
    for (const node of nodes) {
      const event = new Touch('out', node, this._x, this._y, this._time);
      if (!node.disabled) node.hear(event, moment());
    }
  }
}

function pathOf(target: Node): readonly Node[] {
  const path: Node[] = [];
  for (let node: Node | null = target; node; node = node.holder) path.push(node);
  return path;
}
