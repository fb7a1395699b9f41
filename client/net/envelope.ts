import { Command, Parcal } from '../../protocol/messages';

const VERSION = 0x10000000;

/** Chat, names and regions are served apart from the rest of the game. */
const SOCIAL = 0x1d400000000;
const GAME = 0x1e700000000;
const social: readonly number[] = [
  Command.ChatRegisterRequest,
  Command.ChatHistoryRequest,
  Command.ChatSendRequest,
  Command.PlayerRegionChangeRequest,
  Command.FriendSearchRequest,
  Command.PlayerNameChangeRequest,
  Command.PlayerRandomNameRequest,
];

/** Wraps an encoded message for its way to the server. */
export function wrap(proto: number, data: Uint8Array): Parcal {
  const destination = social.includes(proto) ? SOCIAL : GAME;
  return Parcal.of({ version: VERSION, sequence: 1, timestamp: 0, proto, data, destination });
}
