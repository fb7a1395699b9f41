/*
 * Checks how the stage fits its units to a screen, tells the time and hands nodes to the back end.
 * Most cases work on a stage from `startTestStage`; the one about a clock set back uses the
 * imported stage, which can tell the time without a start.
 */
import { expect, test, vi } from 'vitest';
import { startTestStage } from '../recorder/testStage';
import { Node } from './node';
import { stage } from './stage';

// On 390 by 844 the scale is min(390/640, 844/1136) = 0.609375, so the width stays 640 and the
// height grows to 844/0.609375, rounded to 1385.
test.each([
  { mode: 'fixedauto', screen: [320, 568], size: [640, 1136], middle: [320, 568] },
  { mode: 'fixedauto', screen: [390, 844], size: [640, 1385], middle: [320, 692.5] },
  { mode: 'fixedauto', screen: [1536, 2048], size: [852, 1136], middle: [426, 568] },
  { mode: 'showall', screen: [1920, 1080], size: [640, 1136], middle: [320, 568] },
] as const)('$mode on a screen of $screen', ({ mode, screen, size, middle }) => {
  const { stage } = startTestStage();
  let resized = 0;
  stage.on('resize', stage, () => resized++);
  stage.scaleMode = mode;
  stage.fit(screen[0], screen[1]);
  expect([stage.width, stage.height]).toEqual(size);
  expect(stage.fromScreen(screen[0] / 2, screen[1] / 2)).toEqual({ x: middle[0], y: middle[1] });
  // `fit` raises the event itself when the size stays the same, since the scale may still have
  // changed.
  expect(resized).toBe(1);
});

test('held upright, a screen on its side shows the stage turned', () => {
  const { stage } = startTestStage();
  stage.screenMode = 'vertical';
  stage.fit(1136, 800);
  expect([stage.turned, stage.width, stage.height]).toEqual([true, 800, 1136]);
  // Turned, stage x is 800/2 + (0 - 400) = 0 and stage y is 1136/2 - (1136 - 568) = 0.
  const topLeft = stage.fromScreen(1136, 0);
  expect([topLeft.x, topLeft.y]).toEqual([0, 0]);
});

test('tells the time of the device, moved by steps alone', () => {
  const { stage, step } = startTestStage();
  const begin = stage.now;
  step(1234);
  expect(stage.now - begin).toBeCloseTo(1234);
});

test("time goes on when the device's clock is set back", () => {
  const clock = vi.spyOn(Date, 'now').mockReturnValue(9_000_000);
  stage.reset();
  const began = stage.now;
  const passed = [9_000_500, 5_400_000, 5_400_300, 9_000_000].map((now) => {
    clock.mockReturnValue(now);
    return stage.now - began;
  });
  clock.mockRestore();
  // The fall from 9,000,500 to 5,400,000 is added to every later reading, so 500 stays 500.
  expect(passed).toEqual([500, 500, 800, 3_600_500]);
});

test('what is hidden reaches the back end only when it is shown', () => {
  const { stage } = startTestStage();
  const box = stage.addChild(new Node());
  box.visible = false;
  const inner = box.addChild(new Node());
  const moved = stage.addChild(new Node());
  const drawn = () => {
    stage.update(1);
    return [box, inner, moved].map(({ peer }) => peer !== null);
  };
  expect(drawn()).toEqual([false, false, true]);
  // `moved` has a peer by now and must lose it under a hidden parent.
  box.addChild(moved);
  expect(drawn()).toEqual([false, false, false]);
  box.visible = true;
  expect(drawn()).toEqual([true, true, true]);
});
