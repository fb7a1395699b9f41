/*
 * Plays the daily tasks and achievements through real requests and checks that each is announced
 * once, claimed once and refused at the wrong time. PLAY does a deed one time, and REACH sets a
 * player just short of a target and mostly leaves the last step to PLAY. The later tests cover
 * vitality boxes, the change of day, closed functions and the scopes in which deeds are counted.
 * All tests share one server and its clock, so each joins under a name of its own; the part before
 * the dot picks the prepared state the player starts from.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../content/tables/goods/itemIds';
import { heroData } from '../../../content/tables/hero/heroData';
import { playerLevels } from '../../../content/tables/player/playerLevels';
import { itemStock } from '../../../content/tables/shopGoods/city';
import { dailyTasks, Goal, type TaskRow, vitalityBoxes } from '../../../content/tables/tasks';
import { HeroCollectState } from '../../../protocol/enums/hero';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { SummonPoolType } from '../../../protocol/enums/shop';
import {
  AchievementProgressAcquireRequest as Achievements,
  ArenaChanllengeStartRequest,
  ArenaChanllengeUIRequest,
  AchievementBonusReceiveRequest as ClaimAchievement,
  DailyTaskVitalityBonusReceiveRequest as ClaimBox,
  DailyTaskProgressBonusReceiveRequest as ClaimDaily,
  CoinConversionRequest,
  ConquestEnemyBattleClearRequest,
  ConquestEnemyExecuteRequest,
  ConquestEnemyRequest,
  ConquestIdleBonusRequest,
  ConquestSweepOnceRequest,
  DailyTaskProgressAcquireRequest as Daily,
  DungeonSweepRequest,
  EquipementFusionOneButtonCheckRequest,
  FriendPointGiveRequest,
  GachaHeroRequest,
  HeroEquipChangeFastRequest,
  HeroLevelUpRequest,
  ItemShopBuyRequest,
  TipsDialogNotification,
  TowerChanllengeBattleClearRequest,
  TowerChanllengeExecuteRequest,
  TowerChanllengeRequest,
} from '../../../protocol/messages';
import { savedTeam } from '../../battle/road/teams';
import { Deed, did } from '../../game/deeds';
import { daily, HOUR, MINUTE } from '../../game/time/periods';
import { campaignOf } from '../../rules/campaign/campaign';
import { arenaBoard } from '../../rules/contest/arena/arena';
import { collectionOf } from '../../rules/hero/collection';
import { achievementRows, dailyRows } from '../../rules/task/taskLists';
import { progressOf } from '../../rules/task/tasks';
import { codeOf, type TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();
/**
 * The task ids in the notices that came with the last request. Whoever makes two requests in a row
 * has to read this in between, as fight does.
 */
const announced = (me: TestPlayer) => me.all(TipsDialogNotification).flatMap(({ intListPram }) => intListPram);
const dailyFor = (goal: Goal) => dailyRows.find(({ finish }) => finish === goal)!;
/**
 * The task as the client sees it, with the code that is needed to claim it.
 */
const recordOf = async (me: TestPlayer, { id }: TaskRow) =>
  (await me.ask(Daily)).tasks.find(({ dataId }) => dataId === id)!;

const { join } = server;

/**
 * Campaign and tower fights run alike: execute gives a playback, the clock moves on to its end,
 * and clear settles it by the battle code. The casts let one body serve both pairs of requests.
 */
async function fight(
  me: TestPlayer,
  execute: typeof ConquestEnemyExecuteRequest | typeof TowerChanllengeExecuteRequest,
  clear: typeof ConquestEnemyBattleClearRequest | typeof TowerChanllengeBattleClearRequest,
) {
  const { battlecode, endtime } = (await me.ask(execute as typeof ConquestEnemyExecuteRequest)).battleResp!.playback!;
  // Read before the clear, because what the execute request announced would be out of reach after
  // it.
  const told = announced(me);
  server.pass(endtime - server.game.now());
  await me.ask(clear as typeof ConquestEnemyBattleClearRequest, { battleCode: battlecode });
  return told;
}

