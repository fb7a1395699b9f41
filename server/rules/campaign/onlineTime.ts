import type { Player } from '../../game/player';
import { daily } from '../../game/time/periods';

/** The time of today's stays that are over, and the rewards taken for it. */
export const onlineOf = (player: Player) => player.doc('online', () => ({ time: 0, received: [] as number[] }), daily);

/** When the present stay began. */
export const stayOf = (player: Player) => player.doc('stay', () => ({ since: player.turn.now }));

/** How long a player who is connected now has been so today. */
export function onlineTime(player: Player): number {
  const { turn } = player;
  return onlineOf(player).time + turn.now - Math.max(stayOf(player).since, turn.period(daily).start);
}
