/*
 * Builds one artifact slot on a bare page and takes it through its states: locked, filled but
 * unpaid, payable and resting. The calls build on each other, since setPower and setCD work on the
 * artifact that the second setData stored.
 */
import { expect, test } from 'vitest';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { img, lab } from '../../../../engine/pages/elements';
import { make, Page } from '../../../../engine/pages/page';
import { startTestStage } from '../../../../engine/recorder/testStage';
import { FightShenqiInfo } from './FightShenqiInfo';

const slot = make<FightShenqiInfo>('biz/module/fight/ctrl/FightShenqiInfo');
const page = Page(
  'view/test/slot',
  {},
  slot('slot', {}, img('img_artifact'), img('img_lingli'), lab('lab_number'), img('img_suo'), img('spCD')),
);

test('an artifact of a fight shows its price, whether it can be paid, and how long it rests', () => {
  startTestStage();
  // Only index 0 counts as open, so the empty slot at index 1 shows its lock.
  ServiceHub.shenqi = { getFormationOpenByIndex: (index: number) => index === 0 } as never;
  const { slot: shown, img_suo, img_artifact, lab_number, spCD } = new page();
  expect(shown).toBeInstanceOf(FightShenqiInfo);
  shown.setData(null, 1);
  expect([img_suo.visible, img_artifact.visible]).toEqual([true, false]);
  shown.setData({ cfg: { circularIcon: 'x.png', consume: 3, skillCd: 10 } }, 1);
  expect([img_suo.visible, lab_number.text, shown.gray]).toEqual([false, '3', true]);
  shown.setPower(3);
  expect(shown.gray).toBe(false);
  // 2.5 of 10 is a quarter: the pie starts at 360 * (1 - 0.25) - 90 = 180 and ends at 270.
  shown.setCD(2.5);
  expect(spCD.graphics.shapes).toMatchObject([{ form: 'pie', from: 180, to: 270 }]);
  shown.setCD(0);
  expect(spCD.graphics.shapes).toEqual([]);
});
