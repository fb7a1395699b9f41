/*
 * Lays out the quiz pop-up: the question stands in the chamber picture, and the options form a
 * two-column list below it. Each option has a mark that QxwcQuestionLayer turns into a tick or a
 * cross.
 */
import { UIText } from '../../../../../core/text/UIText';
import { img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { panel } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { chamber } from '../popupParts';

/**
 * Two columns fill the list exactly, 268 + 12 + 268 = 548, and two rows do too, 84 + 12 + 84 =
 * 180, so four options fit without scrolling.
 */
const OPTION = { width: 268, height: 84 };

export const UI_qxwc_wenda = DialogPage(
  'view/zhucheng/rongyaozhanchang/qixiwuchao/UI_qxwc_wenda',
  {},
  panel(
    UIText.TEXT_QXWC_QUESTION_TITLE,
    { height: 524 },
    chamber(
      'wenda',
      lab('lab_topic', {
        ...Words.head,
        leading: 8,
        x: 122,
        y: 56,
        width: 304,
        height: 124,
        align: 'center',
        valign: 'middle',
        wordWrap: true,
      }),
    ),
    list(
      'list_option',
      { x: 26, y: 308, width: 548, height: 180, repeatX: 2, spaceX: 12, spaceY: 12 },
      cell(
        OPTION,
        img(
          'img_option',
          { ...Kit.row, ...OPTION },
          lab('lab_option', { ...Words.head, centerX: 0, centerY: 0 }),
          img('img_mark', { width: 40, height: 40, right: 18, centerY: 0 }),
        ),
      ),
    ),
  ),
);
