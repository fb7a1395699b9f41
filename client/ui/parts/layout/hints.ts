import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import { box, img, lab, plateLabel } from '../../../engine/pages/elements';
import type { Props } from '../../../engine/pages/page';
import type { PlateLabel } from '../../../engine/text/plateLabel';
import { Kit } from '../../tables/Kit';
import { INK, Words } from '../Words';

/** In the middle of a list that is empty: a sleeping picture and why there is nothing. Shown by `visible`. */
export const emptyHint = <const N extends string>(name: N, text: string, props: Props<Node> = {}) =>
  box(
    name,
    { width: 400, height: 190, ...props, visible: false },
    img('', { skin: 'tongyong/img_kong.png', width: 150, height: 130, centerX: 0 }),
    lab('', { ...Words.note, name: 'lab_text', text, centerX: 0, y: 146 }),
  );

/** Tells, below a window, how it goes away. A dark strip keeps the words apart from what lies behind. */
export const closeHint = <const N extends string>(name: N, props: Props<PlateLabel> = {}) =>
  plateLabel(name, {
    ...Words.art,
    fontSize: 22,
    text: '点击任意位置关闭',
    centerX: 0,
    plate: Kit.glass,
    ...props,
  });

/** Speech, with its tail at the lower left. The label breaks its lines and the bubble is as high as asked. */
export const bubble = <const N extends string>(name: N, { width = 260, height = 110, ...props }: Props<Picture> = {}) =>
  img(
    '',
    { ...Kit.bubble, ...props, width, height },
    lab(name, {
      ...Words.body,
      fontSize: 20,
      color: INK,
      x: 20,
      y: 14,
      width: width - 40,
      height: height - 50,
      valign: 'middle',
      wordWrap: true,
    }),
  );
