/**
 * What travels ahead of a message, in fields that no message has and that every reader passes over: from the server its
 * command id, since the bytes of one message often read as another, and both ways which request it is or answers.
 */
import { Reader, Writer } from './wire';

interface Marks {
  /** The command id. */
  label?: number;
  /** Of a request, and repeated by its reply. */
  serial?: number;
}

/** Whole numbers in the last two fields that fit into two bytes. */
const TAGS = { label: 2047 << 3, serial: 2046 << 3 } as const;

export function marked(marks: Marks, data: Uint8Array): Uint8Array {
  const writer = new Writer();
  for (const name of ['label', 'serial'] as const) {
    const value = marks[name];
    if (!value) continue;
    writer.int(TAGS[name]);
    writer.int(value);
  }
  const head = writer.finish();
  const bytes = new Uint8Array(head.length + data.length);
  bytes.set(head);
  bytes.set(data, head.length);
  return bytes;
}

/** Nothing for a message without them: a server need not label, nor repeat a number. */
export function marksOf(data: Uint8Array): Marks {
  const reader = new Reader(data);
  const marks: Marks = {};
  while (data[reader.pos + 1] === 0x7f) {
    const tag = reader.int32();
    if (tag === TAGS.label) marks.label = reader.int64();
    else if (tag === TAGS.serial) marks.serial = reader.int64();
    else break;
  }
  return marks;
}
