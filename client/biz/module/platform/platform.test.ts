/*
 * Plays the hero platform through its real layers against a test game, and checks the page as well
 * as the server's state. `onServer` reads or changes that state directly, which lets a test jump
 * to rare situations such as the last slot or the last level. A change made this way is not on the
 * page until a reply brings it, so the tests reopen the layer, or use the difference on purpose.
 */
import { expect, test, vi } from 'vitest';
import { RewardType } from '../../../../protocol/enums/reward';
import { HeroLevelUpRequest, PlatformUpPanelRequest, PlatformUpRemoveRequest } from '../../../../protocol/messages';
import { eldersOf, emptySlots, platformOf } from '../../../../server/rules/city/platform';
import { testGame } from '../../../../tests/testGame';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import { DAY } from '../../../core/utils/durations';
import { cityOpeners } from '../city/main/cityOpeners';
import { HeroMgr } from '../main-menu/role/HeroMgr';
import { seatHeroes } from './tourPlatform';

/**
 * Shortens paths to the platform layer. Pop-ups are reached through `game` with their full path.
 */
async function play(account: 'rich' | 'all') {
  const game = await testGame(account);
  return {
    game,
    tap: (path: string) => game.tap(`XianTaiWuDaoLayer ${path}`),
    text: (path: string) => game.text(`XianTaiWuDaoLayer ${path}`),
    shows: (path: string) => game.find(`XianTaiWuDaoLayer ${path}`) !== undefined,
  };
}

test('a hero is seated and removed, the slot cleared, and another unlocked', async () => {
  const { game, tap, text, shows } = await play('rich');
  const diamonds = () => game.onServer(({ purse }) => purse[RewardType.TYPE_DIAMOND]!);
  const before = diamonds();
  cityOpeners.openXTWD();
  await tap('list_slots[5]');
  const offered = (await game.view('XTWDHeroSelectLayer')).list_array.array!.map(({ code }) => code);
  // None of the elders may be offered for a slot.
  expect(game.onServer((player) => eldersOf(player).filter(({ code }) => offered.includes(code)))).toEqual([]);
  // The second tap on hero 0 takes the choice back, the third chooses hero 1, and the fourth is
  // ignored because one is chosen already. Hence `offered[1]` below.
  for (const place of [0, 0, 1, 2]) await game.tap(`XTWDHeroSelectLayer list_array[${place}] img_bg`);
  await game.tap('XTWDHeroSelectLayer btn_ok');
  expect(game.onServer((player) => platformOf(player).slots[5]!.hero)).toBe(offered[1]);
  // The level a seated hero gets is the platform's own.
  expect(game.text('XTWDAddHeroLayer lab_after')).toBe(text('lab_level'));
  await game.tap('XTWDAddHeroLayer img_click');

  await tap('list_slots[6]');
  // The hero seated before is no longer offered, which makes the list one shorter.
  expect((await game.view('XTWDHeroSelectLayer')).list_array.array).toHaveLength(offered.length - 1);
  // Nothing is chosen here, so the button closes the pop-up without seating anyone.
  await game.tap('XTWDHeroSelectLayer btn_ok');
  await tap('list_slots[5]');
  await game.tap('XTWDUnloadLayer btn_ok');
  await game.seeNoMore('XTWDUnloadLayer');
  // Lets the one-second countdown tick, so the label must have moved on from a full day to
  // 23:59:5x.
  await game.pass(2500);
  expect(text('list_slots[5] lab_time')).toMatch(/^23:59:5/);
  await tap('list_slots[5]');
  await game.tap('XTWDCoolingLayer btn_xianyu');
  // The slot is free again, and clearing it cost 300 diamonds.
  expect([shows('list_slots[5] img_bg1'), before - diamonds()]).toEqual([true, 300]);

  // Slot 8 is still locked and gives a toast. Slot 7 is next in line and asks for its price.
  await tap('list_slots[8]');
  await tap('list_slots[7]');
  await game.tap('PromptBoardLayer btn_ok');
  // With slot 7 bought, slot 8 moves up to be the next one to unlock.
  expect([text('lab_count'), text('lab_stones'), shows('list_slots[8] img_bg4')]).toEqual(['8/62', '4100', true]);
  const { TEXT_XTWD_TIP_1, TEXT_XTWD_TIP_2, TEXT_XTWD_TIP_3, TEXT_XTWD_TIP_4, TEXT_XTWD_TIP_5 } = UIText;
  // Five toasts in the order of the steps: seated, removed, cleared, locked, unlocked.
  expect(game.toasts).toEqual([TEXT_XTWD_TIP_3, TEXT_XTWD_TIP_4, TEXT_XTWD_TIP_5, TEXT_XTWD_TIP_1, TEXT_XTWD_TIP_2]);
});

