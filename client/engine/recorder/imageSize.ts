import type { Size } from '../placed';

const PNG = 0x89504e47;
const JPEG = 0xffd8;

/** Reads a picture's size from the head of its file, without decoding it. */
export function imageSize(file: DataView): Size {
  if (file.byteLength > 24 && file.getUint32(0) === PNG)
    return { width: file.getUint32(16), height: file.getUint32(20) };
  if (file.byteLength > 4 && file.getUint16(0) === JPEG) return jpegSize(file);
  throw new Error('Neither a PNG nor a JPEG');
}

function jpegSize(file: DataView): Size {
  let at = 2;
  while (at + 9 < file.byteLength) {
    const marker = file.getUint8(at + 1);
    const isFrame = marker >= 0xc0 && marker <= 0xcf && marker !== 0xc4 && marker !== 0xc8 && marker !== 0xcc;
    if (isFrame) return { width: file.getUint16(at + 7), height: file.getUint16(at + 5) };
    at += 2 + file.getUint16(at + 2);
  }
  throw new Error('A JPEG without a frame');
}
