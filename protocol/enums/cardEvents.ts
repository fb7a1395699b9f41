/** The tabs of the three card events, as pages and the ways of the tables name them. */
export const FlipTab = { BOARD: 0, SHOP: 1, TASKS: 2, WISH: 3, GACHA: 4 } as const;
export const WeeklyTab = { CARDS: 0, WISH: 1, TARGETS: 2, SHOP: 3, TASKS: 4, GACHA: 5 } as const;
export const GhostTab = { SUMMON: 0, SHOP: 1, TASKS: 2 } as const;

export const GIFTS_OF_A_WISH = 3;
/** Spins of the flip cards' turntable that are made at once. */
export const SPINS_OF_A_BATCH = 10;

/** For so many days a weekly card sends its letter. */
export const DAYS_OF_A_CARD = 7;
