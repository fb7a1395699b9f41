const ROTATIONS = [
  [7, 12, 17, 22],
  [5, 9, 14, 20],
  [4, 11, 16, 23],
  [6, 10, 15, 21],
] as const;
const SINES = Array.from({ length: 64 }, (_, i) => Math.floor(Math.abs(Math.sin(i + 1)) * 2 ** 32));

/** Which word of the block each step of a round takes: the first, and how far the next is. */
const ORDERS = [
  [0, 1],
  [1, 5],
  [5, 3],
  [0, 7],
] as const;

function mix(round: number, b: number, c: number, d: number): number {
  if (round === 0) return (b & c) | (~b & d);
  if (round === 1) return (b & d) | (c & ~d);
  if (round === 2) return b ^ c ^ d;
  return c ^ (b | ~d);
}

/** The text with its end mark and its length in bits, in whole blocks of 64 bytes. */
function pad(text: string): DataView {
  const size = 64 * (Math.floor((text.length + 8) / 64) + 1);
  const bytes = new DataView(new ArrayBuffer(size));
  for (let i = 0; i < text.length; i++) bytes.setUint8(i, text.charCodeAt(i));
  bytes.setUint8(text.length, 0x80);
  bytes.setBigUint64(size - 8, BigInt(8 * text.length), true);
  return bytes;
}

/** The MD5 digest in hexadecimal digits, with one byte for each character. Browsers no longer offer it. */
export function md5(text: string): string {
  const bytes = pad(text);
  const state = new DataView(new ArrayBuffer(16));
  [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476].forEach((word, i) => state.setUint32(4 * i, word, true));
  const words = () => [0, 4, 8, 12].map((at) => state.getUint32(at, true)) as [number, number, number, number];
  for (let block = 0; block < bytes.byteLength; block += 64) {
    let [a, b, c, d] = words();
    for (let i = 0; i < 64; i++) {
      const round = i >> 4;
      const [first, next] = ORDERS[round]!;
      const word = bytes.getUint32(block + 4 * ((first + next * i) % 16), true);
      const sum = (a + mix(round, b, c, d) + SINES[i]! + word) | 0;
      const by = ROTATIONS[round]![i % 4]!;
      [a, d, c, b] = [d, c, b, (b + ((sum << by) | (sum >>> (32 - by)))) | 0];
    }
    words().forEach((word, i) => state.setUint32(4 * i, word + [a, b, c, d][i]!, true));
  }
  return Array.from(new Uint8Array(state.buffer), (byte) => byte.toString(16).padStart(2, '0')).join('');
}
