/** What the three pages of the tournament share. Each has y 256 to 1004 to itself, and the middle above that. */
import { img } from '../../../engine/pages/elements';

export const SCREEN = { width: 640, height: 1136, mouseThrough: true };

export const backdrop = (name: 'kings' | 'group' | 'finals') =>
  img('', { skin: `res/ui/txdy_${name}.jpg`, width: 640, height: 1280, centerY: 0 });
