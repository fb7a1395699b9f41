/*
 * Lays out the refining dialog: the chosen jade on the left and the result on the right, over one
 * picture, then the list of gains, two costs and the button. The cell on the left also serves as
 * the button that opens the picker.
 */
import { UIText } from '../../../../../core/text/UIText';
import { img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnGold, btnHelp } from '../../../../../ui/parts/controls/buttons';
import { costSlot } from '../../../../../ui/parts/goods/costs';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { namePlate } from '../../../../../ui/parts/goods/namePlate';
import { heading, panel } from '../../../../../ui/parts/layout/panel';
import { GOOD, Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/**
 * Shared by both name plates, which mirror each other in the 540 of the picture: one starts at 28,
 * and the other ends at 396 + 116 = 512, with 28 left.
 */
const NAME = { fontSize: 22, y: 178, width: 116, align: 'center' } as const;

/**
 * The list of gains has room for three lines, 3 * 44 = 132.
 */
export const UI_hunyujinglian = DialogPage(
  'view/gongfang/UI_hunyujinglian',
  {},
  panel(
    '魂玉精炼',
    { height: 700 },
    img(
      '',
      { skin: 'gongfang/jinglian_di.png', x: 30, y: 54, width: 540, height: 250 },
      itemGrid({ x: 36, y: 62, scripts: [] }, 'item_base'),
      namePlate('lab_base', { ...NAME, x: 28 }),
      itemGrid({ x: 404, y: 62, scripts: [] }, 'item_result'),
      namePlate('lab_result', { ...NAME, x: 396 }),
    ),
    btnHelp('btn_info', { x: -14, y: -16 }),
    heading('精炼效果', { x: 80, y: 320 }),
    list(
      'list_gain',
      { x: 170, y: 364, width: 300, height: 132 },
      cell(
        { width: 300, height: 44 },
        img('', { ...Kit.star_on, y: 2 }),
        lab('lab_gain', { ...Words.head, fontSize: 24, color: GOOD, x: 46, y: 5 }),
      ),
    ),
    costSlot({ x: 56, y: 522, width: 232 }, '1'),
    costSlot({ x: 312, y: 522, width: 232 }, '2'),
    btnGold('btn_refine', UIText.TEXT_WORKSHOP_LONGHUN_INFO23, { x: 180, width: 240, bottom: 34 }),
  ),
);
