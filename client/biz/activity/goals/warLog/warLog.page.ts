/*
 * Lays out the campaign log and the pop-up that lists its milestones. The log stacks the token
 * count, the task list and the next reward for paying. Named elements are the fields that
 * ActZZRZLayer and ActZZRZLookLayer fill, while the images without a name are fixed decoration.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnClose, btnHelp, btnSmallGold, btnSmallWood } from '../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { Words } from '../../../../ui/parts/Words';
import { UISkin } from '../../../../ui/tables/UISkin';
import { getOrGo, ROW_BUTTON } from '../goalRow';

/**
 * The same picture is named in the reward that ActZZRZLayer shows for a claimed task, so a change
 * here belongs there too.
 */
const TOKEN = 'item/dj_miling.png';

/**
 * The token picture and its count are fixed here; the layer fills in the name, the progress and
 * the buttons. The buttons take their place from ROW_BUTTON except for y, which is set to 7 for
 * this row of only 77.
 */
const task = () =>
  listRow(
    77,
    img(
      'img_bg',
      { skin: UISkin.COLOR_FRAME[3], x: 20, y: 9, width: 60, height: 60 },
      img('', { skin: TOKEN, width: 60, height: 60 }),
      lab('lab_num', { ...Words.count, fontSize: 18, text: '10', right: 6, bottom: 4 }),
    ),
    lab('lab_name', { ...Words.head, fontSize: 22, x: 96, y: 13 }),
    lab('lab_prg', { ...Words.note, x: 86, y: 43 }),
    ...getOrGo({ ...ROW_BUTTON, y: 7 }),
  );

/**
 * The time label starts hidden and is shown with the first info. The task list ends at y 735 (310
 * + 425), just above the part for paying, which starts at 750. The get and go buttons placed here
 * belong to that part, not to the tasks.
 */
export const UI_hanshimiling = DialogPage(
  'view/UI_hanshimiling',
  {},
  img(
    '',
    { skin: 'res/ui/zhengzhanrizhi_bg.png', width: 600, height: 900 },
    lab('lab_time', { ...Words.art, color: '#b6ff8a', x: 38, y: 140, visible: false }),
    img('', { skin: TOKEN, x: 32, y: 184, width: 72, height: 72 }),
    lab('lab_info1', { ...Words.art, text: UIText.TEXT_ACT_ZZRZ_INFO1, x: 108, y: 188 }),
    lab('lab_mlnum', { ...Words.power, fontSize: 34, x: 108, y: 214 }),
    btnSmallGold('btn_lookML', UIText.TEXT_ACT_ZZRZ_INFO5, { x: 250, y: 190, width: 140 }),
    lab('lab_info3', { ...Words.note, text: UIText.TEXT_ACT_ZZRZ_INFO3, centerX: 0, y: 282 }),
    list('list_ml', { x: 26, y: 310, width: 548, height: 425, repeatX: 1 }, task()),
    lab('lab_lcnum', { ...Words.power, fontSize: 24, x: 38, y: 756 }),
    rewardList('list_lc', { x: 36, y: 796, width: 370, height: 78, size: 78 }),
    btnSmallWood('btn_lookLC', UIText.TEXT_ACT_ZZRZ_INFO6, { x: 426, y: 750, width: 140 }),
    ...getOrGo({ x: 426, y: 816, width: 140 }),
    btnHelp('btn_info', { right: 14, y: 196 }),
    btnClose({ right: -4, top: 24 }),
  ),
);

/**
 * The rows have no go button, because the layer passes only a get action to showClaim. The list is
 * named lst_array here, unlike the list_array of the race and seven-day pages.
 */
export const UI_chakanjiangli = DialogPage(
  'view/UI_chakanjiangli',
  {},
  panel(
    '查看奖励',
    { height: 780 },
    list(
      'lst_array',
      { x: 26, y: 54, width: 548, height: 696, repeatX: 1 },
      listRow(
        128,
        lab('lab_name', { ...Words.head, fontSize: 24, x: 20, y: 14 }),
        rewardList('lst_reward', { x: 18, y: 48, width: 370, height: 68, size: 68 }),
        btnSmallGold('btn_get', '', ROW_BUTTON),
      ),
    ),
  ),
);
