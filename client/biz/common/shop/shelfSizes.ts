/**
 * The places on one shelf, the width of each, and the height from shelf to shelf. What is sold lies lower on its card
 * where no limit stands below it.
 */
export const SHELF = { places: 3, place: 180, height: 252, item: 62, itemAlone: 74 };

export const shopPicture = (name: string) => `view_assets/shop/${name}.png`;
