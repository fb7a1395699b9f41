/*
 * Puts frames written by the server's own session through the client's `unwrap`, so both ends must
 * agree on the envelope; a stub socket collects what the session sends.
 */
import { expect, test } from 'vitest';
import type { WebSocket } from 'ws';
import { BattlePowerNotification } from '../../protocol/messages';
import { type Fault, Misbehaviour } from '../../server/game/misbehaviour';
import { Session } from '../../server/game/session';
import { unwrap } from './envelope';

/** Under its neighbour's id this push would read as a VIP level. */
function frameOfPower(fault?: Fault): Uint8Array {
  const frames: Uint8Array[] = [];
  const socket = { send: (frame: Uint8Array) => frames.push(frame) } as unknown as WebSocket;
  const mischief = new Misbehaviour(() => 0);
  if (fault) mischief.start(fault);
  new Session(socket, mischief).send(BattlePowerNotification, { power: 123_456 });
  return frames[0]!;
}

test('a frame is read only when it is whole and under its own id', () => {
  const frame = frameOfPower();
  const { proto, data } = unwrap(frame);
  expect([proto, BattlePowerNotification.decode(data).power]).toEqual([BattlePowerNotification.proto, 123_456]);
  // Starts with the empty frame and stops one byte short of the whole one, which was read above.
  for (let length = 0; length < frame.length; length++)
    expect(() => unwrap(frame.subarray(0, length)), `cut behind ${length} bytes`).toThrow();
  // The text shows that the label check threw, not the decoder.
  expect(() => unwrap(frameOfPower('wrongId'))).toThrow('is not one of');
});
