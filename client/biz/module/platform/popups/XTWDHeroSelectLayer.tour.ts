/*
 * Opens the hero picker with one hero already chosen.
 */
import { PlatformUpPanelRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'rich',
  // The elders are the real ones; the callback does nothing, so nobody is seated.
  args: async (hand) => [[0, (await hand.ask(PlatformUpPanelRequest)).heros, () => {}]],
  act: (_, hand) => hand.tap('XTWDHeroSelectLayer list_array[1] img_bg'),
});
