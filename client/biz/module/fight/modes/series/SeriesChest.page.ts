/*
 * Lays out the series chest: the closed picture and the animation share one place, and a button
 * covers the whole area. The animation does not start by itself, because `SeriesChest` picks the
 * clip to play.
 */
import { img, lab, skeleton } from '../../../../../engine/pages/elements';
import { Page } from '../../../../../engine/pages/page';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

export const UI_seriesChest = Page(
  'view/zhandou/UI_seriesChest',
  { width: 120, height: 120 },
  img('img_closed', { ...Kit.chest_closed, width: 96, height: 96, x: 12 }),
  skeleton('ani_ready', {
    source: 'view_assets/fight/ani/box/skeleton.sk',
    autoPlay: false,
    x: 60,
    y: 90,
    scaleX: 0.8,
    scaleY: 0.8,
  }),
  img('btn_chest', { skin: 'tongyong/touming.png', width: 120, height: 120 }),
  lab('lab_chest', { ...Words.art, fontSize: 18, centerX: 0, y: 96 }),
);
