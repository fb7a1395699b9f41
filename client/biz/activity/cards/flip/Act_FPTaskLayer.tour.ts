/*
 * Tours the tasks tab of the flip-card event, opened on its host page.
 */
import { FlipTab } from '../../../../../protocol/enums/cardEvents';
import { tour } from '../../../../ui/view/tour';
import { FLIP_CARDS } from '../host/events';
import { inEvent } from '../host/eventTour';
import type { Act_FPTaskLayer } from './Act_FPTaskLayer';

export default tour<Act_FPTaskLayer>({
  account: 'middle',
  ...inEvent(FLIP_CARDS, FlipTab.TASKS),
  // Without the answer SelectTab would show an empty frame, as it fills the tab only from info.
  ready: ({ info }) => info !== undefined,
  states: {
    tasks: { act: (view) => view.SelectTab(0) },
  },
});
