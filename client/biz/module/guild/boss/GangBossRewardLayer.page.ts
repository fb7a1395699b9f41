/*
 * Builds the window of boss rewards from the shared bandTable layout, which also supplies the
 * list_bands that its layer fills.
 */
import { UIText } from '../../../../core/text/UIText';
import { DialogPage } from '../../../../engine/pages/page';
import { bandTable } from '../../../../ui/parts/players/bandTable';

export const UI_lianmengboss_jiangli = DialogPage(
  'view/lianmeng/UI_lianmengboss_jiangli',
  {},
  bandTable(
    UIText.TEXT_GANG_BOSS_REWARD_TITLE,
    [UIText.TEXT_GANG_BOSS_REWARD_LAB_1, UIText.TEXT_GANG_BOSS_REWARD_LAB_2],
    UIText.TEXT_GANG_BOSS_REWARD_TIP,
  ),
);
