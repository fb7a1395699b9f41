import { intelBands } from '../../../content/tables/campaign/campaign';
import { parameters } from '../../../content/tables/parameters';
import { vip } from '../../../content/tables/player/vip';
import type { Player } from '../../game/player';
import type { Purse } from '../../game/state';
import { HOUR, SECOND } from '../../game/time/periods';
import { vipLevel } from '../player/levels';

/** The next stage to fight, and since when idle rewards gather. */
export const campaignOf = (player: Player) => player.doc('campaign', () => ({ mapId: 1, idleSince: player.turn.now }));

/** For how long the chest fills. */
const chestRoom = (purse: Readonly<Partial<Purse>>): number =>
  parameters.hangUpTime * SECOND + vip.find(vipLevel(purse))!.var4 * HOUR;

/** The idle time that counts: no more than the chest holds. */
export const idleTime = (player: Player): number =>
  Math.min(player.turn.now - campaignOf(player).idleSince, chestRoom(player.purse));

/** A chest that grows has only what the smaller one held. */
export function keepIdleTime(player: Player, before: Readonly<Partial<Purse>>): void {
  const campaign = campaignOf(player);
  campaign.idleSince = Math.max(campaign.idleSince, player.turn.now - chestRoom(before));
}

/** Outside all bands the last one holds. */
export function intelBandOf(player: Player) {
  const { mapId } = campaignOf(player);
  const { rows } = intelBands;
  return rows.find(({ levelmin, levelmax }) => levelmin <= mapId && mapId <= levelmax) ?? rows.at(-1)!;
}
