/*
 * Moves the account three days on, claims a welfare reward and opens the welfare layer on a panel
 * requested afterwards.
 */
import { ActType, WarOrderRewardType } from '../../../../protocol/enums/activity';
import { WarOrderDailyPanelRequest, WarOrderDailyRewardRequest } from '../../../../protocol/messages';
import { DAY } from '../../../core/utils/durations';
import { tour } from '../../../ui/view/tour';

export default tour({
  account: 'middle',
  async prepare(hand) {
    await hand.leap(3 * DAY);
    await hand.ask(WarOrderDailyRewardRequest, { type: WarOrderRewardType.WELFARE, id: 101 });
  },
  // Adds the kind as `id`, as `heardDaily` does on the main page.
  args: async (hand) => [[{ ...(await hand.ask(WarOrderDailyPanelRequest)), id: ActType.TYPE_日常战令 }]],
});
