import { UIText } from '../../../../../core/text/UIText';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { btnSmallGreen } from '../../../../../ui/parts/controls/buttons';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { panel } from '../../../../../ui/parts/layout/panel';
import { scoreChange } from '../scoreChange';
import { recordRow } from './recordRow';

export const UI_tiaozhanjilu = DialogPage(
  'view/jingjichang/UI_tiaozhanjilu',
  {},
  panel(
    UIText.TEXT_ARENA_LOG_TITLE,
    { height: 836 },
    list(
      'list_records',
      { x: 26, y: 56, width: 548, height: 742 },
      recordRow(
        scoreChange('lab_score', { x: 462, y: 54 }),
        btnSmallGreen('btn_watch', UIText.TEXT_ARENA_LOG_BTN_LAB, { x: 406, y: 90, width: 124 }),
      ),
    ),
    emptyHint('box_none', '暂无挑战记录', { centerX: 0, y: 300 }),
  ),
);
