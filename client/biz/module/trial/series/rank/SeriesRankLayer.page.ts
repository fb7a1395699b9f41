/*
 * Lays out the ranking dialog as two sheets on the same spot, one for the players and one for the
 * reward bands. The tabs above decide which of them SeriesRankLayer shows.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, lab } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { panelNamed } from '../../../../../ui/parts/layout/panel';
import { tabRow } from '../../../../../ui/parts/layout/tabs';
import { bandRow, ownRankRow, rankRow } from '../../../../../ui/parts/players/ranks';
import { Words } from '../../../../../ui/parts/Words';

/**
 * Shared by both sheets, so that a change of tab does not shift the content.
 */
const SHEET = { x: 26, y: 124, width: 548, height: 700 };
const SCORE = UIText.TEXT_SJSL_RANL_LAB_4;

/**
 * The own row starts hidden, because the player's place is unknown until the reply comes. The list
 * ends at 540 and the own row begins at 580.
 */
export const UI_paihangbang_shilian = DialogPage(
  'view/fuben/shenjiangshilian/UI_paihangbang_shilian',
  {},
  panelNamed(
    'lab_trial',
    454,
    { height: 850 },
    tabRow('tab_kind', UIText.TEXT_SJSL_RANK_TABS, { x: 26, y: 52 }),
    box(
      'panel_rank',
      SHEET,
      list('list_rank', { width: 548, height: 540, repeatX: 1 }, rankRow(SCORE)),
      ownRankRow(SCORE, { y: 580, visible: false }),
    ),
    box(
      'panel_reward',
      { ...SHEET, visible: false },
      lab('', { ...Words.note, text: UIText.TEXT_SJSL_RANL_LAB_1, x: 54, y: 6 }),
      lab('', { ...Words.note, text: UIText.TEXT_SJSL_RANL_LAB_2, x: 260, y: 6 }),
      list('list_band', { y: 38, width: 548, height: 660, repeatX: 1 }, bandRow()),
    ),
  ),
);
