/*
 * Checks the fight views of several modes against a test game: which requests they send, which
 * result screen they open, and who may skip. Most cases are tables of view name, arguments and
 * expected outcome, run through `underWay`, which opens a view and waits until its fight runs.
 * Where the server must not answer by itself, `silence` drops its traffic and the test looks at
 * what was sent or supplies the reply.
 */
import { expect, test, vi } from 'vitest';
import { FightType } from '../../../../../protocol/enums/fight';
import {
  ActChanllengeExecuteRequest,
  ActChanllengeExecuteResponse,
  ChibiChanllengeBattleClearRequest,
  ChibiChanllengeExecuteRequest,
  DungeonChanllengeBattleClearRequest,
  DungeonChanllengeExecuteRequest,
  FortDefeatChanllengeBattleClearRequest,
  FortDefeatChanllengeExecuteRequest,
  Playback,
} from '../../../../../protocol/messages';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { bossFight, contest, decided, isUnderWay, lineup, loot, report } from '../../../../../tests/tour/fights';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { FightLayer } from '../view/FightLayer';

const { TYPE_ARENA, TYPE_奇袭乌巢: RAID } = FightType;
/**
 * The result screens that a finished fight may open; the test of outcomes looks for all of them,
 * so a wrong one is noticed too.
 */
const RESULTS = ['XiuLianTaWinLayer', 'FailLayer', 'ArenaResultLayer'];

/**
 * Waits for the running fight, because `endFight` and the skip button are tried on a battle in
 * progress.
 */
async function underWay(game: TestGame, name: string, ...args: readonly unknown[]) {
  const view = (await game.open(name, ...args)) as FightLayer;
  await game.until(() => isUnderWay(view));
  return view;
}
/** The server hears nothing from now on; the test answers for it. */
const silence = (game: TestGame) => game.server.game.mischief.start('drop');

test.for([
  [
    'DailyDungeonFightLayer',
    FightType.TYPE_日常副本,
    DungeonChanllengeExecuteRequest,
    DungeonChanllengeBattleClearRequest,
  ],
  [
    'GgzjFightLayer',
    FightType.TYPE_过关斩将,
    FortDefeatChanllengeExecuteRequest,
    FortDefeatChanllengeBattleClearRequest,
  ],
  ['ChibiFightLayer', FightType.TYPE_赤壁之战, ChibiChanllengeExecuteRequest, ChibiChanllengeBattleClearRequest],
] as const)('%s executes and clears by the requests of its mode', async ([name, battletype, execute, clear]) => {
  const game = await testGame('middle');
  silence(game);
  const fresh = await game.open(name, lineup(battletype));
  // `until` goes on as long as the callback gives undefined, so the list is taken only once a
  // request is in it.
  const [asked] = await game.until(() => (game.sent(execute).length > 0 ? game.sent(execute) : undefined));
  expect(asked!.battleReq!.record).toBe('三消记录');
  // The first view must go before a second one opens under the same name.
  fresh.closeFight();
  const playback = report(battletype);
  // This time the view gets a finished report, so ending it leads straight to the clear request.
  (await underWay(game, name, playback)).ctrl.endFight();
  await game.settle();
  // The list must match in length as well: one clear, with the code of the report, and none from
  // the view closed before.
  expect(game.sent(clear)).toMatchObject([{ battletype, battleCode: playback.battlecode }]);
});

test('the result of a fight that was left comes when its time is over', async () => {
  const game = await testGame('middle');
  for (const [name, fight, result] of [
    ['TianTiFightLayer', () => contest(FightType.TYPE_天梯), 'ArenaResultLayer'],
    ['GangBossFightLayer', () => bossFight(FightType.TYPE_GANG_BOSS), 'XiuLianTaWinLayer'],
    ['ZsdFightLayer', () => contest(FightType.TYPE_战神殿, false), 'FailLayer'],
  ] as const) {
    await underWay(game, name, ...decided(fight()));
    // Going to the city leaves the fight without ending it.
    await game.tap('MainMenuLayer btn_city');
    await game.pass(2000);
    // Two seconds later the fight's own time is not over, so the result must still be held back.
    expect(game.find(result)).toBeUndefined();
    // Jumps far enough ahead for the time of the fight to run out.
    await game.leap(400_000);
    // Each result is closed before the next round, or it would still be found there.
    (await game.view(result)).close();
    await game.seeNoMore(result);
  }
  expect(ServiceHub.fight.isFighting()).toBe(false);
});

