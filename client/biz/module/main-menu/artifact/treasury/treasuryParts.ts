export const treasuryPicture = (name: string) => `view_assets/aftifacttreasury/img/${name}.png`;

/** What the pages of the paid tabs have to themselves. */
export const PAGE_AREA = { width: 600, height: 740 };
