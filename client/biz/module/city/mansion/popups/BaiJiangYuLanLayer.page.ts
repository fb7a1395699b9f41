/*
 * Lays out the preview of a draw: one scrolling column with a block for four stars and one for
 * five. Each block holds both a list of prizes and a sealed notice at the same place, and
 * `BaiJiangYuLanLayer` decides which of them counts. The blocks get no final height or position
 * here, since both depend on how many prizes there are.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab, scroll } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

const WIDTH = 540;

/**
 * `star` ends the names of the block, its list and its notice, and the layer builds the same names
 * from '4' and '5'. Five cells of 104 take 520 of the 540.
 */
const block = <const S extends string>(star: S, caption: string) =>
  img(
    `img_block${star}`,
    { ...Kit.sheet, width: WIDTH },
    img(
      '',
      { ...Kit.field, x: 8, y: 8, width: WIDTH - 16, height: 42 },
      lab('', { ...Words.body, fontSize: 19, text: caption, centerX: 0, centerY: 0 }),
    ),
    list(
      `list_star${star}`,
      { x: 10, y: 56, repeatX: 5 },
      cell(
        { width: 104, height: 128 },
        itemGrid({ size: 88, x: 8, y: 4 }),
        lab('lab_rate', { ...Words.note, centerX: 0, y: 100 }),
      ),
    ),
    box(
      `box_sealed${star}`,
      { y: 56, width: WIDTH, height: 288 },
      img('', { skin: 'zhugongfu/img_seal.png', width: 480, height: 220, centerX: 0, y: 12 }),
      lab('', { ...Words.note, text: UIText.TEXT_ZHUGONGFU_YULAN_SEALED, centerX: 0, y: 244 }),
    ),
  );

export const UI_baijiangyulan = DialogPage(
  'view/zhucheng/zhugongfu/UI_baijiangyulan',
  {},
  panel(
    UIText.TEXT_ZHUGONGFU_YULAN_INFO1,
    { height: 800 },
    scroll(
      'panel_pool',
      { x: 30, y: 56, width: WIDTH, height: 712 },
      block('4', UIText.TEXT_ZHUGONGFU_YULAN_INFO2),
      block('5', UIText.TEXT_ZHUGONGFU_YULAN_INFO3),
    ),
  ),
);
