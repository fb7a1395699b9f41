import { tour } from '../../../../ui/view/tour';
import { fightInTheAfternoon, toTuesday } from './tourWorldBoss';

export default tour({
  account: 'rich',
  states: { placed: { prepare: fightInTheAfternoon }, empty: { prepare: (hand) => toTuesday(hand, 7) } },
});
