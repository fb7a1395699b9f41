/*
 * Moves the clock to Tuesday 15:00, within the boss's hours, then sends one challenge.
 */
import { WorldBossChanllengeRequest } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';

export async function fightInTheAfternoon(hand: Hand): Promise<void> {
  await hand.leapToWeekday(1, 15);
  await hand.ask(WorldBossChanllengeRequest);
}
