/*
 * Lays out one row of a task list: text and rewards on the left, progress and a button on the
 * right.
 */
import { UIText } from '../../../../core/text/UIText';
import { lab } from '../../../../engine/pages/elements';
import { barText, progressBar } from '../../../../ui/parts/controls/bars';
import { btnSmallGold, btnSmallGreen } from '../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { listRow } from '../../../../ui/parts/layout/rows';
import { Words } from '../../../../ui/parts/Words';

/**
 * Shared by the bar and both buttons. The buttons also have the same `y`, so they cover each other
 * and only one should be visible.
 */
const RIGHT = { x: 394, width: 136 };

/** A task of a card event, 140 high. `showEventTasks` fills a list of them. */
export const eventTaskRow = () =>
  listRow(
    132,
    lab('lab_info', { ...Words.head, fontSize: 24, x: 20, y: 14 }),
    progressBar('prg_num', { ...RIGHT, y: 18 }, barText('lab_progress')),
    rewardList('list_reward', { x: 18, y: 50, width: 360, height: 68, size: 68 }),
    btnSmallGreen('btn_go', UIText.TEXT_SHENQI_INFO2, { ...RIGHT, y: 54 }),
    btnSmallGold('btn_get', '', { ...RIGHT, y: 54 }),
  );
