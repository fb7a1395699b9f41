/*
 * Lays out the reward dialog shared by both trials: a titled panel with one scrolling column of
 * rows.
 */
import { UIText } from '../../../../../core/text/UIText';
import { lab } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { rewardList } from '../../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../../ui/parts/layout/panel';
import { listRow } from '../../../../../ui/parts/layout/rows';
import { Words } from '../../../../../ui/parts/Words';

/**
 * Each row is 120 high in a 384 high list, so three rows fit whole. The names list_kind, lab_name
 * and list_reward are what SeriesRewardLayer fills.
 */
export const UI_jiangliyulan = DialogPage(
  'view/fuben/shenjiangshilian/UI_jiangliyulan',
  {},
  panel(
    UIText.TEXT_SJSL_REWARD_TITLE,
    { height: 468 },
    list(
      'list_kind',
      { x: 26, y: 58, width: 548, height: 384, repeatX: 1 },
      listRow(
        120,
        lab('lab_name', { ...Words.head, x: 24, centerY: 0 }),
        rewardList('list_reward', { x: 196, y: 22, width: 334, height: 76, size: 76 }),
      ),
    ),
  ),
);
