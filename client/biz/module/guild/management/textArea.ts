import { img, input } from '../../../../engine/pages/elements';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/** A field of several lines in a pop-up. */
export const textArea = <const N extends string>(
  name: N,
  prompt: string,
  maxChars: number,
  y: number,
  height: number,
) =>
  img(
    '',
    { ...Kit.input, x: 36, y, width: 468, height },
    input(name, {
      ...Words.body,
      fontSize: 24,
      x: 18,
      y: 16,
      width: 432,
      height: height - 32,
      multiline: true,
      prompt,
      maxChars,
    }),
  );
