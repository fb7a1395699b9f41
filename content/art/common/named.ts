import type { Picture } from '../picture';
import { picturesAt } from '../picture';

/** A picture of the folder "tongyong", which all pages share. */
export const common = picturesAt('tongyong/');

/** The same drawing under several names, numbered by its place. */
export const series = <T>(items: readonly T[], make: (item: T, place: number) => Picture): Picture[] => items.map(make);
