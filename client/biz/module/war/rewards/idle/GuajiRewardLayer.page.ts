/*
 * Lays out the result of an idle claim or a sweep: a light, a framed board with head, level, time
 * and experience bar, then the sure rewards above the random ones. The heights given for box_board
 * and img_board are only starting values. The layer class sizes list_rnd and then sets both boards
 * to end below it, so anything added under that list would need the sum there changed too.
 */
import { box, img, lab, skeleton } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { barText, progressBar } from '../../../../../ui/parts/controls/bars';
import { btnClose } from '../../../../../ui/parts/controls/buttons';
import { itemTemplate } from '../../../../../ui/parts/goods/itemCell';
import { frame, heading } from '../../../../../ui/parts/layout/panel';
import { GOOD, Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/**
 * Both lists are 540 wide and filled exactly by their columns: 4 x 135 and 5 x 108. A change of
 * column count needs a new cell width.
 */
const LIST = { x: 30, width: 540 };
/**
 * The first number is the size of the item, the second the width of its cell.
 */
const reward = (size: number, width: number) => itemTemplate({ size, width, named: 'paper' });

/** The frame ends below the last row of drops. */
export const UI_guajijiangli = DialogPage(
  'view/guaji/UI_guajijiangli',
  {},
  box(
    'box_board',
    { width: 600, height: 800, centerX: 0, centerY: 0 },
    skeleton('sk_light', { source: 'view_assets/guaji/ani/light/skeleton.sk', x: 300, y: 0, scaleX: 2, scaleY: 2 }),
    frame(
      'img_board',
      { height: 800, mouseEnabled: true },
      img('img_get', { skin: 'tongyong/img_guajishouyi.png', anchorX: 0.5, anchorY: 0.5, x: 300, y: 0 }),
      btnClose(),
      img(
        '',
        { ...Kit.sheet, x: 28, y: 56, width: 544, height: 130 },
        img('', { ...Kit.head_frame, x: 16, y: 14 }, img('img_head', { x: 4, y: 4, width: 94, height: 94 })),
        lab('lab_level', { ...Words.head, x: 134, y: 14 }),
        lab('', { ...Words.note, text: '挂机时间:', right: 130, y: 19 }),
        lab('lab_time', { ...Words.body, color: GOOD, x: 420, y: 17 }),
        progressBar('prg_exp', { x: 134, y: 54, width: 392 }, barText('lab_exp')),
        lab('', { ...Words.note, text: 'VIP可获额外收益加成', x: 134, y: 88 }),
      ),
      heading('获得物品', { centerX: 0, y: 198 }),
      list('list_reward', { ...LIST, y: 242, height: 148, repeatX: 4 }, reward(92, 135)),
      img('img_divider', { ...Kit.divider, width: 500, centerX: 0, y: 392 }),
      list('list_rnd', { ...LIST, y: 414, repeatX: 5, spaceY: 14 }, reward(84, 108)),
    ),
  ),
);
