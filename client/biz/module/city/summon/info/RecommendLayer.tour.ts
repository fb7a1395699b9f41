/*
 * Tours the recommended line-ups, also with one opened by a tap.
 */
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'middle',
  states: { open: { act: (_, hand) => hand.tap('RecommendLayer btn_magnifier') } },
});
