import { box, img, lab } from '../../../engine/pages/elements';
import type { AnyEl } from '../../../engine/pages/page';
import { Kit } from '../../tables/Kit';
import { listRow } from '../layout/rows';
import { Words } from '../Words';

/** Head, name and power, for a row of 108 that has its `lab_status` elsewhere. */
export const playerFace = () =>
  [
    box(
      'img_frame',
      { x: 16, y: 9, width: 100, height: 100, scaleX: 0.82, scaleY: 0.82 },
      img('img_icon', { x: 3, y: 3, width: 94, height: 94 }),
      img('img_circle', { width: 100, height: 100 }),
      img(
        '',
        { ...Kit.head_level, centerX: 0, bottom: -10 },
        lab('lab_lv', { ...Words.count, centerX: 0, centerY: -1 }),
      ),
    ),
    lab('lab_name', { ...Words.head, fontSize: 24, x: 114, y: 12 }),
    lab('lab_fight', { ...Words.note, x: 114, y: 45 }),
  ] as const;

/** Another player as a row of a list; `showPlayerRow` fills it. What can be done with them stands from x 330 on. */
export const playerRow = <const K extends readonly AnyEl[]>(...controls: K) =>
  listRow(108, ...playerFace(), lab('lab_status', { ...Words.note, x: 114, y: 72 }), ...controls);
