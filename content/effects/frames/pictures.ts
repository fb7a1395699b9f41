import type { Picture } from '../../art/picture';
import { place } from '../../draw/shape';
import type { FrameEffect } from './list';
import { SIZE } from './strokes';

/** The pictures of an effect in their order. */
export const picturesOf = (address: string, { draw, frames, loop }: FrameEffect): Picture[] =>
  Array.from({ length: frames }, (_, i) => ({
    address: `${address}/${i}.png`,
    width: SIZE,
    height: SIZE,
    scale: 1,
    // A loop begins anew after its last picture; others are seen from their first breath to their last.
    draw: () => place(SIZE / 2, SIZE / 2, draw(loop ? i / frames : (i + 0.5) / frames)),
  }));
