/** What the pages of the raid's pop-ups and their pictures agree on. */
export const CHAMBER = { width: 548, height: 240 };

export const popupPicture = (name: string) => `qxwc_pop/${name}.png`;
