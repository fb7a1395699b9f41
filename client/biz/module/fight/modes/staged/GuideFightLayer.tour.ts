/*
 * Opens the story battle with a report of type 0, the type that the layer itself gives its base,
 * and hides the main menu if one is found.
 */
import { isUnderWay, report } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { GuideFightLayer } from './GuideFightLayer';

export default tour<GuideFightLayer>({
  account: 'middle',
  args: () => [report(0)],
  // The story has no main menu yet.
  act: (_view, hand) => Object.assign(hand.find('MainMenuLayer') ?? {}, { visible: false }),
  ready: isUnderWay,
});
