/*
 * Tours the level packages inside the hub; the time left, written by showInfo, tells that the page
 * is ready.
 */
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { tour } from '../../../ui/view/tour';
import { inHub } from '../hub/hubTour';
import type { ActionDJLBLayer } from './ActionDJLBLayer';

export default tour<ActionDJLBLayer>({
  account: 'middle',
  open: inHub(ActHubType.TYPE_活动, ActType.TYPE_等级礼包),
  ready: ({ lab_time }) => lab_time.text !== '',
});
