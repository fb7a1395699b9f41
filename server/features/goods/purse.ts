/*
 * Tells the client each currency that changed, with its new amount, or 0 if it is gone from the
 * purse.
 */
import { CurrencyNotification, VipUpgrageNotification } from '../../../protocol/messages';
import { differing, onChange } from '../../game/changes';
import type { Purse } from '../../game/state';
import { vipLevel } from '../../rules/player/levels';

onChange<Purse>('purse', (player, after, before) => {
  for (const type of differing(before, after))
    player.tell(CurrencyNotification, { currency: { type: Number(type), number: after[type] ?? 0 } });
  // The level is worked out from the purse, so gains within one level send nothing.
  if (vipLevel(before) !== vipLevel(after)) player.tell(VipUpgrageNotification, { viplevel: vipLevel(after) });
});
