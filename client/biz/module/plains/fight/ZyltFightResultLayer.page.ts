/*
 * Lays out the end of an arena fight. Two boxes share the middle of the board, one with a row for
 * each fighter and one with the badges of a promotion; they overlap, so the view has to show one
 * and hide the other. Crests, light and rewards serve both cases.
 */
import { box, img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { headCell } from '../../../../ui/parts/heroes/heroes';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import {
  background,
  band,
  board,
  defeatCrest,
  light,
  rewards,
  victoryCrest,
} from '../../fight/result/outcome/outcomeParts';
import { badge, halo } from '../parts';

/**
 * Shared by the halo and the new badge. Both are anchored by their middle, so 440 and 220 stay
 * concentric.
 */
const NEW_BADGE = { x: 440, y: 122 };

/**
 * The const type parameter keeps the letter literal, so the page's type knows lab_nameA as a
 * member of its own.
 */
const fighter = <const S extends string>(side: S, y: number) =>
  img(
    '',
    { ...Kit.glass, x: 50, y, width: 540, height: 104 },
    headCell({ size: 78, x: 14, y: 10 }, side),
    lab(`lab_name${side}`, { ...Words.art, fontSize: 24, x: 104, centerY: 0 }),
    badge(`img_tier${side}`, 88, { x: 306, y: 52 }),
    lab(`lab_rankTitle${side}`, { ...Words.art, x: 356, centerY: 0 }),
    lab(`lab_rank${side}`, { ...Words.art, fontSize: 26, x: 414, centerY: 0 }),
    img(`img_arrow${side}`, { x: 506, centerY: 0, width: 26, height: 30 }),
  );

export const UI_zyltjieguo = DialogPage(
  'view/zylt/UI_zyltjieguo',
  {},
  background(),
  board(
    light(),
    band('win', 570),
    victoryCrest(),
    defeatCrest(),
    box('box_places', { y: 340 }, fighter('A', 0), fighter('B', 114)),
    box(
      'box_promotion',
      { y: 316, width: 640, height: 270, mouseThrough: true },
      halo('img_halo', 440, NEW_BADGE),
      badge('img_from', 160, { x: 160, y: 122 }),
      img('img_onward', { skin: 'zylt/onward.png', x: 250, y: 92, width: 80, height: 60 }),
      badge('img_to', 220, NEW_BADGE),
      lab('lab_promotion', { ...Words.power, fontSize: 32, centerX: 0, y: 222 }),
    ),
    rewards(596),
  ),
);
