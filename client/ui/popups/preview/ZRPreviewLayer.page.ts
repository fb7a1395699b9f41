import { UIText } from '../../../core/text/UIText';
import { img } from '../../../engine/pages/elements';
import { DialogPage, list } from '../../../engine/pages/page';
import { itemTemplate } from '../../parts/goods/itemCell';
import { popup } from '../../parts/layout/panel';
import { Kit } from '../../tables/Kit';

export const UI_xianshitiaozhan_zhenrongyulan = DialogPage(
  'view/huodong/xianshitiaozhan/UI_xianshitiaozhan_zhenrongyulan',
  {},
  popup(
    UIText.TEXT_ZRYL_INFO1,
    { height: 230 },
    img('', { ...Kit.glass, x: 24, y: 54, width: 492, height: 142 }),
    list(
      'list_array',
      { width: 480, height: 112, centerX: 0, y: 78, direction: 'horizontal' },
      itemTemplate({ size: 70, named: 'picture', width: 80, scripts: [] }),
    ),
  ),
);