/** One go at each deed, as a player does it. It may return what was announced before its last request. */
const PLAY: Partial<Record<Goal, (me: TestPlayer, round: number) => Promise<unknown>>> = {
  [Goal.claimIdleRewards]: (me) => {
    server.pass(20 * MINUTE);
    return me.ask(ConquestIdleBonusRequest);
  },
  [Goal.winStages]: async (me) => {
    // Every round starts from the same place on the map, so that a won round does not lead to a
    // harder stage.
    me.onServer((player) => Object.assign(campaignOf(player), { mapId: 1 }));
    await me.ask(ConquestEnemyRequest);
    return fight(me, ConquestEnemyExecuteRequest, ConquestEnemyBattleClearRequest);
  },
  [Goal.convertGold]: (me) => me.ask(CoinConversionRequest, { dataId: 101 }),
  [Goal.sweep]: (me) => me.ask(ConquestSweepOnceRequest),
  [Goal.summon]: (me) => me.ask(GachaHeroRequest, { type: SummonPoolType.TYPE_NORMAL, times: 1 }),
  [Goal.raiseHeroes]: (me) =>
    me.ask(HeroLevelUpRequest, { code: me.onServer(({ roster }) => roster.heroes.at(-1)!.code), times: 1 }),
  // The rounds go through the types 1 to 4 in turn: round 0 asks for 1, round 3 for 4 and round 4
  // for 1 again.
  [Goal.fuseEquipment]: (me, round) => me.ask(EquipementFusionOneButtonCheckRequest, { type: (round % 4) + 1 }),
  [Goal.fightTower]: async (me) => {
    await me.ask(TowerChanllengeRequest, { floor: 151 });
    return fight(me, TowerChanllengeExecuteRequest, TowerChanllengeBattleClearRequest);
  },
  [Goal.fightArena]: async (me) => {
    const code = (await me.ask(ArenaChanllengeUIRequest)).oppo.at(-1)!.playerInfo!.playerCode;
    return me.ask(ArenaChanllengeStartRequest, { code });
  },
  [Goal.fightDungeons]: (me) => me.ask(DungeonSweepRequest, { id: 101 }),
  [Goal.giveFriendship]: (me) => me.ask(FriendPointGiveRequest),
  // The ware is found by the item it sells, so the test does not hang on its id in the shop.
  [Goal.buyInShop]: (me) =>
    me.ask(ItemShopBuyRequest, {
      id: itemStock.wares.find(({ purchase }) => purchase.id === Item.summonToken)!.id,
      num: 1,
    }),
};

test.each(dailyRows)(
  'the daily task $descriptio1 $description2 is done by play, announced once and claimed once',
  async (task) => {
    server.pass(daily);
    const me = await join(`rich.task${task.id}`);
    const { code } = await recordOf(me, task);
    // Nothing has been played yet, so the claim comes too early.
    expect(await codeOf(me.ask(ClaimDaily, { code }))).toBe(Result.TaskCantReward);
    const told: number[] = [];
    // The loop plays one round more than the target. With a target of 3 it runs rounds 0 to 3,
    // four in all, and the fourth shows that a finished task is not announced again.
    for (let round = 0; round <= task.finishref[0]!; round++) {
      // A daily task with a goal that PLAY lacks fails here, so a new goal in the table needs an
      // entry there.
      const earlier = await PLAY[task.finish]!(me, round);
      // Only the fights return a list of announced ids. What the other deeds return is a reply,
      // which is passed over.
      told.push(...(Array.isArray(earlier) ? earlier : []), ...announced(me));
    }
    expect(told.filter((id) => id === task.id)).toHaveLength(1);
    expect(me.isLit(RedPointId.征战_日常_任务切页)).toBe(true);
    expect((await me.ask(ClaimDaily, { code })).rewards).toHaveLength(task.itemValue.length);
    expect(await codeOf(me.ask(ClaimDaily, { code }))).toBe(Result.TaskRewarded);
  },
);