test('a mode that holds its outcome opens the result and closes', async () => {
  const game = await testGame('middle');
  const arena = contest(TYPE_ARENA);
  // The fourth entry is the number of reward icons. Rows without a result screen expect none, as
  // with a bare report or the raid that is won.
  for (const [name, args, result, rewards] of [
    ['ArenaFightLayer', [arena.battleResp.playback, false, { reward: arena }], 'ArenaResultLayer', 3],
    ['ArenaFightLayer', [report(TYPE_ARENA)]],
    ['TianTiFightLayer', decided(contest(FightType.TYPE_天梯)), 'ArenaResultLayer', 3],
    ['TXDYFightLayer', decided(contest(FightType.TYPE_天下第一)), 'ArenaResultLayer', 3],
    ['GangBossFightLayer', decided(bossFight(FightType.TYPE_GANG_BOSS)), 'XiuLianTaWinLayer', 3],
    ['GangBossFightLayer', decided(contest(RAID, false)), 'FailLayer'],
    ['GangBossFightLayer', decided(contest(RAID))],
    ['BwlyFightLayer', decided(bossFight(FightType.TYPE_保卫洛阳)), 'XiuLianTaWinLayer', 3],
    ['ZsdFightLayer', decided(contest(FightType.TYPE_战神殿)), 'XiuLianTaWinLayer', 3],
    ['ZsdFightLayer', decided(contest(FightType.TYPE_战神殿, false)), 'FailLayer'],
    ['ActFightLayer', [report(TYPE_ARENA)]],
  ] as const) {
    (await underWay(game, name, ...args)).ctrl.endFight();
    await game.pass(600);
    // The fight's own name is in the list too, so an exact match also proves that its view has
    // closed.
    expect(
      [name, ...RESULTS].filter((view) => game.find(view)),
      name,
    ).toEqual(result ? [result] : []);
    expect(game.findAll('list_reward img_icon'), name).toHaveLength(rewards ?? 0);
    if (result) (await game.view(result)).close();
  }
  expect(ServiceHub.fight.currFights).toEqual([]);
  // The raid that is won opens no screen, so its floating words are the trace it leaves.
  expect(game.toasts).toContain('战斗胜利');
});

test.for([
  ['XiuLianTaFightLayer', FightType.TYPE_修炼塔, (floor: number) => ({ floor }), 50, '通关至50层可跳过'],
  ['ArenaFightLayer', TYPE_ARENA, (weektimes: number) => ({ info: { weektimes } }), 20, '本赛季完成20次挑战后可跳过'],
  [
    'GangBossFightLayer',
    RAID,
    (stage: number) => ({ type: RAID, resp: contest(RAID), stage }),
    5,
    '通关至第5层可以跳过',
  ],
] as const)('%s can be skipped only by who has come far enough', async ([name, type, options, needed, told]) => {
  const game = await testGame('middle');
  // One step short of the limit and then the limit itself: for 50 floors, 49 is refused and 50 is
  // let through.
  for (const progress of [needed - 1, needed]) {
    const view = await underWay(game, name, report(type), false, options(progress));
    const endFight = vi.spyOn(view.ctrl, 'endFight').mockReturnValue();
    await game.tap(`${name} btnSkip`);
    // The toasts add up over both rounds: the first adds the refusal, and the second must add
    // nothing, so the list stays at one.
    expect([endFight.mock.calls.length, game.toasts]).toEqual([progress < needed ? 0 : 1, [told]]);
    endFight.mockRestore();
    view.closeFight();
  }
});

// With `undefined` the button stays visible as it was; with `false` it must be hidden.
test.for([undefined, false])(
  'the limited challenge shows what its execute paid; the report says skip: %s',
  async (skip) => {
    const game = await testGame('middle');
    const type = FightType.TYPE_限时挑战;
    silence(game);
    const view = await game.open('XSTZFightLayer', lineup(type));
    await game.until(() => game.sent(ActChanllengeExecuteRequest).length);
    // Lets the request get lost before the server listens again, so that the reply below is the
    // only one.
    await game.settle();
    game.server.game.mischief.stop();
    const battleResp = { playback: Playback.of({ ...report(type), skip }) };
    game.onServer((player) => player.tell(ActChanllengeExecuteResponse, { result: {}, battleResp, rewards: loot(2) }));
    await game.until(() => isUnderWay(view));
    expect(view.btnSkip.visible).toBe(skip ?? true);
    view.ctrl.endFight();
    // The two rewards come from the execute reply, not from the report, which shows that the view
    // kept them until the end.
    expect((await game.view('XiuLianTaWinLayer')).list_reward.array).toHaveLength(2);
  },
);
