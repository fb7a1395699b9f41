import { tour } from '../../../../ui/view/tour';
import { fightInTheAfternoon, toTuesday } from './tourWorldBoss';

export default tour({
  account: 'rich',
  states: { here: { prepare: fightInTheAfternoon }, away: { prepare: (hand) => toTuesday(hand, 23) } },
});
