/** A battle of the tower, with the real server: whatever befalls it, it is paid exactly once. */
import { expect, test } from 'vitest';
import { ServiceHub } from '../../client/core/hub/ServiceHub';
import { GameData } from '../../client/core/state/GameData';
import { floors } from '../../content/tables/trial/tower';
import { FightType } from '../../protocol/enums/fight';
import { Result } from '../../protocol/enums/result';
import { RewardType } from '../../protocol/enums/reward';
import {
  TowerChanllengeBattleClearRequest as Clear,
  TowerChanllengeQuickRequest,
  TowerChanllengeRequest,
} from '../../protocol/messages';
import { towerOf } from '../../server/rules/trial/towerFloor';
import { type TestGame, testGame } from '../testGame';

const { TYPE_GOLD } = RewardType;
const VIEW = 'XiuLianTaFightLayer';
const LONGEST = 120_000;
/**
 * Gold paid for floor 1. `paidOnce` expects exactly `before + GOLD`: a missed payment leaves
 * `before`, a second one makes `before + 2 * GOLD`.
 */
const GOLD = floors.find(1)!.rewardValue.find(({ type }) => type === TYPE_GOLD)!.count;

/**
 * What the client keeps of a fight that is not settled. It must be undefined once the payment has
 * come, which `paidOnce` checks.
 */
const record = () => ServiceHub.fight.getFightInfo(FightType.TYPE_修炼塔);
/**
 * Result codes of the clears in the order received, so that a test can tell a first refusal from
 * the success that ends it.
 */
const results = (game: TestGame) => game.received(Clear.reply).map(({ result }) => result!.number);
const settled = (game: TestGame) => game.until(() => results(game).includes(Result.Success), LONGEST);
/**
 * Limited to one reply, so that the same request gets its answer when it is sent again.
 */
const loseNextReply = (game: TestGame) => game.server.game.mischief.start('closeBeforeReply', { times: 1 });

/** The first floor is challenged; `enter` opens its view. */
async function challenged() {
  const game = await testGame('middle');
  // The floor is set back to 0 so that floor 1 is the next to win, and the gold is read in the
  // same turn, before anything can be paid.
  const before = game.onServer((player) => {
    towerOf(player).floor = 0;
    return player.purse[TYPE_GOLD]!;
  });
  const { battle } = await game.ask(TowerChanllengeRequest, { floor: 1 });
  const enter = () => ServiceHub.ui.showView(VIEW, battle!, false, { floor: 0 });
  async function paidOnce(): Promise<void> {
    await game.seeNoMore(VIEW, LONGEST);
    // Leaves time for a second payment to arrive late; comparing as soon as the view closes could
    // miss it.
    await game.pass(15_000);
    const onServer = game.onServer((player) => [player.purse[TYPE_GOLD], towerOf(player).floor]);
    // Server and client are compared together: gold and floor there, gold and the missing record
    // here.
    expect([onServer, GameData.getGold(), record()]).toEqual([[before + GOLD, 1], before + GOLD, undefined]);
  }
  return { game, enter, paidOnce };
}

test('after a reload in mid-fight it is settled in the background', async () => {
  const { game, enter, paidOnce } = await challenged();
  enter();
  // Waits for a count above 0: with no record yet, or with no act played, the value is falsy and
  // the waiting goes on.
  await game.until(() => record()?.actCount);
  await game.reload();
  await settled(game);
  await paidOnce();
  // A second reload would start another settlement if anything of the fight were left; the list
  // must still hold a single success.
  await game.reload();
  await paidOnce();
  expect(results(game)).toEqual([Result.Success]);
});

test('who comes back the next day has been paid', async () => {
  const { game, enter, paidOnce } = await challenged();
  enter();
  await game.until(record);
  await game.logOut();
  // Twenty-four hours in milliseconds, passed on the server while the client is logged out.
  game.server.pass(86_400_000);
  await game.reload();
  await paidOnce();
  // The client has sent no clear at all, so the gold did not depend on its asking.
  expect(game.sent(Clear)).toEqual([]);
});

test('with the socket lost at the execute it is fought once', async () => {
  const { game, enter, paidOnce } = await challenged();
  // Has to be armed before the view opens, since opening it sends the request whose reply is to be
  // lost.
  loseNextReply(game);
  enter();
  await settled(game);
  await paidOnce();
  expect(results(game)).toEqual([Result.Success]);
});

// Each row names the moment, the way to lose the socket there, and the first result that the
// client must then receive.
test.for([
  ['before the clear is sent', (game: TestGame) => game.cut(), Result.Success],
  ['before the clear is answered', loseNextReply, Result.Success],
] as const)('with the socket lost %s the view ends', async ([, lose, result]) => {
  const { game, enter, paidOnce } = await challenged();
  enter();
  const { playback } = await game.until(record);
  // Leaps over the whole length of the battle. Without it the clear would be refused with
  // `BattleIsNotFinished`, as in the next test.
  await game.leap(playback.endtime - playback.starttime);
  await lose(game);
  (await game.view(VIEW)).ctrl.endFight();
  await paidOnce();
  expect(results(game)[0]).toBe(result);
});

test('a clear that comes too early is repeated until it is taken', async () => {
  const { game, enter, paidOnce } = await challenged();
  enter();
  await game.until(record);
  // No time has been leapt here, so the battle still runs on the server when the view asks to
  // settle.
  (await game.view(VIEW)).ctrl.endFight();
  await settled(game);
  await paidOnce();
  // First and last result are compared and not the whole list, because the number of repeats
  // between them is left open.
  expect([results(game)[0], results(game).at(-1)]).toEqual([Result.BattleIsNotFinished, Result.Success]);
});

test('a quick challenge opens its view by itself; skipping waits for the fiftieth floor', async () => {
  const game = await testGame('middle');
  const skipAt = async (passed: number) => {
    game.onServer((player) => Object.assign(towerOf(player), { floor: passed }));
    await game.ask(TowerChanllengeQuickRequest, { floor: 1 });
    await game.until(() => record()?.actCount);
    await game.tap(`${VIEW} btnSkip`);
  };
  await skipAt(49);
  // 49 floors are one short of 50: the tap on the button brings a toast, and no clear goes out.
  expect([game.toasts, game.sent(Clear)]).toEqual([['通关至50层可跳过'], []]);
  await settled(game);
  await game.reload();
  await skipAt(50);
  // One success for each of the two fights. Nothing waits after the second tap, so its result must
  // be there when `skipAt` returns.
  expect(results(game).slice(-2)).toEqual([Result.Success, Result.Success]);
});
