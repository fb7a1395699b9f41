/** Letters of a TrueType font that are easily misread get a new shape, put together from other letters of that font. */

interface Part {
  letter: string;
  /** Of its own size. */
  wide: number;
  high: number;
  /** Where its origin comes to lie, in thousandths of the square of a letter, upward. */
  x: number;
  y: number;
}

export interface Mend {
  letter: string;
  parts: readonly Part[];
  /** How far on the next letter begins; as before unless told. */
  advance?: number;
}

const FIXED_PLACE_AND_SCALES = 0x01 | 0x02 | 0x40;
const MORE_PARTS = 0x20;
const ONE = 0x4000;

/** A shape of parts is shorter than any drawn one, so it takes the old one's place, and all else in the file stays. */
export function mendLetters(font: Buffer, mends: readonly Mend[]): Buffer {
  const mended = Buffer.from(font);
  const table = tablesOf(mended);
  const numberOf = letterNumbers(table('cmap'));
  const shapeOf = (letter: string) => table('glyf').subarray(table('loca').readUInt32BE(4 * numberOf(letter)));
  for (const { letter, parts, advance } of mends) {
    const boxes = parts.map((part) => boxOf(shapeOf(part.letter), part));
    const edges = [Math.min, Math.min, Math.max, Math.max].map((most, i) => most(...boxes.map((box) => box[i]!)));
    const shape = Buffer.concat([
      words(-1, ...edges),
      ...parts.map(({ letter: part, wide, high, x, y }, i) => {
        const more = i < parts.length - 1 ? MORE_PARTS : 0;
        return words(FIXED_PLACE_AND_SCALES | more, numberOf(part), x, y, wide * ONE, high * ONE);
      }),
    ]);
    shape.copy(shapeOf(letter));
    const measures = table('hmtx').subarray(4 * numberOf(letter));
    if (advance !== undefined) measures.writeUInt16BE(advance, 0);
    measures.writeInt16BE(Math.round(edges[0]!), 2);
  }
  return mended;
}

const words = (...values: number[]) => {
  const bytes = Buffer.alloc(2 * values.length);
  values.forEach((value, i) => bytes.writeInt16BE(Math.round(value), 2 * i));
  return bytes;
};

const boxOf = (shape: Buffer, { wide, high, x, y }: Part) =>
  [2, 4, 6, 8].map((at, i) => shape.readInt16BE(at) * (i % 2 ? high : wide) + (i % 2 ? y : x));

function tablesOf(font: Buffer) {
  const entries = Array.from({ length: font.readUInt16BE(4) }, (_, i) => font.subarray(12 + 16 * i, 28 + 16 * i));
  return (name: string) => {
    const entry = entries.find((each) => each.toString('latin1', 0, 4) === name)!;
    return font.subarray(entry.readUInt32BE(8), entry.readUInt32BE(8) + entry.readUInt32BE(12));
  };
}

/** Reads the usual table of two-byte characters, in which each segment shifts its codes or lists their letters. */
function letterNumbers(cmap: Buffer) {
  const codes = cmap.subarray(cmap.readUInt32BE(8));
  const length = codes.readUInt16BE(6);
  const [ends, starts, shifts, lists] = [14, 16 + length, 16 + 2 * length, 16 + 3 * length] as const;
  return (letter: string) => {
    const code = letter.charCodeAt(0);
    let at = 0;
    while (codes.readUInt16BE(ends + at) < code) at += 2;
    const start = codes.readUInt16BE(starts + at);
    const list = codes.readUInt16BE(lists + at);
    const number = list === 0 ? code : codes.readUInt16BE(lists + at + list + 2 * (code - start));
    return (number + codes.readUInt16BE(shifts + at)) & 0xffff;
  };
}
