import type { Values } from './values';

/** The posts in a guild. */
export const GuildTitle = {
  Master: 0,
  Vice: 1,
  Member: 2,
} as const;
export type GuildTitle = Values<typeof GuildTitle>;

export const GuildTitleNames = ['宗主', '副宗主', '成员'] as const;

export const GangCreateMode = { CREATE: 0, RENAME: 1 } as const;
export type GangCreateMode = Values<typeof GangCreateMode>;

/** How many letters a guild's texts may have. */
export const GuildTextLength = { NOTICE: 60, SLOGAN: 40 } as const;

/** Where a guild's battle stands. With `BYE` the others fight, and this guild has no opponent. */
export const UnionWarState = { NONE: 0, WAR: 1, SETTLE: 2, BYE: 3 } as const;
export type UnionWarState = Values<typeof UnionWarState>;

/** A fort that has lost so many stars is a ruin. */
export const FORT_STARS = 3;
/** In place of the stars of a difficulty: a challenge of a ruin, for the guild's gain level. */
export const GAIN_CHALLENGE = 0;
