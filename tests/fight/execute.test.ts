/** A fight view that waits for the server is never left without a way out. */
import { expect, test } from 'vitest';
import { ServiceHub } from '../../client/core/hub/ServiceHub';
import { Result } from '../../protocol/enums/result';
import {
  TowerChanllengeBattleClearRequest as Clear,
  TowerChanllengeExecuteRequest as Execute,
  TowerChanllengeRequest,
} from '../../protocol/messages';
import { heaviestBattle } from '../../server/battle/testBattles';
import { type TestGame, testGame } from '../testGame';
import { fightEvents, openFight, reportOf, TOWER, untilEnd } from './testFight';

/**
 * This only opens the challenge. The request that has it fought is left to the view.
 */
const challenge = async (game: TestGame) => (await game.ask(TowerChanllengeRequest, { floor: 1 })).battle!;

// A refusal arrives at once, so a second is enough for it. A dropped message brings no answer at
// all, and the view has to give up by itself within 46 seconds.
test.for([
  { fault: 'unknownResult', within: 1000 },
  { fault: 'drop', within: 46_000 },
] as const)('an execute that meets "$fault" is told, and the view closes', async ({ fault, within }) => {
  const game = await testGame('middle');
  const events = fightEvents();
  const view = openFight(await challenge(game));
  game.server.game.mischief.start(fault);
  await game.pass(within);
  // The fight is announced and ended once each, and the player is told once, not again for each
  // further attempt.
  expect([view.destroyed, events, game.toasts.length]).toEqual([true, ['start', 'end'], 1]);
  expect(ServiceHub.fight.isFighting()).toBe(false);
});

test('neither a double tap nor a doubled reply fights twice; the anger of the match-3 phase is sent', async () => {
  const game = await testGame('middle');
  const battle = await challenge(game);
  const view = openFight(battle, false, { needSanxiao: true });
  await game.pass(1000);
  // The anger is changed in the view alone, so a 7 in the request can only come from what the view
  // holds at the time of sending.
  view.getHeroByPos(battle.format[0]!.position)!.updateAnger(7);
  game.server.game.mischief.start('double');
  for (let taps = 0; taps < 4; taps++) {
    view.btn_fight.event('click');
    // The direct call does not pass through the button, so a button that ignores quick taps would
    // not be enough. Four turns make eight attempts in about a second, and one request may result.
    view.startFight(true);
    await game.pass(260);
  }
  await untilEnd(game, view);
  const sent = game.sent(Execute).map(({ battleReq }) => [battleReq!.format[0]!.anger, battleReq!.record]);
  expect([sent, view.settled.length]).toEqual([[[7, '三消记录']], 1]);
});

test('a clear whose reply does not come is settled over the next line', async () => {
  const game = await testGame('middle');
  const view = openFight(await challenge(game), false, { clears: true });
  await game.until(() => view.ctrl.isFighting);
  await game.leap(120_000);
  game.server.game.mischief.start('drop');
  // The reply to this clear is dropped. The fault is lifted two seconds later, so that a clear
  // sent again over the next line can be answered.
  view.ctrl.endFight();
  await game.pass(2000);
  game.server.game.mischief.stop();
  await game.until(() => game.received(Clear.reply).length > 0, 30_000);
  await game.settle();
  expect(ServiceHub.fight.isFighting(TOWER)).toBe(false);
  // Exactly one reply has arrived, and it is a success: the clear that was repeated is not turned
  // down.
  expect(game.received(Clear.reply).map(({ result }) => result!.number)).toEqual([Result.Success]);
});

test('a fight plays without a game around it, as in the opening story', async () => {
  const game = await testGame('middle');
  // After this there is no player and no line to the server, so the view has to live on the report
  // alone.
  await game.logOut();
  const view = openFight(reportOf({ ...heaviestBattle(), rounds: 1 }));
  await untilEnd(game, view);
  view.closeFight();
  expect([view.destroyed, game.warnings]).toEqual([true, []]);
});
