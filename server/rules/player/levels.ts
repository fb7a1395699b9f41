import { playerLevels } from '../../../content/tables/player/playerLevels';
import { vip } from '../../../content/tables/player/vip';
import { RewardType } from '../../../protocol/enums/reward';
import type { Player } from '../../game/player';
import type { Purse } from '../../game/state';

/** Adds experience and raises the player's level as far as it goes. */
export function gainExp(player: Player, amount: number): void {
  const { profile } = player;
  profile.exp += amount;
  for (;;) {
    const row = playerLevels.find(profile.level);
    if (!row || row.costnum < 0 || profile.exp < row.itemValue.count) return;
    profile.exp -= row.itemValue.count;
    profile.level++;
    profile.upgradeTime = player.turn.now;
  }
}

/** The VIP level that the VIP experience has reached. */
export function vipLevel(purse: Partial<Purse>): number {
  const exp = purse[RewardType.TYPE_VIP经验] ?? 0;
  return vip.rows.find((row) => exp < row.vipexp || row.vipexp === 0)?.viplv ?? 0;
}

/** What the player's VIP level grants. */
export const vipOf = (player: Player) => vip.find(vipLevel(player.purse))!;
