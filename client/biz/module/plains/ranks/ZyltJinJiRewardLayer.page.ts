/*
 * Builds a panel with one column of reward rows, each with a tier badge, a title, the rewards and
 * a claim button.
 */
import { lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnSmallGold } from '../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { Words } from '../../../../ui/parts/Words';
import { badge } from '../parts';

/**
 * The button has no word here because the layer sets it per row, along with whether it can be
 * pressed. The other named parts are filled by the same row handler.
 */
const row = () =>
  listRow(
    136,
    badge('img_tier', 124, { x: 74, y: 68 }),
    lab('lab_title', { ...Words.head, fontSize: 24, x: 146, y: 14 }),
    rewardList('list_reward', { x: 146, y: 50, width: 240, height: 72, size: 72 }),
    btnSmallGold('btn_get', '', { x: 406, y: 38, width: 124 }),
  );

export const UI_zyltjiangli = DialogPage(
  'view/zylt/UI_zyltjiangli',
  {},
  panel(
    '段位奖励',
    { height: 652 },
    list('list_rewards', { x: 26, y: 52, width: 548, height: 576, repeatX: 1 }, row()),
  ),
);
