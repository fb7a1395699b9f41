/*
 * Answers a quiz event and shows the marked options.
 */
import { WuchaoEventType } from '../../../../../../protocol/enums/raid';
import { tour } from '../../../../../ui/view/tour';
import { findEvent } from '../tourPopups';

/**
 * In seconds, in place of the default 2.
 */
const UNTIL_CLOSED = 600;

export default tour({
  account: 'rich',
  args: async (hand) => [[await findEvent(hand, WuchaoEventType.Quiz), UNTIL_CLOSED]],
  states: {
    answered: {
      // The reward layer is closed so that the marks can be seen.
      async act(_view, hand) {
        await hand.tap('QxwcQuestionLayer list_option[0] img_option');
        (await hand.view('RewardLayer')).close();
      },
    },
  },
});
