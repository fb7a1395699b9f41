import type { Draft } from '../../../protocol/codec';
import { ChatChannel } from '../../../protocol/enums/social';
import { ChatNotification, type ChatRecord, type ChatSource } from '../../../protocol/messages';
import type { Player } from '../../game/player';
import type { Turn } from '../../game/turn';
import { membershipOf } from '../guild/guilds';
import { vipLevel } from '../player/levels';

/** One less than the client's lists hold. */
const KEPT = 49;

const CHANNELS: readonly number[] = Object.values(ChatChannel);

/** What those who talk with each other in a channel have in common; nothing when the player is no part of it. */
export function circleOf(player: Player, channel: number): string {
  if (!CHANNELS.includes(channel)) return '';
  if (channel === ChatChannel.TYPE_GANG) return membershipOf(player).code;
  if (channel === ChatChannel.TYPE_PROVINCE) return player.profile.region > 0 ? String(player.profile.region) : '';
  return 'all';
}

export function sourceOf(player: Player): Draft<ChatSource> {
  const { nickname, head, title, city } = player.profile;
  return { playerCode: player.code, nickname, head, vip: vipLevel(player.purse), title, city };
}

/** What a player wrote, without the breaks that would blow up a bubble or a board. */
export const oneLine = (text: string): string => text.replace(/[\p{Cc}\p{Zl}\p{Zp}]+/gu, ' ');

export const chatHistory = (turn: Turn, channel: number, circle: string) =>
  turn.doc(`chat/${channel}/${circle}`, (): { messages: Draft<ChatRecord>[] } => ({ messages: [] })).messages;

/** Keeps a message and shows it to all who are in the channel. */
export function say(turn: Turn, channel: number, circle: string, msg: Draft<ChatRecord>): void {
  // What scrolls over the screen is gone afterwards.
  if (channel !== ChatChannel.TYPE_ROLLMSG) {
    const messages = chatHistory(turn, channel, circle);
    messages.push(msg);
    messages.splice(0, messages.length - KEPT);
  }
  const hearers = turn.online.filter((code) => circleOf(turn.player(code), channel) === circle);
  turn.push(hearers, ChatNotification, { channel, msg });
}
