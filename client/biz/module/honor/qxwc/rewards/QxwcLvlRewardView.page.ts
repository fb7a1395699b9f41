/*
 * Lays out the dialog of floor rewards: a header scene, and below it a one-column list of chests.
 * The cell names its controller script, and the view hands each chest to that script, so the page
 * holds places and names but no state.
 */
import { img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnSmallGreen } from '../../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../../ui/parts/goods/itemCell';
import { headScene, panel } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/**
 * The button and the received stamp take nearly the same spot at the right of the cell, so showing
 * both would draw one over the other.
 */
export const UI_qxwc_jiangli = DialogPage(
  'view/zhucheng/rongyaozhanchang/qixiwuchao/UI_qxwc_jiangli',
  {},
  panel(
    '层数奖励',
    { height: 850 },
    headScene('vault'),
    list(
      'list_chest',
      { x: 26, y: 180, width: 548, height: 642, repeatX: 1 },
      cell(
        { width: 548, height: 140, scripts: [['biz/module/honor/qxwc/components/QxwcLvlRewardItemCtrl']] },
        img('', { ...Kit.row, width: 548, height: 132 }),
        lab('lab_con', { ...Words.head, fontSize: 24, x: 20, y: 14 }),
        rewardList('lst_reward', { x: 18, y: 50, width: 370, height: 68, size: 68 }),
        btnSmallGreen('btn_go', '前往', { x: 406, y: 36, width: 124 }),
        img('img_received', { ...Kit.stamp_done, x: 414, y: 34 }),
      ),
    ),
  ),
);
