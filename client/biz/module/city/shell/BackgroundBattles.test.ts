/*
 * Checks what becomes of battles that go on without a view: when their result is asked for, which
 * view opens, and what happens when the reply is lost, refused or kept elsewhere. The tests put a
 * battle into the game layer, move the clock past its end and wait until the battle is gone from
 * there. Requests are counted on the client's side, and views are either really opened or caught
 * by a spy.
 */
import { expect, test, vi } from 'vitest';
import { FightType } from '../../../../../protocol/enums/fight';
import {
  ArenaChanllengeStartResponse,
  TowerChanllengeBattleClearRequest as Clear,
  Playback,
  TestFightRequest,
  TowerChanllengeExecuteRequest,
  TowerChanllengeRequest,
} from '../../../../../protocol/messages';
import { towerOf } from '../../../../../server/rules/trial/towerFloor';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { bossFight, decided } from '../../../../../tests/tour/fights';
import { getTimeNow } from '../../../../core/general/clock';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { GameData } from '../../../../core/state/GameData';
import { AddItemConst } from '../../arena/AddItemConst';

const { TYPE_修炼塔: TOWER, TYPE_ARENA } = FightType;

/** A battle of the tower that runs without a view. */
async function leftBattle(game: TestGame, floor = 1): Promise<Playback> {
  // The second request carries no floor, so this one has to name it first.
  await game.ask(TowerChanllengeRequest, { floor });
  const playback = (await game.ask(TowerChanllengeExecuteRequest)).battleResp!.playback!;
  GameData.gameLayer!.addFight(playback);
  return playback;
}
const isOpen = (type: FightType) => GameData.gameLayer!.getFightByType(type) !== undefined;
/**
 * Records which view would open without opening it. It has to be in place before the battle ends,
 * or the call is missed.
 */
const keepViewsShut = () => vi.spyOn(ServiceHub.ui, 'showView').mockReturnValue(null);

test('a battle is asked for when its time is over and nothing else is shown; an old one opens no result', async () => {
  const game = await testGame('middle');
  const { endtime } = await leftBattle(game);
  // Moves exactly to the end of the battle, at which point nothing has been sent yet.
  await game.pass(endtime - getTimeNow());
  expect(game.sent(Clear)).toEqual([]);
  const popup = await game.open('PersonalInfoLayer', ['r7']);
  await game.pass(3000);
  // Counted while the popup is still open, after the battle's time is over: the expected 0 shows
  // that the popup holds the request back.
  const asked = game.sent(Clear).length;
  // Half an hour makes the battle old. After the popup closes it is still cleared with one
  // request, but no view opens.
  await game.leap(1_800_000);
  const showView = keepViewsShut();
  popup.close();
  await game.until(() => !isOpen(TOWER));
  expect([asked, game.sent(Clear).length, showView.mock.calls]).toEqual([0, 1, []]);
});

test.for([
  [1, 'XiuLianTaWinLayer'],
  [250, 'FailLayer'],
] as const)('the battle of floor %i opens %s', async ([floor, name]) => {
  const game = await testGame('middle');
  // The player is put one floor below, so that the floor under test is the next: 249 for floor
  // 250.
  game.onServer((player) => Object.assign(towerOf(player), { floor: floor - 1 }));
  await leftBattle(game, floor);
  const showView = keepViewsShut();
  await game.leap(300_000);
  await game.until(() => !isOpen(TOWER));
  expect(showView.mock.calls).toMatchObject([[{ name, args: [{ floor }] }]]);
});

test('a clear without a reply is sent again, and its outcome is shown', async () => {
  const game = await testGame('middle');
  await leftBattle(game);
  await game.leap(300_000);
  const showView = keepViewsShut();
  // Replies are dropped from here on, so the first clear goes out and gets no answer.
  game.server.game.mischief.start('drop');
  await game.until(() => game.sent(Clear).length === 1);
  await game.pass(1000);
  game.server.game.mischief.stop();
  // Once replies come through again, a repeated clear ends the battle. One view and no toast mean
  // that the player notices nothing of the loss.
  await game.until(() => !isOpen(TOWER), 15_000);
  expect([showView.mock.calls.length, game.toasts]).toEqual([1, []]);
});

