/*
 * Opens the vault floor with raid records that were played until they fit the state.
 */
import { isRaidEnemy } from '../../../../../protocol/enums/raid';
import { tour } from '../../../../ui/view/tour';
import { raidUntil, startRaid } from './tourRaid';

export default tour({
  account: 'rich',
  args: async (hand) => [await startRaid(hand)],
  states: {
    cleared: { args: async (hand) => [await raidUntil(hand, ({ passStage }) => passStage === 3)] },
    deep: {
      account: 'middle',
      prepare: (hand) => hand.gm('levelUp_70'),
      // Wants a floor beyond 10, a fallen hero, and at least one event that is no enemy.
      args: async (hand) => [
        await raidUntil(
          hand,
          ({ stage, hps, event }) => stage > 10 && hps.some(({ hp }) => hp === 0) && !event.every(isRaidEnemy),
        ),
      ],
    },
  },
});
