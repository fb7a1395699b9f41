/*
 * Tours the reward bands, and in a second state the players.
 */
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'rich',
  args: [[0, { level: 2, rank: 7 }]],
  states: { players: { args: [[1, { level: 5, rank: 0 }]] } },
});
