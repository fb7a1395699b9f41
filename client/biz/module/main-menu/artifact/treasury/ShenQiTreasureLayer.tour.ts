/*
 * Describes how the treasury is toured: as it opens, after draws have been made, and while the
 * gate opens.
 */
import { NiuBeeTreasureDrawRequest } from '../../../../../../protocol/messages';
import { tour } from '../../../../../ui/view/tour';
import type { ShenQiTreasureLayer } from './ShenQiTreasureLayer';

export default tour<ShenQiTreasureLayer>({
  account: 'rich',
  // The offer appears with the first panel reply, so prices are filled in by then.
  ready: ({ box_offer }) => box_offer.visible,
  states: {
    spent: {
      prepare: async (hand) => {
        for (const times of [1, 5]) await hand.ask(NiuBeeTreasureDrawRequest, { times });
      },
    },
    opening: { act: (_, hand) => hand.tap('ShenQiTreasureLayer btn_five'), frames: [200, 550, 850, 1200, 2600] },
  },
});
