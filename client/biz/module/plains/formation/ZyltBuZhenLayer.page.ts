/*
 * Lays out the team editor on the shared formation board, adding tabs for the teams, two buttons
 * and a lock on the hero cells. The lock starts hidden, and the view finds it by the name
 * img_lock, so the two must agree. There are as many tabs as TEXT_BUZHEN_TITLES has labels.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, tab, tabs } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnGold, btnGreen } from '../../../../ui/parts/controls/buttons';
import { TabColors } from '../../../../ui/parts/layout/tabs';
import { Kit } from '../../../../ui/tables/Kit';
import { formationBoard } from '../../fight/formation/board/boardPart';

const BUTTON = { y: 918, width: 210 };
const TAB = { ...Kit.tab_off, selectedSkin: Kit.tab_on.skin, width: 72, labelSize: 19, labelColors: TabColors.join() };

export const UI_zyltbuzhen = DialogPage(
  'view/zylt/UI_zyltbuzhen',
  {},
  formationBoard(
    { cell: [img('', { ...Kit.cell_locked, name: 'img_lock', x: 10, y: 6, width: 86, height: 86, visible: false })] },
    tabs(
      'tab_team',
      { x: 410, y: 574, width: 218, height: 64, space: 1 },
      ...UIText.TEXT_BUZHEN_TITLES.map((label) => tab('', { ...TAB, label })),
    ),
    btnGreen('btn_auto', UIText.TEXT_BUZHEN_INFO3, { ...BUTTON, x: 62 }),
    btnGold('btn_save', UIText.TEXT_BUZHEN_INFO4, { ...BUTTON, x: 368 }),
  ),
);
