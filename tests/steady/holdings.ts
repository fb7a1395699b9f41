import type { ItemValue } from '../../content/tables/values';
import { RewardType } from '../../protocol/enums/reward';
import type { Player } from '../../server/game/player';
import { PACKAGES } from '../../server/rules/goods/goods';

/** All that lies in purse and bag. */
export const holdingsOf = ({ purse, bag }: Player): ItemValue[] =>
  Object.values(RewardType)
    .flatMap((type) =>
      PACKAGES.has(type)
        ? Object.entries(bag[type] ?? {}).map(([id, count]) => ({ type, id: Number(id), count }))
        : { type, id: -1, count: purse[type] ?? 0 },
    )
    .filter(({ count }) => count > 0);

/** The same for all goods of one kind: a currency goes by its type alone. */
export const nameOf = ({ type, id }: { type: number; id: number }): string =>
  PACKAGES.has(type) ? `${type}/${id}` : `${type}`;
