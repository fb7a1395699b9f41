/** Pieces of the shops and the market. */
import { colours } from '../../../draw/colour';
import type { Entry, Picture } from '../../picture';
import { picturesAt } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { cabinet, card, cushion, priceTag, rosette, shelf, sign, soldOut, valance } from './furniture';
import { counter, stallBack } from './stall';

/**
 * The names below carry on from here, so img_ must not be repeated in them.
 */
const piece = picturesAt('view_assets/shop/img_');
/**
 * Returns a marked copy and leaves the picture it was given as it is.
 */
const stretched = (picture: Picture): Picture => ({ ...picture, stretched: true });

/**
 * The counter's drawing takes no size from outside, so 640 x 500 stands twice and both must change
 * together. The other sizes reach their drawings as w and h, apart from the rosette, which takes
 * just the first.
 */
export const entries: Entry[] = [
  {
    pictures: [
      backdropAt('res/ui/shiji_bg.jpg', stallBack),
      { address: 'res/ui/shiji_guitai.png', width: 640, height: 500, scale: 1.5, draw: () => counter(640, 500) },
    ],
  },
  {
    atlas: 'res/atlas/view_assets/shop.atlas',
    pictures: [
      stretched(piece('cabinet', 552, 100, cabinet)),
      stretched(piece('shelf', 40, 60, shelf)),
      stretched(piece('sign', 104, 52, sign('#8a5630', '#b98a54'))),
      stretched(piece('sign_on', 104, 52, sign('#d2452e', colours.gold))),
      piece('awning', 568, 50, (w, h) => valance(w, h, '#c0392e')),
      piece('card', 164, 190, card),
      piece('price', 144, 48, priceTag),
      piece('discount', 56, 56, rosette),
      piece('sold', 124, 72, soldOut),
      piece('cushion', 132, 56, cushion),
    ],
  },
];
