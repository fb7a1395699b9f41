/*
 * Plays the seal view in a test game that has a server side, and checks what is shown, what is
 * sent and what the heroes gain. Since no seal is offered on the first day, the tests leap two
 * days ahead, most of them through onDayThree. They prepare the player with onServer before the
 * view under test opens, then act by taps on node paths and compare the page with the server's
 * state. Between them they follow a seal from unlocking to reset, and check which heroes may be
 * given and how the views below are kept up to date.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../../../content/tables/goods/itemIds';
import { AttrType, CampType } from '../../../../../protocol/enums/hero';
import { RewardType } from '../../../../../protocol/enums/reward';
import { FormatType } from '../../../../../protocol/kinds';
import { HerosRequest, JadeSealStageUpResetRequest, JadeSealUnlockRequest } from '../../../../../protocol/messages';
import type { Player } from '../../../../../server/game/player';
import { armyOf } from '../../../../../server/rules/battle/army';
import { addHero, emptyFormat } from '../../../../../server/rules/hero/heroes';
import { sealsOf } from '../../../../../server/rules/hero/seals';
import { plainsTeamsOf } from '../../../../../server/rules/hero/standing';
import { testGame } from '../../../../../tests/testGame';
import { AltarTab } from '../../../../core/enums/tabs';
import { UIText } from '../../../../core/text/UIText';
import { HeroMgr } from '../role/HeroMgr';

const TWO_DAYS = 2 * 86_400_000;
/** A five-star hero of the gods. */
const GOD = 2540105;

/**
 * The leap has to come before the view opens, because the view works out its camps once, when it
 * is built.
 */
async function onDayThree(account: 'rich' | 'all') {
  const game = await testGame(account);
  await game.leap(TWO_DAYS);
  // A node that exists but is hidden counts as not shown, which is what the checks on red points
  // and buttons rely on.
  const shows = (path: string) => game.find(`YuXiLayer ${path}`) !== undefined;
  return { game, shows, tap: (path: string) => game.tap(`YuXiLayer ${path}`) };
}

test('a seal is unlocked with a hero, raised, advanced and reset', async () => {
  const { game, shows, tap } = await onDayThree('rich');
  const { code } = game.onServer((player) => {
    // Locking the heroes already there leaves the added one as the candidate, so the first entry
    // of the picker must be it.
    for (const hero of player.roster.heroes) hero.lock = true;
    return Object.assign(addHero(player, GOD), { level: 20 });
  });
  // Takes the first hero of the camp in the roster. The account needs another one besides the
  // added hero, because this is read again after that one has been spent.
  const lifeOfGod = () =>
    game.onServer((player) => {
      const god = player.roster.heroes.find(({ dataId }) => HeroMgr.getCfg(dataId)?.power === CampType.TYPE_SHEN)!;
      return armyOf(player).valuesOf(god).get(AttrType.LIFE)!;
    });
  const cinnabar = () => game.onServer(({ bag }) => bag[RewardType.TYPE_ITEM]![Item.sealCinnabar]!);
  // Kept for later: life must rise above the first value, and the reset must bring the cinnabar
  // back to the second.
  const [bare, owned] = [lifeOfGod(), cinnabar()];
  await game.open('RoleBagLayer');
  await game.tap('RoleBagLayer btn_yuxi');
  // The camp at index 4 has no candidate and shows no dot. One step to the left leads to index 3,
  // the camp of the added hero.
  await tap('list_camp[4]');
  expect(shows('img_bg img_red')).toBe(false);
  await tap('btn_left');
  expect(shows('img_bg img_red')).toBe(true);
  await tap('btn_unlock');
  expect(game.toasts).toContain(UIText.TEXT_YUXI_TIP1);
  expect(game.sent(JadeSealUnlockRequest)).toEqual([]);

  await tap('img_bg');
  await game.tap('HeroSelectLayer list_array[0]');
  await game.tap('HeroSelectLayer btn_select');
  expect(game.text('YuXiLayer lab_chosen')).toBe('1/1');
  await tap('btn_unlock');
  await game.tap('RewardLayer img_click');
  expect(game.sent(JadeSealUnlockRequest)).toMatchObject([{ camp: CampType.TYPE_SHEN, herocode: code }]);
  expect(lifeOfGod()).toBeGreaterThan(bare);

  await tap('btn_levelup');
  // One press has given 10 of the 20 exp that level 1 asks for.
  expect(['lab_lv', 'lab_exp', 'list_level[0] lab_value'].map((path) => game.text(`YuXiLayer ${path}`))).toEqual([
    'Lv:1',
    '10/20',
    '176',
  ]);
  // Sixteen more presses make 17, which is one short of level 10, so advancing must still be
  // refused.
  for (let press = 1; press < 17; press++) await tap('btn_levelup');
  await tap('tab_kind[1]');
  expect([game.text('YuXiLayer lab_condition'), shows('btn_stageup')]).toEqual(['【10级可进阶】', false]);
  // Nothing has been advanced yet, so the reset ends in a tip, without a prompt or a request.
  await tap('btn_reset');
  expect(game.toasts).toContain(UIText.TEXT_YUXI_TIP5);
  expect(game.sent(JadeSealStageUpResetRequest)).toEqual([]);

  await tap('tab_kind[0]');
  // The 18th press reaches level 10, which opens the way to the stages.
  await tap('btn_levelup');
  const raised = lifeOfGod();
  await tap('tab_kind[1]');
  // Six presses carry the stage from Lv:0 to Lv:1. The row reached then asks for seal level 20, so
  // the condition line changes with it.
  for (let step = 0; step < 6; step++) await tap('btn_stageup');
  expect([game.text('YuXiLayer lab_stage'), game.text('YuXiLayer lab_condition')]).toEqual(['Lv:1', '【20级可进阶】']);
  expect(lifeOfGod()).toBeGreaterThan(raised);
  await tap('btn_reset');
  await game.tap('PromptBoardLayer btn_ok');
  await game.tap('RewardLayer img_click');
  // The reset takes away what the stages gave and returns all the cinnabar, but the levels stay:
  // life falls back to `raised`, not to `bare`.
  expect([lifeOfGod(), cinnabar(), game.text('YuXiLayer lab_stage')]).toEqual([raised, owned, 'Lv:0']);

  await tap('close');
  await game.settle();
  const listed = [...(await game.view('RoleBagLayer')).roleArray.array!];
  const { heros } = await game.ask(HerosRequest);
  expect(listed.some(({ dataId }) => HeroMgr.getCfg(dataId)?.power === CampType.TYPE_SHEN)).toBe(true);
  // Each hero in the list must equal one in the server's fresh answer, so neither the spent hero
  // nor old values may remain. The list may hold fewer heroes than the answer.
  expect(heros).toEqual(expect.arrayContaining(listed));
});

