import { labelOf } from '../../protocol/label';
import { Command, Parcal } from '../../protocol/messages';
import { WireError } from '../../protocol/wire';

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

/** Opens a frame of the server. It throws for one that is cut short or misnamed, whose message might read as nonsense. */
export function unwrap(frame: Uint8Array): Parcal {
  const parcal = Parcal.decode(frame);
  const { proto, data } = parcal;
  if (proto === 0) throw new WireError('The frame has no command id');
  if ((labelOf(data) ?? proto) !== proto) throw new WireError(`The message is not one of ${proto.toString(16)}`);
  return parcal;
}
