/** How high the banners of the four halls of contests are, each of which has its own chains while it is closed. */
export const BANNER_HEIGHTS = { trials: 176, honour: 196, ladder: 300, asura: 720 } as const;

export type BannerHeight = (typeof BANNER_HEIGHTS)[keyof typeof BANNER_HEIGHTS];

export const chainsPicture = (height: BannerHeight) => `res/ui/suo_${height}.png`;
/** Where the lock hangs: beside the name and the rewards, or in the middle where there is room between them. */
export const lockPlace = (height: BannerHeight) => ({
  x: height === BANNER_HEIGHTS.asura ? 300 : 450,
  y: height * 0.375,
});
