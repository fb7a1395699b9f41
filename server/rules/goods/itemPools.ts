/*
 * Resolves the prizes of a draw by following ids from the tables of pool types and dates into
 * `itemPools`.
 */
import { itemPoolDates, itemPools, itemPoolTypes, type Prize } from '../../../content/tables/goods/itemPools';
import type { ItemPoolKind } from '../../../protocol/enums/activity';
import type { Player } from '../../game/player';

/** What an ordinary draw can bring at the player's level; `turn.random.weighted` draws one. */
export function routinePrizes({ profile: { level } }: Player, kind: ItemPoolKind): Prize[] {
  // Both ends of the level range count, and the first matching row wins. A level that no row of
  // the kind covers makes the next line throw.
  const row = itemPoolTypes.rows.find(({ type, lvLimit: [from, to] }) => type === kind && level >= from && level <= to);
  return row!.routinePool.flatMap((id) => itemPools.find(id)!.rewardValue);
}

export const grandPrizes = (kind: ItemPoolKind): Prize[] =>
  itemPools.find(itemPoolDates.find(kind)!.Jackpot)!.rewardValue;
