/** Single values in the wire format of protocol buffers. 64-bit values are numbers, exact up to 2^53. */

/** What one message may hold at most, so that no frame can take all memory. */
const MAX_BYTES = 8 << 20;
/** Up to here a loop over the characters beats the call of the platform's coder. */
const SHORT = 24;
const HIGH = 2 ** 32;

const decoder = new TextDecoder('utf-8', { ignoreBOM: true });
const encoder = new TextEncoder();

export class WireError extends Error {
  override name = 'WireError';
}

export class Reader {
  readonly bytes: Uint8Array;
  pos = 0;

  constructor(bytes: Uint8Array) {
    if (bytes.length > MAX_BYTES) throw new WireError(`A message of ${bytes.length} bytes is too large`);
    this.bytes = bytes;
  }

  int32(): number {
    const { bytes } = this;
    let byte = bytes[this.pos++]!;
    if (byte < 128) return byte;
    let value = byte & 127;
    for (let shift = 7; shift < 70; shift += 7) {
      byte = bytes[this.pos++]!;
      if (shift < 32) value |= (byte & 127) << shift;
      if (byte < 128) return value;
    }
    throw this.overrun();
  }

  int64(): number {
    const { bytes } = this;
    let byte = bytes[this.pos++]!;
    if (byte < 128) return byte;
    let low = byte & 127;
    let high = 0;
    for (let shift = 7; shift < 70; shift += 7) {
      byte = bytes[this.pos++]!;
      const bits = byte & 127;
      if (shift < 32) low |= bits << shift;
      if (shift > 28) high |= bits << (shift - 32);
      else if (shift === 28) high = bits >> 4;
      if (byte < 128) return high * HIGH + (low >>> 0);
    }
    throw this.overrun();
  }

  double(): number {
    const at = this.skip(8);
    return new DataView(this.bytes.buffer, this.bytes.byteOffset + at, 8).getFloat64(0, true);
  }

  string(limit: number): string {
    const { bytes } = this;
    const end = this.end(limit);
    const start = this.pos;
    this.pos = end;
    if (end - start < SHORT) {
      let text = '';
      let at = start;
      while (at < end && bytes[at]! < 128) text += String.fromCharCode(bytes[at++]!);
      if (at === end) return text;
    }
    return decoder.decode(bytes.subarray(start, end));
  }

  raw(limit: number): Uint8Array {
    const end = this.end(limit);
    const start = this.pos;
    this.pos = end;
    return this.bytes.slice(start, end);
  }

  /** Reads a length and tells where what follows ends: within the message it lies in. */
  end(limit: number): number {
    const length = this.int32() >>> 0;
    if (length > limit - this.pos) throw new WireError('A field is longer than its message');
    return this.pos + length;
  }

  /** Passes over some bytes and tells where they began. */
  skip(length: number): number {
    const start = this.pos;
    this.pos += length;
    if (this.pos > this.bytes.length) throw this.overrun();
    return start;
  }

  private overrun(): WireError {
    return new WireError(this.pos > this.bytes.length ? 'The message is cut off' : 'A number is too long');
  }
}

export class Writer {
  private bytes = new Uint8Array(256);
  private view = new DataView(this.bytes.buffer);
  private pos = 0;

  /** Makes room for some bytes more. */
  private room(length: number): void {
    if (this.pos + length <= this.bytes.length) return;
    const larger = new Uint8Array(Math.max(this.bytes.length * 2, this.pos + length));
    larger.set(this.bytes);
    this.bytes = larger;
    this.view = new DataView(larger.buffer);
  }

  int(value: number): void {
    this.room(10);
    if (value >= 0 && value < 128) {
      this.bytes[this.pos++] = value;
      return;
    }
    let low = value >>> 0;
    let high = Math.floor(value / HIGH) >>> 0;
    while (high > 0 || low > 127) {
      this.bytes[this.pos++] = (low & 127) | 128;
      low = ((low >>> 7) | (high << 25)) >>> 0;
      high >>>= 7;
    }
    this.bytes[this.pos++] = low;
  }

  double(value: number): void {
    this.room(8);
    this.view.setFloat64(this.pos, value, true);
    this.pos += 8;
  }

  string(text: string): void {
    this.room(text.length * 3 + 5);
    const start = this.begin();
    if (text.length < SHORT) {
      let at = 0;
      for (let code = 0; at < text.length && (code = text.charCodeAt(at)) < 128; at++) this.bytes[this.pos++] = code;
      if (at < text.length) this.pos = start;
    }
    if (this.pos === start) this.pos += encoder.encodeInto(text, this.bytes.subarray(start)).written;
    this.close(start);
  }

  raw(bytes: Uint8Array): void {
    this.int(bytes.length);
    this.room(bytes.length);
    this.bytes.set(bytes, this.pos);
    this.pos += bytes.length;
  }

  /** Begins a part that carries its length in front; `close` fills it in. */
  begin(): number {
    this.room(1);
    return ++this.pos;
  }

  close(start: number): void {
    const length = this.pos - start;
    if (length < 128) {
      this.bytes[start - 1] = length;
      return;
    }
    // The length needs more than the one byte kept for it, so the part moves up.
    const extra = length < 1 << 14 ? 1 : length < 1 << 21 ? 2 : length < 1 << 28 ? 3 : 4;
    this.room(extra);
    this.bytes.copyWithin(start + extra, start, this.pos);
    this.pos = start - 1;
    this.int(length);
    this.pos += length;
  }

  finish(): Uint8Array<ArrayBuffer> {
    return this.bytes.slice(0, this.pos);
  }
}
