/*
 * Lays out the dialog of ladder fights: two column titles, a scrolling list of records, and a hint
 * for when there are none. The row template names the parts that the view fills in for each
 * record.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnSmallGreen } from '../../../../ui/parts/controls/buttons';
import { headCell } from '../../../../ui/parts/heroes/heroes';
import { emptyHint } from '../../../../ui/parts/layout/hints';
import { panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { Words } from '../../../../ui/parts/Words';

/**
 * The middle column stacks outcome, rank and time at `x` 270, and the replay button stands clear
 * of it at 440. The head's frame, which the view makes tappable, comes with `headCell`.
 */
const recordRow = () =>
  listRow(
    112,
    headCell({ size: 80, x: 16, y: 12 }),
    lab('lab_name', { ...Words.head, fontSize: 24, x: 108, y: 22 }),
    img('', { skin: 'tongyong/zhanli.png', width: 28, height: 28, x: 106, y: 60 }),
    lab('lab_power', { ...Words.note, x: 140, y: 63 }),
    lab('lab_outcome', { ...Words.head, fontSize: 24, x: 270, y: 13 }),
    lab('lab_rank', { ...Words.note, x: 270, y: 46 }),
    lab('lab_time', { ...Words.note, fontSize: 18, x: 270, y: 75 }),
    btnSmallGreen('btn_replay', '回放', { x: 440, y: 24 }),
  );

/**
 * The list ends at 90 + 732 = 822, within the panel of 850, and shows about six and a half rows of
 * 112.
 */
export const UI_tianti_zhanbao = DialogPage(
  'view/zhucheng/kuafuzhan/UI_tianti_zhanbao',
  {},
  panel(
    UIText.TEXT_TIANTI_LOG_TITLE,
    { height: 850 },
    lab('', { ...Words.body, text: UIText.TEXT_TIANTI_LOG_LAB_1, x: 134, y: 56 }),
    lab('', { ...Words.body, text: UIText.TEXT_TIANTI_LOG_LAB_2, x: 330, y: 56 }),
    list('list_records', { x: 26, y: 90, width: 548, height: 732, repeatX: 1 }, recordRow()),
    emptyHint('box_empty', '暂无战报', { x: 100, y: 320 }),
  ),
);
