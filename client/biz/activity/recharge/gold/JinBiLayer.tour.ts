/*
 * Sets up two states of the gold layer: one after four conversions awaited in turn, one with
 * chosen frames.
 */
import { CoinConversionRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'middle',
  states: {
    usedUp: {
      async prepare(hand) {
        for (const dataId of [101, 101, 101, 102]) await hand.ask(CoinConversionRequest, { dataId });
      },
    },
    spitting: { frames: [300, 1100, 1500] },
  },
});
