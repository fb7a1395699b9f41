import { bitmapOf } from './bitmapOf';

export interface Order {
  id: number;
  bytes: ArrayBuffer;
}
export type Answer = 'ready' | { id: number; bitmap: ImageBitmap | null };

/**
 * Turns picture files into bitmaps on a thread of its own: making the blob for one holds its thread up until the
 * browser's own process has answered. What that thread cannot do, or not yet, is done here.
 */
export class Decoder {
  private readonly _thread = new Worker(new URL('./decoderThread.ts', import.meta.url), { type: 'module' });
  private readonly _orders = new Map<number, (bitmap: ImageBitmap | null) => void>();
  private _isReady = false;
  private _lastId = 0;

  constructor() {
    this._thread.onmessage = ({ data }: MessageEvent<Answer>) => {
      if (data === 'ready') this._isReady = true;
      else this._settle(data.id, data.bitmap);
    };
    this._thread.onerror = this._thread.onmessageerror = () => {
      this._isReady = false;
      for (const id of this._orders.keys()) this._settle(id, null);
    };
  }

  async decode(bytes: ArrayBuffer): Promise<ImageBitmap> {
    return (this._isReady && (await this._order(bytes))) || bitmapOf(bytes);
  }

  private _order(bytes: ArrayBuffer): Promise<ImageBitmap | null> {
    return new Promise((settle) => {
      const id = ++this._lastId;
      this._orders.set(id, settle);
      this._thread.postMessage({ id, bytes } satisfies Order);
    });
  }
  private _settle(id: number, bitmap: ImageBitmap | null): void {
    this._orders.get(id)?.(bitmap);
    this._orders.delete(id);
  }
}
