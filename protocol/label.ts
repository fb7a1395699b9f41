/**
 * A message from the server begins with its own command id, in a field that no message has and that every reader passes
 * over. The bytes of one message often read as another, so nothing else would tell that it came under a wrong id.
 */
import { Reader, Writer } from './wire';

/** Field 2047, a whole number. */
const TAG = [0xf8, 0x7f] as const;

export function labelled(proto: number, data: Uint8Array): Uint8Array {
  const writer = new Writer();
  writer.int(proto);
  const label = [...TAG, ...writer.finish()];
  const bytes = new Uint8Array(label.length + data.length);
  bytes.set(label);
  bytes.set(data, label.length);
  return bytes;
}

/** Nothing for a message without one: a server need not label. */
export function labelOf(data: Uint8Array): number | undefined {
  if (data[0] !== TAG[0] || data[1] !== TAG[1]) return undefined;
  return new Reader(data.subarray(TAG.length)).int32();
}
