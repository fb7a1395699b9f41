import type { Player } from '../game/player';

/** What a player did today, by name. Everything begins anew at midnight. */
export function today(player: Player, now: number): Record<string, number> {
  const day = new Date(now).toDateString();
  const daily = player.doc('daily', (): { day: string; counts: Record<string, number> } => ({ day, counts: {} }));
  if (daily.day !== day) Object.assign(daily, { day, counts: {} });
  return daily.counts;
}

/** The end of the day. */
export const midnight = (now: number): number => new Date(now).setHours(24, 0, 0, 0);
