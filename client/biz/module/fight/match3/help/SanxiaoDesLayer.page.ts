/*
 * Lays out the help dialog of the gem board as fixed data: the formation with the rules beside it,
 * then one strip for each special gem and each swap of two. Small builders make the strips, and
 * the pictures come from the board's own skin tables, so the help shows the same gems as the game.
 */
import { box, img, lab, scroll } from '../../../../../engine/pages/elements';
import { type AnyEl, DialogPage } from '../../../../../engine/pages/page';
import { frame, heading, titlePlate } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { SanxiaoConst } from '../model/SanxiaoConst';

const { CELL_PATHS, CELL_PATHS_1 } = SanxiaoConst;
/**
 * Both tables are indexed by element, with an empty entry at 0, so the holes in these patterns
 * matter: wood is 3 and fire is 4 in each. The formation below repeats by hand the slots of
 * SLOT_OF and must change with it.
 */
const [, EARTH, METAL, WOOD, FIRE, WATER, RAINBOW] = CELL_PATHS;
const [, , , STRIPED_WOOD, STRIPED_FIRE] = CELL_PATHS_1;
const WIDTH = 544;
/**
 * Lanes of the formation are 48 apart, which leaves 4 between gems.
 */
const GEM = 44;

const gem = (skin: string, x: number, y: number, size = GEM) => img('', { skin, width: size, height: size, x, y });
const text = <const N extends string>(name: N, words: string, x: number, y: number, width: number) =>
  lab(name, { ...Words.body, fontSize: 20, text: words, x, y, width, wordWrap: true });
const sheet = <const K extends readonly AnyEl[]>(y: number, height: number, ...kids: K) =>
  img('', { ...Kit.sheet, width: WIDTH, height, y }, ...kids);

/** Gems and signs in a line at the left, and what they mean beside them. */
const rule = (y: number, shown: readonly string[], words: string) =>
  sheet(
    y,
    70,
    box(
      '',
      { x: 140 - shown.length * 18, y: 14 },
      ...shown.map((one, i) =>
        one.endsWith('.png')
          ? gem(one, i * 36 - 2, 0, 40)
          : lab('', { ...Words.head, text: one, x: i * 36, y: 4, width: 36, align: 'center' }),
      ),
    ),
    lab('', { ...Words.body, fontSize: 20, text: words, x: 280, centerY: 0 }),
  );

/** The left side as it stands: the back row, then the front row. */
const formation = (x: number, y: number) =>
  img(
    '',
    { ...Kit.field, width: 160, height: 190, x, y },
    ...[
      ['后排', FIRE, RAINBOW, WATER],
      ['前排', EARTH, METAL, WOOD],
    ].map(([name, ...skins], column) =>
      box(
        '',
        { x: 24 + column * 66, y: 8 },
        lab('', { ...Words.note, text: name, x: 2 }),
        ...skins.map((skin, lane) => gem(skin, 0, 30 + lane * 48)),
      ),
    ),
  );

/**
 * A strip is 70 high and the next starts 74 lower; the last ends at 774, just inside the 776 of
 * the scroll area. Signs are centred about x 140 at 36 each, so seven reach from 14 to 266, and
 * eight would run into the words at 280. The text of lab_rules is empty here because the page's
 * class fills it.
 */
export const UI_sanxiaoshuoming = DialogPage(
  'view/zhandou/UI_sanxiaoshuoming',
  {},
  frame(
    'imgbg',
    { height: 880 },
    titlePlate('三消说明'),
    scroll(
      'panel_img',
      { x: 28, y: 50, width: WIDTH, height: 776 },
      heading('消除蓄怒', { x: 52, y: 0 }),
      sheet(36, 218, formation(14, 14), text('lab_rules', '', 188, 30, 344)),
      heading('特殊宝石', { x: 52, y: 262 }),
      rule(296, [FIRE, FIRE, FIRE, FIRE, '=', STRIPED_FIRE], '四连生成闪光宝石\n消除时清空一行或一列'),
      rule(370, [WATER, WATER, WATER, WATER, WATER, '=', RAINBOW], '五连或L形、T形\n生成八卦宝石'),
      heading('交换组合', { x: 52, y: 448 }),
      rule(482, [RAINBOW, '+', METAL], '消除全部同色宝石'),
      rule(556, [STRIPED_WOOD, '+', STRIPED_WOOD], '同色闪光宝石互换\n清空一行和一列'),
      rule(630, [RAINBOW, '+', STRIPED_FIRE], '同色宝石全部变为\n闪光宝石并引爆'),
      rule(704, [RAINBOW, '+', RAINBOW], '清空整个棋盘'),
    ),
    lab('', { ...Words.note, text: '点击任意位置关闭', centerX: 0, y: 830 }),
  ),
);
