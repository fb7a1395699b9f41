/*
 * Checks how a touch on a cell in a list is told apart as tap, hold, drag or scroll. The finger
 * and the clock are moved by hand, and the names of what was heard, in their order, are the
 * result.
 */
import { beforeEach, expect, test } from 'vitest';
import { Node } from '../../../engine/nodes/node';
import { startTestStage, type TestStage } from '../../../engine/recorder/testStage';
import { onGesture } from '../../../ui/parts/controls/onGesture';
import type { Gestures } from './PressCtrl';

let all: TestStage;
let heard: string[];
beforeEach(() => {
  all = startTestStage();
  heard = [];
});

/** A cell in something that scrolls by the same finger. */
function pressable(gestures: (keyof Gestures)[], settings: Gestures = {}) {
  const list = all.stage.addChild(new Node());
  const cell = list.addChild(new Node());
  for (const node of [list, cell]) node.setSize(100, 100);
  // Hears a move only if the cell has not captured it, so "scroll" stands for a touch that the
  // list still gets.
  list.on('move', heard, () => heard.push('scroll'));
  cell.on('click', heard, () => heard.push('click'));
  const tell = Object.fromEntries(gestures.map((name) => [name, () => heard.push(name)]));
  onGesture(cell, { ...tell, ...settings });
}
const finger = (type: 'down' | 'move' | 'up', y = 50) => all.stage.pointer(type, 50, y);

test('a tap stays a tap, a long press is none', () => {
  pressable(['hold', 'drop']);
  finger('down');
  all.step(300);
  finger('up');
  all.step(600);
  finger('down');
  all.step(600);
  finger('up');
  expect(heard).toEqual(['click', 'hold', 'drop']);
});

test('who holds a button adds again and again', () => {
  pressable(['hold'], { every: 100 });
  finger('down');
  // The first hold comes at 500 ms, then at 600, 700 and 800; lifting the finger clears the one
  // due at 900.
  all.step(820);
  finger('up');
  all.step(500);
  expect(heard).toEqual(['hold', 'hold', 'hold', 'hold']);
});

test('in a list a drag needs a hold first, else the list scrolls', () => {
  pressable(['drag', 'drop'], { dragAfterHold: true });
  finger('down');
  // 20 pixels are beyond the 10 that count as still, so the wait for a hold ends and the touch
  // stays with the list.
  finger('move', 70);
  finger('up', 70);
  expect(heard).toEqual(['scroll', 'click']);
  heard.length = 0;
  finger('down');
  all.step(600);
  finger('move', 70);
  finger('move', 300);
  finger('up', 300);
  expect(heard).toEqual(['drag', 'drag', 'drop']);
});
