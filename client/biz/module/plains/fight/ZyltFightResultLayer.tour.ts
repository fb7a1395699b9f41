/*
 * Stages the result view after a played challenge, after a played promotion, and with a lost
 * promotion whose reply is written out here.
 */
import { tour } from '../../../../ui/view/tour';
import { challenge, promote } from '../tourPlains';
import { FightKind } from './fightRoad';

export default tour({
  account: 'rich',
  args: async (hand) => [[FightKind.CHALLENGE, await challenge(hand)]],
  frames: [3000],
  states: {
    promoted: { args: async (hand) => [[FightKind.PROMOTION, await promote(hand)]] },
    held: { args: [[FightKind.PROMOTION, { level: 3, win: false, rewards: [] }]] },
  },
});
