/*
 * Opens the hall by asking for it, then once more with the info box unfolded.
 */
import { UnionMainRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'all',
  open: (hand) => hand.ask(UnionMainRequest),
  states: { info: { account: 'rich', act: (_view, hand) => hand.tap('GangMainLayer btn_title') } },
});
