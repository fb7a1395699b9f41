import { parameters } from '../../content/tables/parameters';
import { vip } from '../../content/tables/vip';
import type { Player } from '../game/player';
import { HOUR, SECOND } from '../game/time/periods';
import { vipLevel } from './levels';

/** The next stage to fight, and since when idle rewards gather. */
export const campaignOf = (player: Player) => player.doc('campaign', () => ({ mapId: 1, idleSince: player.turn.now }));

/** The idle time that counts: none before the first victory, and no more than the chest holds. */
export function idleTime(player: Player): number {
  const { mapId, idleSince } = campaignOf(player);
  const extraHours = vip.rows.find(({ viplv }) => viplv === vipLevel(player.purse))?.var4 ?? 0;
  return mapId > 1 ? Math.min(player.turn.now - idleSince, parameters.hangUpTime * SECOND + extraHours * HOUR) : 0;
}
