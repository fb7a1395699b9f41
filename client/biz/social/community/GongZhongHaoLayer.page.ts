/*
 * Lays out a poster with two lines of text, three perks side by side, a row of reward cells and
 * two buttons. Texts, motion and rewards are left to the view class, which fills them in when it
 * is built.
 */
import { img, lab } from '../../../engine/pages/elements';
import { DialogPage, list } from '../../../engine/pages/page';
import { btnClose, btnGold } from '../../../ui/parts/controls/buttons';
import { itemTemplate } from '../../../ui/parts/goods/itemCell';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { POSTER } from './posterParts';

/**
 * With both anchors at 0.5, x and y give the centre of a picture, so it can turn and scale on the
 * spot; 75 is half of the perk's width of 150.
 */
const middle = { anchorX: 0.5, anchorY: 0.5, x: 75, y: 50 };

/**
 * The inner names repeat in each perk, so they are plain properties to be looked up through the
 * perk, while the name of the perk itself becomes a typed field of the page.
 */
const perk = <const N extends string>(name: N, x: number, skin: string) =>
  img(
    name,
    { x, y: 446, width: 150, height: 130 },
    img('', { ...middle, name: 'img_light', skin: 'tongyong/img_guangmang.png', width: 150, height: 150 }),
    img('', { ...middle, name: 'ui_effect', skin, width: 80, height: 80 }),
    lab('', { ...Words.body, name: 'lab_name', centerX: 0, y: 98 }),
  );

export const UI_gongzhonghao = DialogPage(
  'view/UI_gongzhonghao',
  {},
  img(
    '',
    { ...POSTER, skin: 'res/ui/shequ_gongzhonghao.png' },
    lab('lab_info1', { ...Words.note, centerX: 0, y: 374 }),
    lab('lab_info2', { ...Words.head, centerX: 0, y: 406 }),
    perk('img_day1', 55, Kit.chest_ready.skin),
    perk('img_day2', 205, Kit.cur_gem.skin),
    perk('img_day3', 355, Kit.cur_gold.skin),
    list(
      'list_array',
      { x: 100, y: 594, width: 360, height: 130, direction: 'horizontal' },
      itemTemplate({ size: 84, named: 'paper', scripts: [] }),
    ),
    btnGold('btn_get', '', { x: 160, y: 756, width: 240 }),
    btnClose(),
  ),
);
