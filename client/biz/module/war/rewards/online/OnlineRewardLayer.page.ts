/*
 * Lays out the rewards for time online: a countdown to the next one, a grid of four columns and a
 * note at the foot. Each cell carries all its marks at once, the light, the stamp and the tag, and
 * the layer class shows or hides them by state.
 */
import { box, img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { countdown } from '../../../../../ui/parts/controls/bars';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../../ui/parts/layout/panel';
import { GOOD, Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { cellLight } from './onlineParts';

/**
 * Four cells of 134 fill the 536 of the list. The light's middle, 63 and 64, is that of the item:
 * 15 + 48 and 16 + 48. itemGrid gets no name here, and the layer reaches it as img_bg. The
 * countdown reads -- until there is a reward to wait for.
 */
export const UI_zaixianjiangli = DialogPage(
  'view/guaji/UI_zaixianjiangli',
  {},
  box(
    '',
    { width: 600, height: 700 },
    panel(
      '在线奖励',
      { height: 700 },
      img(
        '',
        { ...Kit.field, width: 420, height: 52, centerX: 0, y: 58 },
        lab('', { ...Words.body, text: '距离下一份奖励', x: 36, centerY: 0 }),
        countdown('lab_time', { text: '--', fontSize: 24, color: GOOD, x: 246, centerY: 0 }),
      ),
      list(
        'lst_item',
        { x: 32, y: 126, width: 536, height: 498, repeatX: 4 },
        cell(
          { width: 134, height: 166 },
          img(
            'img_row',
            { ...Kit.row, x: 4, width: 126, height: 158 },
            itemGrid({ size: 96, x: 15, y: 16 }),
            cellLight('ani_light', 63, 64, 96),
            lab('lab_minutes', { ...Words.body, centerX: 0, y: 120 }),
            img('img_get', { ...Kit.stamp_got, x: 9, y: 32 }),
            img(
              'img_receive',
              { ...Kit.tag, x: 0, y: 4, width: 80 },
              lab('', { ...Words.art, fontSize: 18, stroke: 4, text: '可领取', x: 9, centerY: -2 }),
            ),
          ),
        ),
      ),
      lab('', { ...Words.note, text: '奖励依次领取，每天0点重新计时', centerX: 0, y: 632 }),
    ),
  ),
);
