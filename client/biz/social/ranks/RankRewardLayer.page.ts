/*
 * Lays out the dialog of milestone rewards as a panel around a one-column list, with milestoneRow
 * as the template of its rows. The part names are the handles by which the view fills each row.
 */
import { lab } from '../../../engine/pages/elements';
import { DialogPage, list } from '../../../engine/pages/page';
import { btnSmallGold } from '../../../ui/parts/controls/buttons';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { panel } from '../../../ui/parts/layout/panel';
import { listRow } from '../../../ui/parts/layout/rows';
import { Words } from '../../../ui/parts/Words';
import { holderHead } from './holder';

/**
 * The head is built without a distinguishing word, so its parts plus lab_name match the Holder
 * shape that showHolder fills. The button has no text here because its label depends on the
 * milestone's state.
 */
const milestoneRow = () =>
  listRow(
    136,
    lab('lab_title', { ...Words.head, fontSize: 24, x: 20, y: 14 }),
    holderHead(18, 52, 68),
    lab('', { ...Words.note, fontSize: 18, text: '首位达成', x: 94, y: 60 }),
    lab('lab_name', { ...Words.body, x: 94, y: 86 }),
    rewardList('lst_reward', { x: 250, y: 52, width: 150, height: 68, size: 68 }),
    btnSmallGold('btn_get', '', { x: 410, y: 55, width: 124 }),
  );

export const UI_paihang_jiangli1 = DialogPage(
  'view/UI_paihang_jiangli1',
  {},
  panel(
    '进度奖励',
    { height: 760 },
    list('lst_array', { x: 26, y: 54, width: 548, height: 680, repeatX: 1 }, milestoneRow()),
  ),
);
