/*
 * Lays out four dialogs around a guild battle: payments by rank, chests, achievements and the
 * points shop. The names given to elements, such as list_chests or box_empty, become the fields
 * through which the layer classes fill them, so renaming one here breaks the class that extends
 * the page. Elements with an empty name are fixed decoration or text that no layer touches.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnHelp } from '../../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { panel } from '../../../../../ui/parts/layout/panel';
import { taskRow } from '../../../../../ui/parts/layout/rows';
import { numberedTabs } from '../../../../../ui/parts/layout/tabs';
import { bandTable } from '../../../../../ui/parts/players/bandTable';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { cabinet, goodsList, purse } from '../../../../common/shop/shelves';

/**
 * Shared by the three panel dialogs, whose contents are placed by hand to end above 850: the chest
 * field, for one, ends at 116 + 706 = 822.
 */
const HEIGHT = { height: 850 };

/**
 * The list_bands that its layer fills comes from bandTable.
 */
export const UI_zhanjijiangli = DialogPage(
  'view/lianmengzhan/UI_zhanjijiangli',
  {},
  bandTable(
    UIText.TEXT_GANG_BATTLE_REWARD_TITLE,
    [UIText.TEXT_GANG_BATTLE_REWARD_LAB_1, UIText.TEXT_GANG_BATTLE_REWARD_LAB_2],
    UIText.TEXT_GANG_BATTLE_REWARD_LAB_3,
  ),
);

/**
 * The points icon, amount and name sit inside box_opened, so hiding that box hides them too, and a
 * closed chest shows just its button. The layer must keep btn_open and box_opened opposite,
 * because they overlap.
 */
const chestCell = () =>
  cell(
    { width: 132, height: 168 },
    img('', { ...Kit.row, x: 2, width: 128, height: 162 }),
    img('btn_open', { ...Kit.chest_ready, ...pressable({ x: 6, y: 18, width: 120, height: 120 }) }),
    box(
      'box_opened',
      { width: 132, height: 162 },
      img('', { ...Kit.chest_open, x: 18, y: 4, width: 96, height: 96 }),
      img('img_points', { x: 26, y: 96, width: 32, height: 32 }),
      lab('lab_reward', { ...Words.power, fontSize: 22, stroke: 5, x: 60, y: 100 }),
      lab('lab_name', { ...Words.note, fontSize: 17, centerX: 0, y: 130 }),
    ),
  );

/**
 * Four cells of 132 fill the list's width of 528 exactly; a wider cell needs a wider list or fewer
 * columns.
 */
export const UI_lianmengzhanbaoxiang = DialogPage(
  'view/lianmengzhan/UI_lianmengzhanbaoxiang',
  {},
  panel(
    UIText.TEXT_GANG_BATTLE_REWARD_BOX_LAB_TITLE,
    HEIGHT,
    btnHelp('btn_help', { x: 28, y: 44 }),
    lab('', { ...Words.note, text: UIText.TEXT_GANG_BATTLE_REWARD_BOX_LAB_TIP, x: 102, y: 64 }),
    img(
      '',
      { ...Kit.field, x: 26, y: 116, width: 548, height: 706 },
      list('list_chests', { x: 10, y: 12, width: 528, height: 684, repeatX: 4 }, chestCell()),
      emptyHint('box_empty', '暂无宝箱', { centerX: 0, y: 240 }),
    ),
  ),
);

/**
 * Two tabs of 272 take 544, close to the 548 of the task list below them.
 */
export const UI_lianmengzhanchengjiu = DialogPage(
  'view/lianmengzhan/UI_lianmengzhanchengjiu',
  {},
  panel(
    UIText.TEXT_GANG_BATTLE_ACHIEVE_INFO1,
    HEIGHT,
    numberedTabs('box_tabs', { count: 2, width: 272 }, { y: 48 }),
    list('list_tasks', { x: 26, y: 120, width: 548, height: 700, repeatX: 1 }, taskRow()),
  ),
);

/**
 * The cabinet ends at 114 + 670 = 784, which leaves the note at 794 clear of it.
 */
export const UI_lianmengzhanshangdian = DialogPage(
  'view/lianmengzhan/UI_lianmengzhanshangdian',
  {},
  panel(
    UIText.TEXT_GANG_BATTLE_SHOP_INFO1,
    HEIGHT,
    btnHelp('btn_help', { x: 28, y: 42 }),
    lab('', { ...Words.body, text: UIText.TEXT_GANG_BATTLE_SHOP_INFO4, right: 236, y: 62 }),
    purse({ x: 372, width: 200, y: 50 }),
    cabinet('', { y: 114, height: 670 }, goodsList('list_shop', { top: 40 })),
    lab('', { ...Words.note, text: UIText.TEXT_GANG_BATTLE_SHOP_INFO6, centerX: 0, y: 794 }),
  ),
);
