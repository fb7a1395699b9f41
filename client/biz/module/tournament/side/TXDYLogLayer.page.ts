import { UIText } from '../../../../core/text/UIText';
import { img } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { emptyHint } from '../../../../ui/parts/layout/hints';
import { panel } from '../../../../ui/parts/layout/panel';
import { recordRow } from '../../fight/result/log/recordRow';
import { scoreChange } from '../../fight/result/scoreChange';

export const UI_txdy_jilu = DialogPage(
  'view/tianxiadiyi/UI_txdy_jilu',
  {},
  panel(
    UIText.TEXT_ARENA_LOG_TITLE,
    { height: 836 },
    list(
      'list_records',
      { x: 26, y: 56, width: 548, height: 742 },
      recordRow(
        img('', { skin: 'item/dj_tiantijifen.png', x: 400, y: 66, width: 48, height: 48 }),
        scoreChange('lab_score', { x: 480, y: 76, fontSize: 28, stroke: 0 }),
      ),
    ),
    emptyHint('box_none', '暂无挑战记录', { centerX: 0, y: 300 }),
  ),
);
