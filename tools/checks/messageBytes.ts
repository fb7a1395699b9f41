import { idOf, schema } from '../../protocol/build';

/** Servers know the messages of several features by these. */
const SHARED: readonly number[] = [0x00, 0x02, 0x03, 0x04, 0x20, 0x40, 0x88, 0x99];

const hex = (byte: number) => `0x${byte.toString(16).padStart(2, '0')}`;

/** Features that take the byte of another for their messages, and one that is free. */
export function takenBytes(types = schema()): string[] {
  const files = new Map<number, Set<string>>();
  for (const type of types) {
    // The game's own, which begin with 02.
    const [game, byte] = [idOf(type) >> 24, (idOf(type) >> 16) & 0xff];
    if (game === 2) files.set(byte, (files.get(byte) ?? new Set()).add(type.filename!));
  }
  const free = Array.from({ length: 256 }, (_, byte) => byte).find((byte) => !files.has(byte));
  return [...files]
    .filter(([byte, { size }]) => size > 1 && !SHARED.includes(byte))
    .map(([byte, names]) => `protocol: ${[...names].join(' and ')} use the byte ${hex(byte)}; ${hex(free!)} is free`);
}
