/*
 * Drives the shared timers through a test stage and checks what fires, when and in which order.
 * Each case sets up the stage, registers timers or deferred calls and then steps the clock.
 * Updates come about 16.7 ms apart, hence expected times such as 17, 33 and 67.
 */
import { expect, test } from 'vitest';
import { stage } from '../nodes/stage';
import { startTestStage } from '../recorder/testStage';
import { timers } from './timers';

/** An owner whose method writes down when it was called and with what. */
function clockwatcher() {
  // Times are noted relative to this moment, so the stage's clock need not stand at 0.
  const begin = stage.now;
  return {
    calls: [] as string[],
    call(...args: unknown[]) {
      this.calls.push([Math.round(stage.now - begin), ...args].join(' '));
    },
  };
}

test('starting a timer again replaces the pending one with its time and arguments, unless told otherwise', () => {
  const { step } = startTestStage();
  const owner = clockwatcher();
  timers.once(100, owner, owner.call, ['old']);
  timers.once(200, owner, owner.call, ['new']);
  timers.once(500, owner, owner.call, ['beside'], false);
  timers.once(500, owner, owner.call, ['beside too'], false);
  // The replaced timer is only marked as cleared and no longer counts, which leaves the one at 200
  // and two at 500.
  expect(timers.count(owner)).toBe(3);
  step(1000);
  expect(owner.calls).toEqual(['200 new', '500 beside', '500 beside too']);
  expect(timers.count()).toBe(0);
});

test('a loop that is shorter than an update fires as often as its time says', () => {
  const { step } = startTestStage();
  const owner = { count: 0, add: () => owner.count++ };
  timers.loop(10, owner, owner.add);
  // One update can hold several due times: the second reaches 33.3 ms and fires for both 20 and
  // 30.
  step(1000);
  expect(owner.count).toBe(100);
});

test('frame timers count updates; 0 frames is without delay', () => {
  const { step } = startTestStage();
  const owner = clockwatcher();
  // All four share owner and method, so replacing would leave only the last one pending.
  for (const frames of [0, 1, 2, 4]) timers.frameOnce(frames, owner, owner.call, [frames], false);
  expect(owner.calls).toEqual(['0 0']);
  step(1000);
  expect(owner.calls).toEqual(['0 0', '17 1', '33 2', '67 4']);
});

test('a timer that another one clears in the same update does not fire, nor do deferred calls of its owner', () => {
  const { step } = startTestStage();
  const owner = clockwatcher();
  // Both timers are due in the same update; this one was started first, so it runs before the
  // other.
  timers.once(10, null, () => timers.clearAll(owner));
  timers.once(10, owner, owner.call);
  timers.callLater(owner, owner.call);
  step(100);
  expect(owner.calls).toEqual([]);
});

test('deferred calls run once for each method, before the drawing and with those they ask for', () => {
  const { step, recorder } = startTestStage();
  const calls: string[] = [];
  const owner = {
    first(text: string) {
      calls.push(`${text} ${recorder.frames}`);
      timers.callLater(owner, owner.second);
      timers.callLater(owner, owner.third);
    },
    second: () => calls.push(`second ${recorder.frames}`),
    third: () => calls.push(`third ${recorder.frames}`),
  };
  timers.callLater(owner, owner.first, ['old']);
  timers.callLater(owner, owner.second);
  // Only the arguments of the pending call change; it keeps its place ahead of second.
  timers.callLater(owner, owner.first, ['new']);
  step(16);
  expect(calls).toEqual(['new 0', 'second 0', 'third 0']);
});

test('broken timers and endless deferring are told, and the game goes on', () => {
  const { step, faults } = startTestStage();
  const owner = {
    count: 0,
    again: () => timers.callLater(owner, owner.again),
    add: () => owner.count++,
  };
  timers.loop(10, owner, () => {
    throw new Error('broken');
  });
  timers.callLater(owner, owner.again);
  timers.frameLoop(1, owner, owner.add);
  step(20);
  // The loop that throws does not keep this one from counting both updates.
  expect(owner.count).toBe(2);
  // A set, because the endless deferring is told again in each update.
  expect(new Set(faults.splice(0))).toEqual(new Set(['timer: broken', 'deferred: "again" defers calls without end']));
});

test('time stands still while the game is paused, but what was put off is still done', () => {
  const { step } = startTestStage();
  const owner = clockwatcher();
  stage.timeScale = 0;
  timers.once(10, owner, owner.call, ['timer']);
  timers.callLater(owner, owner.call, ['deferred']);
  step(500);
  expect(owner.calls).toEqual(['17 deferred']);
  stage.timeScale = 1;
  // The timer still had its full 10 ms to wait, so the first update after the pause fires it, at
  // 517 on the stage's clock.
  step(20);
  expect(owner.calls).toEqual(['17 deferred', '517 timer']);
});
