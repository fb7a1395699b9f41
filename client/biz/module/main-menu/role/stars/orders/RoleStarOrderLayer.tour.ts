/*
 * Opens the order dialog on a hero from humanOf in three cases: order 1, order 2, and order 1 once
 * winOrders has won it.
 */
import type { Hand } from '../../../../../../app/dev/play/Hand';
import { tour } from '../../../../../../ui/view/tour';
import { detailOf, humanOf, winOrders } from '../tourStars';

const order = (number: number) => async (hand: Hand) => {
  const { hero, heros } = await humanOf(hand, 10);
  return [[await detailOf(hand, hero), number, heros]];
};

export default tour({
  account: 'rich',
  args: order(1),
  states: {
    goods: { args: order(2) },
    won: { prepare: (hand) => winOrders(hand, 1) },
  },
});
