/*
 * Tours the fund for sweeps inside the hub, and counts the page as ready once its info is there.
 */
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { tour } from '../../../ui/view/tour';
import { inHub } from '../hub/hubTour';
import type { ActionSDJJLayer } from './ActionSDJJLayer';

export default tour<ActionSDJJLayer>({
  account: 'middle',
  open: inHub(ActHubType.TYPE_福利, ActType.TYPE_扫荡基金),
  ready: ({ info }) => info !== undefined,
});