// Each case gives a name for the title and a function that puts the added hero into a formation on
// the server. As the other heroes are locked, a picker that is not empty would mean that this one
// is offered wrongly.
test.each<[string, (player: Player, code: string) => unknown]>([
  ['another formation', ({ formats }, code) => (formats[FormatType.TAIL_TOWER] = { ...emptyFormat(), FU: code })],
  [
    'a team of the Central Plains',
    (player, code) => (plainsTeamsOf(player).formats = [{ ...emptyFormat(), FU: code }, emptyFormat(), emptyFormat()]),
  ],
])('a hero of %s is not offered for a seal', async (_where, hold) => {
  const { game, shows, tap } = await onDayThree('rich');
  game.onServer((player) => {
    for (const hero of player.roster.heroes) hero.lock = true;
    hold(player, addHero(player, GOD).code);
  });
  await game.open('YuXiLayer');
  await tap('list_camp[3]');
  await tap('img_bg');
  expect([shows('img_bg img_red'), (await game.view('HeroSelectLayer')).box_empty.visible]).toEqual([false, true]);
});

test('a hero picked for a seal goes to the seal, also above the altar', async () => {
  const { game, tap } = await onDayThree('rich');
  // No hero is locked here, so the first one listed need not be the added one; the test needs just
  // one that can be picked.
  game.onServer((player) => addHero(player, GOD));
  await game.open('AltarLayer', [AltarTab.GJJT]);
  await game.open('YuXiLayer');
  await tap('list_camp[3]');
  await tap('img_bg');
  await game.tap('HeroSelectLayer list_array[0]');
  await game.tap('HeroSelectLayer btn_select');
  expect(game.text('YuXiLayer lab_chosen')).toBe('1/1');
});

test('the first day offers no seal; later five, one of them at its top', async () => {
  const game = await testGame('all');
  await game.open('YuXiLayer');
  await game.see('YuXiLayer box_empty');
  await game.tap('YuXiLayer close');
  await game.leap(TWO_DAYS);
  // Five points put the first seal, with the stage level it has in this account, on a row that has
  // no further upgrade.
  game.onServer((player) => Object.assign(sealsOf(player)[0]!, { stagestage: 5 }));
  await game.open('YuXiLayer');
  await game.see('YuXiLayer lab_levelmax');
  expect([game.text('YuXiLayer lab_exp'), game.find('YuXiLayer btn_levelup')]).toEqual(['0/0', undefined]);
  expect(game.find('YuXiLayer list_camp[0] img_red')).toBeUndefined();
  await game.tap('YuXiLayer tab_kind[1]');
  await game.see('YuXiLayer lab_stagemax');
  const names = [];
  // Four steps to the right name the other camps and the fifth wraps round, so the last name is
  // that of the camp at the start.
  for (let step = 0; step < 5; step++) {
    await game.tap('YuXiLayer btn_right');
    names.push(game.text('YuXiLayer lab_seal'));
  }
  expect(names).toEqual(['万妖印', '太清印', '昊天玺', '九幽印', '人皇玺']);
  // The stage tab was open before the steps, and changing the camp goes back to the level tab.
  await game.see('YuXiLayer box_level');
});

test("the hero's values lead to the seal, and the hero view knows of it afterwards", async () => {
  const { game, tap } = await onDayThree('rich');
  game.onServer((player) => addHero(player, GOD));
  const { heros } = await game.ask(HerosRequest);
  await game.open('RoleLayer', [heros[0]!, heros, heros]);
  const before = Number(game.text('RoleLayer fot_value'));
  await game.tap('RoleLayer btn_info');
  await game.tap('RoleInfoLayer list_bonus[1] btn_go');
  // The view opens on the first camp, whose seal is already unlocked in this account, so it can be
  // raised without choosing one.
  await tap('btn_levelup');
  await tap('list_camp[3]');
  // The added hero stands last in the answer, so this hands it over without going through the
  // picker. What is left, `slice(0, -1)`, is what the hero view must hold afterwards.
  (await game.view('YuXiLayer')).SetSelectUnLock(heros.slice(-1));
  await tap('btn_unlock');
  await tap('close');
  expect((await game.view('RoleLayer')).roleInfoList).toEqual(heros.slice(0, -1));
  // The new value may reach the hero view some time after the close, so the test waits for it and
  // does not compare at once.
  await game.until(() => Number(game.text('RoleLayer fot_value')) > before);
});
