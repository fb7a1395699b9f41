/*
 * Lays out a 540 by 200 box with a picture on the left and three texts beside it. The last text
 * wraps at 340, which ends it at 510, 30 short of the right edge.
 */
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { frame } from '../../../../ui/parts/layout/panel';
import { Words } from '../../../../ui/parts/Words';

export const UI_txkxiangqing = DialogPage(
  'view/xiangqing/UI_txkxiangqing',
  { mouseEnabled: false },
  frame(
    '',
    { width: 540, height: 200 },
    img('img_frame', { x: 44, y: 50, width: 100, height: 100 }),
    lab('lab_name', { ...Words.head, x: 170, y: 44 }),
    lab('lab_use', { ...Words.body, x: 170, y: 88 }),
    lab('lab_des', { ...Words.body, x: 170, y: 124, width: 340, wordWrap: true }),
  ),
);