test('a battle that the server does not know is told once; one that is played only once is left alone', async () => {
  const game = await testGame('middle');
  const playback = Playback.of({ battletype: TOWER, battlecode: 'gone' });
  // With `loopCheck` false the battle stays out of the polling, so three seconds bring no request.
  ServiceHub.fight.setFightInfo(TOWER, { playback, loopCheck: false }, true);
  await game.pass(3000);
  expect(game.sent(Clear)).toEqual([]);
  // Turning the check on is enough to have it asked for. The server has no battle with the code
  // `gone`, so one request brings one toast, and the battle is removed.
  ServiceHub.fight.setFightInfo(TOWER, { loopCheck: true });
  await game.pass(5000);
  expect([game.sent(Clear).length, game.toasts, isOpen(TOWER)]).toEqual([1, ['录像已经过期了'], false]);
});

// The second pair uses the same type twice, which shows that two battles of one type do not
// replace each other.
test.for([
  ['GangBossFightLayer', 'BwlyFightLayer', FightType.TYPE_GANG_BOSS, FightType.TYPE_保卫洛阳],
  ['BwlyFightLayer', 'BwlyFightLayer', FightType.TYPE_保卫洛阳, FightType.TYPE_保卫洛阳],
] as const)(
  '%s and then %s, both left, show their results one after the other',
  async ([first, second, one, other]) => {
    const game = await testGame('middle');
    const fights = [decided(bossFight(one)), decided(bossFight(other))] as const;
    // Gives the two battles different codes, `left 0` and `left 1`, so that they can be told
    // apart.
    fights.forEach(([playback], index) => Object.assign(playback, { battlecode: `left ${index}` }));
    (await game.open(first, ...fights[0])).closeFight();
    (await game.open(second, ...fights[1])).closeFight();
    await game.leap(300_000);
    // Follows the order in which the battles were left. The damage tells whose result is shown,
    // and each view must be gone before the next is awaited.
    for (const [, , { resp }] of fights) {
      await game.see('XiuLianTaWinLayer');
      expect(game.text('XiuLianTaWinLayer lab_subtitle')).toBe(`总伤害：${resp.damage}`);
      await game.tap('XiuLianTaWinLayer img_click');
      await game.seeNoMore('XiuLianTaWinLayer');
    }
  },
);

test('a settlement that the server refuses is not asked for again', async () => {
  const game = await testGame('middle');
  await leftBattle(game);
  await game.leap(300_000);
  // Unlike a lost reply, a refusal is final: the battle goes away, and five more seconds bring no
  // second request.
  game.server.game.mischief.start('unknownResult');
  await game.until(() => !isOpen(TOWER));
  await game.pass(5000);
  expect(game.sent(Clear)).toHaveLength(1);
});

test('an arena battle shows the kept reply, which leaves with the player', async () => {
  const game = await testGame('all');
  const { battleResp } = await game.ask(TestFightRequest, { id: '1' });
  GameData.gameLayer!.addFight(battleResp!.playback!);
  await game.leap(300_000);
  await game.pass(2000);
  // Its time is long over, but the battle waits, since no reply has been kept for it yet.
  expect(isOpen(TYPE_ARENA)).toBe(true);
  const showView = keepViewsShut();
  // Storing the reply releases the battle. The spy is already set, and the same object must arrive
  // as the argument of the result view.
  const reward = (AddItemConst.arenaReward = ArenaChanllengeStartResponse.of({ battleResp }));
  await game.until(() => !isOpen(TYPE_ARENA));
  expect(showView.mock.calls).toMatchObject([[{ name: 'ArenaResultLayer', args: [reward] }]]);
  // The real `showView` is put back before logging out, which must clear the kept reply.
  showView.mockRestore();
  await game.logOut();
  expect(AddItemConst.arenaReward).toBeNull();
});
