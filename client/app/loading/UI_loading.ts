import { Res } from '../../core/res/Res';
import { UIText } from '../../core/text/UIText';
import { bar, box, btn, img, lab } from '../../engine/elements';
import { Page } from '../../engine/page';

const { PNG_Loading, PNG_PRO_1 } = Res.Png;
const OUTLINED = { bold: true, strokeColor: '#000000' };
const GRID = '3,3,3,3';

/** It shows before the file with all pages has come, so it brings its own description. */
export const UI_loading = Page(
  'view/UI_loading',
  {},
  img('', { skin: PNG_Loading }),
  box(
    'box_progress',
    { width: 640, height: 60, bottom: 170 },
    bar('bar_progress', { barSkin: PNG_PRO_1, barGrid: GRID, width: 500, height: 20, centerX: 0, bottom: 10 }),
    lab('lab_percent', { ...OUTLINED, text: '0%', fontSize: 16, stroke: 2, centerX: 0, bottom: 9 }),
    lab('', {
      ...OUTLINED,
      text: UIText.TEXT_LOADING_TEXT,
      fontSize: 20,
      color: '#ffcc22',
      stroke: 1,
      centerX: 0,
      top: 0,
    }),
  ),
  box(
    'box_failure',
    { width: 640, height: 260, bottom: 60 },
    lab('lab_failure', { ...OUTLINED, fontSize: 18, stroke: 2, align: 'center', centerX: 0, top: 60 }),
    btn('btn_retry', { skin: PNG_PRO_1, sizeGrid: GRID, width: 200, height: 64, label: '重试', centerX: 0, bottom: 0 }),
  ),
);
