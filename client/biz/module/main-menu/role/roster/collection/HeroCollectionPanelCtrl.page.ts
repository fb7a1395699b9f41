/*
 * Lays out one panel of the book, a ribbon with the title above a grid of cards four across; the
 * class that extends it sets the height and moves the grid below the title.
 */
import { img, lab } from '../../../../../../engine/pages/elements';
import { list, Page } from '../../../../../../engine/pages/page';
import { Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';
import { collectionCard } from '../../components/collectionCard';

export const UI_tujian = Page(
  'view/yingxiong/UI_tujian',
  { width: 548 },
  img(
    '',
    { ...Kit.ribbon, width: 320, centerX: 0, y: -4, scaleX: 0.8, scaleY: 0.8 },
    lab('lab_title', { ...Words.banner, fontSize: 40, stroke: 7, centerX: 0, centerY: -6 }),
  ),
  list('list_card', { x: 2, width: 544, repeatX: 4, spaceY: 20 }, collectionCard()),
);
