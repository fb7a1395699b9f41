/*
 * Builds the tree of a dialog with six shelves, one for each tab, which lie on the same rectangle
 * of the panel. The page sets places, looks and fixed texts; ShowRoomLayer extends it, fills
 * lists, costs and bars when it opens, and makes one shelf visible at a time. The two are tied by
 * node names, such as box_chests or prg_green, some of which come from the part functions, so a
 * rename must reach both. Tabs and shelves match by order alone.
 */
import type { Picture } from '../../engine/nodes/picture';
import { box, img, lab } from '../../engine/pages/elements';
import type { Props } from '../../engine/pages/page';
import { DialogPage, list } from '../../engine/pages/page';
import { Kit } from '../tables/Kit';
import { barText, countdown, progressBar } from './controls/bars';
import * as button from './controls/buttons';
import { triesBar } from './controls/triesBar';
import { costSlot, price } from './goods/costs';
import { itemTemplate } from './goods/itemCell';
import { headCell, heroCard, heroGrid } from './heroes/heroes';
import { bubble, emptyHint } from './layout/hints';
import { heading, panel } from './layout/panel';
import { packRow, taskRow } from './layout/rows';
import { campTabs, numberedTabs, pictureTabs, tabRow } from './layout/tabs';
import { pedestal } from './players/pedestal';
import { ownBand, ownRankRow } from './players/ranks';
import { boxBar } from './progress/boxBar';
import { changeRow } from './progress/changes';
import { INK, Words } from './Words';

/**
 * Shared by all six shelves, so they cover each other exactly and only one may be visible at a
 * time. With y 110 and height 726 a shelf ends at 836, 28 above the lower edge of the 864 high
 * panel. img_shelf4 spreads it too and names its skin after the spread, so that value wins.
 */
const shelf: Props<Picture> = { ...Kit.sheet, x: 24, y: 110, width: 552, height: 726 };

/**
 * The y of each line of word samples, two samples to a line, so six entries have room for the
 * twelve roles in Words. The steps are uneven, 66 after the first line and 34 before the last, as
 * the roles differ in font size. A thirteenth role needs another entry: without it y would be NaN,
 * which the exclamation mark below hides from the type check.
 */
const WORD_ROWS = [0, 66, 110, 146, 190, 224];
/**
 * Draws the roles in the order of Words: even places go to x 0, odd ones to x 260. For example
 * score, at index 10, stands at x 0 on the last line, y 224. Banner has the largest letters, 64,
 * so it leaves out its own name and is lifted by 14, to y -14 on the first line.
 */
const words = () =>
  Object.entries(Words).map(([name, role], index) =>
    lab('', {
      ...role,
      text: name === 'banner' ? '赵云' : `${name} 赵云`,
      x: (index % 2) * 260,
      y: WORD_ROWS[Math.floor(index / 2)]! - (name === 'banner' ? 14 : 0),
    }),
  );

