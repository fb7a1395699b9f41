/*
 * Clears enemy 1 by requests alone; the second names no id and relies on the first.
 */
import { ActChanllengeExecuteRequest, ActChanllengeRequest } from '../../../../protocol/messages';
import type { Hand } from '../../../app/dev/play/Hand';

export async function winFirstChallenge(hand: Hand): Promise<void> {
  await hand.ask(ActChanllengeRequest, { id: 1 });
  await hand.ask(ActChanllengeExecuteRequest);
}
