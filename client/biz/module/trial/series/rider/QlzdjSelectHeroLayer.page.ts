/*
 * Lays out the dialog in which a hero is picked for the solo ride: the chosen one on top, then the
 * power, the grid of heroes with its camp tabs, and the start button. QlzdjSelectHeroLayer fills
 * it and switches the boxes.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnGold } from '../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { heroGrid } from '../../../../../ui/parts/heroes/heroes';
import { heading, panel } from '../../../../../ui/parts/layout/panel';
import { campTabs } from '../../../../../ui/parts/layout/tabs';
import { BAD, Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/**
 * The empty frame and the chosen hero share this place and size, so one replaces the other without
 * a jump.
 */
const SLOT = { x: 244, y: 60 };
const SIZE = { width: 112, height: 112 };

/**
 * The hero grid sits inside its backdrop with 17 to spare on either side: 26 + 17 = 43, and 548 -
 * 34 = 514. The time label has no text of its own and stays blank unless a countdown runs.
 */
export const UI_qlzdq_chuzhan = DialogPage(
  'view/fuben/qianlizoudanqi/UI_qlzdq_chuzhan',
  {},
  panel(
    '准备出战',
    { height: 850 },
    box(
      'box_nobody',
      { ...SLOT, ...SIZE },
      img('', { ...SIZE, skin: 'tongyong/pingzhi_wenhao.png' }),
      img('', { ...SIZE, skin: 'tongyong/pinzhi_ankuang.png' }),
    ),
    box('box_rider', { ...SLOT, ...SIZE, visible: false }, itemGrid({ size: SIZE.width })),
    img(
      '',
      { ...Kit.power_back, centerX: 0, y: 188, width: 190 },
      img('', { skin: 'tongyong/zhanli.png', width: 30, height: 30, x: 4, y: 2 }),
      lab('lab_power', { ...Words.power, centerX: 14, centerY: 0 }),
    ),
    heading('从列表中选择一个英雄', { centerX: 0, y: 234 }),
    img('', { ...Kit.field, x: 26, y: 272, width: 548, height: 366 }),
    heroGrid('list_hero', { x: 43, y: 286, width: 514, height: 340, repeatX: 5 }),
    campTabs({ x: 26, y: 644 }),
    btnGold('btn_enter', UIText.TEXT_QLZDJ_SELECT_BTN_1, { centerX: 0, y: 724 }),
    lab('lab_time', { ...Words.note, color: BAD, centerX: 0, y: 798 }),
  ),
);
