/*
 * Shows the dialogue by itself, opened on talk 1 with nothing to call back, and in a second state
 * after one tap on the shade.
 */
import { tour } from '../../../../../../ui/view/tour';
import type { GameGuideLayer } from './GameGuideLayer';
import { showGameGuide } from './showGameGuide';

export default tour<GameGuideLayer>({
  account: 'middle',
  open: () => showGameGuide([1]),
  states: { answer: { act: (view, hand) => hand.tap(view.imgbg) } },
});
