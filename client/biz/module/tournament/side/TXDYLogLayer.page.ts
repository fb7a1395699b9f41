/*
 * Builds the dialog of battle records from the shared `recordsPanel`, adding a score icon and the
 * `lab_score` that the view class fills in for each row.
 */
import { img } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { recordsPanel } from '../../fight/result/log/recordRow';
import { scoreChange } from '../../fight/result/scoreChange';

export const UI_txdy_jilu = DialogPage(
  'view/tianxiadiyi/UI_txdy_jilu',
  {},
  recordsPanel(
    img('', { skin: 'item/dj_tiantijifen.png', x: 400, y: 66, width: 48, height: 48 }),
    scoreChange('lab_score', { x: 480, y: 76, fontSize: 28, stroke: 0 }),
  ),
);
