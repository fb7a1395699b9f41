/*
 * Shows the hub once for each kind of activity: welfare first, then events and packs.
 */
import { ActHubType } from '../../../../protocol/enums/activity';
import { tour } from '../../../ui/view/tour';

export default tour({
  account: 'middle',
  args: [[ActHubType.TYPE_福利]],
  states: {
    events: { args: [[ActHubType.TYPE_活动]], act: (_hub, hand) => hand.pass(1000) },
    packs: { args: [[ActHubType.TYPE_礼包]] },
  },
});
