import type { ProgressBar } from '../../../engine/controls/progressBar';
import { bar, img, lab } from '../../../engine/pages/elements';
import type { AnyEl, Props } from '../../../engine/pages/page';
import type { Label } from '../../../engine/text/label';
import { Kit } from '../../tables/Kit';
import { Words } from '../Words';

interface Fill {
  /** Green: experience, own health. Gold: time, loading. Red: enemies. Blue: spirit. */
  fill?: 'green' | 'gold' | 'red' | 'blue';
}

/** A progress bar, 24 high unless told: `progressBar('prg_exp', { width: 300 }, barText('lab_exp'))`. */
export const progressBar = <const N extends string, const K extends readonly AnyEl[] = []>(
  name: N,
  { fill = 'green', ...props }: Fill & Props<ProgressBar>,
  ...kids: K
) =>
  bar(
    name,
    { ...Kit.bar_back, barSkin: Kit[`bar_${fill}`].skin, barGrid: Kit[`bar_${fill}`].sizeGrid, ...props },
    ...kids,
  );

/** Numbers in the middle of a bar. */
export const barText = <const N extends string>(name: N, props: Props<Label> = {}) =>
  lab(name, { ...Words.count, fontSize: 18, stroke: 4, centerX: 0, centerY: -1, ...props });

/** The time that is left, with a small clock before it, which takes 34. `showCountdown` lets it run. */
export const countdown = <const N extends string>(name: N, props: Props<Label> = {}) =>
  lab(
    name,
    { ...Words.note, ...props },
    img('', { skin: 'tongyong/img_shizhong.png', width: 28, height: 28, x: -34, centerY: 0 }),
  );
