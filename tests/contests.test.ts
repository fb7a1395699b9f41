/** What the views of all contests have in common. */
import { expect, test } from 'vitest';
import { leapTo } from '../client/biz/module/tournament/tourSeason';
import { KowTab } from '../client/core/enums/tabs';
import { KowState } from '../protocol/enums/tournament';
import { HOUR } from '../server/game/time/periods';
import { type TestGame, testGame } from './testGame';

const LONG = 300_000;
const ARENA_FIGHT = 'ArenaLayer list_oppo[0] btn_fight';

/**
 * Ends the fight through the view's controller instead of waiting for it to play out. The result
 * is left open: the caller has to close it before the next fight.
 */
async function fightInArena(game: TestGame): Promise<void> {
  await game.tap(ARENA_FIGHT);
  (await game.view('ArenaFightLayer')).ctrl.endFight();
  await game.see('ArenaResultLayer', LONG);
}

// `fight` must end with the layer named in `result` open or about to open, for the test goes on to
// tap the heads there.
test.for([
  {
    result: 'ArenaResultLayer',
    async fight(game: TestGame) {
      await game.open('ArenaLayer');
      await fightInArena(game);
    },
  },
  {
    result: 'ZyltFightResultLayer',
    async fight(game: TestGame) {
      await game.open('ZyltMainLayer');
      await game.tap('ZyltMainLayer list_oppo[0] btn_fight');
      await game.tap('ZyltFightDetailLayer chk_skip');
      await game.tap('ZyltFightDetailLayer btn_fight');
    },
  },
])('each head of $result opens its player above the result, which stays', async ({ result, fight }) => {
  const game = await testGame('rich');
  await game.leapToWeekday(1, 12);
  await fight(game);
  for (const side of ['A', 'B']) {
    await game.tap(`${result} img_headFrame${side}`);
    await game.see('PersonalInfoLayer');
    await game.settle();
    // The result is still on the stage beneath, so both names can be read at the same moment.
    expect(game.text('PersonalInfoLayer lab_name')).toBe(game.text(`${result} lab_name${side}`));
    await game.tap('PersonalInfoLayer close');
    await game.seeNoMore('PersonalInfoLayer');
  }
  // This tap needs the result to be there still, after both players were opened and closed.
  await game.tap(`${result} img_click`);
  await game.seeNoMore(result);
});

test.for([
  {
    tries: ARENA_FIGHT,
    shown: ['1 挑战', '免费挑战'],
    async spend(game: TestGame) {
      await game.open('ArenaLayer');
      // Three fights use up the free ones, so the button shows a price until the tries are
      // renewed.
      for (const _ of [1, 2, 3]) {
        await fightInArena(game);
        await game.tap('ArenaResultLayer img_click');
        await game.seeNoMore('ArenaResultLayer');
      }
    },
  },
  {
    tries: 'TianTiLayer lab_times',
    shown: ['4', '5'],
    async spend(game: TestGame) {
      await game.open('TianTiLayer');
      await game.tap('TianTiLayer btn_quick');
      await game.closeRewards();
    },
  },
  {
    tries: 'TXDYXiaoZuLayer lab_times',
    shown: ['9/10', '10/10'],
    async spend(game: TestGame) {
      await game.open('TXDYMainLayer', [KowTab.GROUP]);
      await game.tap('TXDYXiaoZuLayer chk_skip');
      await game.tap('TXDYXiaoZuLayer list_oppo[0] btn_fight');
      await game.closeRewards();
    },
  },
])('$tries shows the new tries at midnight', async ({ tries, shown, spend }) => {
  const game = await testGame('rich');
  await leapTo(game, KowState.GROUP);
  await spend(game);
  await game.settle();
  const seen = [];
  // The first reading, an hour on, must still show the spent tries, the second the new ones:
  // "9/10", then "10/10". Without the first, a try that was never spent would pass unnoticed.
  for (const span of [HOUR, 'day'] as const) {
    await game.leap(span);
    await game.pass(1100);
    seen.push(game.text(tries));
  }
  expect(seen).toEqual(shown);
});
