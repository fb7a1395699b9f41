/*
 * Taps the same spot with the block hidden, shown and hidden again, and counts the calls that
 * reach the node beneath and the block's handler.
 */
import { expect, test, vi } from 'vitest';
import { Node } from '../../../../engine/nodes/node';
import { startTestStage } from '../../../../engine/recorder/testStage';
import { GlobalBlockCtrl } from './GlobalBlockCtrl';

test('while it blocks, taps reach nobody but its handler', () => {
  const { stage, step } = startTestStage();
  const below = vi.fn();
  const root = stage.addChild(new Node());
  root.setSize(640, 1136);
  root.on('click', below, below);
  const block = root.addScript(GlobalBlockCtrl);
  const func = vi.fn();
  const tap = () => {
    step(20);
    stage.tap(100, 100);
    return [below.mock.calls.length, func.mock.calls.length];
  };
  block.hideLayer();
  expect(tap()).toEqual([1, 0]);
  block.showLayer('guide-fight', { func });
  // A second call for the type on show is ignored, so the tap below still reaches `func`.
  block.showLayer('guide-fight', { func: () => {} });
  expect(tap()).toEqual([1, 1]);
  expect(func).toHaveBeenCalledWith('guide-fight');
  block.hideLayer();
  expect(tap()).toEqual([2, 1]);
  block.showLayer('guide-fight', { func });
  expect(tap()).toEqual([2, 2]);
  root.destroy();
  // The layer hangs on the stage, not under `root`, so it has to go along.
  expect(stage.children).toEqual([]);
});
