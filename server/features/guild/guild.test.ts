/*
 * Tests founding, joining, leaving and dismissing guilds through requests, and looks behind them
 * into the server state with `onServer`. `wanderer` makes a rich player without a guild whose
 * waiting time is over, and `founder` builds on it to make the leader of a new guild. All tests
 * share one server, so guilds, players and the passed time carry over, which is why names must
 * differ between tests. Guilds such as g1 and g3 are there from the start and led by invented
 * members.
 */
import { expect, it } from 'vitest';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  HerosRequest,
  PlayerInfoRequest,
  StartGameRequest,
  TipNotification,
  UnionApplyRequest,
  UnionCreateRequest,
  UnionHotListRequest,
  UnionInfoRemendRequest,
  UnionLevelRankRequest,
  UnionMainRequest,
  UnionMainResponse,
  UnionPlayerNotification,
  UnionPowerRankRequest,
  UnionQuickRequest,
  UnionQuitRequest,
  UnionSearchRequest,
} from '../../../protocol/messages';
import { DAY, HOUR, MINUTE } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { donatedToday } from '../../rules/guild/growth';
import { applicantsOf, guildAt, membersOf } from '../../rules/guild/guilds';
import { livingGuilds } from '../../rules/guild/life';
import { logOf, writeLog } from '../../rules/guild/log';
import { dismissGuild } from '../../rules/guild/members';
import { memberPower } from '../../rules/guild/summary';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer({ now: () => Date.parse('2030-01-01T12:00+08:00') });
/**
 * Runs the given function inside a turn of the game, so that a test can read or change state that
 * no request shows.
 */
const onServer = <T>(act: (turn: Turn) => T) => server.game.turn(act)!;
const diamondsOf = ({ code }: TestPlayer) => onServer((turn) => turn.player(code).purse[RewardType.TYPE_DIAMOND]!);

/** Rich, and free to join at once. */
async function wanderer(name: string): Promise<TestPlayer> {
  const player = await TestPlayer.join(server, `rich.${name}`);
  // The prepared player starts inside a guild. Quitting it begins a wait of twelve hours, which
  // the next line lets pass, so that the player can found or join at once.
  await player.ask(UnionQuitRequest);
  server.pass(12 * HOUR);
  await player.ask(HerosRequest);
  return player;
}

async function founder(name: string) {
  // The account is named after the first character of the guild name: 过客 gives rich.of36807. Two
  // guilds that begin with the same character would therefore share one player.
  const player = await wanderer(`of${name.codePointAt(0)}`);
  await player.ask(UnionCreateRequest, { name, abbr: '剑', flag: 2 });
  // The hall comes as a message of its own after the reply, and the code of the new guild is taken
  // from it.
  const hall = await player.next(UnionMainResponse);
  return { player, hall, code: hall.info!.code };
}

it('founds a guild once, for its price, and follows the reply with the hall', async () => {
  const player = await wanderer('founder');
  const before = diamondsOf(player);
  // Each row breaks one rule: a name in use, one too short, markup, a blank-looking filler
  // character, seven characters, an abbreviation of two, a Latin letter, and a flag past 3. The
  // refusal is compared with the name as its label, so a failure tells which row it was.
  for (const [name, abbr, flag, refusal] of [
    ['青云宗', '剑', 1, Result.UnionNameUsed],
    ['剑', '剑', 1, Result.UnionNameNotStandard],
    ['<b>剑', '剑', 1, Result.UnionNameNotStandard],
    ['问\u3164', '剑', 1, Result.UnionNameNotStandard],
    ['一二三四五六七', '剑', 1, Result.UnionNameLengthTooLong],
    ['问剑', '问剑', 1, Result.UnionNameLengthTooLong],
    ['问剑', 'j', 1, Result.UnionNameNotStandard],
    ['问剑', '剑', 4, Result.ParamError],
  ] as const)
    expect((await player.ask(UnionCreateRequest, { name, abbr, flag })).result.number, name).toBe(refusal);
  const banner = { name: '问剑', abbr: '剑', flag: 3 };
  await player.ask(UnionCreateRequest, banner);
  expect(await player.next(UnionMainResponse)).toMatchObject({ type: 0, info: { ...banner, number: 1, size: 20 } });
  // The name is free this time, so the refusal comes from already being in a guild.
  expect((await player.ask(UnionCreateRequest, { ...banner, name: '再问' })).result.number).toBe(Result.UnionIn);
  expect((await player.ask(UnionQuitRequest)).result.number).toBe(Result.UnionCantQuit);
  // The second tap asks for the name that the guild already bears.
  for (const _tap of [1, 2]) await player.ask(UnionInfoRemendRequest, { ...banner, name: '问道' });
  // 200 is the whole bill for the founding and both taps, so the refused attempts above took
  // nothing.
  expect(diamondsOf(player)).toBe(before - 200);
  const found = async (keyword: string) => (await player.ask(UnionSearchRequest, { keyword })).unions.length;
  // A renamed guild is found under its new name and no longer under the old one.
  expect([await found('问剑'), await found('问道')]).toEqual([0, 1]);
});

