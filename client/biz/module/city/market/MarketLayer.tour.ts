/*
 * Shows the stall once its goods have arrived, and again after the free refreshes are spent.
 */
import { MerchantBuyRequest, MerchantRequest, MerchantUpdateRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import type { MarketLayer } from './MarketLayer';

export default tour<MarketLayer>({
  account: 'middle',
  ready: ({ list_shop }) => Boolean(list_shop.array?.length),
  states: {
    spent: {
      // The goods are asked for after the last refresh, so that the id bought belongs to the
      // offers then on the stall.
      prepare: async (hand) => {
        for (let free = 6; free > 0; free--) await hand.ask(MerchantUpdateRequest);
        const { goods } = await hand.ask(MerchantRequest);
        await hand.ask(MerchantBuyRequest, { id: goods[0]!.id, index: 0 });
      },
    },
  },
});
