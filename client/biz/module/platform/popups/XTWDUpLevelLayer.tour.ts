import { PlatformUpPanelRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';

export default tour({ account: 'all', args: async (hand) => [[await hand.ask(PlatformUpPanelRequest)]] });
