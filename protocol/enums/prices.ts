/** A price list runs by the count of purchases already made, and its last entry stays. */
export const priceAt = (prices: readonly number[], bought: number): number =>
  prices[Math.min(bought, prices.length - 1)]!;
