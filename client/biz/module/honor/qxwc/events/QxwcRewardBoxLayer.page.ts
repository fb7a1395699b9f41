/*
 * Lays out the chest pop-up: the chamber picture on top, the possible rewards under a heading, and
 * at the bottom the price beside the button that pays it. QxwcRewardBoxLayer fills the reward list
 * and the cost slot from a table.
 */
import { UIText } from '../../../../../core/text/UIText';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnGold } from '../../../../../ui/parts/controls/buttons';
import { costSlot } from '../../../../../ui/parts/goods/costs';
import { rewardList } from '../../../../../ui/parts/goods/itemCell';
import { heading, panel } from '../../../../../ui/parts/layout/panel';
import { chamber } from '../popupParts';

export const UI_qxwc_baoxiang = DialogPage(
  'view/zhucheng/rongyaozhanchang/qixiwuchao/UI_qxwc_baoxiang',
  {},
  panel(
    UIText.TEXT_QXWC_REWARDBOX_TITLE,
    { height: 590 },
    chamber('baoxiang'),
    heading(UIText.TEXT_QXWC_REWARDBOX_LAB_1, { centerX: 0, y: 304, width: 500 }),
    rewardList('list_reward', { centerX: 0, y: 350, height: 104, size: 96, spaceX: 24 }),
    costSlot({ x: 92, y: 492, width: 160 }),
    btnGold('btn_open', UIText.TEXT_QXWC_REWARDBOX_BTN_LAB, { x: 288, y: 480, width: 220 }),
  ),
);
