import { WorldBossChanllengeRequest } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';

const HOUR = 3600_000;

/** Moves the clock on to this hour of a Tuesday. */
export async function toTuesday(hand: Hand, hour: number): Promise<void> {
  await hand.leap('week');
  await hand.leap((24 + hour) * HOUR);
}

export async function fightInTheAfternoon(hand: Hand): Promise<void> {
  await toTuesday(hand, 15);
  await hand.ask(WorldBossChanllengeRequest);
}
