/** The places on one shelf, the width of each, and the height from shelf to shelf. */
export const SHELF = { places: 3, place: 180, height: 252 };

export const shopPicture = (name: string) => `view_assets/shop/${name}.png`;
