import type { Picture } from '../../../engine/nodes/picture';
import { img } from '../../../engine/pages/elements';
import type { Props } from '../../../engine/pages/page';
import { Kit } from '../../tables/Kit';

/** On the upper right corner of what wants a tap: the child "img_red", hidden until there is something to do. */
export const redDot = (props: Props<Picture> = {}) =>
  img('', { ...Kit.dot, name: 'img_red', right: -8, top: -10, visible: false, ...props });
