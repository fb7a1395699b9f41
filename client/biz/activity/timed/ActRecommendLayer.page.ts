/*
 * Lays out the pop-up for one recommended pack. The title picture, the words, the rewards and the
 * price are empty here, and `ActRecommendLayer` fills them for each offer. Down the page come the
 * rewards from 420 to 538, the button at 550 and the time at 634.
 */
import { box, img, lab } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnClose, btnGold } from '../../../ui/parts/controls/buttons';
import { Words } from '../../../ui/parts/Words';
import { shiningRewards, timeLabel } from './packParts';

export const UI_chaozhitehui = DialogPage(
  'view/huodong/UI_chaozhitehui',
  {},
  box(
    '',
    { width: 600, height: 690 },
    img('', { skin: 'res/ui/tuijian_bg.png', y: 330, width: 600, height: 360 }),
    img('img_title', { width: 600, height: 400 }),
    lab('lab_talk', {
      ...Words.body,
      fontSize: 23,
      x: 48,
      y: 128,
      width: 250,
      height: 110,
      valign: 'middle',
      wordWrap: true,
    }),
    shiningRewards('list_reward', { centerX: 0, y: 420, width: 550 }),
    btnGold('btn_price', '', { x: 180, y: 550, width: 240 }),
    timeLabel(634),
    btnClose({ right: 0, top: 40 }),
  ),
);
