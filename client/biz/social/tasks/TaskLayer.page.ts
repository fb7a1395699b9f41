/*
 * Lays out the task dialog: two tabs, a head area and a list whose rows come from taskLine.
 * Several parts share one place on purpose, and the view decides which of them is visible. Texts
 * left empty or at '0' here are filled in once the view has data.
 */
import { UIText } from '../../../core/text/UIText';
import { box, img, lab } from '../../../engine/pages/elements';
import { DialogPage, list } from '../../../engine/pages/page';
import { barText, progressBar } from '../../../ui/parts/controls/bars';
import { btnSmallGold, btnSmallGreen } from '../../../ui/parts/controls/buttons';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { panel } from '../../../ui/parts/layout/panel';
import { listRow } from '../../../ui/parts/layout/rows';
import { tabRow } from '../../../ui/parts/layout/tabs';
import { boxBar } from '../../../ui/parts/progress/boxBar';
import { GOOD, Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/**
 * Shared by the achievements picture and the daily box, which lie on top of each other; the view
 * shows one at a time. It ends at 106 + 244 = 350, just above the list at 358.
 */
const HEAD = { x: 26, y: 106, width: 548, height: 244 };
/**
 * Both buttons of a row take this place, so exactly one of them should be visible.
 */
const BUTTON = { x: 406, y: 46, width: 124 };

const taskLine = () =>
  listRow(
    124,
    lab('lab_info', { ...Words.head, fontSize: 24, x: 20, y: 12 }),
    lab('lab_huoyue', { ...Words.note, color: GOOD, centerX: 194, y: 16 }),
    rewardList('list_reward', { x: 18, y: 46, width: 150, height: 66, size: 66 }),
    progressBar('prg_num', { x: 180, y: 67, width: 208 }, barText('lab_progress')),
    btnSmallGreen('btn_go', UIText.TEXT_SHENQI_INFO2, BUTTON),
    btnSmallGold('btn_get', '', BUTTON),
  );

/**
 * The two captions have to stay in the order of TABS in the view, which finds its tabs by index.
 * The war order button comes after both heads so that it is drawn over either.
 */
export const UI_renwu = DialogPage(
  'view/renwu/UI_renwu',
  {},
  panel(
    '日常',
    { height: 850 },
    tabRow('tab_list', UIText.TEXT_TASK_INFO2.slice(0, 2), { x: 28, y: 44, width: 304 }),
    img('img_glory', { ...HEAD, skin: 'res/ui/renwu_chengjiu.png' }),
    box(
      'img_box',
      HEAD,
      img('', { ...Kit.sheet, y: 92, width: HEAD.width, height: 152 }),
      img('', { skin: 'res/ui/renwu_richang.png', width: HEAD.width, height: 112 }),
      lab('', { ...Words.art, fontSize: 28, text: '今日活跃', x: 22, y: 24 }),
      lab('lab_num', { ...Words.power, fontSize: 44, text: '0', x: 148, y: 14 }),
      lab('lab_time', { ...Words.art, x: 24, y: 72 }),
      boxBar('box_vitality', 5, { x: 22, y: 110, width: 500 }),
    ),

    img('img_order', { skin: 'view_assets/maincity/btn_ryzl.png', x: 478, y: 116, width: 84, height: 92 }),
    list('list_array', { x: 26, y: 358, width: 548, height: 466, repeatX: 1 }, taskLine()),
  ),
);
