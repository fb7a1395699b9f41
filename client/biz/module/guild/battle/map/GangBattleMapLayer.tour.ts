/*
 * Drives the map layer through a default visit and two battle states, the second tapping the side
 * switch.
 */
import { tour } from '../../../../../ui/view/tour';
import { intoBattle } from '../tourBattle';

export default tour({
  account: 'all',
  prepare: (hand) => hand.leap('week'),
  states: {
    war: { prepare: intoBattle },
    own: { account: 'rich', prepare: intoBattle, act: (_view, hand) => hand.tap('GangBattleMapLayer btn_switch') },
  },
});
