/** Ways into a guild battle, for tours and tests. */
import { UnionMainRequest, UnionWarChanllengeRequest, UnionWarRequest } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';
import { HOUR } from '../../../../core/utils/durations';

/** Takes all stars of a fort that still has them. */
export async function razeFort(hand: Hand) {
  const { oppoForts } = await hand.ask(UnionWarRequest);
  return hand.ask(UnionWarChanllengeRequest, { code: oppoForts.find(({ star }) => star === 0)!.code, star: 3 });
}

/** The evening of a battle in which the player has razed a fort. */
export async function intoBattle(hand: Hand): Promise<void> {
  await hand.leapToWeekday(0, 12);
  await razeFort(hand);
  await hand.leap(6 * HOUR);
}

export async function pastBattle(hand: Hand): Promise<void> {
  await intoBattle(hand);
  await hand.leap(12 * HOUR);
}

export async function enterHall(hand: Hand): Promise<void> {
  await hand.ask(UnionMainRequest);
  await hand.see('GangMainLayer');
}
