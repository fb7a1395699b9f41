/*
 * Tours the weekly targets as first opened, and in a state where a reward has been drawn and more
 * crystals have come in since.
 */
import { WeeklyTab } from '../../../../../protocol/enums/cardEvents';
import { RewardType } from '../../../../../protocol/enums/reward';
import { ActWeeklyCardTargetDrawRewardRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { WEEKLY_CARDS } from '../host/events';
import { inEvent } from '../host/eventTour';
import type { Act_ZKTargetLayer } from './Act_ZKTargetLayer';

export default tour<Act_ZKTargetLayer>({
  account: 'middle',
  ...inEvent(WEEKLY_CARDS, WeeklyTab.TARGETS),
  ready: ({ info }) => Boolean(info),
  states: {
    collected: {
      // The order matters: the draw sees only the first 40 crystals added, and the 200 added after
      // it are still undrawn when the page is shown.
      async prepare(hand) {
        await hand.gm(`addGoods_${RewardType.TYPE_树神水晶}_0_40`);
        await hand.ask(ActWeeklyCardTargetDrawRewardRequest, {});
        await hand.gm(`addGoods_${RewardType.TYPE_树神水晶}_0_200`);
      },
    },
  },
});
