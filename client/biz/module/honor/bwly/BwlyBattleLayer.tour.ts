/*
 * Opens the battle panel on a siege that has just reached `RUNNING`, and in two further states
 * after the first gate has fallen: as an attacker who has inspired and attacked, and as a guard
 * who has given treatment. `prepare` brings the siege to that point, and `args` asks for the
 * record that the panel opens with.
 */
import { SiegeAction, SiegeState } from '../../../../../protocol/enums/siege';
import { GuardChanllengeRequest, GuardOperateRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { askSiege, firstGateHasFallen, siegeAt, siegeUntil } from './tourSiege';

export default tour({
  account: 'rich',
  args: async (hand) => [[await askSiege(hand)]],
  prepare: (hand) => siegeAt(hand, SiegeState.RUNNING),
  states: {
    attacker: {
      async prepare(hand) {
        await siegeUntil(hand, firstGateHasFallen);
        // Both requests are answered with a rest time, which the panel then counts down.
        await hand.ask(GuardOperateRequest, { operation: SiegeAction.INSPIRE });
        await hand.ask(GuardChanllengeRequest);
      },
    },
    guard: {
      account: 'all',
      async prepare(hand) {
        await siegeUntil(hand, firstGateHasFallen);
        await hand.ask(GuardOperateRequest, { operation: SiegeAction.TREATMENT });
      },
    },
  },
});
