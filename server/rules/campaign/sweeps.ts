import { Privilege } from '../../../content/tables/activity/recharge/privileges';
import type { Player } from '../../game/player';
import { daily } from '../../game/time/periods';
import { hasPrivilege } from '../player/privileges';

const PLAIN = { free: 1, bought: 3 };
const PRIVILEGED = { free: 3, bought: 11 };

/** Counted apart, so that the free sweeps of a privilege also come to those who have bought some before it. */
export const sweepsOf = (player: Player) => player.doc('sweeps', () => ({ free: 0, bought: 0 }), daily);

/** `times` is the place of the next sweep in the price list: 0 while a free one is left. */
export function sweepState(player: Player) {
  const privilege = hasPrivilege(player, Privilege.sweep);
  const allowed = privilege ? PRIVILEGED : PLAIN;
  const used = sweepsOf(player);
  const free = Math.max(0, allowed.free - used.free);
  return {
    privilege,
    releaseTimes: free + Math.max(0, allowed.bought - used.bought),
    times: free > 0 ? 0 : used.bought + 1,
  };
}
