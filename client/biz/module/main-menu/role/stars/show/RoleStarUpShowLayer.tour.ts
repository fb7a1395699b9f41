/*
 * Opens the success dialog on a hero seen before and after winning orders, once with all four and
 * once with the first alone.
 */
import type { Hand } from '../../../../../../app/dev/play/Hand';
import { tour } from '../../../../../../ui/view/tour';
import { detailOf, humanOf, winOrders } from '../tourStars';

const after =
  (...orders: number[]) =>
  async (hand: Hand) => {
    const { hero } = await humanOf(hand, 10);
    // Has to be read before winOrders, or both sides would show the hero as it is afterwards.
    const before = await detailOf(hand, hero);
    await winOrders(hand, ...orders);
    return [[before, await detailOf(hand, hero)]];
  };

export default tour({
  account: 'rich',
  args: after(1, 2, 3, 4),
  states: { order: { args: after(1) } },
});
