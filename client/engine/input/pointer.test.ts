/*
 * Sends touches to a test stage and checks which nodes hear them, in what order and with which
 * event types. Most tests share the scene of startView, where each node writes its name and the
 * event type into one log. Reading that log through heard also empties it, so a bare call to it
 * drops what a test does not care about. Listeners that a test adds run after the logging ones,
 * unless it calls offPointer first.
 */
import { expect, test } from 'vitest';
import { Node } from '../nodes/node';
import { Script } from '../nodes/script';
import { startTestStage } from '../recorder/testStage';
import { drag } from './drag';
import type { PointerEvent } from './pointer';

/**
 * There is no cancel among them: a cancelled touch reaches the nodes as out.
 */
const TYPES = ['down', 'move', 'up', 'out', 'click'];

/** A view of 300 × 300 that holds a button and, beside it, a slot; all three write down what they hear. */
function startView() {
  const { stage, ...rest } = startTestStage();
  const log: string[] = [];
  const part = (name: string, x: number, size: number, parent: Node): Node => {
    const node = Object.assign(new Node(), { name, x, width: size, height: size });
    for (const type of TYPES) node.on(type, log, (event: PointerEvent) => log.push(`${name} ${event.type}`));
    return parent.addChild(node);
  };
  const view = part('view', 0, 300, stage);
  const heard = () => log.splice(0).join(', ');
  // The button covers 0 to 100 across and the slot 100 to 200, so x = 50 hits the one and x = 150
  // the other.
  return { stage, view, button: part('button', 0, 100, view), slot: part('slot', 100, 100, view), heard, ...rest };
}

test('a tap bubbles from the target, and the click comes last', () => {
  const { stage, heard } = startView();
  stage.tap(50, 50);
  expect(heard()).toBe('button down, view down, button up, view up, button click, view click');
});

test('up goes to the node under the finger, out to each one that the finger left', () => {
  const { stage, heard } = startView();
  stage.pointer('down', 50, 50);
  heard();
  stage.pointer('move', 150, 50);
  // The view hears no out, since the finger is still inside it.
  expect(heard()).toBe('button out, slot move, view move');
  stage.pointer('up', 150, 50);
  // No click, not even for the view, although it holds both the pressed node and the one under the
  // finger.
  expect(heard()).toBe('slot up, view up');
  // Back onto the pressed node counts as a click, however far the finger went.
  stage.pointer('down', 50, 50);
  // Outside the view, so both nodes are left at once.
  stage.pointer('move', 500, 500);
  expect(heard()).toBe('button down, view down, button out, view out');
  stage.pointer('up', 50, 50);
  expect(heard()).toBe('button up, view up, button click, view click');
});

test('who captures the touch hears the rest of it alone', () => {
  const { stage, view, heard } = startView();
  view.on('move', view, (event: PointerEvent) => event.capture());
  stage.pointer('down', 50, 50);
  stage.pointer('move', 60, 50);
  // The move that captures has already bubbled from the button, which then loses the touch and
  // hears out.
  expect(heard()).toBe('button down, view down, button move, view move, button out');
  stage.pointer('move', 500, 500);
  // Over the button again, yet only the view hears it, and no click follows.
  stage.pointer('up', 50, 50);
  expect(heard()).toBe('view move, view up');
  // The capture ended with its touch, so a new one starts afresh.
  stage.tap(50, 50);
  expect(heard()).toContain('button click');
});

test('a lost touch ends with out', () => {
  const { stage, heard } = startView();
  stage.pointer('down', 50, 50);
  stage.pointer('cancel', 0, 0);
  // The touch is already over, so this is heard by nobody.
  stage.pointer('up', 50, 50);
  expect(heard()).toBe('button down, view down, button out, view out');
});

test('bubbles on when a listener destroys its node, and can be stopped', () => {
  const { stage, button, slot, heard } = startView();
  button.on('click', button, () => button.destroy());
  slot.on('click', slot, (event: PointerEvent) => event.stopPropagation());
  stage.tap(50, 50);
  expect(heard()).toContain('button click, view click');
  stage.tap(150, 50);
  // A click of the view would stand after it if the event had bubbled on.
  expect(heard()).toMatch(/slot click$/);
});

test('a listener added during a click, on any node, waits for the next one', () => {
  const { stage, button } = startView();
  let closed = 0;
  // The stage is still ahead on the way of this same click, so the new listener could run too
  // early.
  button.on('click', button, () => stage.on('click', stage, () => closed++));
  stage.tap(50, 50);
  expect(closed).toBe(0);
  // Beside the view, so the button is not clicked again and adds no second listener.
  stage.tap(600, 1000);
  expect(closed).toBe(1);
});

/**
 * Each case changes the scene and names the node then found at 50, 50; unchanged, that is the
 * button.
 */
