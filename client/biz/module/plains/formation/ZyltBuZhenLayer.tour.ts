/*
 * Opens the editor for the tour on an account prepared by fillTeams.
 */
import { tour } from '../../../../ui/view/tour';
import { fillTeams } from '../tourPlains';
import type { ZyltBuZhenLayer } from './ZyltBuZhenLayer';

export default tour<ZyltBuZhenLayer>({
  account: 'rich',
  prepare: fillTeams,
  // The view loads the heroes from the server's reply, so an empty list means it is still waiting.
  ready: ({ board }) => board.heroes.length > 0,
});
