/*
 * Follows toasts on a test stage through popping up, holding, fading and reuse. Time moves only by
 * `step`, so the sums of the steps must fit the durations in `TipLayer`.
 */
import { expect, test } from 'vitest';
import { census } from '../../engine/nodes/census';
import { Node } from '../../engine/nodes/node';
import { startTestViews } from '../view/testView';
import { showTipLayer, type TipLayer } from './TipLayer';

test('toasts pop up, hold, fade and are used again, without taking a tap', () => {
  const { stage, step } = startTestViews();
  let taps = 0;
  const below = stage.addChild(Object.assign(new Node(), { width: 640, height: 1136 }));
  below.on('click', below, () => taps++);
  const tips = () => stage.children.filter((child): child is TipLayer => child.name === 'TipLayer');

  showTipLayer('一');
  const [first] = tips();
  step(100);
  showTipLayer('二');
  step(300);
  expect(tips().map((tip) => [tip.lab_tip.text, tip.scaleX, tip.y])).toEqual([
    ['一', 1, (1136 - first!.height) / 2],
    ['二', 1, (1136 - first!.height) / 2],
  ]);
  expect(tips().map((tip) => tip.lab_tip.visible)).toEqual([false, true]);
  stage.tap(320, 568);
  expect(taps).toBe(1);
  // The first toast is 2000 ms old here: 300 to pop and 1500 to hold, so its fade began at 1800.
  step(1600);
  expect(first!.img_bg.alpha).toBeLessThan(1);
  // At 2650 ms the first has ended, at 2600; the second began 100 later and ends at 2700.
  step(650);
  expect(tips().map((tip) => tip.lab_tip.text)).toEqual(['二']);
  step(100);
  const idle = census();
  showTipLayer('三');
  const [{ img_bg, lab_tip }] = tips() as [TipLayer];
  expect([img_bg.alpha, lab_tip.alpha, lab_tip.visible]).toEqual([1, 1, true]);
  expect(img_bg.y + img_bg.height / 2).toBe(lab_tip.y + lab_tip.height / 2);
  step(2700);
  expect(census()).toEqual(idle);
});
