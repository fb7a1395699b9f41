/*
 * Checks the rankings and their milestones from the outside, with joined players whose progress is
 * set directly on the server. Worship is followed through changes of the first place and of the
 * day, and the red points are compared with what the requests allow. The tests share one server,
 * so the scores set in one remain on the boards for those after it.
 */
import { expect, test } from 'vitest';
import { CLOSING_STAGE } from '../../../content/tables/campaign/campaign';
import { floors } from '../../../content/tables/trial/tower';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { MilestoneState, RankType } from '../../../protocol/enums/social';
import {
  ConquestProgressRankRequest,
  ConquestProgressRankWorshipRequest,
  PowerRankRequest,
  PowerRankWorshipRequest,
  RankProgressRewardDrawRequest,
  RankProgressRewardInfoRequest,
  TowerRankRequest,
} from '../../../protocol/messages';
import { DAY, daily } from '../../game/time/periods';
import { campaignOf } from '../../rules/campaign/campaign';
import { passFloor } from '../../rules/trial/tower';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();

test('who overtakes the first is worshipped by others, once a day', async () => {
  const [hero, fan] = [await TestPlayer.join(server, 'middle.hero'), await TestPlayer.join(server, 'middle.fan')];
  // Gives back the number of the result, so that refusals and success can be compared alike.
  const worship = async (who: TestPlayer, rank = 1) =>
    (await who.ask(ConquestProgressRankWorshipRequest, { rank })).result?.number;
  const badges = () => [hero, fan].map((who) => who.isLit(RedPointId.排行榜_膜拜_征战));
  // Neither of the two is first yet, so both have somebody to worship.
  expect(badges()).toEqual([true, true]);

  // Stage 300 puts the hero first. The hero's point goes out, as nobody can worship themself,
  // while the fan's stays lit.
  hero.onServer((player) => Object.assign(campaignOf(player), { mapId: 300 }));
  expect(badges()).toEqual([false, true]);
  expect(await worship(hero)).toBe(Result.WorshipSelf);
  expect(await worship(fan, 2)).toBe(Result.ParamError);
  expect(await worship(fan)).toBe(Result.Success);
  expect(await worship(fan)).toBe(Result.WorshipDone);
  const { rank, my, times } = await fan.ask(ConquestProgressRankRequest);
  expect(rank[0]).toMatchObject({ mapId: 300, liked: true, fans: 1, playerInfo: { playerCode: hero.code } });
  // The list stops at 100 rows, but the fan's own place comes separately, still at stage 90. The
  // one worship of the day is spent, hence 0 times.
  expect([rank.length, my?.mapId, times]).toEqual([100, 90, 0]);

  // Now the fan leads with 301, so the roles turn round and the hero, who has not worshipped
  // today, may do so.
  fan.onServer((player) => Object.assign(campaignOf(player), { mapId: 301 }));
  expect(badges()).toEqual([true, false]);
  expect(await worship(hero)).toBe(Result.Success);
  // The first place changes hands again, but that gives the fan no second worship on the same day.
  hero.onServer((player) => Object.assign(campaignOf(player), { mapId: 302 }));
  expect(await worship(fan)).toBe(Result.WorshipDone);
  // A new day restores the worship. The hero still leads, so only the fan's point lights.
  server.pass(daily);
  expect(badges()).toEqual([false, true]);
  expect(await worship(fan)).toBe(Result.Success);
});

test('the ranking of power follows the formation, and beginners may only look', async () => {
  const who = await TestPlayer.join(server, 'middle.power');
  const before = (await who.ask(PowerRankRequest)).my!;
  // Levels are raised directly, without any request, so the ranking must notice the change by
  // itself. A better place is a smaller number.
  who.onServer(({ roster }) => {
    for (const hero of roster.heroes) hero.level += 20;
  });
  const after = (await who.ask(PowerRankRequest)).my!;
  expect(after.rank).toBeLessThan(before.rank);
  expect(after.power).toBe(after.playerInfo?.power);

  const beginner = await TestPlayer.join(server, 'new.power');
  // Worship and its red point wait until the function is open, unlike the list itself.
  expect((await beginner.ask(PowerRankWorshipRequest, { rank: 1 })).result?.number).toBe(Result.FunctionNotOpen);
  expect(beginner.isLit(RedPointId.排行榜_膜拜_战力)).toBe(false);
});

test('a milestone keeps who reached it first, and pays everybody once', async () => {
  const [first, second] = [
    await TestPlayer.join(server, 'middle.first'),
    await TestPlayer.join(server, 'middle.second'),
  ];
  const type = RankType.TYPE_XIULIANTA;
  // The id of the milestone differs from its floor: 212 goes into the requests, 240 into
  // passFloor.
  const FLOOR_240 = 212;
  const reached = async () => (await second.ask(RankProgressRewardInfoRequest, { type })).rfinfos;
  const draw = async (id: number) => (await second.ask(RankProgressRewardDrawRequest, { type, id })).result?.number;

  // Claims whatever can be claimed already, so that the point is out and the later change has one
  // cause. Refusals do not stop the loop, as draw just returns their number.
  for (const { id } of await reached()) await draw(id);
  expect(second.isLit(RedPointId.排行榜_进度宝箱_修炼塔)).toBe(false);
  // A milestone nobody has reached and an id the ranking does not know are refused differently.
  expect([await draw(FLOOR_240), await draw(101)]).toEqual([Result.TaskCantReward, Result.ParamError]);

  // It is enough that one player gets there: the reward opens for the second, who has not passed
  // that floor.
  first.onServer((player) => passFloor(player, 240));
  expect(second.isLit(RedPointId.排行榜_进度宝箱_修炼塔)).toBe(true);
  // Going further to 250 must not take floor 240 from the one who reached it first.
  second.onServer((player) => passFloor(player, 250));
  expect([await draw(FLOOR_240), await draw(FLOOR_240)]).toEqual([Result.Success, Result.TaskRewarded]);
  const all = await reached();
  expect(all.at(-1)).toMatchObject({ id: FLOOR_240, state: MilestoneState.CLAIMED, finishplayercode: first.code });
  expect(all[0]?.finishplayercode).toBe('r0');
});

test('who is first at the end of the campaign or the tower stays first when the invented players catch up', async () => {
  const best = await TestPlayer.join(server, 'middle.best');
  best.onServer((player) => {
    // Both scores are at their end, so others can only draw level. After 60 days, rank 1 shows
    // that a tie goes to whoever came first.
    campaignOf(player).mapId = CLOSING_STAGE;
    passFloor(player, floors.rows.length);
  });
  server.pass(60 * DAY);
  const places = [(await best.ask(ConquestProgressRankRequest)).my, (await best.ask(TowerRankRequest)).my];
  expect(places).toMatchObject([{ rank: 1 }, { rank: 1 }]);
});
