/** The points that friends give each other. */
import { FRIEND_GIFT } from '../../../content/tables/social/friends';
import { times } from '../../../content/tables/values';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  FriendPointGiveRequest,
  FriendPointReceiveRequest,
  FriendPointRequest,
  FriendReceiveRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { Deed, did } from '../../game/deeds';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { daily } from '../../game/time/periods';
import { grant } from '../../rules/goods/goods';
import {
  contactsAt,
  contactsOf,
  enter,
  friendRecord,
  friendsToGiveTo,
  givenToday,
  giversOf,
  isSibling,
  strike,
} from '../../rules/social/friends';

/**
 * Shared by the single gift and the gift to all. The limit is tested against what was given before
 * this batch, and ahead of the empty list, so a player who has used up the day hears that reason
 * first.
 */
function give(player: Player, friends: readonly string[]) {
  const given = givenToday(player);
  if (given.length >= FRIEND_GIFT.uplimit) refuse(Result.FriendPointNoTimes);
  if (friends.length === 0) refuse(Result.FriendPointCantGiven);
  given.push(...friends);
  // Someone without stored contacts has no gift list to enter; the gift still counts for the day
  // and still pays the giver.
  for (const code of friends) enter(contactsAt(player.turn, code)?.gifts, player.code);
  did(player, Deed.giveFriendship, friends.length);
  return grant(player, times(FRIEND_GIFT.giveValue, friends.length));
}

/**
 * The count lives in a daily document, so it begins at 0 again with each new day without being
 * reset here.
 */
const collectedToday = (player: Player) => player.doc('giftsCollected', () => ({ count: 0 }), daily);
const leftToCollect = (player: Player) => Math.max(FRIEND_GIFT.collectlimit - collectedToday(player).count, 0);

/**
 * Takes as many gifts as the day still allows, from the front of the list. With 3 left and 5
 * givers, the first 3 are paid and struck, and the other 2 stay for later. An empty list and a
 * spent limit give different refusals.
 */
function collect(player: Player, givers: readonly string[]) {
  if (givers.length === 0) refuse(Result.FriendPointHasReceive);
  const friends = givers.slice(0, leftToCollect(player));
  if (friends.length === 0) refuse(Result.FriendPointReceiveNoTimes);
  collectedToday(player).count += friends.length;
  for (const code of friends) strike(contactsOf(player).gifts, code);
  return grant(player, times(FRIEND_GIFT.itemValue, friends.length));
}

// Characters of one account cannot give to each other. Whether this friend was served today must
// be checked here, as give does not look for repeats.
answer(FriendPointRequest, ({ req: { playerCode }, player }) => {
  if (!contactsOf(player).friends.includes(playerCode) || isSibling(player, playerCode))
    refuse(Result.FriendPointCantGiven);
  if (givenToday(player).includes(playerCode)) refuse(Result.FriendPointHasGiven);
  const rewards = give(player, [playerCode]);
  return { rewards, friend: friendRecord(player, playerCode) };
});

answer(FriendPointGiveRequest, ({ player }) => ({ rewards: give(player, friendsToGiveTo(player)) }));

// The filter leaves one giver or none, so collect serves both buttons; a code with no gift waiting
// ends in its refusal for an empty list.
answer(FriendReceiveRequest, ({ req: { playerCode }, player }) => {
  const giver = giversOf(player).filter((code) => code === playerCode);
  return { receive: collect(player, giver) };
});

answer(FriendPointReceiveRequest, ({ player }) => ({ receive: collect(player, giversOf(player)) }));

redPoint(RedPointId.主城_好友_好友切页, (player) => friendsToGiveTo(player).length > 0);
// Gifts beyond the day's limit do not light the point, since pressing the button would only be
// refused.
redPoint(RedPointId.主城_好友_赠送切页, (player) => giversOf(player).length > 0 && leftToCollect(player) > 0);
