/** Making friends and losing them. */
import { parameters } from '../../../content/tables/parameters';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  FriendApplicantListRequest,
  FriendApplicantReceiveRequest,
  FriendApplicantRefuseRequest,
  FriendApplicantRequest,
  FriendBlackListRemoveRequest,
  FriendBlackListRequest,
  FriendBlackRequest,
  FriendDeleteRequest,
  FriendListRequest,
  FriendReceiveOneButtonRequest,
  FriendRefuseOneButtonRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { Deed, onDeed } from '../../game/deeds';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { lastSeenOf } from '../../rules/player/presence';
import { rivalOf } from '../../rules/player/rivals';
import {
  befriend,
  contactRecord,
  contactsAt,
  contactsOf,
  enter,
  friendRecord,
  isSibling,
  lackOfRoom,
  part,
  strike,
} from '../../rules/social/friends';

/**
 * Refuses the player's own code, and a code that belongs neither to a rival known in this turn nor
 * to an existing player. The rival is looked up first, because invented players are acceptable
 * targets too.
 */
function checkOther({ turn, code: own }: Player, code: string): void {
  if (code === own) refuse(Result.FriendCantAddSelf);
  if (!rivalOf(turn, code) && !turn.player(code).exists) refuse(Result.PlayerNotExist);
}

/**
 * lackOfRoom answers with the result to refuse with, or with something falsy when there is room.
 * The caller can therefore ask it directly when a full list should not end the request, as the
 * one-button receive does.
 */
function checkRoom(player: Player, code: string): void {
  const lack = lackOfRoom(player, code);
  if (lack) refuse(lack);
}

answer(FriendListRequest, ({ player }) => ({
  friends: contactsOf(player).friends.map((code) => friendRecord(player, code)),
}));

answer(FriendApplicantListRequest, ({ player, turn }) => ({
  applicants: contactsOf(player).applicants.map((code) => contactRecord(turn, code)),
}));

answer(FriendBlackListRequest, ({ player, turn }) => ({
  blacks: contactsOf(player).black.map((code) => contactRecord(turn, code)),
}));

// The checks run from the identity of the other, through black lists and existing friendship, to
// room. Room is needed even for a mere application, since it is checked before the two outcomes
// part.
answer(FriendApplicantRequest, ({ req: { playerCode }, player, turn }) => {
  checkOther(player, playerCode);
  const [own, theirs] = [contactsOf(player), contactsAt(turn, playerCode)];
  // The two sides are tested differently: the player's own list must hold this very code, while on
  // the other's list any character of the player's account is enough. Switching characters does
  // not get round a black list.
  if (own.black.includes(playerCode) || theirs?.black.some((code) => isSibling(player, code)))
    refuse(Result.FriendCantAddBlack);
  if (own.friends.includes(playerCode)) refuse(Result.FriendAlready);
  checkRoom(player, playerCode);
  // An invented player never says no, and who has asked first has said yes.
  if (!theirs || own.applicants.includes(playerCode)) befriend(player, playerCode);
  else {
    // One application for each account, or its many characters could fill the list.
    theirs.applicants = theirs.applicants.filter((code) => !isSibling(player, code));
    // The filter above runs before the push and the count, so a new application takes the place of
    // a sibling's older one instead of lengthening the list. A list of exactly friendsMaximum
    // still passes.
    theirs.applicants.push(player.code);
    if (theirs.applicants.length > parameters.friendsMaximum) refuse(Result.FriendIsFullOppo);
  }
});

// The application must still be waiting, or a client with an old list could make friends with
// somebody who never asked.
answer(FriendApplicantReceiveRequest, ({ req: { playerCode }, player }) => {
  if (!contactsOf(player).applicants.includes(playerCode)) refuse(Result.FriendApplicationGone);
  checkRoom(player, playerCode);
  befriend(player, playerCode);
});

// Those for whom there is no room go on waiting.
answer(FriendReceiveOneButtonRequest, ({ player }) => {
  // The loop below walks a copy, so changes to the applicants while befriending cannot make it
  // skip a code.
  const waiting = [...contactsOf(player).applicants];
  // Refuses only if nobody fits, and then with the first applicant's reason. An empty list also
  // satisfies the test with every, so waiting[0] is needed to let it pass quietly.
  if (waiting.every((code) => lackOfRoom(player, code)) && waiting[0]) checkRoom(player, waiting[0]);
  // Room is asked for again before each applicant, because those accepted earlier in the loop may
  // have used it up.
  for (const code of waiting) if (!lackOfRoom(player, code)) befriend(player, code);
});

answer(FriendApplicantRefuseRequest, ({ req: { playerCode }, player }) => {
  strike(contactsOf(player).applicants, playerCode);
});

answer(FriendRefuseOneButtonRequest, ({ player }) => {
  contactsOf(player).applicants = [];
});

answer(FriendDeleteRequest, ({ req: { playerCode }, player }) => {
  checkOther(player, playerCode);
  part(player, playerCode);
});

// Parting comes first, by the same step as a deletion, so that a friend who is blacked does not
// remain a friend.
answer(FriendBlackRequest, ({ req: { playerCode }, player }) => {
  checkOther(player, playerCode);
  part(player, playerCode);
  enter(contactsOf(player).black, playerCode);
});

answer(FriendBlackListRemoveRequest, ({ req: { playerCode }, player }) => {
  strike(contactsOf(player).black, playerCode);
});

redPoint(RedPointId.主城_好友_申请切页, (player) => contactsOf(player).applicants.length > 0);

// Keeps the moment of leaving, by the turn's clock, as the time the player was last seen.
onDeed(Deed.leave, (player) => {
  lastSeenOf(player).time = player.turn.now;
});
