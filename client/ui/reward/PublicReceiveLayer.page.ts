import { html, img } from '../../engine/pages/elements';
import { DialogPage, list } from '../../engine/pages/page';
import { btnClose, btnGold } from '../parts/controls/buttons';
import { itemTemplate } from '../parts/goods/itemCell';
import { frame, titlePlate } from '../parts/layout/panel';
import { Words } from '../parts/Words';
import { Kit } from '../tables/Kit';

/** So wide that the longest text breaks at its comma. */
const text = { ...Words.note, align: 'center', valign: 'middle', leading: 5, x: 100, width: 400 } as const;

/** All below the text hangs on the lower edge, since boards without text are lower. */
export const UI_jianglixiaoban = DialogPage(
  'view/UI_jianglixiaoban',
  {},
  frame(
    'img_board',
    { height: 456 },
    titlePlate('奖励', 260),
    btnClose(),
    html('html_content', { ...text, y: 50, height: 66 }),
    img(
      'img_rewards',
      { ...Kit.sheet, x: 28, width: 544, height: 180, bottom: 154 },
      list(
        'lst_reward',
        { height: 154, centerX: 0, y: 14, direction: 'horizontal' },
        itemTemplate({ size: 96, named: 'ink', width: 130, scripts: [] }),
      ),
    ),
    html('html_tip', { ...text, bottom: 110, height: 36 }),
    btnGold('btn_receive', '领取', { width: 220, centerX: 0, bottom: 30 }),
  ),
);
