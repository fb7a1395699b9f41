/*
 * Runs the wait layer on a test stage whose clock moves only by `step`. `start` lays a clickable
 * node under where the layer will be, and `state` taps it and puts into words whether the tap came
 * through and whether the dark sheet shows. Each test then alternates requests, steps and
 * readings.
 */
import { expect, test } from 'vitest';
import { Node } from '../../engine/nodes/node';
import { startTestViews } from '../view/testView';
import { closeWaitLayer, showWaitLayer } from './WaitingLayer';

function start() {
  const { stage, step } = startTestViews();
  let taps = 0;
  const below = stage.addChild(Object.assign(new Node(), { width: 640, height: 1136 }));
  below.on('click', below, () => taps++);
  // The count is reset first, so a reading judges its own tap alone. 'stuck' means that no layer
  // is visible and yet the tap was lost.
  const state = () => {
    taps = 0;
    stage.tap(320, 500);
    const layer = stage.find('WaitingLayer');
    if (!layer?.visible) return taps === 1 ? 'free' : 'stuck';
    return `${taps === 0 ? 'blocked' : 'leaky'}${layer.childAt(0)!.visible ? ', shown' : ''}`;
  };
  return { stage, step, state };
}

test('it blocks at once, shows itself after three seconds, and starts anew with each request', () => {
  const { stage, step, state } = start();
  closeWaitLayer();
  expect(stage.find('WaitingLayer')).toBeUndefined();
  showWaitLayer();
  expect(state()).toBe('blocked');
  step(2000);
  showWaitLayer();
  // 4900 ms after the first request but only 2900 after the second, which has set the 3000 anew.
  step(2900);
  expect(state()).toBe('blocked');
  step(200);
  expect(state()).toBe('blocked, shown');
  showWaitLayer();
  expect(state()).toBe('blocked');
  closeWaitLayer();
  step(5000);
  expect(state()).toBe('free');
  showWaitLayer(true);
  expect(state()).toBe('blocked, shown');
  // A larger window is covered too.
  stage.fit(640, 1500);
  stage.tap(320, 1490);
  expect(stage.find('WaitingLayer')!.height).toBe(stage.height);
});

test('armed, it gives up after a while: every dialog closes and the player is told', () => {
  const { stage, step, state } = start();
  showWaitLayer(false, true);
  step(8000);
  // A later request without an end of its own leaves the first one's standing.
  showWaitLayer();
  // 8000 + 7100 passes the 15,000 of the armed request.
  step(7100);
  expect([state(), stage.find('TipLayer') !== undefined]).toEqual(['free', true]);
  showWaitLayer(false, true);
  closeWaitLayer();
  showWaitLayer();
  step(16_000);
  expect(state()).toBe('blocked, shown');
});
