import { SHELF } from '../../../../common/shop/shelfSizes';

/** The heights of the supply shop's cabinet and frame, for so many shelves. */
export const supplyHeights = (shelves: number) => {
  const cabinet = 40 + shelves * SHELF.height;
  return { cabinet, frame: cabinet + 328 };
};
