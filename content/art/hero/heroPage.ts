/** Pieces of the hero pages. */
import { glow } from '../../draw/glow';
import { circle } from '../../draw/shape';
import { star, starColours } from '../kit/marks';
import type { Entry, Picture } from '../picture';

/**
 * Adds the folder and the ending to the address. Shines is 0 unless a piece says otherwise.
 */
const piece = (address: string, width: number, height: number, draw: () => string, shines = 0): Picture => ({
  address: `view_assets/${address}.png`,
  width,
  height,
  glow: shines,
  draw,
});

/**
 * The white spot belongs to the lit state alone; unlit, an empty text is added.
 */
const pip = (lit: boolean) =>
  circle(14, 14, 12, { fill: lit ? '#ffcf3a' : '#6b5a50', stroke: '#3a1d08', width: 3 }) +
  (lit ? circle(10.5, 10.5, 3.6, { fill: '#fff', alpha: 0.8 }) : '');

/**
 * The lit star's halo of 42 round the middle at 36 reaches 6 beyond the picture, hence its 8 for
 * shines.
 */
const heroPagePictures: readonly Picture[] = [
  piece('hero/img/img_huixing', 72, 72, () => star(36, 38, 30, starColours.off)),
  piece('hero/img/img_liangxing', 72, 72, () => glow(36, 36, 42, '#ffd24a', 0.9) + star(36, 38, 30), 8),
  piece('hero/img/img_jindu1', 28, 28, () => pip(false)),
  piece('hero/img/img_jindu2', 28, 28, () => pip(true)),
];

/**
 * heroStand.ts names the same atlas, so addresses must differ between the two.
 */
export const entries: Entry[] = [{ atlas: 'res/atlas/view_assets/hero.atlas', pictures: heroPagePictures }];
