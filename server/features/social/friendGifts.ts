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
import { grant } from '../../rules/goods/goods';
import {
  contactsAt,
  contactsOf,
  enter,
  friendRecord,
  friendsToCollectFrom,
  friendsToGiveTo,
  givenToday,
  strike,
} from '../../rules/social/friends';

function give(player: Player, friends: readonly string[]) {
  const given = givenToday(player);
  if (given.length >= FRIEND_GIFT.uplimit) refuse(Result.FriendPointNoTimes);
  if (friends.length === 0) refuse(Result.FriendPointCantGiven);
  given.push(...friends);
  for (const code of friends) enter(contactsAt(player.turn, code)?.gifts, player.code);
  did(player, Deed.giveFriendship, friends.length);
  return grant(player, times(FRIEND_GIFT.giveValue, friends.length));
}

function collect(player: Player, friends: readonly string[]) {
  if (friends.length === 0) refuse(Result.FriendPointHasReceive);
  for (const code of friends) strike(contactsOf(player).gifts, code);
  return grant(player, times(FRIEND_GIFT.itemValue, friends.length));
}

answer(FriendPointRequest, ({ req: { playerCode }, player }) => {
  if (!contactsOf(player).friends.includes(playerCode)) refuse(Result.FriendPointCantGiven);
  if (givenToday(player).includes(playerCode)) refuse(Result.FriendPointHasGiven);
  const rewards = give(player, [playerCode]);
  return { rewards, friend: friendRecord(player, playerCode) };
});

answer(FriendPointGiveRequest, ({ player }) => ({ rewards: give(player, friendsToGiveTo(player)) }));

answer(FriendReceiveRequest, ({ req: { playerCode }, player }) => {
  const giver = friendsToCollectFrom(player).filter((code) => code === playerCode);
  return { receive: collect(player, giver) };
});

answer(FriendPointReceiveRequest, ({ player }) => ({ receive: collect(player, friendsToCollectFrom(player)) }));

redPoint(RedPointId.主城_好友_好友切页, (player) => friendsToGiveTo(player).length > 0);
redPoint(RedPointId.主城_好友_赠送切页, (player) => friendsToCollectFrom(player).length > 0);