it('takes who is strong enough, gives a member no officer’s rights, and lets one who quit wait', async () => {
  const [fresh, player] = [await TestPlayer.join(server, 'new'), await TestPlayer.join(server, 'middle')];
  expect((await fresh.ask(UnionApplyRequest, { code: 'g1' })).result.number).toBe(Result.UnionJoinLowLevel);
  // A code that merely begins with that of a guild must not be taken for a guild.
  expect((await player.ask(UnionApplyRequest, { code: 'g1/log' })).result.number).toBe(Result.UnionIsDissolved);
  await player.ask(UnionQuickRequest);
  expect(await player.next(UnionPlayerNotification)).toMatchObject({ code: 'g1', name: '青云宗' });
  expect((await player.ask(StartGameRequest)).unionInfo).toMatchObject({ id: 'g1', memberType: 2 });
  const renamed = await player.ask(UnionInfoRemendRequest, { name: '我的', abbr: '我', flag: 1 });
  // The player joined as an ordinary member, so changing the banner is refused although the values
  // are valid.
  expect(renamed.result.number).toBe(Result.UnionNotManager);
  await player.ask(UnionQuitRequest);
  const { result, cd } = await player.ask(UnionApplyRequest, { code: 'g2' });
  // No time has passed since quitting, so the full twelve hours are still to wait.
  expect([result.number, cd]).toEqual([Result.UnionJoinForbid, 12 * HOUR]);
});

it('lights the leader’s red point for an application, which lapses when an invented leader accepts first', async () => {
  const seeker = await wanderer('seeker');
  const { player, code } = await founder('候补');
  await player.ask(HerosRequest);
  await seeker.ask(UnionApplyRequest, { code });
  // The leader is told without asking, by a notification.
  expect(await player.next(TipNotification)).toMatchObject({ tip: { id: RedPointId.联盟_有玩家申请, open: true } });
  // The second application goes to a guild with an invented leader. It is not accepted at once, as
  // the next line shows, so for a while both applications are open.
  await seeker.ask(UnionApplyRequest, { code: 'g3' });
  expect((await seeker.ask(StartGameRequest)).unionInfo).toBeNull();
  server.pass(MINUTE);
  expect(await seeker.next(UnionPlayerNotification)).toMatchObject({ code: 'g3' });
  // Joining g3 must also clear the application to the other guild, or its leader could accept
  // somebody who is already placed.
  expect(onServer((turn) => applicantsOf(turn, { code }).map((one) => one.code))).not.toContain(seeker.code);
});

it('fills a lone leader’s guild with life, and its figures agree with its members', async () => {
  const { player, code } = await founder('独行');
  server.pass(HOUR);
  await player.ask(UnionMainRequest);
  // An hour brings five applicants, who wait because the leader has accepted nobody.
  expect(onServer((turn) => applicantsOf(turn, { code }))).toHaveLength(5);
  // With the audit off, newcomers need no leader to let them in, and the ten days that follow can
  // fill the guild.
  onServer((turn) => (guildAt(turn, code)!.join.audit = false));
  server.pass(10 * DAY);
  const { info } = await player.ask(UnionMainRequest);
  const members = onServer((turn) => membersOf(turn, guildAt(turn, code)!).map((member) => member.code));
  const power = onServer((turn) => members.reduce((sum, member) => sum + memberPower(turn, member), 0));
  // The number and power in the hall must equal what counting the members one by one gives.
  expect(info).toMatchObject({ number: members.length, power });
  // The guild has grown in level and members, yet is not full.
  expect([info!.level > 1, info!.number > 10, info!.number < info!.size]).toEqual([true, true, true]);
  expect((await player.ask(PlayerInfoRequest, { playerCode: members[1] })).playerInfo!.union).toBe('独行');
  const everybody = onServer((turn) => livingGuilds(turn).flatMap((guild) => membersOf(turn, guild)));
  // A code that appeared in two guilds would make the set smaller than the list.
  expect(new Set(everybody.map((member) => member.code)).size).toBe(everybody.length);
  for (const [request, field] of [
    [UnionPowerRankRequest, 'power'],
    [UnionLevelRankRequest, 'level'],
  ] as const) {
    const { rank, my } = await player.ask(request);
    const values = rank.map((entry) => entry.info![field]);
    // toSorted copies, so the received order is compared with the sorted one and not with itself.
    expect(values).toEqual(values.toSorted((a, b) => b - a));
    // Ranks count from 1, hence the index one lower. The entry must match the hall in full, so
    // both views show the same figures.
    expect(rank[my!.rank - 1]!.info).toEqual(info);
  }
});

it('puts everybody out of a dismissed guild and frees its name', async () => {
  const { player, code } = await founder('过客');
  // No request is used here; the guild is dismissed directly within a turn.
  onServer((turn) => dismissGuild(turn, guildAt(turn, code)!));
  expect(await player.next(UnionPlayerNotification)).toMatchObject({ code: '' });
  expect((await player.ask(UnionHotListRequest)).unions.map((one) => one.code)).not.toContain(code);
  expect((await player.ask(UnionApplyRequest, { code })).result.number).toBe(Result.UnionIsDissolved);
  // The same player founds again at once under the same name. That works only if the name is free
  // and a dismissal, unlike quitting, brings no wait.
  expect((await player.ask(UnionCreateRequest, { name: '过客', abbr: '客', flag: 1 })).result.number).toBe(0);
});

it('prepares a leader whose guild has a day behind it, and keeps the last fifty lines of its log, escaped', async () => {
  const { info, type } = await (await TestPlayer.join(server, 'all')).ask(UnionMainRequest);
  expect([type, info!.number]).toEqual([0, 15]);
  onServer((turn) => {
    const guild = guildAt(turn, info!.code)!;
    // The test has sent no donation, so the progress must come from the invented members.
    expect(donatedToday(turn, guild).progress).toBeGreaterThan(0);
    // Sixty lines are written to a log that keeps fifty. The value filled in is markup, which must
    // arrive escaped in the text and not as a tag.
    for (let line = 0; line < 60; line++) writeLog(turn, guild, '%s来了', ['<img src=x>']);
    expect(logOf(turn, guild)).toHaveLength(50);
    expect(logOf(turn, guild)[0]!.text).toContain('&lt;img src=x&gt;');
  });
});
