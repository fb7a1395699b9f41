/*
 * Feeds the artifact button hand-made server replies and checks its text, its bar and its end. The
 * network is replaced by a stub that keeps the callback of the last request, so the test decides
 * when a reply comes and what it says.
 */
import { expect, test } from 'vitest';
import { openTables } from '../../../../core/cfg/testTables';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { ProgressBar } from '../../../../engine/controls/progressBar';
import { Node } from '../../../../engine/nodes/node';
import { startTestStage } from '../../../../engine/recorder/testStage';
import { Label } from '../../../../engine/text/label';
import { ZzShenqiBtnCtrl } from './ZzShenqiBtnCtrl';

test('the button follows the tasks of the next artifact, and is gone after the last one', () => {
  const { stage, step } = startTestStage();
  // Act 1 looks up row 2, which is a real artifact; act 2 looks up row 3, whose order of -1 marks
  // the end.
  openTables({ [Res.CONFIG.WEAPON]: { 2: { id: 2, order: 2, animation: '' }, 3: { id: 3, order: -1 } } });
  let reply = (_: object) => {};
  ServiceHub.net = {
    listenResponse() {},
    rmListener() {},
    sendMsg: (
      _form: unknown,
      _response: unknown,
      { func, thisObj }: { func(reply: object): void; thisObj: object },
    ) => {
      reply = (got) => func.call(thisObj, got);
    },
  } as never;
  const button = stage.addChild(new Node());
  const [plbl, pbar] = [new Label(), new ProgressBar()];
  button.addScript(ZzShenqiBtnCtrl, { plbl, pbar });
  // Lets the script start and send its request; until then reply is the empty function.
  step(20);
  reply({ act: 1, tasks: [{ reward: true }, { reward: false }, { reward: false }, { reward: false }] });
  expect([plbl.text, pbar.value]).toEqual(['1/4', 0.25]);
  // Without tasks the share is 0 / 0, which is NaN, and the bar has to read 0.
  reply({ act: 1, tasks: [] });
  expect([plbl.text, pbar.value]).toEqual(['0/0', 0]);
  reply({ act: 2, tasks: [] });
  expect(button.destroyed).toBe(true);
});
