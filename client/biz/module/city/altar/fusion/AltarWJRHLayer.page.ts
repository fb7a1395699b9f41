/*
 * Lays out the fusion page in two halves: above, the chosen hero as it stands on the left and one
 * star higher on the right; below, the price, the button and a grid of targets. The script gets
 * box_target and box_cost by reference and adds ani_role itself when it starts, so these three
 * show and hide together. The layer class extends this page and fills the nodes by name, so a node
 * renamed here must be renamed there too.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab, skeleton } from '../../../../../engine/pages/elements';
import { cell, list, Page, ref, timeLine } from '../../../../../engine/pages/page';
import { barText, progressBar } from '../../../../../ui/parts/controls/bars';
import { btnGold } from '../../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../../ui/parts/controls/marks';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { campTabs } from '../../../../../ui/parts/layout/tabs';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { materialList } from '../../../main-menu/role/stars/materials/materialList';
import { backdrop, board, MIDDLE, SCREEN, turning, wheel } from '../altarParts';

/**
 * The x of the two figures. Each star badge takes the same x, so a figure and its badge move
 * together.
 */
const [BEFORE, AFTER] = [150, 478];
const FEET = 446;
/**
 * Milliseconds for one turn of the wheel: 360 degrees in 36,000 ms makes 10 degrees a second.
 */
const ROUND = 36_000;

/**
 * Both badges call their label lab_starnum, so a label can be told from the other only through the
 * badge that holds it.
 */
const stars = <const N extends string>(name: N, x: number) =>
  img(
    name,
    { ...MIDDLE, x, y: 478, scaleX: 1.2, scaleY: 1.2 },
    lab('', { ...Words.count, name: 'lab_starnum', centerX: 0, centerY: 0 }),
  );

/**
 * The selection image is 104 wide behind an item of 84, so it shows as a rim of 10 on each side.
 */
const targetCell = () =>
  cell(
    { width: 112, height: 122 },
    img('img_select', { skin: 'jitan/xuanzhong.png', x: 4, y: 2, width: 104, height: 104 }),
    itemGrid({ size: 84, x: 14, y: 12 }),
    progressBar('prg_num', { x: 12, y: 103, width: 88, height: 19 }, barText('lab_prg', { fontSize: 16 })),
    box('box_ready', { x: 14, y: 12, width: 84, mouseEnabled: false }, redDot({ visible: true })),
  );

export const UI_wujiangronghe = Page(
  'view/zhucheng/jitan/UI_wujiangronghe',
  {
    ...SCREEN,
    scripts: [
      [
        'biz/module/city/altar/component/AltarWjrhUICtrl',
        { infoShowUI: ['box_target', 'box_cost'].map((name) => ref(name)) },
      ],
    ],
  },
  backdrop('ronghe'),
  wheel(350, 170),
  img('', { skin: 'jitan/jiantou.png', ...MIDDLE, x: 320, y: 350, width: 76, height: 60 }),
  skeleton('ani_role', { x: AFTER, y: FEET, scaleX: 0.88, scaleY: 0.88 }),
  box(
    'box_target',
    {},
    skeleton('ani_before', { x: BEFORE, y: FEET, scaleX: -0.7, scaleY: 0.7 }),
    stars('img_starnow', BEFORE),
    stars('img_star', AFTER),
    img(
      '',
      { ...Kit.glass_line, x: 190, y: 196, width: 260 },
      img('img_camp', { x: 14, y: 0, width: 48, height: 48 }),
      lab('lab_name', { ...Words.name, centerX: 12, centerY: -1 }),
    ),
  ),
  board(
    box(
      'box_cost',
      { y: 20 },
      materialList('img_target', { x: 36, width: 98, repeatX: 1 }),
      img('', { skin: 'jitan/jia.png', x: 136, y: 36, width: 28, height: 28 }),
      materialList('list_cost', { x: 166, width: 294, repeatX: 3 }),
    ),
    btnGold('btn_ronghe', UIText.TEXT_ALTAR_RONGHE_INFO2, { x: 462, y: 58, width: 140 }),
    img('', { ...Kit.field, x: 28, y: 180, width: 572, height: 224 }),
    list('list_target', { x: 34, y: 184, width: 560, height: 216, repeatX: 5 }, targetCell()),
    emptyHint('box_empty', UIText.TEXT_ALTAR_NO_TARGETS, { x: 114, y: 200 }),
    campTabs({ x: 40, y: 406 }),
  ),
  timeLine('ani1', turning(ROUND)),
);
