/*
 * Shows the calendar in its hub for the tour: as it opens, with nine days signed, and at three
 * moments of the stamp set off by a tap on the first day.
 */
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { ActSigninDrawRewardRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import { inHub } from '../hub/hubTour';
import type { ActionMRQDLayer } from './ActionMRQDLayer';

export default tour<ActionMRQDLayer>({
  account: 'middle',
  open: inHub(ActHubType.TYPE_福利, ActType.TYPE_签到),
  ready: ({ info }) => info !== undefined,
  states: {
    signed: {
      // Moves on to another month and then signs days 1 to 9 in order, with a leap of one day
      // before each request.
      async prepare(hand) {
        await hand.leap('month');
        for (let day = 1; day <= 9; day++) {
          await hand.leap('day');
          await hand.ask(ActSigninDrawRewardRequest, { day });
        }
      },
    },
    stamping: { act: (_page, hand) => hand.tap('ActionMRQDLayer list_array[0] img_bg'), frames: [50, 250, 550] },
  },
});
