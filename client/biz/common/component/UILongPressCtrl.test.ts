/*
 * Presses a button of 100 by 100, holds it for a given time, may slide off, lets go, and compares
 * the handlers that ran with the expected words. With the defaults, counting starts after 500 ms
 * from a head start of 100 and needs 500, so the first hold fires shortly after 900 ms and later
 * ones about 510 ms apart.
 */
import { expect, test } from 'vitest';
import { Handler } from '../../../engine/base/handler';
import { Node } from '../../../engine/nodes/node';
import { stage } from '../../../engine/nodes/stage';
import { startTestStage } from '../../../engine/recorder/testStage';
import { UILongPressCtrl } from './UILongPressCtrl';

test.for([
  { isOnceFlag: true, ms: 800, leaves: false, heard: 'tap' },
  { isOnceFlag: true, ms: 2000, leaves: false, heard: 'hold' },
  { isOnceFlag: true, ms: 200, leaves: true, heard: '' },
  { isOnceFlag: false, ms: 2000, leaves: false, heard: 'hold hold hold tap' },
  { isOnceFlag: false, ms: 1000, leaves: true, heard: 'hold' },
])('once: $isOnceFlag, held for $ms ms, slides off: $leaves', ({ isOnceFlag, ms, leaves, heard }) => {
  startTestStage();
  const button = stage.addChild(Object.assign(new Node(), { width: 100, height: 100 }));
  const calls: string[] = [];
  const tell = (what: string) => new Handler(null, () => calls.push(what));
  Object.assign(button.addScript(UILongPressCtrl), {
    isOnceFlag,
    clickHandler: tell('tap'),
    longPressHandler: tell('hold'),
  });
  const pass = (time: number) => {
    // The control fires at most once in an update, so time passes in small steps, not in one leap.
    for (let left = time; left > 0; left -= 10) stage.step(10);
  };
  stage.pointer('down', 50, 50);
  pass(ms);
  if (leaves) {
    stage.pointer('move', 300, 50);
    pass(1000);
  }
  stage.pointer('up', leaves ? 300 : 50, 50);
  // However the press ended, the enlarged button must be back at its own scale.
  expect([calls.join(' '), button.scaleX]).toEqual([heard, 1]);
});
