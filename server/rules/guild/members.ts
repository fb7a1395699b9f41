/** How players, real and invented, come into a guild and out of it. Who may cause that is told by `rights.ts`. */

import { parameters } from '../../../content/tables/parameters';
import { titles } from '../../../content/tables/player/appearance';
import { GuildTitle } from '../../../protocol/enums/guild';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { UnionPlayerNotification } from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { HOUR } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { addLook } from '../player/looks';
import { rivalOf } from '../player/rivals';
import {
  applicantsOf,
  type Guild,
  guildIndex,
  guildOf,
  homeKey,
  type Member,
  membershipOf,
  rollOf,
  roomIn,
} from './guilds';
import { nicknameOf, writeLog } from './log';

/**
 * Looked up once at load; a table without this row stops the module from loading.
 */
const LEADER_TITLE = titles.rows.find(({ name }) => name === '一宗之主')!.id;

/**
 * Undefined for an invented player. Callers branch on it: a real player's side is kept in the
 * membership document, an invented one's in the home document.
 */
const realPlayer = (turn: Turn, code: string): Player | undefined =>
  rivalOf(turn, code) ? undefined : turn.player(code);

/**
 * Keeps the post on the roll and its copy in the membership equal. A former leader is not demoted
 * here, and `leaderOf` takes the first Master on the roll, so a handover needs a call for each of
 * the two.
 */
export function setPost(turn: Turn, member: Member, post: GuildTitle): void {
  member.post = post;
  const player = realPlayer(turn, member.code);
  if (!player) return;
  membershipOf(player).post = post;
  if (post === GuildTitle.Master) addLook(player, RewardType.TYPE_称号, LEADER_TITLE);
}

/** A second application keeps the place of the first. */
export function addApplication(turn: Turn, guild: Guild, code: string, time = turn.now): void {
  const applicants = applicantsOf(turn, guild);
  if (applicants.some((one) => one.code === code)) return;
  applicants.push({ code, time });
  // An invented applicant must already be without a guild: the home document made here starts with
  // an empty code, which outranks the guild of the first day in `guildOf`.
  const player = realPlayer(turn, code);
  if (player) membershipOf(player).applied.push(guild.code);
  else homeOf(turn, code).applied = guild.code;
}

/**
 * Needs only the code, because `enrol` knows the other guilds by nothing more. An absent
 * application is passed over.
 */
export function dropApplication(turn: Turn, guild: Pick<Guild, 'code'>, code: string): void {
  const applicants = applicantsOf(turn, guild);
  const index = applicants.findIndex((one) => one.code === code);
  if (index < 0) return;
  applicants.splice(index, 1);
  const player = realPlayer(turn, code);
  if (player) membershipOf(player).applied = membershipOf(player).applied.filter((one) => one !== guild.code);
  else homeOf(turn, code).applied = '';
}

/** An invented player applies to one guild at a time. */
const homeOf = (turn: Turn, code: string) => turn.doc(homeKey(code), () => ({ code: '', applied: '' }));

/**
 * Reads with `find`, so asking creates no home document.
 */
export const isSeeking = (turn: Turn, rivalCode: string): boolean =>
  !guildOf(turn, rivalCode) && !turn.find<{ applied: string }>(homeKey(rivalCode))?.applied;

/** Enters a name without a word to anybody. All of the player's applications lapse. */
export function enrol(turn: Turn, guild: Guild, code: string, post: GuildTitle, time = turn.now): Member {
  const player = realPlayer(turn, code);
  const home = player ? membershipOf(player) : homeOf(turn, code);
  // `applied` is a list for a real player and a single string for an invented one; `flat` makes
  // both a list, and the empty string is skipped.
  for (const other of [home.applied].flat()) if (other) dropApplication(turn, { code: other }, code);
  home.code = guild.code;
  // `joined` also bounds `inventedMoments`: a newcomer gives and strikes only after this time.
  const member: Member = { code, post, joined: time, contribution: 0 };
  rollOf(turn, guild).push(member);
  setPost(turn, member, post);
  return member;
}

/** Takes in one who has no guild, if there is room. */
export function joinGuild(turn: Turn, guild: Guild, code: string, time = turn.now): void {
  // Must precede `enrol`, which sets the very code that `guildOf` reads.
  if (guildOf(turn, code)) refuse(Result.UnionApplierIsIn);
  if (roomIn(turn, guild) <= 0) refuse(Result.UnionFull);
  enrol(turn, guild, code, GuildTitle.Member, time);
  writeLog(turn, guild, '%s加入了宗门', [nicknameOf(turn, code)], time);
  realPlayer(turn, code)?.tellAfterReply(UnionPlayerNotification, { code: guild.code, name: guild.name });
}

/**
 * Takes a name off the roll and clears the player's own record. For an invented player the code
 * becomes empty rather than missing, since otherwise `guildOf` would fall back to the guild of the
 * first day.
 */
function strike(turn: Turn, guild: Guild, code: string): void {
  const roll = rollOf(turn, guild);
  const index = roll.findIndex((member) => member.code === code);
  if (index < 0) refuse(Result.UnionTargetNotMember);
  roll.splice(index, 1);
  const player = realPlayer(turn, code);
  if (player) Object.assign(membershipOf(player), { code: '', post: -1 });
  else homeOf(turn, code).code = '';
  player?.tellAfterReply(UnionPlayerNotification, {});
}

/** Only who goes of their own will has to wait before joining again. */
export function quitGuild(player: Player, guild: Guild): void {
  const { turn, code } = player;
  strike(turn, guild, code);
  // Set after `strike`, so a refused call leaves no wait. `joinGuild` does not look at it.
  membershipOf(player).rejoin = turn.now + parameters.unionRejoinTime * HOUR;
  writeLog(turn, guild, '%s退出了宗门', [nicknameOf(turn, code)]);
}

/**
 * Checks only that the target is a member. The leader must not be passed, as `leaderOf` counts on
 * finding a Master.
 */
export function expel(officer: Player, guild: Guild, code: string): void {
  const { turn } = officer;
  strike(turn, guild, code);
  writeLog(turn, guild, '%s被%s踢出了宗门', [nicknameOf(turn, code), nicknameOf(turn, officer.code)]);
}

/** Its name is free again. */
export function dismissGuild(turn: Turn, guild: Guild): void {
  // Loops over a copy because `dropApplication` splices the list itself. Of A, B and C, a loop
  // over the live list would skip B.
  for (const { code } of [...applicantsOf(turn, guild)]) dropApplication(turn, guild, code);
  for (const { code } of [...rollOf(turn, guild)]) strike(turn, guild, code);
  const index = guildIndex(turn);
  index.listed = index.listed.filter(({ code }) => code !== guild.code);
  // The document stays, marked. `guildAt` then finds nothing, while an old guild without its
  // document would be made anew from the first day. The index entry has to go too, as `allGuilds`
  // expects a guild behind each one.
  guild.dismissed = true;
}
