import { expect, test } from 'vitest';
import { guideFlows } from '../../../../../../content/tables/guide/guide';
import { testGame } from '../../../../../../tests/testGame';
import { lineOf } from '../../../../../app/dev/play/reach';
import { GameConfig } from '../../../../../core/config/GameConfig';
import { GameData } from '../../../../../core/state/GameData';
import { stage } from '../../../../../engine/nodes/stage';
import { cityList, TargetFrom } from '../../../../../ui/tables/guideCodes';
import { openGuide } from './openGuide';
import { city } from './screens';
import { aimAt } from './targets';

/**
 * Borrows the first row of the table and replaces its coordinates, so the results do not depend on
 * that row's own numbers.
 */
const aim = (x: number, y: number) => {
  const step = { fingercoordinatex: [x], fingercoordinatey: [y], tipcoordinatex: [10], tipcoordinatey: [20] };
  const { target, tip } = aimAt({ ...guideFlows.rows[0]!, ...step }, 0);
  return [target.x, target.y, tip.x, tip.y];
};

// A height of 1280 is 144 more than the design's 1136. A middle anchor moves by 72, so 837 becomes
// 909; a lower one by 144, so 1080 becomes 1224. The tip moves along.
test('points follow their anchors on a long screen, buildings come into sight, and a target that is missing can still be tapped', async () => {
  const game = await testGame('new', { height: 1280 });
  const expected = {
    837: [5, 837, 10, 20],
    100837: [5, 909, 10, 92],
    201080: [5, 1224, 10, 164],
    301000: [5, 1000, 10, 20],
    70001: [100, 100, 110, 120],
    70002: [320, 640, 330, 660],
    10099: [320, 640, 385, 715],
  };
  expect(Object.fromEntries(Object.keys(expected).map((y) => [y, aim(5, Number(y))]))).toEqual(expected);
  // The two that fall back to the middle of the screen warn; 70001 gets its fixed place silently.
  expect(game.warnings).toHaveLength(2);

  // Lists the buildings whose aimed point, when hit, does not lead to the building itself.
  const missed = Object.entries(cityList).filter(([code, name]) => {
    const [x, y] = aim(0, TargetFrom.BUILDING + Number(code));
    return !lineOf(stage.hit(x!, y!)).includes(city()![name]!);
  });
  expect(missed).toEqual([]);

  // Comes last because aiming at this button switches to the other main screen.
  aim(0, 60003);
  expect(GameData.gameLayer!.isWarLayer).toBe(true);
});

test('the placement aid lets taps through, and puts the finger where its fields say', async () => {
  const game = await testGame('new');
  GameConfig.isTeachTest = true;
  const { ani_finger, img_tip, ip_finger1, ip_finger2 } = openGuide()!;
  await game.pass(100);
  expect([ip_finger1.text, ip_finger2.text]).toEqual(['10011', '10011']);

  await game.type(ip_finger2, '40003');
  ip_finger2.event('enter');
  const mail = game.find('btn_mail')!;
  const { x, y } = mail.toStage(mail.width / 2, mail.height / 2);
  expect([ani_finger.x, ani_finger.y, img_tip.x, img_tip.y, ip_finger1.text]).toEqual([x, y, x - 60, y - 120, '40003']);
  await game.tap(mail);
  await game.see('MailLayer');
});
