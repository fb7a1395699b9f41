/*
 * Plays one three-step time line on a plain object by stepping the stage's clock, and compares the
 * object's values and the order of events. Both cases build it through the same helper, so they
 * begin at x 10 with a closed skin.
 */
import { expect, test } from 'vitest';
import { startTestStage } from '../recorder/testStage';
import { TimeLine } from './timeLine';

function line() {
  const { step } = startTestStage();
  const box = { x: 10, skin: 'closed' };
  const ani = new TimeLine(
    [
      { target: box, at: 100, values: { x: 30 } },
      { target: box, at: 200, values: { x: 30, skin: 'open' } },
      { target: box, at: 300, values: { x: 0 }, ease: 'cubicIn' },
    ],
    { hit: 200 },
  );
  const heard: string[] = [];
  for (const event of ['label', 'stopped', 'complete'])
    ani.on(event, heard, (name?: string) => heard.push(name ? `${event} ${name}` : event));
  return { step, box, ani, heard };
}

test('values move from step to step, and whoever waits hears of labels and the end', () => {
  const { step, box, ani, heard } = line();
  ani.play();
  step(50);
  expect(box).toEqual({ x: expect.closeTo(20), skin: 'closed' });
  step(120);
  expect(box).toEqual({ x: 30, skin: 'closed' });
  step(80);
  expect(box.skin).toBe('open');
  // At 250 ms the way from 200 to 300 is half done; cubicIn makes 0.125 of 0.5, so x is 30 - 3.75
  // = 26.25.
  expect(box.x).toBeCloseTo(30 - 30 * 0.5 ** 3);
  step(100);
  expect(box.x).toBe(0);
  expect(heard).toEqual(['label hit', 'stopped', 'complete']);
  // The next run begins where the first did.
  ani.play();
  // These values were kept when the time line was built, so x returns to 10 although the last run
  // left it at 0.
  expect(box).toEqual({ x: 10, skin: 'closed' });
});

test('it starts at a label, holds, goes on and is stopped', () => {
  const { step, box, ani, heard } = line();
  ani.play('hit', true);
  step(50);
  ani.pause();
  const { x } = box;
  step(500);
  expect([box.x, ani.isPlaying]).toEqual([x, false]);
  ani.resume();
  // The first 50 ms finish the round that was held at 250; the other 300 make a whole round, past
  // the label again.
  step(50 + 300);
  ani.stop();
  ani.stop();
  step(500);
  expect(heard).toEqual(['label hit', 'complete', 'label hit', 'complete', 'stopped']);
});
