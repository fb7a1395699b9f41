/*
 * Opens the code page inside its hub for the tour, once untouched and once with text typed into
 * the field.
 */
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { tour } from '../../../ui/view/tour';
import { inHub } from '../hub/hubTour';
import type { ActionDHMLayer } from './ActionDHMLayer';

export default tour<ActionDHMLayer>({
  account: 'middle',
  open: inHub(ActHubType.TYPE_福利, ActType.TYPE_兑换码),
  states: { typed: { act: (_page, hand) => hand.type('ActionDHMLayer edit_num', '仙友的暗号') } },
});