/** All parts at once, for those who build pages and for the eye that checks them. */
export const UI_showRoom = DialogPage(
  'view/parts/UI_showRoom',
  {},
  panel(
    '组件',
    { height: 864 },
    tabRow('tab_shelf', ['按钮', '格子', '英雄', '列表', '提示', '比试'], { x: 26, y: 48 }),
    img(
      'img_shelf1',
      shelf,
      box('', { x: 20, y: 16 }, ...words()),
      heading('按钮', { x: 56, y: 292 }),
      button.btnGold('btn_gold', '使用', { x: 20, y: 336, width: 160 }),
      button.btnGreen('btn_green', '一键布阵', { x: 194, y: 336, width: 170 }),
      button.btnWood('btn_wood', '来源', { x: 378, y: 336, width: 150 }),
      button.btnRed('btn_red', '重置', { x: 20, y: 416, width: 160 }),
      button.btnBig('btn_big', '开始战斗', { x: 194, y: 410, width: 334 }),
      button.btnSmallGold('btn_sgold', '领取', { x: 20, y: 508 }),
      button.btnSmallGreen('btn_sgreen', '前往', { x: 126, y: 508 }),
      button.btnSmallRed('btn_sred', '删除', { x: 232, y: 508 }),
      button.btnSmallWood('btn_swood', '取消', { x: 338, y: 508 }),
      button.btnRound('btn_lock', Kit.lock.skin, { x: 456, y: 508 }),
      button.btnHelp('btn_help', { x: 20, y: 586 }),
      button.btnBack('btn_back', { x: 96, y: 586 }),
      button.arrowLeft('btn_left', { x: 172, y: 586 }),
      button.arrowRight('btn_right', { x: 236, y: 586 }),
      button.btnMinus('btn_minus', { x: 320, y: 598 }),
      button.btnAdd('btn_add', { x: 370, y: 598 }),
    ),
    img(
      'img_shelf2',
      shelf,
      list(
        'list_item',
        { x: 20, y: 16, width: 516, height: 440, repeatX: 4, spaceX: 0, spaceY: 4 },
        itemTemplate({ size: 92, named: 'paper' }),
      ),
      costSlot({ x: 20, y: 480 }),
      costSlot({ x: 210, y: 480 }, '2'),
      button.btnSmallGold('btn_price', '', { x: 404, y: 472, width: 130 }, ...price()),
      boxBar('box_chests', 5, { x: 26, y: 550 }),
    ),
    img(
      'img_shelf3',
      shelf,
      campTabs({ x: 2, y: 12 }),
      heroGrid('list_hero', { x: 20, y: 96, width: 516, height: 186 }),
      list('list_card', { x: 32, y: 300, width: 500, height: 190, spaceX: 40, direction: 'horizontal' }, heroCard()),
      headCell({ x: 32, y: 530 }, '1'),
      headCell({ x: 152, y: 530, size: 72 }, '2'),
      list('list_change', { x: 40, y: 640, width: 440, height: 80 }, changeRow()),
    ),
    img(
      'img_shelf4',
      { ...shelf, skin: '' },
      list('list_task', { x: 2, y: 10, width: 548, height: 420 }, taskRow()),
      list('list_pack', { x: 2, y: 440, width: 548, height: 280 }, packRow()),
    ),
    img(
      'img_shelf5',
      shelf,
      pictureTabs(
        'tab_picture',
        [
          [Kit.cur_gem.skin, '首充'],
          [Kit.cur_gold.skin, '月卡'],
          [Kit.chest_closed.skin, '礼包'],
        ],
        { x: 20, y: 20 },
      ),
      progressBar('prg_green', { x: 20, y: 150, width: 240 }, barText('lab_green')),
      progressBar('prg_gold', { x: 290, y: 150, width: 240, fill: 'gold' }),
      progressBar('prg_red', { x: 20, y: 190, width: 240, fill: 'red' }),
      progressBar('prg_blue', { x: 290, y: 190, width: 240, fill: 'blue' }),
      countdown('lab_time', { x: 60, y: 240 }),
      bubble('lab_talk', { x: 250, y: 250, width: 280 }),
      numberedTabs('box_tabs', { count: 3, width: 150 }, { x: 276, y: 372 }),
      emptyHint('box_none', '暂时没有飞书', { x: 76, y: 452 }),
      img(
        '',
        { ...Kit.input, x: 20, y: 650, width: 300 },
        lab('', { ...Words.body, color: INK, text: '输入框', x: 20, centerY: 0 }),
      ),
    ),
    img(
      'img_shelf6',
      shelf,
      pedestal('box_first', { x: 146, y: 236, stone: 'gold' }),
      pedestal('box_second', { x: 406, y: 236, stone: 'silver' }),
      triesBar({ centerX: 0, y: 376 }),
      ownRankRow('积分', { x: 2, y: 470 }),
      ownBand(['我的排名', '保持排名可获得奖励:'], { x: 2, y: 582 }),
    ),
  ),
);
