/*
 * Lays out the page where a team is put together for the raid. The team stands in a row of slots
 * inside the chamber with its power above, and the heroes to choose from fill a grid of five
 * columns on the field below. Camp tabs and two buttons finish the page.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnGold, btnGreen } from '../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { heroGrid } from '../../../../../ui/parts/heroes/heroes';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { panel } from '../../../../../ui/parts/layout/panel';
import { campTabs } from '../../../../../ui/parts/layout/tabs';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { chamber } from '../popupParts';

/**
 * Centred in the 88 wide team cell, 5 + 78 + 5. The empty slot and the hero's grid both use it, so
 * one lies exactly over the other.
 */
const SLOT = { x: 5, y: 4, width: 78, height: 78 };

/**
 * Inside box_free the pictures go back to 0, 0, because the box itself already stands at the
 * slot's place. The empty hint lies within the area of the hero grid, so it is meant for when that
 * list has nothing to show.
 */
export const UI_qxwc_chuzhan = DialogPage(
  'view/zhucheng/rongyaozhanchang/qixiwuchao/UI_qxwc_chuzhan',
  {},
  panel(
    '准备出战',
    { height: 860 },
    chamber(
      'chuzhan',
      img(
        '',
        { ...Kit.power_back, centerX: 0, y: 102, width: 200 },
        img('', { skin: 'tongyong/zhanli.png', width: 30, height: 30, x: 4, y: 2 }),
        lab('lab_power', { ...Words.power, centerX: 14, centerY: 0 }),
      ),
      list(
        'list_team',
        { direction: 'horizontal', centerX: 0, y: 140, height: 94 },
        cell(
          { width: 88, height: 94 },
          box(
            'box_free',
            SLOT,
            img('', { ...SLOT, x: 0, y: 0, skin: 'tongyong/pingzhi_andi.png' }),
            img('', { ...SLOT, x: 0, y: 0, skin: 'tongyong/pinzhi_ankuang.png' }),
          ),
          itemGrid({ size: SLOT.width, x: SLOT.x, y: SLOT.y }),
        ),
      ),
    ),
    img('', { ...Kit.field, x: 26, y: 300, width: 548, height: 366 }),
    heroGrid('list_hero', { x: 43, y: 314, width: 514, height: 340, repeatX: 5 }),
    emptyHint('box_empty', UIText.TEXT_QXWC_FIGHTLIST_ERROR_1, { x: 100, y: 390 }),
    campTabs({ x: 26, y: 672 }),
    btnGreen('btn_auto', UIText.TEXT_QXWC_FIGHTLIST_BTN_LAB_1, { x: 70, y: 754, width: 210 }),
    btnGold('btn_enter', UIText.TEXT_QXWC_FIGHTLIST_BTN_LAB_2, { x: 320, y: 754, width: 210 }),
  ),
);
