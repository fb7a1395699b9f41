/** The two shops of the vault. Their cards show no counts, so all is sold by the piece. */
import { Item } from '../goods/itemIds';
import { diamonds, gold, item } from '../values';
import { inAll, rolled, stock } from './stock';

const one = (id: number) => item(id, 1);

/** The limits hold for one run. */
export const raidStock = stock(61, diamonds, [
  [one(Item.vaultKey), 30, inAll(3)],
  [one(Item.superSummonToken), 176, inAll(2, { rebate: 8 })],
  [one(Item.summonToken), gold(60_000), inAll(5)],
  [one(Item.artifactToken), 150, inAll(1, { rebate: 7 })],
  [one(Item.treasureCompass), 40, inAll(3, { rebate: 8 })],
  [one(Item.arenaTicket), gold(50_000), inAll(3)],
  [one(Item.fateStone), 135, inAll(2, { rebate: 9 })],
  [one(Item.dragonCharm), 270, inAll(1, { rebate: 9 })],
  [one(Item.banditTicket), gold(40_000), inAll(3)],
]);

/** What a fallen guard's armoury may hold. */
export const supplyStock = rolled(
  [2, 5],
  stock(62, diamonds, [
    [one(Item.vaultKey), gold(50_000), { weight: 3 }],
    [one(Item.summonToken), 15, { weight: 3, rebate: 5 }],
    [one(Item.superSummonToken), 154, { rebate: 7 }],
    [one(Item.arenaTicket), gold(40_000), { weight: 2, rebate: 8 }],
    [one(Item.banditTicket), gold(32_000), { weight: 2, rebate: 8 }],
    [one(Item.treasureCompass), 30, { weight: 2, rebate: 6 }],
    [one(Item.artifactToken), 129, { rebate: 6 }],
    [one(Item.fateStone), 120, { rebate: 8 }],
  ]),
);
