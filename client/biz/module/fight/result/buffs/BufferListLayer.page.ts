/*
 * Lays out the heroes of both sides as two columns in one frame, above a button that confirms. A
 * row has a strip of small buff icons and a button for the details.
 */
import { img } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnGold, btnSmallWood } from '../../../../../ui/parts/controls/buttons';
import { frame, titlePlate } from '../../../../../ui/parts/layout/panel';
import { sideColumn } from '../sides';

const ICON = { width: 32, height: 32 };

/**
 * The strip is exactly five icons wide: 5 × 32 plus 4 gaps of 2 make 168.
 */
const column = <const S extends 'left' | 'right'>(side: S) =>
  sideColumn(
    side,
    50,
    list(
      'list_buffs',
      { direction: 'horizontal', spaceX: 2, x: 96, y: 56, width: 168, height: 32 },
      cell(ICON, img('img_buff', ICON)),
    ),
    btnSmallWood('btn_detail', '详情', { width: 88, scaleX: 0.7, scaleY: 0.7, x: 191, y: -2 }),
  );

export const UI_buffliebiao = DialogPage(
  'view/zhandou/UI_buffliebiao',
  {},
  frame(
    '',
    { height: 836 },
    titlePlate('状态一览'),
    column('left'),
    column('right'),
    btnGold('btn_close', '确定', { centerX: 0, y: 736 }),
  ),
);
