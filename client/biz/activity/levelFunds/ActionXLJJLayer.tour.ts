/*
 * Tours the fund for the tower inside the hub, and counts the page as ready once its info is
 * there.
 */
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { tour } from '../../../ui/view/tour';
import { inHub } from '../hub/hubTour';
import type { ActionXLJJLayer } from './ActionXLJJLayer';

export default tour<ActionXLJJLayer>({
  account: 'middle',
  open: inHub(ActHubType.TYPE_福利, ActType.TYPE_修炼塔基金),
  ready: ({ info }) => info !== undefined,
});
