/*
 * Drives the whole demo on a test stage, with time moved by hand through step and fingers replaced
 * by tap. open puts the atlas and the skeleton into the loader before the view is made, so nothing
 * has to be fetched.
 */
import { expect, test } from 'vitest';
import { dialogs } from '../dialogs/dialogs';
import { loader } from '../loading/loader';
import { census } from '../nodes/census';
import { startTestStage } from '../recorder/testStage';
import { type RewardView, startDemo } from './demo';
import { demoAtlas } from './pieces';
import { spirit } from './spirit';

async function open() {
  const tools = startTestStage();
  loader.put('demo.atlas', demoAtlas());
  loader.put('spirit.json', spirit);
  const view = startDemo();
  // Lets promise callbacks that are already waiting run before time moves on.
  await Promise.resolve();
  tools.step(500);
  return { ...tools, view };
}

test('the demo runs without a browser, from a tap on a row to the end of its dialog', async () => {
  const { view, step, tap } = await open();
  const row = () => view.list_task.cell(1)!;
  tap(row().btn_take);
  step(500);
  const reward = dialogs.top() as RewardView;
  expect(reward.lab_title.text).toBe(row().lab_title.text);
  tap(reward.btn_take);
  step(500);
  expect([reward.destroyed, row().btn_take.label, row().btn_take.disabled]).toEqual([true, '已领取', true]);
  view.destroy();
  step(16);
  // The baseline is counted after the first view is gone, so a second round that leaves nodes
  // behind shows as a difference.
  const { nodes } = census();
  const again = startDemo();
  step(500);
  again.destroy();
  step(16);
  expect(census()).toMatchObject({ timers: 0, tweens: 0, nodes });
});

test('only what moves is drawn again', async () => {
  const { view, step, recorder } = await open();
  recorder.clear();
  step(100);
  expect([...recorder.touched()].sort()).toEqual(['sk_guest', 'sk_guide']);
  recorder.clear();
  const { btn_take } = view.list_task.cell(2)!;
  // A changed label should redraw one child of the button and leave the rest of the row alone.
  btn_take.label = '已领取';
  step(16);
  const redrawn = recorder.operations.filter(({ do: what, node }) => what === 'draw' && node.parent === btn_take);
  expect(redrawn.length).toBe(1);
});
