/*
 * Lays out a titled dialog with a grid of items, five to a row (5 × 107 = 535 of 540), each with a
 * label for its rate just below the picture.
 */
import { lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';

export const UI_shenqiyulan = DialogPage(
  'view/shenqi2/UI_shenqiyulan',
  {},
  panel(
    '奖励预览',
    { height: 800 },
    list(
      'list_reward',
      { x: 32, y: 58, width: 540, height: 710, repeatX: 5 },
      cell(
        { width: 107, height: 132 },
        itemGrid({ size: 92, x: 8, y: 4 }),
        lab('lab_rate', { ...Words.body, centerX: 0, y: 99 }),
      ),
    ),
  ),
);
