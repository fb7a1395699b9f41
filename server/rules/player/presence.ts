import type { Player } from '../../game/player';
import { Random } from '../../game/random';
import { DAY, HOUR } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { rivalOf } from './rivals';

export interface Presence {
  online: boolean;
  /** When the player left; 0 while in the game, and for one who was never seen to leave. */
  offline: number;
}

const HERE: Presence = { online: true, offline: 0 };

export const lastSeenOf = (player: Player) => player.doc('lastSeen', () => ({ time: 0 }));

/** Each invented player comes at the same hours every day. */
function inventedPresence(turn: Turn, code: string): Presence {
  const habit = new Random('presence', code);
  const sinceComing = (turn.now - habit.below(DAY)) % DAY;
  const stay = habit.between(4 * HOUR, 14 * HOUR);
  return sinceComing < stay ? HERE : { online: false, offline: turn.now - sinceComing + stay };
}

/** Whether a player, real or invented, is in the game. */
export function presenceOf(turn: Turn, code: string): Presence {
  if (rivalOf(turn, code)) return inventedPresence(turn, code);
  return turn.online.includes(code) ? HERE : { online: false, offline: lastSeenOf(turn.player(code)).time };
}
