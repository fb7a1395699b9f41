/*
 * Lays out two panels on one banner, the tree with its box bar and the list of tasks, under a
 * shared tab row and time label. Both panels start hidden, and the layer that uses the page shows
 * one of them once it has data. The element names are the contract with that layer: it reaches the
 * picture, the effects, the bar and the list through them, so a rename here has to be made there
 * too.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { list, nested, Page } from '../../../../engine/pages/page';
import { btnGold } from '../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { frame } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { tabRow } from '../../../../ui/parts/layout/tabs';
import { boxBar } from '../../../../ui/parts/progress/boxBar';
import { GOOD, Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { getOrGo } from '../../goals/goalRow';
import { banner, SCREEN, timeLeft } from '../../parts/scene';
import { UI_chengzhang, UI_jiaoshui } from './treeEffects.page';
import { BOX_PLACES, TREE } from './treePlaces';

/**
 * Shared by the picture and both effects, so that the effects lie exactly over the tree. They take
 * no mouse input.
 */
const AT_THE_TREE = { x: 80, y: 240, mouseEnabled: false };

/**
 * The tree comes first and the effects after it, so growth and watering are drawn over the
 * picture. Both effects stay hidden until the layer plays them.
 */
const gift = () =>
  box(
    'img_gift',
    { ...SCREEN, mouseThrough: true, visible: false },
    img('img_tree', { ...AT_THE_TREE, ...TREE }),
    nested('ani_lvup', UI_chengzhang, { ...AT_THE_TREE, visible: false }),
    nested('ani_water', UI_jiaoshui, { ...AT_THE_TREE, visible: false }),
    img(
      '',
      { ...Kit.glass, x: 482, y: 594, width: 130, height: 44 },
      img('img_valueicon', { x: 6, y: -2, width: 46, height: 46 }),
      lab('lab_valuenum', { ...Words.art, fontSize: 24, centerX: 20, centerY: 0 }),
    ),
    btnGold('btn_tree', UIText.TEXT_ACT_ZK_TASK_INFO4, { x: 468, y: 642, width: 158 }),
    frame(
      '',
      { x: 20, y: 712, height: 230 },
      lab('lab_info3', { ...Words.note, text: UIText.TEXT_ACT_ZK_TASK_INFO3, centerX: -238, y: 44 }),
      lab('lab_task', { ...Words.head, fontSize: 36, color: GOOD, centerX: -238, y: 72 }),
      boxBar('prg_task', BOX_PLACES, { x: 104, y: 20, width: 456 }),
      lab('lab_info2', { ...Words.note, text: UIText.TEXT_ACT_ZK_TASK_INFO2, centerX: 0, y: 153 }),
    ),
  );

/**
 * One template for every task in the list. The layer fills the text, the rewards and the button
 * state as it renders each row.
 */
const taskRow = () =>
  listRow(
    132,
    lab('lab_info', { ...Words.head, fontSize: 24, x: 20, y: 14 }),
    rewardList('list_reward', { x: 18, y: 50, width: 370, height: 68, size: 68 }),
    ...getOrGo(),
  );

export const UI_huoyuerenwu = Page(
  'view/huodong/zhouka/UI_huoyuerenwu',
  SCREEN,
  banner(
    'zhouka_tree',
    gift(),
    timeLeft({ x: 20, y: 212, width: 260 }),
    tabRow('tab_type', UIText.TEXT_ACT_ZK_TASK_INFO0, { x: 316, y: 194, width: 280 }),
    frame(
      'img_task',
      { x: 20, y: 256, height: 684, visible: false },
      list('list_array', { x: 26, y: 28, width: 548, height: 612, repeatX: 1 }, taskRow()),
    ),
  ),
);
