import { img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../engine/pages/page';
import { btnSmallGreen } from '../../parts/controls/buttons';
import { heading, popup } from '../../parts/layout/panel';
import { BROWN, Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';
import { attributeCell } from '../attributeCell';

const columns = { x: 34, width: 472, repeatX: 2, spaceX: 12 };

export const UI_shuxingxiangqing = DialogPage(
  'view/xiangqing/UI_shuxingxiangqing',
  {},
  popup(
    '属性详情',
    { height: 810 },
    list('list_main', { ...columns, y: 54, height: 92 }, attributeCell()),
    heading('特殊属性', { x: 50, y: 152 }),
    list('list_special', { ...columns, y: 192, height: 322 }, attributeCell()),
    list('list_fixed', { ...columns, y: 514, height: 46 }, attributeCell()),
    heading('加成等级', { x: 50, y: 568 }),
    list(
      'list_bonus',
      { x: 34, y: 610, width: 472, height: 176 },
      cell(
        { width: 472, height: 88 },
        img(
          '',
          { ...Kit.row, width: 472, height: 80 },
          lab('lab_name', { ...Words.head, fontSize: 22, x: 24, centerY: 0 }),
          lab('lab_value', { ...Words.body, color: BROWN, right: 134, centerY: 0 }),
          btnSmallGreen('btn_go', '前往', { x: 362, y: 8 }),
        ),
      ),
    ),
  ),
);
