import { box, img, lab, skeleton } from '../../../../engine/pages/elements';
import type { AnyEl } from '../../../../engine/pages/page';
import { arrowLeft, arrowRight, btnClose } from '../../../../ui/parts/controls/buttons';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/** Where the hero's feet are. */
export const FEET = { x: 320, y: 540 };
const FIGURE = 1.3;
const TAG = { ...Kit.glass, y: 556, width: 116, height: 38 };

/**
 * One hero on the dais of its camp's palace, with its name above and arrows to its neighbours. The children are placed
 * as on a screen of 640 x 1136; from 600 down the room is theirs. `HeroStandCtrl` fills it.
 */
export const heroStand = <const K extends readonly AnyEl[]>(...kids: K) =>
  [
    img('img_camp_bg', { width: 640, height: 1280, bottom: 0 }),
    box(
      '',
      { width: 640, height: 1136, bottom: 0, mouseThrough: true },
      img(
        '',
        { skin: 'view_assets/hero/img/img_mingpai.png', x: 160, y: 112, width: 320, height: 60 },
        img('img_camp', { x: 6, y: 0, width: 60, height: 60 }),
        lab('lab_name', { ...Words.name, centerX: 16, centerY: -1 }),
      ),
      img(
        'img_star',
        { centerX: 0, y: 174, scaleX: 1.25, scaleY: 1.25 },
        lab('', { ...Words.count, name: 'lab_starnum', centerX: 0, centerY: 1 }),
      ),
      // Before his name and his stars: when he greets, he leaps in front of them.
      skeleton('sk_role', { ...FEET, scaleX: FIGURE, scaleY: FIGURE }),
      box('box_figure', { x: 200, y: 230, width: 240, height: 310 }),
      img(
        '',
        { ...TAG, x: 72 },
        img('img_type', { x: 12, y: 3, width: 32, height: 32 }),
        lab('lab_type', { ...Words.art, x: 52, centerY: 0 }),
      ),
      img('', { ...TAG, x: 452 }, lab('lab_qualification', { ...Words.art, centerX: 0, centerY: 0 })),
      arrowLeft('btn_left', { x: 118, y: 336 }),
      arrowRight('btn_right', { x: 458, y: 336 }),
      btnClose({ right: 12, top: 112 }),
      ...kids,
    ),
  ] as const;
