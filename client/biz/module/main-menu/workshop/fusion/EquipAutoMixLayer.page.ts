/*
 * Lays out the one-key fusion dialog: a question line on top, a framed horizontal row of item
 * cells for what would be made, and a cancel and an OK button below. The names given to the parts
 * are the fields through which the class that extends the page fills and wires them.
 */
import { html, img } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { btnGold, btnWood } from '../../../../../ui/parts/controls/buttons';
import { itemTemplate } from '../../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

const BUTTON = { width: 220, bottom: 32 };

export const UI_yijianhecheng = DialogPage(
  'view/gongfang/UI_yijianhecheng',
  {},
  panel(
    '一键合成',
    { height: 424 },
    html('html_question', { ...Words.body, x: 20, y: 62, width: 560, align: 'center' }),
    img(
      '',
      { ...Kit.field, x: 28, y: 112, width: 544, height: 190 },
      list(
        'list_made',
        { x: 8, y: 22, width: 528, height: 166, direction: 'horizontal' },
        itemTemplate({ size: 96, named: 'paper' }),
      ),
    ),
    btnWood('btn_cancel', '取消', { ...BUTTON, x: 56 }),
    btnGold('btn_ok', '确定', { ...BUTTON, x: 324 }),
  ),
);
