import { commandClass } from '../../protocol/codec';
import { Instead } from './answer';
import type { Turn } from './turn';

/** So many requests can be under way when a line breaks. */
const KEPT = 8;

type Kept = [serial: number, proto: number, reply: string];

const keyOf = (player: string, serial: number) => `answered/${player}/${serial % KEPT}`;

/** The reply to a request that was done before; it was lost with its line. */
export function formerReply(turn: Turn, player: string, serial: number): Instead | undefined {
  const [of, proto, reply] = turn.findAt<Kept>(keyOf(player, serial)) ?? [];
  if (of !== serial) return undefined;
  const type = commandClass(proto!)!;
  return new Instead(type, type.decode(Buffer.from(reply!, 'base64')));
}

/** It is saved with what the request has changed: neither outlives a stop without the other. */
export function keepReply(turn: Turn, player: string, serial: number, { type, data }: Instead): void {
  const kept: Kept = [serial, type.proto, Buffer.from(data).toString('base64')];
  turn.keep(keyOf(player, serial), kept);
}
