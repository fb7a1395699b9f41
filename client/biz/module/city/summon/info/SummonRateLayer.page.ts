/*
 * Lays out the list of a pool's heroes, with an item picture and a chance in each cell.
 */
import { lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';

/**
 * Five cells of 108 fill the width of 540. The number of rows is left open, as it depends on the
 * pool.
 */
export const UI_zm_chakan = DialogPage(
  'view/zhucheng/zhaomu/UI_zm_chakan',
  {},
  panel(
    '英雄概率',
    { height: 800 },
    list(
      'list_array4',
      { x: 30, y: 54, width: 540, height: 716, repeatX: 5 },
      cell(
        { width: 108, height: 134 },
        itemGrid({ size: 88, x: 10, y: 6, scripts: [] }),
        lab('lab_rate', { ...Words.body, fontSize: 19, centerX: 0, y: 104 }),
      ),
    ),
  ),
);
