/*
 * Builds the node tree of the equipment tab, a new one at each call. The backdrop comes first,
 * with fire, hammer and sparks over it, then the material on the left and the product on the
 * right. Below them are the position tabs and a frame with the chain, the number, the gold and the
 * two buttons. The names must match the fields that FusionPanel uses on the page. The progress
 * text sits inside the bar, so hiding the bar hides both. The sparks start at alpha 0 and are not
 * seen until something raises it.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { cell, list } from '../../../../../engine/pages/page';
import { barText, progressBar } from '../../../../../ui/parts/controls/bars';
import { btnAdd, btnGold, btnGreen, btnMinus } from '../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { namePlate } from '../../../../../ui/parts/goods/namePlate';
import { frame } from '../../../../../ui/parts/layout/panel';
import { tabRow } from '../../../../../ui/parts/layout/tabs';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/**
 * Shared so that both cells stay on one line. They mirror each other: the left one starts at 38,
 * and the right one ends at 494 + 108 = 602, which leaves 38 of the 640.
 */
const PIECE = { size: 108, y: 394, scripts: [] };
/**
 * At 132 wide, each plate is centred under its piece: 26 + 66 and 38 + 54 both give 92. The
 * product overrides y, as it has no bar below it.
 */
const NAME = { fontSize: 22, y: 536, width: 132, align: 'center' } as const;
/**
 * Two of these fill the 628 of the frame evenly: 44 to 294 and 334 to 584, with 44 left over at
 * the end.
 */
const BUTTON = { y: 216, width: 250 };

/** The equipment tab; `FusionPanel` runs it. */
export const forgePart = () =>
  box(
    'box_equip',
    { width: 640, height: 1136 },
    img('', { skin: 'res/ui/gongfang_zhuangbei.jpg', y: -72, width: 640, height: 1280 }),
    img('img_fire', { skin: 'gongfang/huo.png', width: 190, height: 142, anchorX: 0.5, anchorY: 1, x: 320, y: 461 }),
    img('img_hammer', {
      skin: 'gongfang/chui.png',
      width: 135,
      height: 72,
      anchorX: 0.95,
      anchorY: 0.5,
      x: 424,
      y: 446,
    }),
    img('img_sparks', {
      skin: 'gongfang/huohua.png',
      width: 200,
      height: 200,
      anchorX: 0.5,
      anchorY: 0.5,
      x: 324,
      y: 478,
      alpha: 0,
    }),
    itemGrid({ ...PIECE, x: 38 }, 'item_material'),
    namePlate('lab_material', { ...NAME, x: 26 }),
    progressBar('prg_material', { x: 22, y: 570, width: 140 }, barText('lab_progress')),
    itemGrid({ ...PIECE, x: 494 }, 'item_product'),
    namePlate('lab_product', { ...NAME, x: 482, y: 550 }),
    tabRow('tab_position', UIText.TEXT_WORKSHOP_INFO3, { x: 46, y: 632 }),
    frame(
      '',
      { x: 6, y: 690, width: 628, height: 318 },
      list(
        'list_chain',
        { x: 30, y: 24, width: 568, height: 120, direction: 'horizontal' },
        cell(
          { width: 104, height: 120 },
          img('img_select', { skin: 'gongfang/xuanzhong.png', x: 0, y: 6, width: 106, height: 106 }),
          itemGrid({ size: 88, x: 9, y: 15, scripts: [] }),
        ),
      ),
      btnMinus('btn_minus', { x: 48, y: 158 }),
      img(
        '',
        { ...Kit.field, x: 100, y: 154, width: 138, height: 48 },
        lab('lab_number', { ...Words.head, centerX: 0, centerY: 0 }),
      ),
      btnAdd('btn_add', { x: 250, y: 158 }),
      img(
        '',
        { ...Kit.name_plate, x: 344, y: 156, width: 230, height: 44 },
        img('', { ...Kit.cur_gold, x: 12, y: 4, width: 36, height: 36 }),
        lab('lab_gold', { ...Words.count, fontSize: 24, stroke: 0, centerX: 14, centerY: 0 }),
      ),
      btnGreen('btn_autoMix', UIText.TEXT_WORKSHOP_INFO2, { ...BUTTON, x: 44 }),
      btnGold('btn_mix', UIText.TEXT_WORKSHOP_INFO1, { ...BUTTON, x: 334 }),
    ),
  );
