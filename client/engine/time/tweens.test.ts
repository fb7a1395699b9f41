/*
 * Runs tweens on nodes and plain objects and checks the values they write on the way, at the end
 * and after being cut short. Time moves only through the test stage's steps, so expected values
 * follow from the elapsed share and the ease.
 */
import { expect, test } from 'vitest';
import { Handler } from '../base/handler';
import { Node } from '../nodes/node';
import { startTestStage } from '../recorder/testStage';
import { cubicOut } from './ease';
import { tweens } from './tweens';

test('leads values to their end, with delay and ease, several side by side', () => {
  const { step } = startTestStage();
  const node = new Node();
  tweens.to(node, { x: 100 }, 100);
  tweens.to(node, { y: 100 }, 100, { delay: 50, ease: cubicOut });
  tweens.from(node, { alpha: 0 }, 200);
  expect(node.alpha).toBe(0);
  step(50);
  expect(node.x).toBeCloseTo(50);
  // The delay is just over, so y stands at its beginning.
  expect(node.y).toBe(0);
  expect(node.alpha).toBeCloseTo(0.25);
  step(50);
  expect(node).toMatchObject({ x: 100, alpha: 0.5 });
  // Half of its 100 ms have passed since the delay: 1 - 0.5 ** 3 = 0.875 of the way.
  expect(node.y).toBeCloseTo(87.5);
  step(100);
  expect(node).toMatchObject({ y: 100, alpha: 1 });
  expect(tweens.count()).toBe(0);
});

test('end values are set before the end handler, which may begin the next turn', () => {
  const { step } = startTestStage();
  const turned: number[] = [];
  const wheel = {
    rotation: 0,
    turn() {
      turned.push(this.rotation);
      // It reads the rotation that the ended tween has just set, so each turn adds exactly 180.
      tweens.to(wheel, { rotation: wheel.rotation + 180 }, 100, { done: new Handler(wheel, wheel.turn) });
    },
  };
  wheel.turn();
  step(350);
  expect(turned).toEqual([0, 180, 360, 540]);
});

test('a replaced or cleared tween stops where it is and tells nobody', () => {
  const { step } = startTestStage();
  const node = new Node();
  const done = () => expect.unreachable();
  tweens.to(node, { x: 100 }, 100, { done });
  step(50);
  // Replacing ends whatever runs on the node, even for another property, so x stays at 50.
  tweens.to(node, { y: 100 }, 100, { replace: true, done });
  step(50);
  node.destroy();
  // A destroyed target takes no new tween, so x does not move back.
  tweens.to(node, { x: 0 }, 100, { done });
  step(100);
  expect(node.x).toBeCloseTo(50);
  expect(node.y).toBeCloseTo(50);
  expect(tweens.count()).toBe(0);
});

test('a target whose setter throws does not stop the others', () => {
  const { step, faults } = startTestStage();
  const broken = {
    // The start value is read when the tween is created, so the getter has to work; only writing
    // fails.
    get x() {
      return 0;
    },
    set x(_x: number) {
      throw new Error('broken');
    },
  };
  const node = new Node();
  tweens.to(broken, { x: 1 }, 100);
  tweens.to(node, { x: 1 }, 100);
  step(100);
  expect(node.x).toBe(1);
  // One fault for the whole step, since the tween ends at its first failed write.
  expect(faults.splice(0)).toEqual(['tween: broken']);
});
