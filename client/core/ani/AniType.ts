import type { Values } from '../../../protocol/enums/values';

/** The kinds of animation files, by the ending of the address. */
export const AniType = { Animation: 1, BuildInSkeleton: 2, AdaptSkeleton: 3 } as const;
export type AniType = Values<typeof AniType>;
