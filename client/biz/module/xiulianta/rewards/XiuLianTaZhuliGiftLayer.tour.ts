/*
 * Waits for the gift rows and a second more, then scrolls up, as the dialog may have moved itself
 * to a later gift.
 */
import { tour } from '../../../../ui/view/tour';
import type { XiuLianTaZhuliGiftLayer } from './XiuLianTaZhuliGiftLayer';

export default tour<XiuLianTaZhuliGiftLayer>({
  account: 'middle',
  ready: ({ list_gift }) => list_gift.cells.length > 0,
  act: async ({ list_gift }, hand) => {
    await hand.pass(1000);
    list_gift.scrollTo(0);
  },
});