/** Puts the player just short of a target, and takes the last step by play. */
const REACH: Partial<Record<Goal, (me: TestPlayer, target: number) => Promise<unknown>>> = {
  [Goal.reachStage]: async (me, target) => {
    // The player stands one stage before the target, and the win that follows carries him to it.
    me.onServer((player) => Object.assign(campaignOf(player), { mapId: target - 1 }));
    // The late stages reckon with gear.
    for (const { code } of me.onServer(savedTeam).heroes) await me.ask(HeroEquipChangeFastRequest, { code });
    await me.ask(ConquestEnemyRequest);
    return fight(me, ConquestEnemyExecuteRequest, ConquestEnemyBattleClearRequest);
  },
  [Goal.playerLevel]: (me, target) => {
    const level = target - 1;
    // One point of experience is missing for the next level, and the idle bonus brings it. For a
    // target of 10 the player is set to level 9.
    me.onServer(({ profile }) => Object.assign(profile, { level, exp: playerLevels.find(level)!.itemValue.count - 1 }));
    return PLAY[Goal.claimIdleRewards]!(me, 0);
  },
  [Goal.reachArenaPlace]: async (me, target) => {
    // Some places short of it.
    me.onServer(({ turn, code }) => {
      // The score is put one point under that of a place behind the target. For a target of 10
      // this is the entry at index 12, or the last entry when the board is shorter, and one fight
      // must make up the difference.
      const places = arenaBoard.places(turn);
      arenaBoard.note(turn, code, places[Math.min(target + 2, places.length - 1)]!.score - 1);
    });
    return PLAY[Goal.fightArena]!(me, 0);
  },
  [Goal.ownHeroes]: (me, target) => {
    // The book is emptied and filled with one line fewer than the target. For a target of 20 it
    // gets the lines -1 to -19, and the summoned hero makes the twentieth.
    me.onServer((player) => {
      const book = collectionOf(player);
      for (const line of Object.keys(book)) delete book[line];
      // No hero has these lines, so whoever is summoned is new.
      for (let line = 1; line < target; line++) book[-line] = HeroCollectState.TYPE_RECEIVED;
    });
    return PLAY[Goal.summon]!(me, 0);
  },
};

// The goals come from the table without repeats. One player climbs the whole ladder of a goal, so
// the rows of a goal have to stand in rising order of difficulty.
test.each([...new Set(achievementRows.map(({ finish }) => finish))])(
  'each achievement of goal %i is reached by play, announced once and claimed',
  async (goal) => {
    const me = await join(`all.ladder${goal}`);
    for (const { id, finishref } of achievementRows.filter(({ finish }) => finish === goal)) {
      const earlier = await REACH[goal]!(me, finishref[0]!);
      const told = [...(Array.isArray(earlier) ? earlier : []), ...announced(me)];
      expect(told.filter((one) => one === id)).toEqual([id]);
      // The claim has to come before the next row is tried, since a step can be claimed only when
      // it is the next one of its ladder.
      expect(await codeOf(me.ask(ClaimAchievement, { code: `${id}` }))).toBe(Result.Success);
    }
  },
);

test('the last box does not wait for a win in the campaign, where everybody is held up some day', () => {
  const others = dailyTasks.rows.filter(({ taskid }) => taskid !== dailyFor(Goal.winStages).id);
  // The other daily tasks together must bring enough for the last box. This takes the last row to
  // be the one with the highest condition.
  expect(others.reduce((sum, { exp }) => sum + exp, 0)).toBeGreaterThanOrEqual(vitalityBoxes.rows.at(-1)!.condition);
});

test('vitality opens boxes, and at midnight all begins anew', async () => {
  const me = await join('middle.vitality');
  const sweep = dailyFor(Goal.sweep);
  await me.ask(ConquestSweepOnceRequest);
  // The sweep is done but its task is not claimed, and vitality comes from claimed tasks, so the
  // box is still shut.
  expect(await codeOf(me.ask(ClaimBox, { id: 101 }))).toBe(Result.DailyTaskBoxCantReward);
  const { code } = await recordOf(me, sweep);
  await me.ask(ClaimDaily, { code });
  expect(me.isLit(RedPointId.征战_日常_任务切页)).toBe(true);
  const codes = [];
  // The claims go one by one, as each depends on the one before: the first opens the box, the
  // second finds it taken, 102 asks for more vitality than there is, and 7 is no box.
  for (const id of [101, 101, 102, 7]) codes.push(await codeOf(me.ask(ClaimBox, { id })));
  expect(codes).toEqual([
    Result.Success,
    Result.DailyTaskBoxRewarded,
    Result.DailyTaskBoxCantReward,
    Result.ParamError,
  ]);
  expect(await me.ask(Daily)).toMatchObject({ vitality: 10, ids: [101] });
  // Nothing waits any more: the task and box 101 are claimed, and box 102 is not reached.
  expect(me.isLit(RedPointId.征战_日常_任务切页)).toBe(false);

  server.pass(daily);
  const fresh = await me.ask(Daily);
  // Rounded up, 24 hours are left, so the clock stands within the first hour of the new day.
  expect([fresh.vitality, fresh.ids, Math.ceil(fresh.freshtime / HOUR)]).toEqual([0, [], 24]);
  await me.ask(ConquestSweepOnceRequest);
  // The sweep is done today as well, but this code names the day before and claims nothing.
  expect(await codeOf(me.ask(ClaimDaily, { code }))).toBe(Result.TaskCantReward);
  expect(await recordOf(me, sweep)).toMatchObject({ finish: true, reward: false });
});

