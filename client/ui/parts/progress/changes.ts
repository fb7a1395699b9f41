import { img, lab } from '../../../engine/pages/elements';
import { cell } from '../../../engine/pages/page';
import { GOOD, Words } from '../Words';

/** One line of "before and after": a name, the old value, the new one in green. `showChanges` fills their list. */
export const changeRow = () =>
  cell(
    { width: 440, height: 40 },
    lab('lab_name', { ...Words.note, x: 8, centerY: 0 }),
    lab('lab_before', { ...Words.body, x: 130, width: 100, centerY: 0, align: 'right' }),
    img('img_arrow', { skin: 'tongyong/img_jiantou.png', x: 256, width: 34, height: 24, centerY: 0 }),
    lab('lab_after', { ...Words.body, color: GOOD, x: 316, centerY: 0 }),
  );
