import type { Method } from '../../../engine/base/events';
import { Button } from '../../../engine/controls/button';
import type { Node } from '../../../engine/nodes/node';
import { stage } from '../../../engine/nodes/stage';
import type { Label } from '../../../engine/text/label';

/** What a wired button keeps, however often it is wired again. */
interface Wired extends Node {
  oldScaleX?: number;
  oldScaleY?: number;
  /** When its last accepted tap was. */
  timestamp?: number;
}

type Tap<T> = (this: T) => unknown;
type TapWith<T, A extends readonly unknown[]> = (this: T, ...args: A) => unknown;

const PRESSED = 1.1;
/** Two taps closer than this are one. */
const PAUSE = 250;

/** For a moment it looks pressed. */
export function changeChildColor(button: Wired): void {
  button.scaleX = button.oldScaleX! * PRESSED;
  button.scaleY = button.oldScaleY! * PRESSED;
}
export function reductionChildColor(button: Wired): void {
  button.scaleX = button.oldScaleX!;
  button.scaleY = button.oldScaleY!;
}

/** Tells the owner of a tap, unless one has just been told. */
export function clickCallBack(owner: unknown, callback: Method, button: Wired, args?: unknown): void {
  if (button.timestamp !== undefined && stage.now - button.timestamp < PAUSE) {
    console.log('Invalid Click');
    return;
  }
  button.timestamp = stage.now;
  callback.apply(owner, listOf(args));
}

const listOf = (args: unknown): unknown[] => [args ?? []].flat();

const listeners = new WeakMap<Method, Method>();

/** Keeps the pointer's event from a callback. There is one for each, so that wiring it again adds no second. */
function listenerOf(callback: Method): Method {
  const listener =
    listeners.get(callback) ??
    function (this: unknown, args: unknown) {
      callback.apply(this, listOf(args));
    };
  listeners.set(callback, listener);
  return listener;
}

/**
 * Calls the method on its owner when the button is tapped, with the arguments and nothing else. What was wired
 * before is gone. The owner's own `btn_close` closes at once and keeps what else listens to it.
 */
export function btnAddClick<T>(
  button: Node | null | undefined,
  owner: T,
  callback: Tap<T>,
  args?: null,
  clearLayout?: boolean,
): void;
export function btnAddClick<T, A extends readonly unknown[]>(
  button: Node | null | undefined,
  owner: T,
  callback: TapWith<T, A>,
  args: NoInfer<A | A[0]>,
  clearLayout?: boolean,
): void;
export function btnAddClick(
  button: Wired | null | undefined,
  owner: unknown,
  callback: Method,
  args?: unknown,
  clearLayout = false,
): void {
  if (!button) return;
  if (clearLayout) {
    const nowhere = { top: null, bottom: null, left: null, right: null, centerX: null, centerY: null };
    Object.assign(button, nowhere);
  }
  if (button === (owner as { btn_close?: Node } | null | undefined)?.btn_close) {
    button.on('click', owner, listenerOf(callback), [args]);
    return;
  }
  button.oldScaleX ??= button.scaleX;
  button.oldScaleY ??= button.scaleY;
  button
    .offPointer()
    .on('down', button, changeChildColor, [button])
    .on('up', button, reductionChildColor, [button])
    .on('out', button, reductionChildColor, [button])
    .on('click', button, clickCallBack, [owner, callback, button, args]);
}

/** The same, with a text for the button. */
export function btnAddClickWithName<T>(
  button: Node | null | undefined,
  owner: T,
  callback: Tap<T>,
  text: string | null | undefined,
  args?: null,
): void;
export function btnAddClickWithName<T, A extends readonly unknown[]>(
  button: Node | null | undefined,
  owner: T,
  callback: TapWith<T, A>,
  text: string | null | undefined,
  args: NoInfer<A | A[0]>,
): void;
export function btnAddClickWithName(
  button: Node | null | undefined,
  owner: unknown,
  callback: Method,
  text?: string | null,
  args?: unknown,
): void {
  btnAddClick(button, owner, callback, args);
  if (!button || typeof text !== 'string') return;
  const label = button.find<Label>('lab_text');
  if (label) label.text = text;
  else if (button instanceof Button) button.label = text;
}