test('a task of a closed function is not claimed and lights nothing', async () => {
  const me = await join('new.closed');
  me.onServer((player) => {
    player.profile.level = 9;
    // The deeds are noted on the server, as a player at this level could not do them by request.
    did(player, Deed.fightTower, 3);
  });
  const { code } = await recordOf(me, dailyFor(Goal.fightTower));
  // The claim is refused as not earned, not as a closed function: the daily tasks themselves are
  // open to this player, and the tower is not.
  expect([await codeOf(me.ask(ClaimDaily, { code })), me.isLit(RedPointId.征战_日常_任务切页)]).toEqual([
    Result.TaskCantReward,
    false,
  ]);
});

test('a ladder of achievements is climbed step by step, and in the arena a lower place is the better', async () => {
  const me = await join('middle.ladder');
  const steps = achievementRows.filter(({ finish }) => finish === Goal.reachArenaPlace);
  const sent = async () =>
    (await me.ask(Achievements)).tasks.filter(({ dataId }) => steps.some(({ id }) => id === dataId));
  // Of the whole ladder only the next step is sent.
  expect(await sent()).toMatchObject([{ dataId: steps[0]!.id, finish: false }]);
  // The worse place comes second on purpose. It must not undo what place 400 has earned.
  for (const place of [400, 2000]) me.onServer((player) => did(player, Deed.reachArenaPlace, 1, place));
  const codes = [];
  // Step 1 is refused while step 0 is unclaimed, although place 400 is good enough for both. After
  // step 0 it succeeds, and step 2 asks for a better place.
  for (const step of [1, 0, 0, 1, 2])
    codes.push(await codeOf(me.ask(ClaimAchievement, { code: `${steps[step]!.id}` })));
  const { Success, TaskCantReward, TaskRewarded } = Result;
  expect(codes).toEqual([TaskCantReward, Success, TaskRewarded, Success, TaskCantReward]);
  expect(await sent()).toMatchObject([{ dataId: steps[2]!.id, finish: false }]);
});

test('the heroes to collect exist, and giving some away takes no progress back', async () => {
  const me = await join('middle.collector');
  const last = achievementRows.findLast(({ finish }) => finish === Goal.ownHeroes)!;
  const lines = new Set(heroData.rows.map(({ collectionId }) => collectionId).filter((line) => line > 0));
  // There must be at least as many different lines of heroes as the last step asks for, or nobody
  // could finish it.
  expect(last.finishref[0]).toBeLessThanOrEqual(lines.size);
  const before = me.onServer((player) => progressOf(player, last).progress);
  // Ten heroes are left, while the progress was above ten. A count taken from the roster would
  // have dropped.
  me.onServer(({ roster }) => void roster.heroes.splice(10));
  expect([before > 10, me.onServer((player) => progressOf(player, last).progress)]).toEqual([true, before]);
});

test('the scope says which deeds count', async () => {
  const me = await join('new.scopes');
  // The target of 100 is far above all the counts below, so none of them is near finishing the
  // task.
  const task = { ...dailyFor(Goal.summon), finishref: [100] };
  const summon = (times: number) => me.onServer((player) => did(player, Deed.summon, times));
  summon(1);
  server.pass(MINUTE);
  // The time is taken a minute after the first summon, which leaves that one out of the scope.
  const since = server.game.now();
  summon(2);
  server.pass(daily);
  summon(4);
  const scopes = ['life', { since }, 'today'] as const;
  // The whole life counts 1 + 2 + 4 = 7, the time since the mark 2 + 4 = 6, and today just the 4
  // that came after the change of day.
  expect(me.onServer((player) => scopes.map((scope) => progressOf(player, task, scope).progress))).toEqual([7, 6, 4]);
});
