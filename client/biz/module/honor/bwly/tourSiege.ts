/** Moves the clock to what a tour or a test wants to see of the siege. */
import { SiegeState } from '../../../../../protocol/enums/siege';
import { GuardUIRequest, type GuardUIResponse } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';
import { getTimeNow } from '../../../../core/general/clock';
import { HOUR } from '../../../../core/utils/durations';

export const askSiege = (hand: Hand) => hand.ask(GuardUIRequest);

/** To the beginning of the next state of one of these kinds. */
export async function siegeAt(hand: Hand, ...states: SiegeState[]): Promise<GuardUIResponse> {
  let record = await askSiege(hand);
  do {
    await hand.leap(record.endtime - getTimeNow() + 1000);
    record = await askSiege(hand);
  } while (!states.some((state) => state === record.state));
  return record;
}

/** Into a siege, hour by hour, until it holds. */
export async function siegeUntil(hand: Hand, holds: (record: GuardUIResponse) => boolean): Promise<void> {
  let record = await siegeAt(hand, SiegeState.RUNNING);
  while (!holds(record)) {
    await hand.leap(HOUR);
    record = await askSiege(hand);
    if (record.state !== SiegeState.RUNNING) record = await siegeAt(hand, SiegeState.RUNNING);
  }
}

export const firstGateHasFallen = ({ info }: GuardUIResponse): boolean => info!.being > 0 && info!.rank.length > 3;
