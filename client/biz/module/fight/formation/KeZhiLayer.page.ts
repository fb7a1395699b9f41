/*
 * Lays out a dialog with seven emblems over a ring picture and, below it, a list of rows with
 * icon, name, description and a tag for active ones. emblem computes the places on the ring, one
 * for each entry of KEZHI_ICON_SKIN.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, html, img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { heading, panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { UISkin } from '../../../../ui/tables/UISkin';

/**
 * Sizes the picture and also gives the emblems their centre, 274, 130.
 */
const SKY = { width: 548, height: 260 };
/** As the picture draws it. */
const RING = { x: 190, y: 92 };
/**
 * The list is 442 high, so two full rows and most of a third show.
 */
const ROW = 150;

/** Six camps on the ring, and all of them in its middle. */
function emblem(skin: string, index: number) {
  // Steps of 60 degrees, clockwise on screen from the upper left: index 0 lies at -120 degrees,
  // which gives 179, 50, and index 2 at 0 degrees, which gives 464, 130. From index 6 on, out is 0
  // and the emblem sits in the centre.
  const angle = ((index - 2) * Math.PI) / 3;
  const out = index < 6 ? 1 : 0;
  const x = Math.round(SKY.width / 2 + out * RING.x * Math.cos(angle));
  const y = Math.round(SKY.height / 2 + out * RING.y * Math.sin(angle));
  // The box's origin is the emblem's centre, so the pictures start at minus half their size. Part
  // names repeat in each emblem and have to be looked up within its own box.
  return box(
    '',
    { x, y },
    img('', { name: 'img_light', skin: 'buzhen/shenqi_guang.png', x: -62, y: -62, width: 124, height: 124 }),
    img('', { name: 'img_icon', skin, x: -33, y: -33, width: 66, height: 66 }),
    lab('', { ...Words.power, name: 'lab_count', fontSize: 22, x: 24, y: 10 }),
  );
}

export const UI_kezhi = DialogPage(
  'view/buzhen/UI_kezhi',
  {},
  panel(
    UIText.TEXT_KEZHI_INFO1,
    { height: 830 },
    img('box_ring', { ...SKY, skin: 'buzhen/jiban_huan.png', x: 26, y: 52 }, ...UISkin.KEZHI_ICON_SKIN.map(emblem)),
    heading(UIText.TEXT_KEZHI_INFO2, { x: 80, y: 320 }),
    list(
      'list_array',
      { x: 26, y: 358, width: 548, height: 442, repeatX: 1 },
      listRow(
        ROW,
        img('img_icon', { x: 24, y: 26, width: 64, height: 64 }),
        lab('lab_name', { ...Words.body, fontSize: 20, x: 8, y: 96, width: 96, align: 'center' }),
        html('html_desc', { ...Words.note, leading: 3, x: 108, centerY: 0, width: 435, wordWrap: true }),
        img(
          'img_active',
          { ...Kit.tag, x: -2, y: 2, width: 78 },
          lab('', { ...Words.art, fontSize: 17, stroke: 3, text: '已激活', x: 9, centerY: -2 }),
        ),
      ),
    ),
  ),
);
