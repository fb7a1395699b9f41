/*
 * Gathers the stocks of the neighbouring modules and derives from them what the ledger is told. A
 * stock entered in `stockOf` flows on into `stocks` and into one of the two sources; one added to
 * `stocks` alone has its costs counted, but its goods are named by neither source.
 */
import { ShopType } from '../../../protocol/enums/shop';
import { costs, source } from '../ledger';
import { chipStock, heroStock, itemStock, strategyStock } from './city';
import { arenaStock, conquestStock, guardStock, robStock, unionStock, worldBossStock } from './credit';
import { guildBattleStock } from './guildBattle';
import { ladderStock } from './ladder';
import { limitedStocks } from './limited';
import { exchangeStock, samsaraStock } from './mansion';
import { marketStock } from './market';
import { raidStock, supplyStock } from './raid';
import type { Stock } from './stock';

/** Of the shops that have a row in the shop table. */
export const stockOf: ReadonlyMap<ShopType, Stock> = new Map([
  [ShopType.ITEM, itemStock],
  [ShopType.HERO, heroStock],
  [ShopType.MARKET, marketStock],
  [ShopType.CHIP, chipStock],
  [ShopType.STRATEGY, strategyStock],
  [ShopType.CREDIT_CONQUEST, conquestStock],
  [ShopType.CREDIT_ARENA, arenaStock],
  [ShopType.CREDIT_UNION, unionStock],
  [ShopType.CREDIT_ROB, robStock],
  [ShopType.WORLD_BOSS, worldBossStock],
  [ShopType.GUARD, guardStock],
]);

/** All that is sold anywhere: the content check and the test of the prices read it. */
export const stocks: readonly Stock[] = [
  ...stockOf.values(),
  samsaraStock,
  exchangeStock,
  ladderStock,
  raidStock,
  supplyStock,
  guildBattleStock,
  ...limitedStocks,
];

/**
 * Takes what the wares give, not what they cost.
 */
const sold = (...sellers: Stock[]) => sellers.flatMap(({ wares }) => wares.map(({ purchase }) => purchase));

/**
 * The market is left out by identity, since its goods are named under `MarketLayer` below.
 */
export const shopSource = source('ShopLayer', () =>
  sold(...[...stockOf.values()].filter((one) => one !== marketStock)),
);
/**
 * Includes wares that a given roll may leave off the shelf.
 */
export const marketSource = source('MarketLayer', () => sold(marketStock));
/**
 * Reads `stocks`, so prices of shops outside the map count too.
 */
export const wareCosts = costs('A ware', () => stocks.flatMap(({ wares }) => wares.map(({ cost }) => cost)));
