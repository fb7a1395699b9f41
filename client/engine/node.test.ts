/*
 * Builds a small tree on a test stage and checks, through the recorder's list of operations, what
 * a step passes on.
 */
import { expect, test } from 'vitest';
import { Node } from './node';
import { startTestStage } from './recorder/testStage';

const named = (name: string): Node => Object.assign(new Node(), { name });

test('a drawing touches only what changed since the last one', () => {
  const { stage, recorder, step } = startTestStage();
  const bar = stage.addChild(named('bar'));
  const gold = bar.addChild(named('gold'));
  stage.addChild(named('page'));
  step(20);
  recorder.clear();
  // Two writes between steps give one operation, and bar above it gives none.
  gold.x = 5;
  gold.x = 5;
  step(20);
  expect(recorder.operations.map(({ do: what, node }) => `${what} ${node.name}`)).toEqual(['place gold']);
  recorder.clear();
  step(1000);
  expect(recorder.operations).toEqual([]);
});
