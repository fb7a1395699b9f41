/*
 * Shows the lair after a fight, and at an hour when the boss is away.
 */
import { tour } from '../../../../ui/view/tour';
import { fightInTheAfternoon } from './tourWorldBoss';

export default tour({
  account: 'rich',
  states: { here: { prepare: fightInTheAfternoon }, away: { prepare: (hand) => hand.leapToWeekday(1, 23) } },
});
