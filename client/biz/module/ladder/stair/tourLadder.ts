import { StairwayChanllengeRequest, StairwayUIRequest } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';

/** Fights so many times, each time against the highest of the opponents. */
export async function climb(hand: Hand, fights: number): Promise<void> {
  for (let fought = 0; fought < fights; fought++) {
    const { show } = await hand.ask(StairwayUIRequest);
    await hand.ask(StairwayChanllengeRequest, { rank: show[0]!.rank });
  }
}
