/*
 * Lays out the dialog for reviving several heroes: camp tabs, a grid of the dead, the price and
 * the button. RelifeLayer hands the grid and the empty hint to its picker and writes the price.
 */
import { UIText } from '../../../../../core/text/UIText';
import { img, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnGold } from '../../../../../ui/parts/controls/buttons';
import { heroGrid } from '../../../../../ui/parts/heroes/heroes';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { panel } from '../../../../../ui/parts/layout/panel';
import { campTabs } from '../../../../../ui/parts/layout/tabs';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/**
 * The grid sits inside the sheet with 15 to spare on either side: the sheet runs from 28 to 572,
 * the grid from 43 to 557. The tip under it uses the same text that RelifeLayer floats when too
 * many heroes are chosen.
 */
export const UI_fuhuo = DialogPage(
  'view/fuben/guoguanzhanjiang/UI_fuhuo',
  {},
  panel(
    UIText.TEXT_RELIFE_TITLE,
    { height: 640 },
    campTabs({ x: 26, y: 54 }),
    img('', { ...Kit.sheet, x: 28, y: 132, width: 544, height: 338 }),
    heroGrid('lst_hero', { x: 43, y: 148, width: 514, height: 308, repeatX: 5 }),
    emptyHint('box_empty', '没有阵亡的英雄', { x: 100, y: 206 }),
    lab('', { ...Words.note, text: UIText.TEXT_RELIFE_TIP, centerX: 0, y: 486 }),
    img(
      '',
      { ...Kit.field, x: 90, y: 546, width: 170, height: 48 },
      img('', { ...Kit.cur_gem, x: 8, y: 4, width: 40, height: 40 }),
      lab('lab_price', { ...Words.head, x: 58, centerY: 0 }),
    ),
    btnGold('btn_relife', UIText.TEXT_RELIFE_BTN_LAB, { x: 310, y: 534, width: 200 }),
  ),
);
