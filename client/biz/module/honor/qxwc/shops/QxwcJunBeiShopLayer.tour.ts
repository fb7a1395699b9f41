/*
 * Plays a raid until new goods lie on a floor and opens the shop on that event. The other state
 * buys the first item and closes the reward pop-up.
 */
import { WuchaoEventType } from '../../../../../../protocol/enums/raid';
import { tour } from '../../../../../ui/view/tour';
import { findEvent } from '../tourPopups';

export default tour({
  account: 'rich',
  args: async (hand) => [await findEvent(hand, WuchaoEventType.NewGoods)],
  states: {
    bought: {
      account: 'all',
      async act(_view, hand) {
        await hand.tap('QxwcJunBeiShopLayer list_shop[0] img_buy');
        (await hand.view('RewardLayer')).close();
      },
    },
  },
});
