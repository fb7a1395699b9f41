/*
 * Shows the window once the general stands again after his skill; 102 is a pack's id, not an
 * index.
 */
import { tour } from '../../../ui/view/tour';
import type { ActGYXSLayer } from './ActGYXSLayer';

export default tour<ActGYXSLayer>({
  account: 'middle',
  prepare: (hand) => hand.gm('activity_118_1'),
  ready: ({ ani_role }) => ani_role.clip === 'ani_stand',
  states: { second: { args: [102] } },
});
