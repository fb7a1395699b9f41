/*
 * Converts a frame animation on a small test stage and checks that the new one takes over its
 * place, looks and listeners, and that the old node passes on what is done to it.
 */
import { expect, test } from 'vitest';
import { HyperSkeleton } from '../../core/ani/HyperSkeleton';
import { FrameClip } from '../../engine/animation/frameClip';
import { Node } from '../../engine/nodes/node';
import { startTestStage } from '../../engine/recorder/testStage';
import { genSkeletonFromAni } from './genSkeletonFromAni';

test('a frame animation is replaced in its place, and whoever still holds it reaches the new one', () => {
  const { stage } = startTestStage();
  const view = stage.addChild(new Node()) as Node & { ani_role?: Node };
  // A sibling on each side, so that index 1 below proves the place in between was kept.
  view.addChild(new Node());
  const old = Object.assign(new FrameClip(), { name: 'ani_role', x: 30, scaleX: -1, alpha: 0.5 });
  view.ani_role = view.addChild(old);
  view.addChild(new Node());
  let ends = 0;
  // Attached to the old node before the conversion; the event sent by the new one must reach it.
  old.on('complete', view, () => ends++);

  const shell = genSkeletonFromAni(old, { thisObj: view, varName: 'ani_role' });
  expect(shell).toBeInstanceOf(HyperSkeleton);
  expect([view.ani_role, view.indexOf(shell), old.destroyed]).toEqual([shell, 1, true]);
  expect(shell).toMatchObject({ name: 'ani_role', x: 30, scaleX: -1, alpha: 0.5 });
  shell.event('complete');
  // The old node is destroyed by now, yet setting its source changes the new one.
  old.source = 'ani/hero/1/skeleton.json';
  expect([ends, shell.url]).toEqual([1, 'ani/hero/1/skeleton.json']);
  shell.loadAnimation('ani/hero/2/skeleton.json');
  // Half the time for each picture means twice the speed, hence the rate of 2 below.
  Object.assign(old, { interval: shell.interval / 2 });
  expect([old.source, shell.rate]).toEqual(['ani/hero/2/skeleton.json', 2]);
});
