import type { Values } from './values';

/** What a pack of the privilege shop is bought with. */
export const PurchaseType = { MONEY: 1, DIAMONDS: 2 } as const;
export type PurchaseType = Values<typeof PurchaseType>;

/** How often it may be bought: once a week, once a month, once for all. */
export const LimitPeriod = { NONE: -1, WEEK: 1, MONTH: 2, LIFE: 3 } as const;
export type LimitPeriod = Values<typeof LimitPeriod>;

/** The gold of a conversion with a VIP bonus in hundredths of a percent. Both sides reckon it so, to the coin. */
export const convertedGold = (count: number, bonus: number): number => count + Math.floor(count * (bonus / 10_000));
