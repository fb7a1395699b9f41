/*
 * Lays out the ranking: column headers, the list of players and, below it, the player's own row.
 * Both kinds of row end in the same two numbers, and `scores` is called for each so that they
 * don't share elements. The own row starts hidden, until the layer has an entry to put in it.
 */
import { UIText } from '../../../../../core/text/UIText';
import { lab } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { panel } from '../../../../../ui/parts/layout/panel';
import { ownRankRow, rankRow } from '../../../../../ui/parts/players/ranks';
import { Words } from '../../../../../ui/parts/Words';

/**
 * The columns are measured from the left edge of a row. `header` adds `LEFT`, so the floor's
 * header lands at 26 + 368 = 394, right above its numbers.
 */
const LEFT = 26;
const FLOOR = { x: 368, width: 70 };
const EXPLORE = { x: 446, width: 90 };

const header = (text: string, { x, width }: { x: number; width: number }) =>
  lab('', { ...Words.note, text, x: LEFT + x, y: 58, width, align: 'center' });

const scores = () =>
  [
    lab('lab_floor', { ...Words.score, fontSize: 30, ...FLOOR, y: 32, align: 'center' }),
    lab('lab_explore', { ...Words.head, ...EXPLORE, y: 35, align: 'center' }),
  ] as const;

export const UI_qxwc_paihang = DialogPage(
  'view/zhucheng/rongyaozhanchang/qixiwuchao/UI_qxwc_paihang',
  {},
  panel(
    UIText.TEXT_QXWC_RANK_TITLE,
    { height: 850 },
    header(UIText.TEXT_QXWC_RANK_LAB_1, { x: 4, width: 100 }),
    header(UIText.TEXT_QXWC_RANK_LAB_2, { x: 150, width: 160 }),
    header(UIText.TEXT_QXWC_RANK_LAB_3, FLOOR),
    header(UIText.TEXT_QXWC_RANK_LAB_4, EXPLORE),
    list('list_rank', { x: LEFT, y: 92, width: 548, height: 614, repeatX: 1 }, rankRow('', ...scores())),
    ownRankRow('', { x: LEFT, y: 720, visible: false }, ...scores()),
  ),
);
