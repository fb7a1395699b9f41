/*
 * Lays out the popup that asks before a recast: a tip, the returned materials in a list, and two
 * buttons. It holds no behaviour; the class that extends it fills the tip and the list and wires
 * the buttons.
 */
import { UIText } from '../../../../../../core/text/UIText';
import { img, lab } from '../../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../../engine/pages/page';
import { btnRed, btnWood } from '../../../../../../ui/parts/controls/buttons';
import { itemTemplate } from '../../../../../../ui/parts/goods/itemCell';
import { heading, popup } from '../../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';

/**
 * Four cells of 96 with three gaps of 20 make 444, just the width of the list, which keeps 18
 * clear of the sheet on every side. A change to cell size, gap or columns has to keep that sum.
 */
export const UI_chongzhu = DialogPage(
  'view/shenqi2/UI_chongzhu',
  {},
  popup(
    '神器重铸',
    { height: 480 },
    lab('lab_tip', { ...Words.body, leading: 8, x: 50, y: 66, width: 440, wordWrap: true, align: 'center' }),
    heading('返还材料', { x: 50, y: 180 }),
    img('', { ...Kit.sheet, x: 30, y: 220, width: 480, height: 132 }),
    list('list_reward', { x: 48, width: 444, y: 238, height: 96, spaceX: 20, repeatX: 4 }, itemTemplate({ size: 96 })),
    btnWood('btn_cancel', UIText.TEXT_BUTTON_CANCEL, { x: 66, y: 372 }),
    btnRed('btn_sure', UIText.TEXT_BUTTON_OK, { x: 294, y: 372 }),
  ),
);
