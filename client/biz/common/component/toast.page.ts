import { img, lab } from '../../../engine/pages/elements';
import { Page, ref } from '../../../engine/pages/page';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/** The banner at the top of the screen. Only the board itself takes taps. */
export const UI_toast = Page(
  'view/common/toast',
  {
    width: 640,
    height: 112,
    mouseThrough: true,
    scripts: [
      [
        'biz/common/component/ToastCtrl',
        {
          boxRoot: ref('box_root'),
          title: ref('lab_title'),
          msg: ref('lab_msg'),
          icon: ref('img_icon'),
          tweenDuration: 400,
          holdDuration: 2200,
        },
      ],
    ],
  },
  img(
    'box_root',
    { ...Kit.row_on, width: 560, height: 96, x: 40, y: 8, mouseEnabled: true },
    img('img_icon', { width: 64, height: 64, x: 20, centerY: 0 }),
    lab('lab_title', { ...Words.head, x: 104, y: 16 }),
    lab('lab_msg', { ...Words.note, x: 104, y: 52 }),
  ),
);
