import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { tour } from '../../../ui/view/tour';
import { ActionTJMLayer } from './ActionTJMLayer';
import { inHub } from './hubTour';

export default tour({
  account: 'new',
  /** No tab leads to it, so it is laid into the hub by hand, in the place of the other page of codes. */
  async open(hand) {
    await inHub(ActHubType.TYPE_福利, ActType.TYPE_兑换码)();
    const hub = await hand.view('ActionBgLayer');
    (await hand.view('ActionDHMLayer')).visible = false;
    hub.img_showbg.addChild(new ActionTJMLayer());
  },
});
