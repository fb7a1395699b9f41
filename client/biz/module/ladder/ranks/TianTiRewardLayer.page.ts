/*
 * Lays out the ladder's rewards by rank: two column titles, the list of bands, the player's own
 * band and a closing note.
 */
import { UIText } from '../../../../core/text/UIText';
import { lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { panel } from '../../../../ui/parts/layout/panel';
import { bandRow, ownBand } from '../../../../ui/parts/players/ranks';
import { Words } from '../../../../ui/parts/Words';

/**
 * The parts follow each other closely: the list ends at 90 + 564 = 654, the own band starts at
 * 662, and the note stands at 796.
 */
export const UI_tianti_jiangli = DialogPage(
  'view/zhucheng/kuafuzhan/UI_tianti_jiangli',
  {},
  panel(
    UIText.TEXT_TIANTI_REWARD_TITLE,
    { height: 850 },
    lab('', { ...Words.body, text: UIText.TEXT_TIANTI_REWARD_LAB_1, x: 78, y: 56 }),
    lab('', { ...Words.body, text: UIText.TEXT_TIANTI_REWARD_LAB_2, x: 340, y: 56 }),
    list('list_band', { x: 26, y: 90, width: 548, height: 564, repeatX: 1 }, bandRow()),
    ownBand([UIText.TEXT_TIANTI_REWARD_LAB_5, UIText.TEXT_TIANTI_REWARD_LAB_6], { x: 26, y: 662 }),
    lab('', { ...Words.note, text: UIText.TEXT_TIANTI_REWARD_LAB_3, centerX: 0, y: 796 }),
  ),
);
