/*
 * Lays out a pop-up with a scene at its head and a centred row of cells. The cells carry no
 * scripts, so the layer has to fill them itself.
 */
import { UIText } from '../../../core/text/UIText';
import { DialogPage, list } from '../../../engine/pages/page';
import { itemTemplate } from '../../parts/goods/itemCell';
import { headScene, popup } from '../../parts/layout/panel';

export const UI_xianshitiaozhan_zhenrongyulan = DialogPage(
  'view/huodong/xianshitiaozhan/UI_xianshitiaozhan_zhenrongyulan',
  {},
  popup(
    UIText.TEXT_ZRYL_INFO1,
    { height: 288 },
    headScene('lineup'),
    list(
      'list_array',
      { width: 480, height: 112, centerX: 0, y: 144, direction: 'horizontal' },
      itemTemplate({ size: 70, named: 'picture', width: 80, scripts: [] }),
    ),
  ),
);
