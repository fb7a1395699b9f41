/*
 * Adds to the shared panel of records what a row of the arena has beyond it: the change of the
 * score and a button for the replay.
 */
import { UIText } from '../../../../../core/text/UIText';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnSmallGreen } from '../../../../../ui/parts/controls/buttons';
import { scoreChange } from '../scoreChange';
import { recordsPanel } from './recordRow';

export const UI_tiaozhanjilu = DialogPage(
  'view/jingjichang/UI_tiaozhanjilu',
  {},
  recordsPanel(
    scoreChange('lab_score', { x: 462, y: 54 }),
    btnSmallGreen('btn_watch', UIText.TEXT_ARENA_LOG_BTN_LAB, { x: 406, y: 90, width: 124 }),
  ),
);
