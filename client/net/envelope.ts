import { marked, marksOf } from '../../protocol/label';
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

/** Wraps an encoded message for its way to the server; a request with its number. */
export function wrap(proto: number, bytes: Uint8Array, serial?: number): Parcal {
  const data = serial ? marked({ serial }, bytes) : bytes;
  const destination = social.includes(proto) ? SOCIAL : GAME;
  return Parcal.of({ version: VERSION, sequence: 1, timestamp: 0, proto, data, destination });
}

/** What a frame of the server brings; `serial` tells which request it answers, if the server repeats its number. */
interface Arrival {
  proto: number;
  data: Uint8Array;
  serial: number | undefined;
}

/** Opens a frame of the server. It throws for one that is cut short or misnamed, whose message might read as nonsense. */
export function unwrap(frame: Uint8Array): Arrival {
  const { proto, data } = Parcal.decode(frame);
  if (proto === 0) throw new WireError('The frame has no command id');
  const { label = proto, serial } = marksOf(data);
  if (label !== proto) throw new WireError(`The message is not one of ${proto.toString(16)}`);
  return { proto, data, serial };
}
