import type { Hand } from '../../../../app/dev/play/Hand';

const DAY = 86_400_000;

/** To the start of a day in the coming week: 0 is Monday. */
export async function leapToWeekday(hand: Hand, day: number): Promise<void> {
  await hand.leap('week');
  if (day > 0) await hand.leap(day * DAY);
}
