/*
 * Lays out the guild finder: a search field with its button, a scrolling list of guilds, and the
 * buttons below it. The page holds only fixed texts and places; the layer fills the rows, runs the
 * search and shows box_empty, which lies over the list, when there is nothing to list.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, input, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnGold, btnGreen, btnSmallGold, btnSmallGreen } from '../../../../ui/parts/controls/buttons';
import { emptyHint } from '../../../../ui/parts/layout/hints';
import { heading, panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { GOOD, INK, Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { guildFlag } from '../parts/header';

/**
 * The names in here belong to the cell, not the page, so the layer reaches them through the row it
 * is given. Two lines of 18 with 2 between need about 38 of the slogan's 44 pixels, and 82 + 44 =
 * 126 stays within the row's 136.
 */
const guildRow = () =>
  listRow(
    136,
    guildFlag({ x: 10, y: 18 }),
    lab('lab_name', { ...Words.head, x: 112, y: 13 }),
    lab('lab_level', { ...Words.note, color: GOOD, x: 298, y: 18 }),
    lab('lab_leader', { ...Words.note, x: 112, y: 50 }),
    lab('lab_number', { ...Words.note, x: 298, y: 50 }),
    lab('lab_slogan', {
      ...Words.body,
      fontSize: 18,
      leading: 2,
      x: 112,
      y: 82,
      width: 420,
      height: 44,
      wordWrap: true,
      valign: 'middle',
    }),
    btnSmallGreen('btn_apply', UIText.TEXT_GANG_JIARU_INFO9, { x: 422, y: 14, width: 112 }),
  );

/**
 * Five rows of 136 come to 680, more than the list's 568, so a fifth guild already needs
 * scrolling. The list ends at 738, ten above the buttons. The quick button starts hidden.
 */
export const UI_jiarulianmeng = DialogPage(
  'view/lianmeng/UI_jiarulianmeng',
  {},
  box(
    '',
    { width: 640 },
    img('', { skin: 'res/ui/lianmeng_bg.jpg', width: 640, height: 1280, bottom: 0 }),
    panel(
      UIText.TEXT_GANG_JIARU_INFO0,
      { height: 850, centerX: 0, centerY: 16 },
      img(
        '',
        { ...Kit.input, x: 30, y: 56, width: 400 },
        input('input_search', {
          x: 18,
          width: 364,
          height: 64,
          fontSize: 24,
          color: INK,
          maxChars: 6,
          prompt: UIText.TEXT_GANG_JIARU_INFO4,
        }),
      ),
      btnSmallGold('btn_search', UIText.TEXT_GANG_JIARU_INFO2, { x: 440, y: 56, width: 130 }),
      heading(UIText.TEXT_GANG_JIARU_INFO1, { centerX: 0, y: 130 }),
      list('list_guilds', { x: 26, y: 170, width: 548, height: 568, repeatX: 1 }, guildRow()),
      emptyHint('box_empty', UIText.TEXT_GANG_JIARU_NONE, { centerX: 0, y: 340 }),
      btnGreen('btn_quick', UIText.TEXT_GANG_JIARU_INFO5, { x: 30, y: 748, width: 160, visible: false }),
      btnGold('btn_create', UIText.TEXT_GANG_JIARU_INFO3, { x: 195, y: 748, width: 210 }),
    ),
  ),
);
