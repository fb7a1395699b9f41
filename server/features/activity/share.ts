/** Rewards for spreading the game on a mini-game platform. */
import { inviteMilestones } from '../../../content/tables/activity/invitations';
import { packages } from '../../../content/tables/goods/items';
import { ActType } from '../../../protocol/enums/activity';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  WeiXinInviteFriendsCollectDrawRewardRequest,
  WeiXinInviteFriendsDrawRewardRequest,
  WeiXinInviteFriendsInfoRequest,
  WeiXinOnlineDotRequest,
  WeiXinOnlineDrawRewardRequest,
  WeiXinOnlineInfoRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { refuse } from '../../game/refusal';
import { DAY } from '../../game/time/periods';
import { activity } from '../../rules/activity/activity';
import { ladder } from '../../rules/activity/ladder';
import { grant, reward } from '../../rules/goods/goods';

/**
 * Ids in the table of packages. Both must exist there, as goodsOf does not handle a missing one.
 */
const [COLLECT_REWARD, SHARE_REWARD] = [30, 40];
const goodsOf = (pack: number) => packages.find(pack)!.itemValue;

const sharing = activity(ActType.TYPE_在线分享);
/**
 * Zero lies in the past, so a player who has never claimed may do so at once.
 */
const waitOf = sharing.doc('wait', () => ({ until: 0 }));

// The reply holds the time that is left, not a moment on the clock, and never falls below zero
// once the wait is over.
sharing.answer(WeiXinOnlineInfoRequest, ({ player, now }) => ({
  nextdrawtime: Math.max(0, waitOf(player).until - now),
  cur: goodsOf(SHARE_REWARD).map(reward),
}));

// Nobody can tell whether the game was really shared, so the wait is what bounds the reward.
sharing.answer(WeiXinOnlineDrawRewardRequest, ({ player, now }) => {
  const wait = waitOf(player);
  if (now < wait.until) refuse(Result.ActCannotGet);
  // The wait runs a full day from the claim, not until the next change of day. Who claims at 18:00
  // may claim again from 18:00 tomorrow. It is set before the goods are granted.
  wait.until = now + DAY;
  return { display: grant(player, goodsOf(SHARE_REWARD)) };
});

// Tells that the player is still here, which the open connection says as well.
answer(WeiXinOnlineDotRequest, () => {});

const inviting = activity(ActType.TYPE_收藏分享);

/** Invited players who have reached level 5. No platform reports any yet. */
export const invitedBy = inviting.doc('invited', () => ({ count: 0 }));

const milestones = ladder(inviting, {
  rows: inviteMilestones,
  // The count only has to reach the condition and is not used up, so 5 invited players satisfy the
  // milestones for 1, 3 and 5 alike.
  reached: (player, { condition }) => invitedBy(player).count >= condition,
  goods: ({ goods }) => goods,
});
/**
 * A second ladder on the same activity, with a name of its own. Its only row has the id of the
 * package it pays, so that one number serves both the claim and the goods.
 */
const collected = ladder(inviting, {
  name: 'collected',
  rows: [{ id: COLLECT_REWARD }],
  // No condition is tested here, so the reward is open from the start and is bounded only by being
  // claimed once.
  reached: () => true,
  goods: ({ id }) => goodsOf(id),
});

// Lights up for the milestones alone; the reward for collecting does not count towards it.
inviting.redPoint(RedPointId.活动_微信_邀请好友奖励, milestones.hasOpen);

inviting.answer(WeiXinInviteFriendsInfoRequest, ({ player }) => ({
  ifns: milestones.list(player),
  invitenum: invitedBy(player).count,
  collect: collected.isDone(player),
}));

inviting.answer(WeiXinInviteFriendsDrawRewardRequest, ({ req, player }) => ({
  display: milestones.claim(player, req.id),
}));

inviting.answer(WeiXinInviteFriendsCollectDrawRewardRequest, ({ player }) => ({
  display: collected.claim(player, COLLECT_REWARD),
}));
