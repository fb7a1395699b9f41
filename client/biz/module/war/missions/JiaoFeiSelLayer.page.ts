/*
 * Lays out the choice of heroes for a mission. The upper picture holds the party's places between
 * a strip with cost and duration and a strip with the star and camp conditions; below stand the
 * camp tabs, the grid of heroes to pick from, and the buttons for picking automatically and
 * sending. The layer fills the lists and colours the two figures by whether they are met.
 */
import { PARTY_SIZE } from '../../../../../protocol/enums/mission';
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../engine/pages/page';
import { countdown } from '../../../../ui/parts/controls/bars';
import { btnGold, btnGreen } from '../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { heroGrid } from '../../../../ui/parts/heroes/heroes';
import { panel } from '../../../../ui/parts/layout/panel';
import { campTabs } from '../../../../ui/parts/layout/tabs';
import { ON_DARK, Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * A place measures 100 in a cell 120 wide, so at x 10 it sits in the middle.
 */
const SQUARE = { width: 100, height: 100 };
/**
 * Shared by the texts on the glass strips; the intel and star figures add the shades of ON_DARK,
 * because the layer colours them green or red.
 */
const LINE = { ...Words.art, fontSize: 22 };

/**
 * In a party cell the empty frame and the item grid lie on the same spot, and the layer shows the
 * frame while the place is vacant. The party list is 360 wide with cells of 120, and the camp list
 * 216 with cells of 72, so each has room for three side by side; a larger PARTY_SIZE would need a
 * wider list or narrower cells. The tick overlaps the lower right of its camp's icon.
 */
export const UI_jiaofeixuanze = DialogPage(
  'view/zhengzhan/UI_jiaofeixuanze',
  {},
  panel(
    UIText.TEXT_JIAOFEI_SEL_TITLE,
    { height: 830 },
    img(
      '',
      { skin: 'jiaofei/img_road.png', x: 30, y: 52, width: 540, height: 250 },
      list(
        'list_party',
        { x: 90, y: 62, width: 360, height: 112, repeatX: PARTY_SIZE, repeatY: 1 },
        cell(
          { width: 120, height: 112 },
          box(
            'box_vacant',
            { x: 10, y: 4 },
            img('', { ...SQUARE, skin: 'tongyong/pingzhi_andi.png' }),
            img('', { ...SQUARE, skin: 'tongyong/pinzhi_ankuang.png' }),
          ),
          itemGrid({ x: 10, y: 4 }),
        ),
      ),
      img(
        '',
        { ...Kit.glass, x: 8, y: 8, width: 524, height: 44 },
        img('', { skin: 'item/dj_qingbao.png', x: 12, y: 4, width: 36, height: 36 }),
        lab('lab_intel', { ...LINE, shades: ON_DARK, x: 54, centerY: 0 }),
        countdown('lab_time', { ...LINE, x: 410, centerY: 0 }),
      ),
      img(
        '',
        { ...Kit.glass, x: 8, y: 182, width: 524, height: 60 },
        lab('', { ...LINE, text: UIText.TEXT_JIAOFEI_SEL_LAB_1, x: 20, centerY: 0 }),
        img('', { ...Kit.star_on, x: 132, y: 9, width: 40, height: 40 }),
        lab('lab_star', { ...LINE, shades: ON_DARK, fontSize: 28, x: 176, centerY: 0 }),
        list(
          'list_camps',
          { x: 230, y: 2, width: 216, height: 56, repeatX: 3, repeatY: 1 },
          cell(
            { width: 72, height: 56 },
            img('img_camp', { y: 2, width: 52, height: 52 }),
            img('img_met', { ...Kit.tick, x: 30, y: 22, width: 32, height: 32 }),
          ),
        ),
      ),
    ),
    campTabs({ x: 26, y: 308 }),
    img('', { ...Kit.field, x: 30, y: 386, width: 540, height: 326 }),
    heroGrid('list_heroes', { x: 43, y: 396, width: 514, height: 306, repeatX: 5 }),
    btnGreen('btn_auto', UIText.TEXT_JIAOFEI_SEL_BTN_LAB_1, { x: 70, y: 724, width: 210 }),
    btnGold('btn_send', UIText.TEXT_JIAOFEI_SEL_BTN_LAB_2, { x: 320, y: 724, width: 210 }),
  ),
);
