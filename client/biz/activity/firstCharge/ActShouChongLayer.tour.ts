/*
 * Stages the daily gift dialog for a tour, and adds a state with a payment made and the second tab
 * open.
 */
import { tour } from '../../../ui/view/tour';
import type { ActShouChongLayer } from './ActShouChongLayer';

const PACK_OF_6 = 90003;

export default tour<ActShouChongLayer>({
  account: 'middle',
  ready: ({ info }) => info !== undefined,
  states: {
    halfWay: {
      prepare: (hand) => hand.pay(PACK_OF_6),
      act: (_view, hand) => hand.tap('ActShouChongLayer img_btn2'),
    },
  },
});
