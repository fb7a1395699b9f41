/*
 * Checks motions and a countdown against hand-worked values by stepping a test stage. The clock of
 * the time helpers is tied to that stage, so a countdown moves with the same steps as the
 * animations. The swinging number is updated directly and needs no stage time.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { config, now } from '../../../core/utils/time';
import { pools } from '../../../engine/base/pools';
import { Node } from '../../../engine/nodes/node';
import { startTestStage, type TestStage } from '../../../engine/recorder/testStage';
import { Label } from '../../../engine/text/label';
import { showCountdown } from '../../../ui/parts/controls/showCountdown';
import { SinMotionHandler } from '../motion/SinMotionHandler';
import { MotionCtrl } from './MotionCtrl';

let all: TestStage;
beforeEach(() => {
  all = startTestStage();
  config.now = () => all.stage.now;
});

const FRAME = 1000 / 60;

/**
 * The moved node and the one that carries the script are separate, so a test can hide the owner
 * and still read the target. One frame passes before the test goes on.
 */
function moving(properties: Partial<MotionCtrl>) {
  const target = all.stage.addChild(new Node());
  target.x = 200;
  target.y = 100;
  const owner = all.stage.addChild(new Node());
  const motion = owner.addScript(MotionCtrl, { target, ...properties });
  all.step(FRAME);
  return { target, owner, motion };
}
const away = ({ x, y }: Node) => Math.hypot(x - 200, y - 100);

test('a swing goes up, down and back, and rests while its node cannot be seen', () => {
  const { target, owner, motion } = moving({ type: 'swing', range: 40, rate: 2, autoPlay: true });
  const at = (ms: number) => {
    all.step(ms);
    return Math.round(target.y);
  };
  all.step(FRAME);
  // Range 40 means 20 to each side of 100, and rate 2 two swings a second: a quarter swing takes
  // 125 ms, a half 250.
  expect([at(125), at(250), at(250)]).toEqual([80, 120, 80]);
  owner.visible = false;
  expect(at(250)).toBe(80);
  owner.visible = true;
  // The swing goes on from where it rested: half a swing after 80 comes 120, as if the hidden time
  // had not passed.
  expect(at(250)).toBe(120);
  motion.stop();
  // Being shown again must not restart a motion that was stopped, even with autoPlay.
  owner.visible = false;
  owner.visible = true;
  expect(at(250)).toBe(120);
});

test('a shake dies down, puts its target back, and can be asked for again', () => {
  const { target, motion } = moving({ type: 'shake', range: 20, damping: 2, times: 1 });
  // The second round shows that a finished shake can be played again and starts from the same
  // resting place.
  for (let round = 0; round < 2; round++) {
    motion.play();
    all.step(2 * FRAME);
    const first = away(target);
    all.step(5 * FRAME);
    expect([first > 15, away(target) > 0 && away(target) < first]).toEqual([true, true]);
    all.step(5 * FRAME);
    expect([target.x, target.y]).toEqual([200, 100]);
  }
});

test('a number swings about its value, and ends there when the swing has died down', () => {
  vi.spyOn(console, 'debug').mockReturnValue();
  const target = { y: 100 };
  const motion = pools.take(SinMotionHandler, target, 'y', { speed: 90, amplitude: 40, valAdd: -10 });
  // The times add up to 1, 3, 4 and 9 seconds. At 90 degrees a second, with the amplitude falling
  // by 10 a second from 40, that gives 100 + 30, 100 - 10, and then 100, where it stays.
  const heights = [1, 2, 1, 5].map((seconds) => {
    motion.update(seconds * 1000);
    return Math.round(target.y);
  });
  expect(heights).toEqual([130, 90, 100, 100]);
});

test('a countdown tells the time that is left, rests off the stage, and acts once when it is over', () => {
  const label = all.stage.addChild(new Label());
  const done = vi.fn();
  showCountdown(label, now() + 61_500, { text: '%s后刷新', done });
  // Seconds are rounded up: 61.5 reads as 62, and after 550 ms the remaining 60.95 reads as 61.
  expect(label.text).toBe('00:01:02后刷新');
  all.step(550);
  expect(label.text).toBe('00:01:01后刷新');
  label.removeSelf();
  all.step(58_000);
  expect(label.text).toBe('00:01:01后刷新');
  all.stage.addChild(label);
  // The end time is fixed, so the time off the stage counts: 2.95 seconds are left and read as 3
  // as soon as the label returns.
  expect(label.text).toBe('00:00:03后刷新');
  all.step(2900);
  // 50 ms are still left here.
  expect(done).not.toHaveBeenCalled();
  all.step(5000);
  expect([label.text, done.mock.calls.length]).toEqual(['', 1]);
});
