/*
 * Shows the card of player r7, ready once the name is filled.
 */
import { tour } from '../../view/tour';
import type { PersonalInfoLayer } from './PersonalInfoLayer';

export default tour<PersonalInfoLayer>({
  account: 'rich',
  args: [['r7']],
  ready: ({ lab_name }) => lab_name.text !== '',
});
