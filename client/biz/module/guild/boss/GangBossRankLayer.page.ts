/*
 * Builds the damage ranking window from the shared damageRanking layout, to which it gives just a
 * title and three captions.
 */
import { UIText } from '../../../../core/text/UIText';
import { DialogPage } from '../../../../engine/pages/page';
import { damageRanking } from '../../boss/damageRanking';

export const UI_lianmengboss_paihang = DialogPage(
  'view/lianmeng/UI_lianmengboss_paihang',
  {},
  damageRanking([
    UIText.TEXT_GANG_BOSS_RANK_TITLE,
    UIText.TEXT_GANG_BOSS_RANK_LAB_1,
    UIText.TEXT_GANG_BOSS_RANK_LAB_2,
    UIText.TEXT_GANG_BOSS_RANK_LAB_3,
  ]),
);
