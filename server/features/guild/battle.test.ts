/*
 * Plays guild battles from pairing to prizes on one server whose clock the tests move by hand.
 * toNextBattle goes to the start of a battle; from there eight hours bring its end, and one more
 * the chests. Players act through the requests of the client, while onServer arranges what they
 * could not, such as dismissing guilds or moving members. The tests run in order on shared state,
 * and the last one removes all guilds but two, so it has to stay last.
 */
import { expect, it } from 'vitest';
import { UnionWarState } from '../../../protocol/enums/guild';
import { Result } from '../../../protocol/enums/result';
import {
  BattlePlayRequest,
  UnionQuitRequest,
  UnionWarAchReceiveRequest,
  UnionWarAchRequest,
  UnionWarBoxGetRequest,
  UnionWarBoxRequest,
  UnionWarChanllengeRequest,
  UnionWarDefenceLogRequest,
  UnionWarLogRequest,
  UnionWarRankRequest,
  UnionWarRequest,
  UnionWarShopBuyRequest,
  UnionWarShopRequest,
  UnionWarVersusListRequest,
} from '../../../protocol/messages';
import { DAY, HOUR, weekly } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { battleOf } from '../../rules/guild/battle/course';
import { hasWon } from '../../rules/guild/battle/sides';
import { allGuilds, guildAt, guildOf, membersOf } from '../../rules/guild/guilds';
import { dismissGuild, expel, joinGuild } from '../../rules/guild/members';
import { codeOf, TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer({ now: () => Date.parse('2030-01-01T12:00+08:00') });
/**
 * Runs the act as one turn on the server and returns its result.
 */
const onServer = <T>(act: (turn: Turn) => T) => server.game.turn(act)!;
const sum = (list: readonly { star: number }[]) => list.reduce((all, { star }) => all + star, 0);

function toNextBattle(): void {
  server.pass(weekly);
  server.pass(12 * HOUR);
}

it('invented members fight through the day, and totals, ranks and replays agree', async () => {
  const player = await TestPlayer.join(server, 'rich');
  toNextBattle();
  server.pass(4 * HOUR);
  const early = await player.ask(UnionWarRequest);
  server.pass(4 * HOUR);
  const war = await player.ask(UnionWarRequest);
  expect(early.self!.star).toBeGreaterThan(0);
  expect(war.self!.star).toBeGreaterThan(early.self!.star);
  const { rank, my } = await player.ask(UnionWarRankRequest);
  // The stars on the enemy's forts are those the own guild won, so they match its total and the
  // sum over its ranking; the stars on the own forts match the enemy's total. Rank 0 belongs to a
  // player who has not fought.
  expect([sum(war.oppoForts), sum(rank), sum(war.selfForts), my!.rank]).toEqual([
    war.self!.star,
    war.self!.star,
    war.oppo!.star,
    0,
  ]);
  for (const { code, star } of war.selfForts) {
    const { records } = await player.ask(UnionWarDefenceLogRequest, { code });
    // A lost attack counts nothing and a won one its level: a win at 2 and a loss at 3 leave the
    // fort with 2 stars.
    expect(sum(records.map(({ success, level }) => ({ star: success ? level : 0 })))).toBe(star);
    for (const { record, success } of records)
      expect((await player.ask(BattlePlayRequest, { battleCode: record })).playback!.result === 1).toBe(success);
  }
  player.leave();
});

it('an invented guild sits out when the count is odd, and a guild of four has no opponent', async () => {
  const leader = await TestPlayer.join(server, 'all.small');
  toNextBattle();
  expect((await leader.ask(UnionWarVersusListRequest)).versus).toHaveLength(5);
  expect((await leader.ask(UnionWarRequest)).state).toBe(UnionWarState.WAR);
  // Stops an hour before the next battle, so the members are gone before the guilds are paired.
  server.pass(2 * DAY - HOUR);
  await leader.ask(UnionWarRequest);
  onServer((turn) => {
    const guild = guildOf(turn, leader.code)!;
    // Keeps the first four members and expels the rest.
    for (const { code } of membersOf(turn, guild).slice(4)) expel(turn.player(leader.code), guild, code);
  });
  server.pass(HOUR);
  expect((await leader.ask(UnionWarRequest)).state).toBe(UnionWarState.BYE);
  expect(await codeOf(leader.ask(UnionWarChanllengeRequest, { code: 'r0', star: 1 }))).toBe(Result.UnionWarNotIn);
  leader.leave();
});

it('gives one who changes guilds no tries and no chest in the new one', async () => {
  const player = await TestPlayer.join(server, 'rich.turncoat');
  toNextBattle();
  const { selfForts } = await player.ask(UnionWarRequest);
  await player.ask(UnionQuitRequest);
  // After quitting, the player's own code leads to no guild, so a fort of the former guild is used
  // to find it and its opponent.
  const { code } = selfForts[0]!;
  onServer((turn) => joinGuild(turn, guildAt(turn, battleOf(turn, guildOf(turn, code)!.code)!.foe.code)!, player.code));
  // The new guild is in the same battle, hence WAR, but one who came during it has no tries.
  expect(await player.ask(UnionWarRequest)).toMatchObject({ state: UnionWarState.WAR, times: 0 });
  expect(await codeOf(player.ask(UnionWarChanllengeRequest, { code, star: 1 }))).toBe(Result.UnionWarNotIn);
  server.pass(9 * HOUR);
  const { id } = (await player.ask(UnionWarBoxRequest)).box.find(({ reward }) => !reward)!;
  expect(await codeOf(player.ask(UnionWarBoxGetRequest, { id }))).toBe(Result.UnionWarBoxForbid);
  player.leave();
});

// It leaves no other guild on the server.
it('two real players meet as enemies, each star is taken once, and the end pays once', async () => {
  const [one, other] = [await TestPlayer.join(server, 'all.one'), await TestPlayer.join(server, 'all.other')];
  const mate = await TestPlayer.join(server, 'middle.mate');
  const late = await TestPlayer.join(server, 'middle.late');
  const join = ({ code }: TestPlayer) => onServer((turn) => joinGuild(turn, guildOf(turn, one.code)!, code));
  join(mate);
  onServer((turn) => {
    const rivals = [one, other].map(({ code }) => guildOf(turn, code));
    // With two guilds left, they can only be paired with each other.
    for (const guild of allGuilds(turn)) if (!rivals.includes(guild)) dismissGuild(turn, guild);
  });
  toNextBattle();
  // Joins after the start, unlike mate, and so stays out of this battle and its chests.
  join(late);
  const war = await one.ask(UnionWarRequest);
  const theirs = await other.ask(UnionWarRequest);
  expect([war.state, war.endtime, war.times, war.oppo!.name]).toEqual([
    UnionWarState.WAR,
    8 * HOUR,
    2,
    theirs.self!.name,
  ]);
  expect(war.oppoForts[0]!.code).toBe(other.code);

  const { code } = war.oppoForts[9]!;
  const challenge = (player: TestPlayer, star: number, fort = code) =>
    player.ask(UnionWarChanllengeRequest, { code: fort, star });
  expect(await codeOf(challenge(late, 1))).toBe(Result.UnionWarNotIn);
  // Star 0 is refused while the fort still has stars; further down the same challenge is accepted,
  // once they are all taken.
  expect(await codeOf(challenge(one, 0))).toBe(Result.ParamError);
  expect(await codeOf(challenge(one, 1, one.code))).toBe(Result.ParamError);
  const razing = await challenge(one, 3);
  expect([razing.star, razing.score, razing.rewards[0]!.number]).toEqual([3, 66, 110]);
  // One attack at level 3 took all three stars, so nothing is left for a mate at level 1.
  expect(await codeOf(challenge(mate, 1))).toBe(Result.UnionWarStarOut);
  const clearing = await challenge(one, 0);
  const powers = (reply: typeof razing) => reply.battleResp!.playback!.playerInfo.map(({ power }) => power);
  // The second entry is the defender, who is far weaker in a fort already razed: below 0.7 of the
  // power before.
  expect(powers(clearing)[1]).toBeLessThan(0.7 * powers(razing)[1]!);
  // Razing and clearing were the two tries. The challenges refused before cost none.
  expect(await codeOf(challenge(one, 0))).toBe(Result.UnionWarTimesOut);
  // Mate still has both tries after a refused challenge, and sees the guild's 3 stars, won by
  // someone else.
  expect(await mate.ask(UnionWarRequest)).toMatchObject({ buff: 1, times: 2, self: { star: 3 } });

  const lost = await challenge(mate, 3, other.code);
  // A lost attack brings no stars but still some score.
  expect([lost.star, lost.score]).toEqual([0, 8]);
  const { records } = await other.ask(UnionWarDefenceLogRequest, { code: other.code });
  expect(records).toMatchObject([{ playerCode: mate.code, level: 3, success: false }]);
  // The first entry is the attacker, who fights here with more power than the log notes for him.
  expect(powers(lost)[0]).toBeGreaterThan(records[0]!.power);
  // Newest first: the last attack was on this player's own fort, the two before it on a
  // guildmate's.
  expect((await other.ask(UnionWarLogRequest)).logs.map(({ you }) => you)).toEqual([true, false, false]);

  server.pass(8 * HOUR);
  // The battle is over, but its chests open only an hour later, so this hour refuses both.
  expect(await codeOf(challenge(mate, 1, other.code))).toBe(Result.UnionWarSettled);
  expect(await codeOf(one.ask(UnionWarBoxGetRequest, { id: 1 }))).toBe(Result.UnionWarBoxForbid);
  // Kept for later, to compare with the rank named in the letter.
  const { my } = await one.ask(UnionWarRankRequest);
  server.pass(HOUR);
  const { box } = await one.ask(UnionWarBoxRequest);
  const [first, second] = box.filter(({ reward }) => !reward).map(({ id }) => ({ id }));
  expect((await one.ask(UnionWarBoxGetRequest, first)).rewards[0]!.number).toBeGreaterThan(0);
  // A player gets one chest per battle, and a chest goes to one player: hence HasGet for the
  // second and HasReward for a mate who wants the first.
  expect(await codeOf(one.ask(UnionWarBoxGetRequest, second))).toBe(Result.UnionWarBoxHasGet);
  expect(await codeOf(mate.ask(UnionWarBoxGetRequest, first))).toBe(Result.UnionWarBoxHasReward);
  expect(await codeOf(late.ask(UnionWarBoxGetRequest, second))).toBe(Result.UnionWarBoxForbid);
  server.pass(DAY);
  const closed = (await mate.ask(UnionWarBoxRequest)).box.filter(({ reward }) => !reward);
  // Invented members fight too, so the winner is not fixed and has to be asked for. After the one
  // chest taken, a winning guild has seven unopened, any other side one.
  expect(closed).toHaveLength(onServer((turn) => hasWon(battleOf(turn, guildOf(turn, one.code)!.code)!)) ? 7 : 1);

  server.pass(4 * DAY);
  const letters = (who: TestPlayer) => who.letters('宗门战').map(({ content }) => content);
  // Other made no attack and gets no letter, even though his own fort was attacked.
  expect([letters(one), letters(other)]).toEqual([[expect.stringContaining(`第${my!.rank}名`)], []]);
  // Who fought and did not come for a chest.
  expect(letters(mate)).toEqual([expect.stringContaining('名'), expect.stringContaining('尚未领取')]);

  const done = (await one.ask(UnionWarAchRequest)).tasks.filter(({ finish }) => finish).map(({ dataId }) => dataId);
  // 3002 is not among the finished tasks, which the last claim below relies on.
  expect(done.slice(0, 6)).toEqual([3001, 3006, 3011, 3016, 3101, 3102]);
  const claim = (task: string) => codeOf(one.ask(UnionWarAchReceiveRequest, { code: task }));
  // The claims run one after another, so the second meets a task already rewarded.
  expect([await claim('3101'), await claim('3101'), await claim('3002')]).toEqual([
    0,
    Result.TaskRewarded,
    Result.TaskCantReward,
  ]);
  const locked = (await one.ask(UnionWarShopRequest)).goods.at(-1)!;
  expect(await codeOf(one.ask(UnionWarShopBuyRequest, { id: locked.id, num: 1 }))).toBe(Result.ParamError);
  for (const player of [one, other, mate, late]) player.leave();
});
