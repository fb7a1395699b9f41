/*
 * Lays out the dialog of tower gifts: a panel with five rows in sight, each with its floor on a
 * plate at the left and its prices, rewards and button at the right. The plates are joined by a
 * way of two bars per row, which the script of the row fills and hides.
 */
import { img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../engine/pages/page';
import { progressBar } from '../../../../ui/parts/controls/bars';
import { btnHelp, btnSmallGold } from '../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../ui/parts/layout/panel';
import { BAD, SOFT, Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * Height of a gift row. Each bar is half of it plus 4, so 78 long: the upper runs from -4 to 74
 * and the lower from 74 to 152, which lets the ways of neighbouring rows overlap without a gap.
 */
const HEIGHT = 148;
/**
 * Side of a reward. Three with gaps of 8 take 244 of the list's 260; more have to be scrolled to.
 */
const REWARD = 76;
/** Half of the way from one gift to the next, turned to run down. */
const way = <const N extends string>(name: N, y: number) =>
  progressBar(name, { fill: 'gold', x: 64, y, width: HEIGHT / 2 + 4, rotation: 90 });
const gem = (x: number) => img('', { skin: Kit.cur_gem.skin, x, y: 12, width: 28, height: 28 });

/**
 * The bars come first and so lie under the plate. The stamp takes the place of the button, and the
 * script shows one of the two. The tick ignores the mouse, leaving clicks to the item below it.
 */
const gift = () =>
  cell(
    { width: 548, height: HEIGHT, scripts: [['biz/module/xiulianta/rewards/XltZhuliGiftItemCtrl']] },
    way('prg_up', -4),
    way('prg_down', HEIGHT / 2),
    img(
      '',
      { skin: 'xiulianta/img_biane.png', x: 0, y: 36, width: 104, height: 42 },
      lab('lab_condition', { ...Words.power, fontSize: 22, stroke: 4, centerX: 0, centerY: -1 }),
    ),
    img('img_act', { x: 7, y: 76, width: 90, height: 36 }),
    img(
      '',
      { ...Kit.row, x: 110, y: 4, width: 438, height: HEIGHT - 8 },
      lab('', { ...Words.note, color: SOFT, text: '原价', x: 18, y: 15 }),
      gem(62),
      lab('lab_original', { ...Words.note, color: SOFT, x: 92, y: 15 }),
      lab('', { ...Words.body, text: '现价', x: 286, y: 14 }),
      gem(334),
      lab('lab_price', { ...Words.body, color: BAD, x: 364, y: 14 }),
      list(
        'list_reward',
        { x: 16, y: 48, width: 260, height: REWARD + 4, direction: 'horizontal', spaceX: 8 },
        cell(
          { width: REWARD, height: REWARD },
          itemGrid({ size: REWARD }),
          img('img_tick', { ...Kit.tick, centerX: 0, centerY: 0, mouseEnabled: false }),
        ),
      ),
      btnSmallGold('btn_buy', '', { x: 286, y: 54, width: 136 }),
      img('img_purchased', { ...Kit.stamp_sold, x: 298, y: 52 }),
    ),
  );

export const UI_zhulilibao = DialogPage(
  'view/xiulianta/UI_zhulilibao',
  {},
  panel(
    '助力礼包',
    { height: 830 },
    btnHelp('btn_help', { x: -10, y: -16 }),
    list('list_gift', { x: 26, y: 56, width: 548, height: 5 * HEIGHT, repeatX: 1 }, gift()),
  ),
);
