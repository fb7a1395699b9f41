import { img, lab } from '../../../engine/pages/elements';
import { DialogPage, list } from '../../../engine/pages/page';
import { btnGold } from '../../parts/controls/buttons';
import { itemGrid, itemTemplate } from '../../parts/goods/itemCell';
import { namePlate } from '../../parts/goods/namePlate';
import { popupNamed } from '../../parts/layout/panel';
import { BROWN, Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';
import { packTabs } from './packTabs';

/** The tabs stand on the sheet with the choices; packs with one page have none. */
export const UI_zixuanlibao_ck = DialogPage(
  'view/UI_zixuanlibao_ck',
  {},
  popupNamed(
    'img_frame',
    '自选礼包',
    { height: 400 },
    itemGrid({ size: 112, x: 34, y: 62, scripts: [] }),
    namePlate('lab_name', { x: 178, y: 74 }),
    lab('lab_type', { ...Words.body, color: BROWN, x: 166, y: 120 }),
    packTabs(),
    img(
      'img_select',
      { ...Kit.sheet, x: 28, width: 484 },
      list(
        'list_array',
        { x: 14, y: 18, width: 456, repeatX: 4 },
        itemTemplate({ size: 88, named: 'ink', width: 114, scripts: [] }),
      ),
    ),
    btnGold('btn_use', '使用', { width: 230, centerX: 0, bottom: 30 }),
  ),
);
