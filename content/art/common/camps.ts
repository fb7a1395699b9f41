/*
 * Draws the signs of the camps, each 48 by 48, for the atlas biaozhi. The list of names is run
 * twice, once for each of two prefixes, and the place of a name plus one is the number that
 * campEmblem gets, so the order of the names decides which emblem lands under which address. Three
 * further signs follow: a disc cut into slices and two medallions with a character.
 */
import { camps, dark, light } from '../../draw/colour';
import { path } from '../../draw/shape';
import { label } from '../../draw/text';
import { roundButton } from '../kit/buttons';
import { campEmblem, medallion } from '../kit/emblem';
import type { Entry, Picture } from '../picture';
import { common, series } from './named';

const SIZE = 48;
/** The names that the addresses give to the camps 1 to 7; the seventh stands for all. */
const NAMES = ['wei', 'shu', 'wu', 'qun', 'shen', 'mo', 'quan'];

/** A disc in the colours of all camps: a side whose heroes come from several. */
const many = () => {
  const slices = Object.values(camps).map(([, colour], i) => {
    const at = (turn: number) => {
      // A slice spans a sixth of the circle, counted clockwise from the top: for i = 0 it runs
      // from (24.0,8.0) to (37.9,16.0). Six colours close the disc; a seventh would lie over the
      // first.
      const a = ((i + turn) * Math.PI) / 3 - Math.PI / 2;
      return `${(24 + 16 * Math.cos(a)).toFixed(1)},${(24 + 16 * Math.sin(a)).toFixed(1)}`;
    };
    return path(`M24,24 L${at(0)} A16,16 0 0 1 ${at(1)} Z`, {
      fill: light(colour, 0.14),
      stroke: dark(colour, 0.5),
      width: 1,
    });
  });
  return (
    roundButton(SIZE, '#4a3a58') +
    slices.join('') +
    label('众', 24, 31.5, 'title', { size: 20, stroke: '#2a1410', width: 4 })
  );
};

const campPictures: readonly Picture[] = [
  ...series(NAMES, (name, i) => common(`zhengying_${name}`, SIZE, SIZE, () => campEmblem(i + 1, 0, 0, SIZE))),
  ...series(NAMES, (name, i) => common(`zhenying_${name}`, SIZE, SIZE, () => campEmblem(i + 1, 0, 0, SIZE))),
  common('zhengying_duo', SIZE, SIZE, many),
  common('zhengying_kong', SIZE, SIZE, () => medallion('无', '#7a7480', 0, 0, SIZE)),
  common('zhengying_shenmo', SIZE, SIZE, () => medallion('双', '#b0408a', 0, 0, SIZE)),
];

export const entries: Entry[] = [{ atlas: 'res/atlas/biaozhi.atlas', pictures: campPictures, pageSize: 1024 }];
