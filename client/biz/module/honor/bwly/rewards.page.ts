/*
 * Lays out two popups of the siege: the treasure with its goods and a button to take them, and the
 * table of rewards by rank. Both hold only fixed words and empty lists, which the views fill.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnGold } from '../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { popup } from '../../../../ui/parts/layout/panel';
import { bandTable } from '../../../../ui/parts/players/bandTable';
import { Words } from '../../../../ui/parts/Words';

export const UI_bwly_baozang = DialogPage(
  'view/baoweiluoyang/UI_bwly_baozang',
  {},
  popup(
    UIText.TEXT_BWLY_WAIT_INFO2,
    { height: 510 },
    img('', { skin: 'bwly/hoard.png', centerX: 0, y: 44, width: 340, height: 190 }),
    lab('', { ...Words.body, text: UIText.TEXT_BWLY_BAOZANG_INFO1, centerX: 0, y: 244 }),
    rewardList('list_reward', { centerX: 5, y: 288, width: 468, height: 94, size: 94 }),
    btnGold('btn_get', UIText.TEXT_BWLY_BAOZANG_INFO2, { x: 180, y: 404 }),
  ),
);

/**
 * The list_bands that BwlyRankRewardLayer fills comes out of bandTable, so its name does not
 * appear here.
 */
export const UI_bwly_paihangjiangli = DialogPage(
  'view/baoweiluoyang/UI_bwly_paihangjiangli',
  {},
  bandTable(
    UIText.TEXT_BWLY_RANKREWARD_INFO0,
    [UIText.TEXT_BWLY_RANKREWARD_INFO1, UIText.TEXT_BWLY_RANKREWARD_INFO2],
    UIText.TEXT_BWLY_RANKREWARD_INFO3,
    { opensRewards: true },
  ),
);
