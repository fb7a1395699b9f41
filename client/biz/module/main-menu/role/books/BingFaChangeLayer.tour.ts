/*
 * Describes a tour of the upgrade dialog for slot 0 with book 101, again with book 304, and after
 * a tap on forget.
 */
import { tour } from '../../../../../ui/view/tour';

const hero = { code: 'h1' };

export default tour({
  account: 'middle',
  args: [[hero, 0, 101]],
  states: {
    top: { args: [[hero, 0, 304]] },
    forget: { act: (_view, hand) => hand.tap('BingFaChangeLayer btn_forget') },
  },
});
