/*
 * Opens the hero view on the leader first, because the rebirth layer takes that open view as its
 * argument.
 */
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { tour } from '../../../../../../ui/view/tour';
import { leaderArgs } from '../tourHero';

export default tour({
  account: 'rich',
  args: async (hand) => {
    await ServiceHub.ui.showView('RoleLayer', ...(await leaderArgs(hand)));
    await hand.see('RoleLayer list_tab[0]');
    return [await hand.view('RoleLayer')];
  },
});
