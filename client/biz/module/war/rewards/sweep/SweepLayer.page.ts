/*
 * Lays out the sweep dialog from top to bottom: picture with help button, grid of drops,
 * description, and the buttons with the count below them. Much of it is only a starting point: the
 * class that extends the page fills the grid, writes the description and the count, and relabels
 * and moves the main button whenever a new state arrives.
 */
import { html, img, lab } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { btnGold, btnHelp, btnSmallGreen } from '../../../../../ui/parts/controls/buttons';
import { itemTemplate } from '../../../../../ui/parts/goods/itemCell';
import { heading, panel } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/**
 * Six columns of 89 make up the 534 of `list_drop`, so a change to one needs the others changed
 * too.
 */
export const UI_saodang = DialogPage(
  'view/guaji/UI_saodang',
  {},
  panel(
    '扫荡',
    { height: 762 },
    img('', { skin: 'res/ui/saodang_tu.png', width: 540, height: 230, x: 30, y: 50 }),
    btnHelp('btn_help', { x: 34, y: 54 }),
    heading('本关掉落', { centerX: 0, y: 292 }),
    list(
      'list_drop',
      { x: 33, y: 336, width: 534, height: 176, repeatX: 6, spaceY: 8 },
      itemTemplate({ size: 80, width: 89 }),
    ),
    img(
      'img_desc',
      { ...Kit.field, x: 34, y: 520, width: 532, height: 80 },
      html('html_desc', { x: 16, y: 12, width: 500, leading: 6 }),
    ),
    btnSmallGreen('lab_go', '前往激活', { x: 372, y: 622, width: 124 }),
    btnGold(
      'btn_sweep',
      '扫荡',
      { width: 256, centerX: 0, y: 618 },
      img('img_diamond', { ...Kit.cur_gem, width: 38, height: 38, x: 66, centerY: -3, visible: false }),
    ),
    lab('lab_times', { ...Words.note, centerX: 0, y: 698 }),
  ),
);
