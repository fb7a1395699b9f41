/*
 * Lays out the speech bubble: a picture with wrapped text centred in its upper part. It is
 * anchored at its lower edge, so it grows upwards from the point where it is placed, and it
 * ignores the mouse.
 */
import { img, lab } from '../../../../engine/pages/elements';
import { Page } from '../../../../engine/pages/page';
import { INK, Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

export const hero_talk = Page(
  'view/dh/hero_talk',
  { width: 190, height: 96, anchorY: 1, mouseEnabled: false },
  img('img_pao', { ...Kit.bubble, width: 190, height: 96 }),
  lab('lab_text', {
    ...Words.body,
    fontSize: 18,
    leading: 0,
    color: INK,
    x: 14,
    y: 8,
    width: 162,
    height: 56,
    align: 'center',
    valign: 'middle',
    wordWrap: true,
  }),
);
