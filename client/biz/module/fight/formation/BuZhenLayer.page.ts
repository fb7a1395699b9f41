/*
 * Lays out the formation dialog: the shared board, a tip sheet that starts hidden, and the buttons
 * for automatic placing and saving. BuZhenLayer extends this page and reaches the parts by the
 * names given here.
 */
import { UIText } from '../../../../core/text/UIText';
import { html, img } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnGold, btnGreen } from '../../../../ui/parts/controls/buttons';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { formationBoard } from './board/boardPart';

/**
 * Both buttons share this row: 62 + 210 ends at 272, and the second starts at 368.
 */
const BUTTON = { y: 918, width: 210 };

export const UI_buzhen = DialogPage(
  'view/buzhen/UI_buzhen',
  {},
  formationBoard(
    {},
    // On paper, since modes write their condition in plain red or green.
    img(
      'box_tips',
      { ...Kit.sheet, x: 384, y: 552, width: 250, height: 42, visible: false },
      html('html_tips', {
        ...Words.body,
        fontSize: 18,
        bold: true,
        y: 10,
        width: 250,
        align: 'center',
        wordWrap: false,
      }),
    ),
    btnGreen('btn_auto', UIText.TEXT_BUZHEN_INFO3, { ...BUTTON, x: 62 }),
    btnGold('btn_save', UIText.TEXT_BUZHEN_INFO4, { ...BUTTON, x: 368 }),
  ),
);
