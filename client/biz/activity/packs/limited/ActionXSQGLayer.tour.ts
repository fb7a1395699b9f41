import { ActHubType, ActType } from '../../../../../protocol/enums/activity';
import { tour } from '../../../../ui/view/tour';
import { inHub } from '../../hub/hubTour';
import type { ActionXSQGLayer } from './ActionXSQGLayer';

export default tour<ActionXSQGLayer>({
  account: 'middle',
  open: inHub(ActHubType.TYPE_礼包, ActType.TYPE_限时抢购),
  ready: ({ info }) => info !== undefined,
});
