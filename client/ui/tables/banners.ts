/** How high the banners of the four halls of contests are, each of which has its own chains while it is closed. */
export const BANNER_HEIGHTS = { trials: 176, honour: 196, ladder: 300, asura: 720 } as const;

export type BannerHeight = (typeof BANNER_HEIGHTS)[keyof typeof BANNER_HEIGHTS];

export const chainsPicture = (height: BannerHeight) => `res/ui/suo_${height}.png`;
/** Where the lock hangs, in parts of the height. */
export const LOCK_PLACE = 0.375;
