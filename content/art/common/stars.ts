/** The stars of a hero: up to 5 are golden, up to 9 purple ones take their place, then a large orange one. */
import { star, starColours, starRow } from '../kit/marks';
import type { Entry, Picture } from '../picture';
import { common, series } from './named';

const STEP = 19;
const widthOf = (count: number) => STEP * count + 4;
const row = (name: string, count: number, colour: string) =>
  common(name, widthOf(count), 24, () => starRow(count, widthOf(count) / 2, 12.5, STEP / 1.75, colour));

const starPictures: readonly Picture[] = [
  ...series([1, 2, 3, 4, 5], (count) => row(`xing_huang${count}`, count, starColours.on)),
  ...series([1, 2, 3, 4], (count) => row(`xing_zi${count}`, count, starColours.high)),
  row('xing_hui', 1, starColours.off),
  common('xing_cheng', 34, 32, () => star(17, 17, 15, starColours.top)),
];

export const entries: Entry[] = [{ atlas: 'res/atlas/biaozhi.atlas', pictures: starPictures, pageSize: 1024 }];
