/*
 * Plays both pickers against a test server: it sets up the player's goods there, opens a picker,
 * taps its buttons and reads back what server and view then hold. The first test follows one place
 * through changing and taking off, the second covers a refused and an accepted jade.
 */
import { expect, test } from 'vitest';
import { RewardType } from '../../../../../../protocol/enums/reward';
import { HeroRecord } from '../../../../../../protocol/messages';
import { testGame } from '../../../../../../tests/testGame';
import { EquipSelectMode, HunYuChangeMode } from '../../../../../core/enums/popups';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';

test('the picker lists the pieces of its place, the best first, and changes or takes off the worn one', async () => {
  const game = await testGame('middle');
  const [plain, good, fine, helmet] = [11100, 13104, 13205, 24107];
  const code = game.onServer(({ bag, roster }) => {
    // The helmet fits another place and must not be listed; the two copies of good share one row.
    bag[RewardType.TYPE_EQUIP] = { [fine]: 1, [good]: 2, [helmet]: 1 };
    roster.heroes[0]!.equips[0] = plain;
    return roster.heroes[0]!.code;
  });
  // Position 1 in the view's arguments is index 0 in the server's array.
  const worn = () => game.onServer((player) => player.hero(code).equips[0]!);
  const open = async () => {
    await game.open('EquipSelectLayer', [EquipSelectMode.CHANGE, 1, { base: HeroRecord.of({ code }) }, worn()]);
    return (await game.view('EquipSelectLayer')).list_equip.array?.map(({ dataId }) => dataId);
  };
  expect(await open()).toEqual([fine, good]);
  await game.tap('EquipSelectLayer list_equip[0] btn_equip');
  await game.seeNoMore('EquipSelectLayer');
  // The piece taken from the hero is back in the bag and now a candidate, while fine has left the
  // list.
  expect([worn(), await open()]).toEqual([fine, [good, plain]]);
  await game.tap('EquipSelectLayer btn_off');
  await game.seeNoMore('EquipSelectLayer');
  expect(worn()).toBe(0);
});

test('a jade shows its lines and goes into the slot; a refused one leaves the picker open and says nothing', async () => {
  const game = await testGame('rich');
  const { code, jade } = game.onServer(({ roster }) => {
    const [first] = roster.souls;
    // Two values and one skill make two lines, and a tap on the skill of the second must open
    // nothing.
    roster.souls = [{ ...first!, property: [10401, 10402], skill: [5000101] }];
    return { code: roster.heroes[0]!.code, jade: first!.code };
  });
  // A hero's slots are 0 and 1, so the server refuses this one.
  const NO_SLOT = 2;
  await game.open('HunYuChangeLayer', [HunYuChangeMode.HERO, NO_SLOT, null, { code }]);
  await game.tap('HunYuChangeLayer list_jade[0] list_lines[1] btn_skill');
  expect(layerIsInStage('HunYuInfoLayer')).toBeUndefined();
  await game.tap('HunYuChangeLayer list_jade[0] list_lines[0] btn_skill');
  await game.tap('HunYuInfoLayer close');
  await game.tap('HunYuChangeLayer list_jade[0] btn_equip');
  expect(game.toasts).toEqual([]);
  // There is still a close button to tap, as the refusal left the picker open.
  await game.tap('HunYuChangeLayer close');

  await game.open('HunYuChangeLayer', [HunYuChangeMode.HERO, 0, null, { code }]);
  await game.tap('HunYuChangeLayer list_jade[0] btn_equip');
  await game.seeNoMore('HunYuChangeLayer');
  expect(game.onServer((player) => player.hero(code).souls[0]?.code)).toBe(jade);
});
