/*
 * Lays out the reward dialog: a single column of placings, each with a picture on the left and its
 * rewards on the right, and a note below. The rows are filled in by the view class.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { Words } from '../../../../ui/parts/Words';

/**
 * The list is 496 high and a row 116, so no more than four rows fit whole.
 */
export const UI_txdy_jiangli = DialogPage(
  'view/tianxiadiyi/UI_txdy_jiangli',
  {},
  panel(
    UIText.TEXT_TIANTI_REWARD_LAB_2,
    { height: 630 },
    list(
      'list_placings',
      { x: 26, y: 56, width: 548, height: 496, repeatX: 1 },
      listRow(
        116,
        img('img_placing', { x: 12, y: 24, width: 170, height: 68 }),
        rewardList('list_reward', { x: 190, y: 19, width: 344, height: 78, size: 78 }),
      ),
    ),
    lab('', { ...Words.note, text: UIText.TEXT_TXDY_REWARD_INFO1, centerX: 0, y: 564 }),
  ),
);
