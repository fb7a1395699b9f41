import type { Node } from '../../../engine/nodes/node';
import { box, img, lab, skeleton } from '../../../engine/pages/elements';
import type { AnyEl, Props } from '../../../engine/pages/page';
import { Kit } from '../../tables/Kit';
import { Words } from '../Words';

interface Stand extends Props<Node> {
  /** `none` where the scene has a ground of its own. */
  stone?: 'gold' | 'silver' | 'bronze' | 'jade' | 'none';
  /** From the feet down to the sign with the name. */
  signAt?: number;
  /** The name lies on a small plate instead of a broad strip; for somebody without a note. */
  plated?: boolean;
}

const [WIDTH, FEET] = [220, 210];
const FIGURE = 0.85;

/**
 * A player's figure on a pedestal, with a line above it, and the name and a note below; `showPedestal` fills it. It is
 * 220 x 330, and `x`, `y` are where the feet stand, also when it is scaled.
 */
export const pedestal = <const N extends string, const K extends readonly AnyEl[]>(
  name: N,
  { stone = 'jade', signAt = 52, plated = false, ...props }: Stand,
  ...kids: K
) =>
  box(
    name,
    { width: WIDTH, height: 330, anchorX: 0.5, anchorY: FEET / 330, ...props },
    img('', { skin: stone === 'none' ? '' : `contest/pedestal_${stone}.png`, y: FEET - 26, width: WIDTH, height: 110 }),
    img('', { name: 'img_vacant', skin: 'contest/vacant.png', x: 40, y: FEET - 184, width: 140, height: 190 }),
    skeleton('', { name: 'sk_figure', x: WIDTH / 2, y: FEET, scaleX: FIGURE, scaleY: FIGURE, visible: false }),
    lab('', { ...Words.power, name: 'lab_above', fontSize: 24, centerX: 0, y: -14 }),
    img(
      '',
      { ...(plated ? {} : Kit.glass_line), name: 'img_sign', x: -10, y: FEET + signAt, width: WIDTH + 20, height: 62 },
      ...(plated ? [img('', { ...Kit.name_plate, centerX: 0, y: 15, width: 144, height: 34 })] : []),
      lab('', { ...Words.art, name: 'lab_name', fontSize: 22, stroke: 4, centerX: 0, y: 6 }),
      lab('', { ...Words.power, name: 'lab_note', fontSize: 20, stroke: 4, centerX: 0, y: 34 }),
    ),
    ...kids,
  );
