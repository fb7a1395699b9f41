/** Samples as the files that browsers play. */
import { Mp3Encoder } from '@breezystack/lamejs';
import { RATE, type Sound } from './render';

const MP3_PIECE = 1152;
const KILOBITS = 80;

/**
 * Cuts off the fraction and wraps beyond 16 bits, so values must stay within -1 to 1; a peak of
 * 0.89 from render becomes 29162.
 */
const whole = (channel: Float32Array) => Int16Array.from(channel, (value) => value * 32767);

export function mp3([left, right]: Sound): Buffer {
  const encoder = new Mp3Encoder(2, RATE, KILOBITS);
  const [a, b] = [whole(left), whole(right)];
  const pieces: Buffer[] = [];
  for (let i = 0; i < a.length; i += MP3_PIECE)
    pieces.push(Buffer.from(encoder.encodeBuffer(a.subarray(i, i + MP3_PIECE), b.subarray(i, i + MP3_PIECE))));
  // The encoder holds back samples that do not fill a frame yet; without the flush the end would
  // be missing.
  return Buffer.concat([...pieces, Buffer.from(encoder.flush())]);
}

/** One channel at half the rate: effects are short, and a phone has one small speaker. The end fades out. */
export function wav([left, right]: Sound): Buffer {
  const length = Math.floor(left.length / 2);
  // Counted in written samples: 1323 at half the rate are 60 milliseconds. A shorter sound fades
  // over its whole length.
  const fade = Math.min(length, RATE * 0.03);
  const file = Buffer.alloc(44 + length * 2);
  const rate = RATE / 2;
  file.write('RIFF', 0);
  file.writeUInt32LE(36 + length * 2, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(rate, 24);
  file.writeUInt32LE(rate * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(length * 2, 40);
  for (let i = 0; i < length; i++) {
    // Two neighbours from both channels make one sample; dividing by 4 keeps it within -1 to 1.
    const sum = left[2 * i]! + left[2 * i + 1]! + right[2 * i]! + right[2 * i + 1]!;
    const end = Math.min(1, (length - i) / fade);
    file.writeInt16LE(Math.round((sum / 4) * end * 32767), 44 + i * 2);
  }
  return file;
}
