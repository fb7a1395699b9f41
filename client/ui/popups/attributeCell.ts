import { img, lab } from '../../engine/pages/elements';
import { cell } from '../../engine/pages/page';
import { BROWN, Words } from '../parts/Words';
import { Kit } from '../tables/Kit';

/** A line of 40 with an attribute and its value, in lists of one column or two. `showAttribute` fills it. */
export const attributeCell = (width = 230) =>
  cell(
    { width, height: 46 },
    img(
      '',
      { ...Kit.field, width, height: 40 },
      img('img_icon', { width: 30, height: 30, x: 8, y: 5 }),
      lab('lab_name', { ...Words.note, leading: 0, color: BROWN, x: 44, centerY: 0 }),
      lab('lab_value', { ...Words.note, leading: 0, color: Words.body.color, right: 14, centerY: 0 }),
    ),
  );
