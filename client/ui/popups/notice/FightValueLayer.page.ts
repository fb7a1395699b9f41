/*
 * Lays out a strip of 640 by 120 with a title picture above a number, an arrow and the change.
 * Title and arrow get no skin here, and both numbers start in the green font; FightValueLayer sets
 * all four skins at each count. ani1 shrinks the title from 1.8 times its size, and
 * FightValueLayer plays it for a rise but not for a fall.
 */
import { box, digits, img } from '../../../engine/pages/elements';
import { Page, timeLine } from '../../../engine/pages/page';
import { Kit } from '../../tables/Kit';
import { UISkin } from '../../tables/UISkin';

/**
 * Half of the 640 in width; anchored at its centre, the title scales in place.
 */
const middle = { anchorX: 0.5, anchorY: 0.5, x: 320 };
/** The digits are drawn for damage and are too large here. */
const line = { scaleX: 0.9, scaleY: 0.9, y: 66 };

/**
 * The first number is aligned right and the change runs on from the left, so both grow away from
 * the arrow.
 */
export const UI_zhanlishuzi = Page(
  'view/UI_zhanlishuzi',
  { width: 640, height: 120, mouseEnabled: false },
  img(
    'img_bg',
    { ...Kit.glass_line, width: 640, height: 120 },
    img('img_title', { ...middle, y: 36, width: 178, height: 52 }),
    box(
      'box_value',
      { width: 640, height: 120 },
      digits('fot_fight', { ...line, skin: UISkin.GREEN_FONT_PATH, x: 70, width: 270, align: 'right' }),
      img('img_arrow', { x: 326, y: 66, width: 32, height: 36 }),
      digits('fot_change', { ...line, skin: UISkin.GREEN_FONT_PATH, x: 370 }),
    ),
  ),
  timeLine('ani1', [
    { node: 'img_title', at: 0, values: { scaleX: 1.8, scaleY: 1.8, alpha: 0 } },
    { node: 'img_title', at: 220, values: { scaleX: 1, scaleY: 1, alpha: 1 }, ease: 'backOut' },
  ]),
);
