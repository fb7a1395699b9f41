/*
 * Lays out the card of a hero. The upper part, from the icon to the main attributes, has fixed
 * places, while the sections for skills, books and equipment carry no y: the layer hands them to
 * flowDown and derives the height of the frame from the result, so the 440 is only a start. The
 * attributes end at 198 + 92 = 290, where the layer begins the sections. Inside a section all
 * places count from its box, so heading and list move together.
 */
import { UIText } from '../../../core/text/UIText';
import { box, img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../engine/pages/page';
import { btnSmallWood } from '../../parts/controls/buttons';
import { itemGrid, itemTemplate } from '../../parts/goods/itemCell';
import { namePlate } from '../../parts/goods/namePlate';
import { heading, popupNamed } from '../../parts/layout/panel';
import { BROWN, SOFT, Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';
import { attributeCell } from '../attributeCell';
import { skillCell } from './skillCell';

/**
 * Left edge and width of each section; the height is added per box and has to hold its list. In
 * box_skill the list starts at 42 and is 96 high, which makes 138, so a taller list needs a taller
 * box.
 */
const section = { x: 34, width: 472 };
/**
 * Counts from the box, so headings stand at 34 + 16 = 50, as on the attribute sheet.
 */
const title = { x: 16 };

/** Skills, books and equipment lie one below the other, as far as there are any. */
export const UI_wujiangxiangqing = DialogPage(
  'view/xiangqing/UI_wujiangxiangqing',
  {},
  popupNamed(
    'img_frame',
    '英雄详情',
    { height: 440 },
    itemGrid({ size: 112, x: 34, y: 62, scripts: [] }),
    namePlate('lab_name', { x: 178, y: 56 }),
    img('img_type', { x: 164, y: 96, width: 34, height: 34 }),
    lab('lab_type', { ...Words.body, color: BROWN, x: 204, y: 98 }),
    lab('lab_qualification', { ...Words.body, color: BROWN, x: 274, y: 98 }),
    btnSmallWood('btn_info', '属性', { x: 414, y: 80 }),
    lab('lab_info1', { ...Words.body, color: BROWN, text: UIText.TEXT_ROLE_SHOWINFO_INFO1, x: 166, y: 140 }),
    list(
      'list_stage',
      { x: 232, y: 144, height: 24, direction: 'horizontal' },
      cell({ width: 24, height: 24 }, img('img_pip', { width: 22, height: 22 })),
    ),
    img(
      '',
      { ...Kit.power_back, x: 360, y: 150, width: 148 },
      img('', { skin: 'tongyong/zhanli.png', width: 32, height: 32, x: 4, centerY: 0 }),
      lab('fot_value', { ...Words.power, fontSize: 20, x: 42, centerY: -1 }),
    ),
    list('list_attr', { x: 34, y: 198, width: 472, height: 92, repeatX: 2, spaceX: 12 }, attributeCell()),
    box(
      'box_skill',
      { ...section, height: 138 },
      heading(UIText.TEXT_ROLE_SHOWINFO_INFO2, title),
      list('list_skill', { centerX: 0, y: 42, height: 96, spaceX: 32, direction: 'horizontal' }, skillCell()),
    ),
    box(
      'box_bingfa',
      { ...section, height: 114 },
      heading(UIText.TEXT_ROLE_SHOWINFO_INFO3, title),
      lab('lab_bingfanone', { ...Words.body, color: SOFT, text: UIText.TEXT_ROLE_SHOWINFO_INFO5, centerX: 0, y: 60 }),
      list(
        'list_bingfa',
        { centerX: 0, y: 38, height: 76, spaceX: 32, direction: 'horizontal' },
        cell({ width: 76, height: 76 }, img('img_icon', { width: 76, height: 76 })),
      ),
    ),
    box(
      'box_equip',
      { ...section, height: 116 },
      heading(UIText.TEXT_ROLE_SHOWINFO_INFO4, title),
      list(
        'list_equip',
        { centerX: 0, y: 40, height: 72, spaceX: 8, direction: 'horizontal' },
        itemTemplate({ size: 72, scripts: [] }),
      ),
    ),
  ),
);
