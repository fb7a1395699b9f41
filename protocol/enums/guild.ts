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
