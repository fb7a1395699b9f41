/** Motions that happen once, between two times of a clip. */
import type { Key, Shade } from './clip';

/**
 * The fades lie inside the span: from 1 to 2 with the default fade, alpha is full between 1.12 and
 * 1.88. A span shorter than two fades puts the keys out of order.
 */
export const seenBetween = (from: number, to: number, fade = 0.12): Shade[] => [
  { at: 0, alpha: 0 },
  { at: from, alpha: 0 },
  { at: from + fade, alpha: 1 },
  { at: to - fade, alpha: 1 },
  { at: to, alpha: 0 },
];
/**
 * The last key takes more after its own fields, so more can also override the time, the ease or
 * the scale. A field such as x starts from its rest value, since the first two keys do not set it.
 */
export const growing = (from: number, to: number, scale: number, more: Partial<Key> = {}): Key[] => [
  { at: 0, scaleX: 0.2, scaleY: 0.2 },
  { at: from, scaleX: 0.2, scaleY: 0.2 },
  { at: to, ease: 'out', scaleX: scale, scaleY: scale, ...more },
];
