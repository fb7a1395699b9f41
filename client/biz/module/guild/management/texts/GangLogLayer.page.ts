/*
 * Lays out the guild's log: a panel with a scene at its head, a list of one column, and a hint in
 * the same area for when there are no entries.
 */
import { UIText } from '../../../../../core/text/UIText';
import { html, lab } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { headScene, inkHills, panel } from '../../../../../ui/parts/layout/panel';
import { listRow } from '../../../../../ui/parts/layout/rows';
import { Words } from '../../../../../ui/parts/Words';

/**
 * A row has the time above the text. The text wraps at 514, which after 18 on the left leaves 16
 * of the 548 free on the right.
 */
export const UI_lianmengrizhi = DialogPage(
  'view/lianmeng/UI_lianmengrizhi',
  {},
  panel(
    UIText.TEXT_GANG_LOG_INFO1,
    { height: 850 },
    headScene('guild'),
    inkHills({ x: 26, bottom: 24 }),
    list(
      'list_logs',
      { x: 26, y: 204, width: 548, height: 616, repeatX: 1 },
      listRow(
        100,
        lab('lab_time', { ...Words.note, fontSize: 18, x: 18, y: 13 }),
        html('html_text', { ...Words.body, x: 18, y: 38, width: 514, wordWrap: true }),
      ),
    ),
    emptyHint('box_empty', UIText.TEXT_GANG_LOG_NONE, { centerX: 0, y: 370 }),
  ),
);
