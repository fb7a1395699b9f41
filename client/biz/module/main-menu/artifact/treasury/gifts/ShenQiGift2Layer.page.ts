/*
 * Lays out the page of gift packs: a picture, a line for the time left and a one-column list of
 * rows. It takes the same area as the treasury's page box, and its frame stays hidden until the
 * layer has a reply to show.
 */
import { img, lab } from '../../../../../../engine/pages/elements';
import { list, Page } from '../../../../../../engine/pages/page';
import { frame } from '../../../../../../ui/parts/layout/panel';
import { packRow } from '../../../../../../ui/parts/layout/rows';
import { Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';
import { PAGE_AREA, treasuryPicture } from '../treasuryParts';

export const UI_shenqihaoli = Page(
  'view/shenqi2/UI_shenqihaoli',
  PAGE_AREA,
  frame(
    'img_page',
    { ...PAGE_AREA, visible: false },
    img('', { skin: treasuryPicture('img_hoard'), x: 26, y: 26, width: 548, height: 190 }),
    img(
      '',
      { ...Kit.glass_line, x: 140, y: 170, width: 320, height: 38 },
      lab('lab_time', { ...Words.art, centerX: 0, centerY: 0 }),
    ),
    list('list_gift', { x: 26, y: 222, width: 548, height: 492, repeatX: 1 }, packRow()),
  ),
);
