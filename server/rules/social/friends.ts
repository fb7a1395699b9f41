/** Who is whose friend. Both sides keep a list, so only the functions here change one. Invented players keep none. */

import { parameters } from '../../../content/tables/parameters';
import { FRIEND_GIFT } from '../../../content/tables/social/friends';
import type { Draft } from '../../../protocol/codec';
import { Result } from '../../../protocol/enums/result';
import type { FriendRecord, PlayerSummary } from '../../../protocol/messages';
import { accountOf } from '../../accounts/account';
import type { Player } from '../../game/player';
import { daily } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { playerSummary } from '../player/cards';
import { presenceOf } from '../player/presence';

/** Player codes, the oldest first. */
interface Contacts {
  friends: string[];
  applicants: string[];
  black: string[];
  /** Whose point waits to be collected. It outlasts the friendship, but only a friend's can be taken. */
  gifts: string[];
}

export const contactsOf = (player: Player) =>
  player.doc('contacts', (): Contacts => ({ friends: [], applicants: [], black: [], gifts: [] }));

/** The lists of the other side, if that is a real player. */
export function contactsAt(turn: Turn, code: string): Contacts | undefined {
  const other = turn.player(code);
  return other.exists ? contactsOf(other) : undefined;
}

export function enter(list: string[] | undefined, code: string): void {
  if (list && !list.includes(code)) list.push(code);
}

export function strike(list: string[] | undefined, code: string): void {
  if (list?.includes(code)) list.splice(list.indexOf(code), 1);
}

/** Whether a code is that of another character of the same account. */
export const isSibling = (player: Player, code: string): boolean => accountOf(code) === accountOf(player.code);

/** The refusal, if one of the two has no room for another friend. */
export function lackOfRoom(player: Player, code: string): number | undefined {
  const isFull = (contacts?: Contacts) => (contacts?.friends.length ?? 0) >= parameters.friendsMaximum;
  if (isFull(contactsOf(player))) return Result.FriendIsFullYou;
  return isFull(contactsAt(player.turn, code)) ? Result.FriendIsFullOppo : undefined;
}

/** Ends the friendship and the applications between two players. */
export function part(player: Player, code: string): void {
  for (const list of ['friends', 'applicants'] as const) {
    strike(contactsOf(player)[list], code);
    strike(contactsAt(player.turn, code)?.[list], player.code);
  }
}

export function befriend(player: Player, code: string): void {
  part(player, code);
  enter(contactsOf(player).friends, code);
  enter(contactsAt(player.turn, code)?.friends, player.code);
}

/** Whom the player gave a point today, friend or no longer. */
export const givenToday = (player: Player) => player.doc('gifts', () => ({ to: [] as string[] }), daily).to;

/** The friends that the rest of today's gifts reach. Nobody gives to characters of their own. */
export function friendsToGiveTo(player: Player): string[] {
  const given = givenToday(player);
  const left = Math.max(FRIEND_GIFT.uplimit - given.length, 0);
  const { friends } = contactsOf(player);
  return friends.filter((code) => !given.includes(code) && !isSibling(player, code)).slice(0, left);
}

/** The friends whose gifts wait to be collected. */
export function giversOf(player: Player): string[] {
  const { friends, gifts } = contactsOf(player);
  return friends.filter((code) => gifts.includes(code));
}

export function contactRecord(turn: Turn, playerCode: string): Draft<PlayerSummary> {
  const { nickname, level, power, head, headFrame } = playerSummary(turn, playerCode);
  return { playerCode, nickname, level, power, head, headFrame, ...presenceOf(turn, playerCode) };
}

export const friendRecord = (player: Player, code: string): Draft<FriendRecord> => ({
  info: contactRecord(player.turn, code),
  given: givenToday(player).includes(code),
  gift: contactsOf(player).gifts.includes(code),
});
