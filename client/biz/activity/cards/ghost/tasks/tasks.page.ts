/*
 * Lays out the task page with its two tabs, and the two dialogs that describe a task or a box. The
 * page puts a scene with a task list beside the part from `boardPane`. Both dialogs are built by
 * `details`, so they share their node names and measures and differ in path and in the caption of
 * `btn_ok`.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, lab } from '../../../../../engine/pages/elements';
import { DialogPage, Page } from '../../../../../engine/pages/page';
import { barText, progressBar } from '../../../../../ui/parts/controls/bars';
import { btnGold, btnWood } from '../../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../../ui/parts/goods/itemCell';
import { heading, panelNamed } from '../../../../../ui/parts/layout/panel';
import { numberedTabs } from '../../../../../ui/parts/layout/tabs';
import { Words } from '../../../../../ui/parts/Words';
import { banner, board, boardList, SCREEN, slogan } from '../../../parts/scene';
import { eventTaskRow } from '../../tasks/eventTaskRow';
import { boardPane } from './boardPane';

/**
 * The tabs are a sibling of both bodies, not a child of either, so hiding `img_task` or the board
 * leaves them in place.
 */
export const UI_shenmokachi_huoyuehuodong = Page(
  'view/huodong/shenmokachi/UI_shenmokachi_huoyuehuodong',
  SCREEN,
  box(
    'img_task',
    SCREEN,
    banner('shenmo_tasks', slogan('', '召唤神魔，累计次数领好礼')),
    board(boardList('list_array', eventTaskRow())),
  ),
  boardPane(),
  numberedTabs('img_type', { count: 2, width: 170, labels: 'lab_type', buttons: 'img_type' }, { x: 250, y: 106 }),
);

/** What a task or a box of the board asks for, how far it is and what it gives. */
const details = (ok: string) =>
  panelNamed(
    'lab_title',
    340,
    { width: 540, height: 500 },
    lab('lab_content', { ...Words.head, fontSize: 24, x: 34, y: 70, width: 472, align: 'center' }),
    heading(UIText.TEXT_ACT_SMKC_LOOKTASK_INFO2, { centerX: 0, y: 122 }),
    progressBar('prg_num', { x: 90, y: 168, width: 360 }, barText('lab_prg')),
    heading(UIText.TEXT_ACT_SMKC_LOOKTASK_INFO1, { centerX: 0, y: 216 }),
    rewardList('list_reward', { x: 60, y: 262, width: 420, height: 100, size: 96, repeatX: 4 }),
    btnWood('btn_cancel', UIText.TEXT_BUTTON_CANCEL, { x: 66, y: 390 }),
    btnGold('btn_ok', ok, { x: 294, y: 390 }),
  );

/**
 * A node renamed or moved in `details` changes here and in the box dialog alike, so code that
 * fills either one is affected.
 */
export const UI_shenmokachi_renwuxiangqing = DialogPage(
  'view/huodong/shenmokachi/UI_shenmokachi_renwuxiangqing',
  {},
  details(UIText.TEXT_ACT_MRLC_INFO4),
);

/**
 * Kept as a page of its own because its path differs, though the content matches the task dialog
 * up to the caption.
 */
export const UI_shenmokachi_baoxiangxiangqing = DialogPage(
  'view/huodong/shenmokachi/UI_shenmokachi_baoxiangxiangqing',
  {},
  details(UIText.TEXT_BUTTON_OK),
);
