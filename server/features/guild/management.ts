/** Running a guild: its members and their posts, applications, its texts and its log. */

import { parameters } from '../../../content/tables/parameters';
import { TOP_PLAYER_LEVEL } from '../../../content/tables/player/playerLevels';
import { diamonds } from '../../../content/tables/values';
import { GuildTextLength, GuildTitle } from '../../../protocol/enums/guild';
import { Result } from '../../../protocol/enums/result';
import { ChatChannel } from '../../../protocol/enums/social';
import {
  UnionAbdicateRequest,
  UnionApplyAllRefuseRequest,
  UnionApplyDealRequest,
  UnionApplyListRequest,
  UnionDismissRequest,
  UnionExpelRequest,
  UnionJoinSetRequest,
  UnionLogInfoRequest,
  UnionManageRequest,
  UnionNoticeRemendRequest,
  UnionRecruitRequest,
  UnionViceRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { SECOND } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { givenToday } from '../../rules/guild/growth';
import {
  applicantsOf,
  type Guild,
  guildOf,
  leaderOf,
  type Member,
  memberOf,
  membersOf,
} from '../../rules/guild/guilds';
import { logOf, nicknameOf, writeLog } from '../../rules/guild/log';
import { dismissGuild, dropApplication, expel, joinGuild, setPost } from '../../rules/guild/members';
import { guildFor } from '../../rules/guild/rights';
import { rankedPlayer } from '../../rules/player/cards';
import { presenceOf } from '../../rules/player/presence';
import { oneLine, say, sourceOf } from '../../rules/social/chat';

const MOST_VICE_LEADERS = 2;
const BETWEEN_INVITATIONS = 5 * SECOND;

/**
 * Presence is spread last, so its values win wherever both objects share a key.
 */
const listed = (turn: Turn, code: string) => ({ ...rankedPlayer(turn, code), ...presenceOf(turn, code) });

/** Nobody changes their own post. */
function otherMember({ turn, code: own }: Player, guild: Guild, code: string): Member {
  // Tested before the lookup, so naming oneself gives ParamError even though one is a member.
  if (code === own) refuse(Result.ParamError);
  return memberOf(turn, guild, code) ?? refuse(Result.UnionTargetNotMember);
}

// Lower post numbers come first, and within a post the larger contribution: 500 before 200.
// toSorted works on a copy, so the array from membersOf keeps its order.
answer(UnionManageRequest, ({ player, turn }) => ({
  members: membersOf(turn, guildFor(player))
    .toSorted((a, b) => a.post - b.post || b.contribution - a.contribution)
    .map((member) => ({
      info: listed(turn, member.code),
      type: member.post,
      contribDaliy: givenToday(turn, member),
      contribution: member.contribution,
    })),
}));

answer(UnionLogInfoRequest, ({ player, turn }) => ({ logs: logOf(turn, guildFor(player)) }));

answer(UnionExpelRequest, ({ req, player }) => {
  // Rights are checked twice. The weaker one must be held before the target's post is even looked
  // up; the second call then demands the right that fits this post. A vice leader passes both for
  // an ordinary member, but fails the second for another vice leader.
  const { code, post } = otherMember(player, guildFor(player, 'expelMember'), req.code);
  expel(player, guildFor(player, post === GuildTitle.Member ? 'expelMember' : 'expelOfficer'), code);
});

answer(UnionViceRequest, ({ req, player, turn }) => {
  const guild = guildFor(player, 'appoint');
  const member = otherMember(player, guild, req.code);
  // One request works both ways: an ordinary member rises to vice leader, and a vice leader falls
  // back to member.
  const promotes = member.post === GuildTitle.Member;
  const vices = membersOf(turn, guild).filter(({ post }) => post === GuildTitle.Vice);
  // The limit binds promotions alone, so demoting still works when both posts are filled. With one
  // vice leader a second may be named; with two the next is refused.
  if (promotes && vices.length >= MOST_VICE_LEADERS) refuse(Result.UnionViceUpper);
  setPost(turn, member, promotes ? GuildTitle.Vice : GuildTitle.Member);
  writeLog(turn, guild, promotes ? '%s被任命为副宗主' : '%s被降为成员', [nicknameOf(turn, member.code)]);
});

answer(UnionAbdicateRequest, ({ req, player, turn }) => {
  const guild = guildFor(player, 'handOver');
  const heir = otherMember(player, guild, req.code);
  // The old leader is looked up and lowered before the heir rises, so leaderOf never has to choose
  // between two masters. The old leader ends as an ordinary member, not as vice leader.
  setPost(turn, leaderOf(turn, guild), GuildTitle.Member);
  setPost(turn, heir, GuildTitle.Master);
  writeLog(turn, guild, '%s将宗主之位转让给了%s', [player.profile.nickname, nicknameOf(turn, heir.code)]);
});

answer(UnionDismissRequest, ({ player, turn }) => void dismissGuild(turn, guildFor(player, 'dismiss')));

answer(UnionRecruitRequest, ({ player, turn, now, pay }) => {
  const { name, code } = guildFor(player, 'recruit');
  // The time is kept with the player, not with the guild, so two officers do not hold each other
  // up. Starting from 0 lets the first invitation through.
  const invited = player.doc('guildInvitation', () => ({ last: 0 }));
  // Four seconds after the last invitation is too soon; exactly five is enough.
  if (now - invited.last < BETWEEN_INVITATIONS) refuse(Result.ChatSendFast);
  invited.last = now;
  pay([diamonds(parameters.unionSummonCost)]);
  say(turn, ChatChannel.TYPE_SERVER, 'all', { invite: { name, code }, source: sourceOf(player) });
});

answer(UnionApplyListRequest, ({ player, turn }) => ({
  players: applicantsOf(turn, guildFor(player, 'review')).map(({ code }) => listed(turn, code)),
}));

answer(UnionApplyDealRequest, ({ req: { code, confirm }, player, turn }) => {
  // Acceptance needs an application that still stands. Without one, the refusal tells whether the
  // applicant is in a guild by now or there was nothing to accept.
  const guild = guildFor(player, 'review');
  // One that has lapsed meanwhile can still be refused, which takes it off the officer's list.
  if (!confirm) dropApplication(turn, guild, code);
  else if (applicantsOf(turn, guild).some((one) => one.code === code)) joinGuild(turn, guild, code);
  else refuse(guildOf(turn, code) ? Result.UnionApplierIsIn : Result.ParamError);
  return { code, confirm };
});

answer(UnionApplyAllRefuseRequest, ({ player, turn }) => {
  const guild = guildFor(player, 'review');
  // The loop runs over a copy, so that dropping applications cannot shorten the list under it and
  // leave some out.
  for (const { code } of [...applicantsOf(turn, guild)]) dropApplication(turn, guild, code);
});

answer(UnionJoinSetRequest, ({ req, player }) => {
  const guild = guildFor(player, 'setJoining');
  const { value, audit } = req.join ?? refuse(Result.ParamError);
  if (value < 0 || value > TOP_PLAYER_LEVEL) refuse(Result.ParamError);
  const slogan = oneLine(req.slogan).trim();
  // Spreading counts code points, so an emoji that takes two units in a string counts once. Unlike
  // the notice, a slogan may not be blank.
  if (!slogan || [...slogan].length > GuildTextLength.SLOGAN) refuse(Result.UnionSloganNotStandard);
  // Nothing is stored until all checks have passed, so a bad slogan leaves the joining rules
  // untouched too.
  guild.slogan = slogan;
  // A demanded level of 0 is accepted but stored as 1, and the reply shows the stored value.
  guild.join = { condition: 1, value: Math.max(value, 1), audit };
  return { slogan, join: guild.join };
});

answer(UnionNoticeRemendRequest, ({ req, player, turn }) => {
  const guild = guildFor(player, 'writeNotice');
  const notice = oneLine(req.notice).trim();
  if ([...notice].length > GuildTextLength.NOTICE) refuse(Result.UnionNoticeNotStandard);
  // The comparison needs the old text, so it comes before the assignment. Sending the same notice
  // again leaves no log entry, and an empty one clears the notice.
  if (notice !== guild.notice) writeLog(turn, guild, '%s修改了宗门公告', [player.profile.nickname]);
  guild.notice = notice;
  return { notice };
});
