/*
 * Answers each order with its bitmap, handed over without a copy, or with null if decoding fails.
 */
import { bitmapOf } from './bitmapOf';
import type { Answer, Order } from './decoder';

const answer = (message: Answer, ...transfer: Transferable[]) => postMessage(message, { transfer });

addEventListener('message', ({ data: { id, bytes } }: MessageEvent<Order>) =>
  bitmapOf(bytes)
    .then((bitmap) => answer({ id, bitmap }, bitmap))
    .catch(() => answer({ id, bitmap: null })),
);
// Sent last, when the listener already stands.
answer('ready');
