/*
 * Describes a tour of the preview, once as it opens and once on the fourth tab.
 */
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'new',
  states: { top: { act: (_view, hand) => hand.tap('BingFaLookLayer tab_level[3]') } },
});
