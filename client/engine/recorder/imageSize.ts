import type { Size } from '../nodes/placed';

/** The first part of a WebP file tells how its picture is kept: with more parts to come, without loss, or with some. */
const EXTENDED = 0x56503858;
const LOSSLESS = 0x5650384c;
const LOSSY = 0x56503820;

/** Reads a picture's size from the head of its file, without decoding it. All are WebP, whatever their names say. */
export function imageSize(file: DataView): Size {
  switch (file.byteLength < 30 ? 0 : file.getUint32(12)) {
    case EXTENDED:
      return { width: (file.getUint32(23, true) >>> 8) + 1, height: (file.getUint32(26, true) >>> 8) + 1 };
    case LOSSLESS: {
      const size = file.getUint32(21, true);
      return { width: (size & 0x3fff) + 1, height: ((size >>> 14) & 0x3fff) + 1 };
    }
    case LOSSY:
      return { width: file.getUint16(26, true) & 0x3fff, height: file.getUint16(28, true) & 0x3fff };
    default:
      throw new Error('Not a WebP picture');
  }
}
