/*
 * Sets up the tree layer in three states for a tour: in the middle of growing, after many
 * waterings, and on the task tab.
 */
import { WeeklyTab } from '../../../../../protocol/enums/cardEvents';
import { RewardType } from '../../../../../protocol/enums/reward';
import { ActWeeklyCardActiveTaskCurrencyRequest } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';
import { tour } from '../../../../ui/view/tour';
import { WEEKLY_CARDS } from '../host/events';
import { inEvent } from '../host/eventTour';
import type { Act_ZKTaskLayer } from './Act_ZKTaskLayer';

/**
 * Grants three more waters than it pours, so 11 waterings ask for 14 and the later tap on the
 * button still has some to use.
 */
const watered = (times: number) => async (hand: Hand) => {
  await hand.gm(`addGoods_${RewardType.TYPE_营养水}_0_${times + 3}`);
  for (let done = 0; done < times; done++) await hand.ask(ActWeeklyCardActiveTaskCurrencyRequest, {});
};

export default tour<Act_ZKTaskLayer>({
  account: 'middle',
  ...inEvent(WEEKLY_CARDS, WeeklyTab.TASKS),
  // The layer has nothing to draw before its first response is stored in info.
  ready: ({ info }) => Boolean(info),
  states: {
    growing: {
      prepare: watered(11),
      // This tap goes through the button, unlike the prepared requests, so the watering and the
      // growth are really played.
      act: (_view, hand) => hand.tap('Act_ZKTaskLayer btn_tree'),
      frames: [700, 1900, 3200],
    },
    grown: { prepare: watered(40) },
    tasks: { act: ({ tab_type }) => (tab_type.selectedIndex = 1) },
  },
});
