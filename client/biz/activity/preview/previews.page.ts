/*
 * Lays out the two preview dialogs, which the layers extend, from one shared frame. Both have a
 * title plate, a close button and a reward grid called `list_array`; they differ in title, in the
 * height at which the grid begins and in the extra parts passed in.
 */
import { UIText } from '../../../core/text/UIText';
import { lab } from '../../../engine/pages/elements';
import { type AnyEl, DialogPage, list } from '../../../engine/pages/page';
import { btnClose } from '../../../ui/parts/controls/buttons';
import { itemTemplate } from '../../../ui/parts/goods/itemCell';
import { frame, titlePlate } from '../../../ui/parts/layout/panel';
import { Words } from '../../../ui/parts/Words';

/**
 * `y` is the top of the grid, and the frame grows with it: at 100 the frame is 580 high and the
 * grid ends at 546, which leaves 34 below. Five cells of 90 with four gaps of 10 fill the width of
 * 490.
 */
const preview = <const K extends readonly AnyEl[]>(title: string, y: number, ...kids: K) =>
  frame(
    '',
    { width: 560, height: y + 480 },
    titlePlate(title, 340, 'lab_title'),
    btnClose(),
    list(
      'list_array',
      { x: 35, y, width: 490, height: 446, repeatX: 5, spaceX: 10, spaceY: 12 },
      itemTemplate({ size: 90 }),
    ),
    ...kids,
  );

/**
 * The grid starts at 100 here, against 66 in the other dialog, to leave room for the line of text
 * at 60.
 */
export const UI_jiangliyulan1 = DialogPage(
  'view/huodong/shenmokachi/UI_jiangliyulan1',
  {},
  preview(
    UIText.TEXT_ACT_REWARD_PREVIEW_INFO1,
    100,
    lab('lab_info1', { ...Words.body, text: UIText.TEXT_ACT_REWARD_PREVIEW_INFO2, centerX: 0, y: 60 }),
  ),
);

export const UI_jiangliyulan2 = DialogPage(
  'view/huodong/fanpai/UI_jiangliyulan2',
  {},
  preview(UIText.TEXT_ACT_ITEM_PREVIEW_INFO1, 66),
);
