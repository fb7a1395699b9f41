/*
 * Shows a player's guild or the ones to join, and lets the player join or leave. Membership is
 * read through membershipOf and changed only by joinGuild and leaveGuild; the client hears of each
 * change by a UnionPlayerNotification.
 */
import { Result } from '../../protocol/enums/result';
import {
  UnionApplyRequest,
  UnionHotListRequest,
  UnionHotListResponse,
  UnionMainRequest,
  UnionPlayerNotification,
  UnionQuitRequest,
} from '../../protocol/messages';
import { answer, instead } from '../game/answer';
import { findGuild, guildOf, hotGuilds, joinGuild, leaveGuild, membershipOf } from '../rules/guilds';

answer(UnionHotListRequest, ({ turn }) => ({ unions: hotGuilds(turn) }));

answer(UnionMainRequest, ({ player, turn }) => {
  const info = guildOf(turn, player);
  // Who has no guild is shown the ones to join.
  if (!info) return instead(UnionHotListResponse, { unions: hotGuilds(turn) });
  return { info, notice: '今日事今日毕，捐献莫忘。', type: membershipOf(player).post };
});

answer(UnionApplyRequest, ({ req: { code }, player, turn, refuse, refuseWith }) => {
  const { code: own, rejoin } = membershipOf(player);
  if (own) refuse(Result.UnionIn);
  // rejoin is a point in time, while the client gets the wait that is left.
  if (rejoin > turn.now) refuseWith(Result.UnionJoinForbid, { cd: rejoin - turn.now });
  const guild = findGuild(turn, code) ?? refuse(Result.UnionIsDissolved);
  if (player.profile.level < guild.join!.value!) refuse(Result.UnionJoinLowLevel);
  if (guild.number! >= guild.size!) refuse(Result.UnionFull);
  // Joins only after every check, since each refusal ends the request.
  joinGuild(turn, player, code);
  player.tell(UnionPlayerNotification, { code, name: guild.name });
});

answer(UnionQuitRequest, ({ player, turn, refuse }) => {
  if (!membershipOf(player).code) refuse(Result.UnionOut);
  leaveGuild(turn, player);
  // An empty notification stands for having no guild; it follows the reply to the quit.
  player.tellAfterReply(UnionPlayerNotification, {});
});