const cases: Record<string, { set: (parts: { view: Node; button: Node }) => void; hit: string }> = {
  'an invisible node is passed over': { set: ({ button }) => (button.visible = false), hit: 'view' },
  'a transparent one is not': { set: ({ button }) => (button.alpha = 0), hit: 'button' },
  'a gray one is not': { set: ({ button }) => (button.gray = true), hit: 'button' },
  'input can be switched off with all below': { set: ({ view }) => (view.mouseEnabled = false), hit: 'stage' },
  'a node can let touches through around its children': {
    set: ({ view }) => (view.mouseThrough = true),
    hit: 'button',
  },
  'and then it is not hit itself': {
    set: ({ view, button }) => {
      view.mouseThrough = true;
      // Moves the button off the point, which leaves only the view there.
      button.x = 200;
    },
    hit: 'stage',
  },
  'what is clipped away is not hit': {
    set: ({ view, button }) => {
      Object.assign(view, { clipped: true, x: 400 });
      // 400 - 400 puts the button back under the point, but outside the view's clipped area, which
      // starts at 400.
      button.x = -400;
    },
    hit: 'stage',
  },
  'a picture in a button is no target by itself': {
    set: ({ button }) => button.addChild(Object.assign(new Node(), { name: 'icon', width: 100, height: 100 })),
    hit: 'button',
  },
  'unless it is told to take touches': {
    set: ({ button }) =>
      button.addChild(Object.assign(new Node(), { name: 'icon', width: 100, height: 100, mouseEnabled: true })),
    hit: 'icon',
  },
  'a larger child is hit outside its parent': {
    // The view no longer reaches the point, while its button still does.
    set: ({ view }) => Object.assign(view, { width: 10, height: 10 }),
    hit: 'button',
  },
};
test.each(Object.entries(cases))('%s', (_rule, { set, hit }) => {
  const { stage, view, button } = startView();
  set({ view, button });
  expect(stage.hit(50, 50).name).toBe(hit);
});

test('a disabled node swallows the tap, but what holds it may still scroll', () => {
  const { stage, view, button, heard } = startView();
  const moves: string[] = [];
  // The view's own handler still gets down and up, but no listener hears the tap, and neither a
  // click nor its sound follows.
  view.handlePointer = ({ type }) => moves.push(type);
  stage.touches.onClick = () => moves.push('sound');
  button.disabled = true;
  stage.tap(50, 50);
  expect(heard()).toBe('');
  expect(moves).toEqual(['down', 'up']);
  button.disabled = false;
  expect(button.looksGray).toBe(false);
});

test('wiring a button anew ends its pointer listeners, not those of its scripts nor named events', () => {
  const { stage, button, heard } = startView();
  const kept: string[] = [];
  class Badge extends Script {
    override onAwake(): void {
      this.owner.on('down', this, () => kept.push('script'));
    }
    override onClick = () => kept.push('hook');
  }
  button.addScript(Badge);
  // Not a pointer event, so offPointer leaves it alone.
  button.on('redpoint', kept, () => kept.push('redpoint'));
  button.offPointer();
  stage.tap(50, 50);
  button.event('redpoint');
  expect(heard()).toBe('view down, view up, view click');
  expect(kept).toEqual(['script', 'hook', 'redpoint']);
});

test('every click is told before its listeners run, with whether there are any', () => {
  const { stage, button, heard } = startView();
  // Taking the log here proves the order: it holds down and up by now, while the clicks of this
  // tap are written only afterwards.
  stage.touches.onClick = (node, listened) => heard() && stage.event('sound', `${node.name} ${listened}`);
  const sounds: string[] = [];
  stage.on('sound', sounds, (sound: string) => sounds.push(sound));
  stage.tap(50, 50);
  button.offPointer();
  stage.tap(50, 50);
  expect(heard()).toBe('view click');
  // Only the target's own listeners count, as the view listens both times.
  expect(sounds).toEqual(['button true', 'button false']);
});

test('a dragged node follows the finger, through the scale of what holds it', () => {
  const { stage, view, button } = startView();
  view.scaleX = 0.5;
  button.on('down', button, (event: PointerEvent) => drag(button, event));
  // Counted before the press, to see that the drag takes its own listeners off the stage again.
  const listeners = stage.listeners().length;
  stage.pointer('down', 10, 10);
  stage.pointer('move', 60, 30);
  // The finger went 50 across and 20 down; at half scale, 50 on the stage are 100 within the view.
  expect([button.x, button.y]).toEqual([100, 20]);
  stage.pointer('up', 60, 30);
  expect(stage.listeners()).toHaveLength(listeners);
});

test('a listener that throws does not keep the tap from the others', () => {
  const { stage, button, heard, faults } = startView();
  // Drops the logging listeners, so the one that throws is alone on the button.
  button.offPointer().on('click', button, () => {
    throw new Error('broken');
  });
  stage.tap(50, 50);
  expect(heard()).toBe('view down, view up, view click');
  expect(faults.splice(0)).toEqual(['click: broken']);
});
