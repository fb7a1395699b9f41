import type { Picture } from '../picture';

/** A picture of the folder "tongyong", which all pages share. */
export const common = (
  name: string,
  width: number,
  height: number,
  draw: () => string,
  more: Partial<Picture> = {},
): Picture => ({ address: `tongyong/${name}.png`, width, height, draw, ...more });

/** The same drawing under several names, numbered by its place. */
export const series = <T>(items: readonly T[], make: (item: T, place: number) => Picture): Picture[] => items.map(make);