test('a slot turns free by itself, a refused removal is told once, and the last slot ends the unlocking', async () => {
  const { game, tap, text, shows } = await play('rich');
  await seatHeroes(game, 2);
  await game.ask(PlatformUpRemoveRequest, { index: 0 });
  game.onServer((player) => {
    // Sets up a platform with its 62 slots open, so the add button has nothing left to offer.
    const platform = Object.assign(platformOf(player), { unlockedIndex: 60 });
    platform.slots.push(...emptySlots(62 - platform.slots.length));
  });
  // Leaves 20 seconds of the cool-down. The 21 that pass later end it while the layer stays open.
  await game.leap(DAY - 20_000);
  (await game.open('XianTaiWuDaoLayer')).list_slots.scrollTo(0);
  await game.see('XianTaiWuDaoLayer list_slots[0] img_bg3');
  expect([text('lab_count'), shows('btn_addhero')]).toEqual(['62/62', false]);
  await game.pass(21_000);
  expect(shows('list_slots[0] img_bg1')).toBe(true);

  await tap('list_slots[1]');
  // The server loses the hero while the page still shows it, so the pop-up opens but its request
  // is refused.
  game.onServer((player) => Object.assign(platformOf(player).slots[1]!, { hero: '' }));
  await game.tap('XTWDUnloadLayer btn_ok');
  await game.pass(100);
  // The platform layer and the pop-up both deal with removals, yet one toast appears, and the
  // pop-up stays open.
  expect([game.toasts, game.find('XTWDUnloadLayer') !== undefined]).toEqual([['位置无人占用'], true]);
});

test('the sixth elder at the top calls the guide; the platform breaks through and is raised to its end', async () => {
  const { game, tap, text, shows } = await play('all');
  const triggerGuide = vi.fn();
  // Replaces the guide by a copy with a spy, so calls can be counted without a guide opening.
  ServiceHub.guide = { ...ServiceHub.guide, triggerGuide };
  // One level short of what the breakthrough needs: the button stays hidden and the guide is not
  // called.
  const { code } = game.onServer((player) => Object.assign(eldersOf(player)[0]!, { level: 349 }));
  await game.open('XianTaiWuDaoLayer');
  expect([text('lab_level'), shows('btn_broken'), triggerGuide.mock.calls]).toEqual(['Lv.349', false, []]);
  // The level-up is sent past the layer, so its open page does not change. `XtwdMgr` hears the
  // reply, and reopening brings the button.
  await game.ask(HeroLevelUpRequest, { code, times: 1 });
  await tap('btn_close');
  await game.open('XianTaiWuDaoLayer');
  await game.see('XianTaiWuDaoLayer btn_broken');
  expect(triggerGuide).toHaveBeenLastCalledWith(3, 29);

  await tap('btn_broken');
  expect([text('lab_count'), shows('sk_elder'), shows('btn_broken')]).toEqual(['18/68', false, false]);
  // One level below the end. The layer is reopened to fetch it, and a single raise then reaches
  // 410 and hides the raise panel.
  game.onServer((player) => Object.assign(platformOf(player), { ownLevel: 409 }));
  await tap('btn_close');
  const { html_level } = await game.open('XianTaiWuDaoLayer');
  await tap('btn_shengji');
  await game.tap('XTWDUpLevelLayer btn_ok');
  expect([html_level.innerHTML.replace(/<.*?>/g, ''), shows('img_up')]).toEqual(['Lv.410/410', false]);
  // Three openings of the layer and one request by `XtwdMgr` after the level-up. Breaking through
  // and raising patch the model without asking again.
  expect(game.sent(PlatformUpPanelRequest)).toHaveLength(4);
});

test('the hero view of a seated hero shows the lent level and offers no level of its own', async () => {
  const { game } = await play('rich');
  const [hero] = await seatHeroes(game, 1);
  // A level of its own far below the lent one, so the 180 read at the end can come only from the
  // platform.
  game.onServer((player) => Object.assign(player.hero(hero!.code), { level: 7 }));
  HeroMgr.liveHeros(game, () => {});
  await game.settle();
  // Read after `settle`, when the hero list has arrived with the seated hero in it.
  const { heros } = ServiceHub.player.info;
  const view = await game.open('RoleLayer', [heros.find(({ code }) => code === hero!.code)!, heros, heros]);
  await game.see('RoleLayer lab_platform');
  expect([view.btn_levelup.disabled, game.text('RoleLayer lab_level')]).toEqual([true, '180']);
});
