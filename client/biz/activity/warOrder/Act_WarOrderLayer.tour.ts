/*
 * Prepares the war order layer in two situations: by default with the first daily level claimed,
 * and as `towerBought` with the climb order paid for and five of its floors claimed.
 */
import { ActType, WarOrderRewardType } from '../../../../protocol/enums/activity';
import { WarOrderClimbRewardRequest, WarOrderDailyRewardRequest } from '../../../../protocol/messages';
import { UI_SHOW_TYPE } from '../../../ui/tables/UIConst';
import { tour } from '../../../ui/view/tour';
import { payAndGoOn } from '../parts/tourPayment';
import type { Act_WarOrderLayer } from './Act_WarOrderLayer';

const type = WarOrderRewardType.LEVEL;

export default tour<Act_WarOrderLayer>({
  account: 'rich',
  showType: UI_SHOW_TYPE.TYPE_SHOW_TRUE,
  prepare: (hand) => hand.ask(WarOrderDailyRewardRequest, { type, id: 1 }),
  // `showSummaries` makes this box visible, and it runs only once a panel reply has been drawn.
  ready: ({ box_unlock }) => box_unlock.visible,
  states: {
    towerBought: {
      args: [[ActType.TYPE_爬塔战令]],
      async prepare(hand) {
        // The payment is awaited first, so the claims below are made on a bought order.
        await payAndGoOn(hand, 93037);
        for (const id of [20, 40, 60, 80, 100]) await hand.ask(WarOrderClimbRewardRequest, { type, id });
      },
    },
  },
});
