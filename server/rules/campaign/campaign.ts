import { intelBands } from '../../../content/tables/campaign/campaign';
import { parameters } from '../../../content/tables/parameters';
import type { Player } from '../../game/player';
import { HOUR, SECOND } from '../../game/time/periods';
import { vipOf } from '../player/levels';

/** The next stage to fight, and since when idle rewards gather. */
export const campaignOf = (player: Player) => player.doc('campaign', () => ({ mapId: 1, idleSince: player.turn.now }));

/** The idle time that counts: no more than the chest holds. */
export function idleTime(player: Player): number {
  const cap = parameters.hangUpTime * SECOND + vipOf(player).var4 * HOUR;
  return Math.min(player.turn.now - campaignOf(player).idleSince, cap);
}

/** Outside all bands the last one holds. */
export function intelBandOf(player: Player) {
  const { mapId } = campaignOf(player);
  const { rows } = intelBands;
  return rows.find(({ levelmin, levelmax }) => levelmin <= mapId && mapId <= levelmax) ?? rows.at(-1)!;
}
