/*
 * Plays the game through taps and checks which dialogs are open afterwards, listed from the lowest
 * to the topmost. Each test starts its own game with `testGame`.
 */
import { expect, test } from 'vitest';
import { testGame } from '../../../tests/testGame';
import { GameData } from '../../core/state/GameData';
import { dialogs } from '../../engine/dialogs/dialogs';
import { LinkGo } from '../helper/LinkGo';
import { MainMenuBtnType } from '../helper/mainMenu';

const open = () => dialogs.open().map(({ name }) => name);

// Dialogs without a level normally stay between 1 and 41. If the tapped one lies at 81,
// `bandPlace` raises that ceiling to 81 and the answer goes to 86.
test('what a tap opens lies above what was tapped, however urgent that is', async () => {
  const game = await testGame('rich');
  game.onServer(({ roster }) => {
    const jade = roster.souls.find(({ skill }) => skill.length > 0)!;
    for (const hero of roster.heroes) hero.souls[0] = jade;
  });
  await game.tap('TopMenuLayer img_headBg');
  await game.tap('PlayerInfoLayer lst_hero[0] img_bg');
  await game.tap('RoleShowInfoLayer list_equip[4] img_bg');
  await game.tap('HunYuInfoLayer btn_skilllook');
  // `HunYuInfoLayer` is no longer in the list, though the tap came from it.
  expect(open()).toEqual(['PlayerInfoLayer', 'RoleShowInfoLayer', 'BingFaLookLayer']);
  await game.tap('BingFaLookLayer close');
  await game.tap('RoleShowInfoLayer btn_info');
  await game.tap('RoleInfoLayer list_bonus[1] btn_go');
  expect(open()).toEqual(['PlayerInfoLayer', 'RoleShowInfoLayer', 'YuXiLayer']);
  await game.tap('TopMenuLayer btn_gold');
  expect(open().at(-1)).toBe('JinBiLayer');
});

test('what the top bar opens leaves the player where they are, also after a jump there', async () => {
  const game = await testGame('rich');
  // The jumps come first because a class keeps what its first opener sets on it, and the top bar
  // must cope with that.
  for (const linktype of ['JinBiLayer', 'ChongZhiLayer']) {
    LinkGo({ linktype });
    await game.settle();
  }
  await game.tap('MainMenuLayer btn_bag');
  for (const button of ['btn_gold', 'btn_chongzhi', 'img_vip', 'img_headBg']) {
    await game.tap(`TopMenuLayer ${button}`);
    expect(open()).toEqual(['BagLayer', expect.any(String)]);
    // Without this, the next button would find a third dialog in the list.
    dialogs.top()!.close();
  }
  expect(GameData.gameLayer!.mainUI.curBtn!.btnType).toBe(MainMenuBtnType.TYPE_背包);
});

test('a log-out ends the greetings, of which each calls the next', async () => {
  const game = await testGame('rich', { popups: true });
  await game.see('ActJRTHLayer');
  GameData.guaJiRewardTime = 30_000;
  await game.logOut();
  // Gives a following greeting time to appear; checked at once, the list could be empty too early.
  await game.pass(1000);
  expect(open()).toEqual([]);
});
