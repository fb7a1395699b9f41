/*
 * Lays out the dialog in which a jade is chosen for a hero. Each row of list_jade holds a frame,
 * an icon, a name, a button and an inner list, whose lines pair a value on the left with a skill
 * on the right. The row's height follows from the number of lines, so the fullest jade fits
 * without scrolling inside its row.
 */
import { box, img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnGreen, btnSmallGold } from '../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { namePlate } from '../../../../../ui/parts/goods/namePlate';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { panel } from '../../../../../ui/parts/layout/panel';
import { GOOD, INK, Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

const WIDTH = 548;
/**
 * An icon of 26 at y 1 leaves one pixel above and below it.
 */
const LINE = 28;
/** The most that a jade has of values or of skills. */
const LINES = 5;
/**
 * 84 + 5 * 28 = 224: the lines start at 72 and end at 212, which leaves 12 below them. The cell is
 * 8 higher, and that is the gap between rows.
 */
const HEIGHT = 84 + LINES * LINE;
const word = { ...Words.note, leading: 0, centerY: 0 };

/** What lies on a row is no child of its frame, which takes taps of its own. */
export const UI_hunyuxuanze = DialogPage(
  'view/wujiang/UI_hunyuxuanze',
  {},
  panel(
    '选择魂玉',
    { height: 850 },
    list(
      'list_jade',
      { x: 26, y: 58, width: WIDTH, height: 676 },
      cell(
        { width: WIDTH, height: HEIGHT + 8 },
        img('img_row', { ...Kit.row, width: WIDTH, height: HEIGHT }),
        itemGrid({ size: 100, x: 16, y: (HEIGHT - 100) / 2, scripts: [], mouseEnabled: false }),
        namePlate('lab_name', { fontSize: 22, x: 146, y: 26 }),
        list(
          'list_lines',
          { x: 132, y: 72, width: 400, height: LINES * LINE },
          cell(
            { width: 400, height: LINE },
            img('img_icon', { y: 1, width: 26, height: 26 }),
            lab('lab_value', { ...word, color: INK, x: 32 }),
            box('btn_skill', { x: 200, width: 200, height: LINE }, lab('lab_skill', { ...word, color: GOOD })),
          ),
        ),
        btnSmallGold('btn_equip', '装备', { x: 406, y: 10, width: 124 }),
      ),
    ),
    emptyHint('box_empty', '背包里没有魂玉', { centerX: 0, y: 290 }),
    btnGreen('btn_source', '途径来源', { width: 230, centerX: 0, bottom: 30 }),
  ),
);
