/*
 * Tours the shop of `GODS_AND_DEMONS` inside its event window, and waits until `info` is set.
 */
import { GhostTab } from '../../../../../protocol/enums/cardEvents';
import { tour } from '../../../../ui/view/tour';
import { GODS_AND_DEMONS } from '../host/events';
import { inEvent } from '../host/eventTour';
import type { Act_SMKCShopLayer } from './Act_SMKCShopLayer';

export default tour<Act_SMKCShopLayer>({
  account: 'middle',
  ...inEvent(GODS_AND_DEMONS, GhostTab.SHOP),
  ready: ({ info }) => info !== undefined,
});
