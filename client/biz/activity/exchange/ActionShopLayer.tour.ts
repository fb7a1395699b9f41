/*
 * Shows the exchange shop to the rich account, after buying a ware whose limit is one, so that a
 * used-up ware is on the shelf. Ready when goods are listed.
 */
import { ActType } from '../../../../protocol/enums/activity';
import { ActExchangeShopBuyRequest, ActExchangeShopRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import type { ActionShopLayer } from './ActionShopLayer';

export default tour<ActionShopLayer>({
  account: 'rich',
  args: [[ActType.TYPE_限时兑换]],
  async prepare(hand) {
    const { goods } = await hand.ask(ActExchangeShopRequest);
    await hand.ask(ActExchangeShopBuyRequest, { id: goods.find(({ limit }) => limit === 1)!.id, num: 1 });
  },
  ready: ({ list_shop }) => Boolean(list_shop.array?.length),
});
