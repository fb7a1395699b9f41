/*
 * Lays out the ranking dialog: a row of tabs above two panels in the same place, one with the
 * ranks and the player's own row, the other with the reward bands, and a tip below both.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { panel } from '../../../../ui/parts/layout/panel';
import { tabRow } from '../../../../ui/parts/layout/tabs';
import { bandRow, ownRankRow, rankRow } from '../../../../ui/parts/players/ranks';
import { Words } from '../../../../ui/parts/Words';

/**
 * Shared by both panels, so changing tabs moves nothing. It ends at 124 + 680 = 804, just above
 * the tip at 814.
 */
const SHEET = { x: 26, y: 124, width: 548, height: 680 };
const SCORE = '通关层数';

/**
 * The player's own row starts hidden and lies below the list, which ends at 540; it appears when
 * the reply holds a place for the player.
 */
export const UI_paihangbang_huoshaochibi = DialogPage(
  'view/zhucheng/rongyaozhanchang/huoshaochibi/UI_paihangbang_huoshaochibi',
  {},
  panel(
    UIText.TEXT_HSCB_RANK_TITLE,
    { height: 870 },
    tabRow('tab_kind', UIText.TEXT_HSCB_RANK_TAB_STRS, { x: 26, y: 52 }),
    box(
      'panel_rank',
      SHEET,
      list('list_rank', { width: 548, height: 540, repeatX: 1 }, rankRow(SCORE)),
      ownRankRow(SCORE, { y: 568, visible: false }),
    ),
    box(
      'panel_reward',
      SHEET,
      lab('', { ...Words.note, text: UIText.TEXT_HSCB_RANK_LAB_1, x: 24, y: 4, width: 100, align: 'center' }),
      lab('', { ...Words.note, text: UIText.TEXT_HSCB_RANK_LAB_2, x: 150, y: 4, width: 230, align: 'center' }),
      list('list_band', { y: 36, width: 548, height: 642, repeatX: 1 }, bandRow()),
    ),
    lab('', { ...Words.note, text: UIText.TEXT_HSCB_RANK_TIP, centerX: 0, y: 814 }),
  ),
);
