/*
 * Builds a floor of the vault: the picture behind, the five posts with their loot, two fires, the
 * stairs, and the frame with the heroes and the two remedies. The floor hangs on the bottom edge
 * and the title, tools and chest on the top edge, so a taller stage widens the space between them.
 * Small builders make the repeated parts, and the names they give are what the layer, the
 * controller and the timeline work with.
 */
import { BOSS_POSITION } from '../../../../../protocol/enums/raid';
import { UIText } from '../../../../core/text/UIText';
import { box, btn, img, lab, skeleton } from '../../../../engine/pages/elements';
import { type AnyEl, cell, DialogPage, list, nested, ref, timeLine } from '../../../../engine/pages/page';
import { btnClose, btnHelp } from '../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { lifeBar } from '../../../../ui/parts/heroes/lifeBar';
import { frame, titlePlate } from '../../../../ui/parts/layout/panel';
import { UI_readyChest } from '../../../../ui/parts/progress/readyChest.page';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { BRAZIERS, POSTS, STAIRS, VAULT_HEADROOM } from './vaultPlan';

const HERO = 68;
const LOOT = 76;
/**
 * With this, x and y mean the middle of a picture.
 */
const CENTRED = { anchorX: 0.5, anchorY: 0.5 };

/**
 * The icon is 6 larger than the glow behind it and shifted by 3, so it overhangs evenly on the
 * left and right, and rises 8 above the top.
 */
const loot = (index: number, x: number, y: number) =>
  img(
    '',
    { ...CENTRED, name: `img_box${index}`, skin: 'qxwc/guang.png', x, y, width: LOOT, height: LOOT },
    img('', { name: 'img_icon', x: -3, y: -8, width: LOOT + 6, height: LOOT + 6 }),
    lab('', { ...Words.count, name: 'lab_num', fontSize: 18, stroke: 4, centerX: 0, y: LOOT - 18 }),
  );

/**
 * The point given is where the feet stand. A guard has size 0.62, so the feet lie round(240 *
 * 0.62) = 149 below the top of the box, and the box starts at y - 149; for the boss, at 1.02, it
 * is 245. The further 46 of the height make room for the name.
 */
function position<const N extends 1 | 2 | 3 | 4 | 100>(level: N, [x, y]: readonly [number, number]) {
  const isBoss = level === BOSS_POSITION;
  const size = isBoss ? 1.02 : 0.62;
  const [width, feet] = [210, Math.round(240 * size)];
  const middle = width / 2;
  // Heroes look to the left by themselves; the guards face the middle.
  const scaleX = x < 320 ? -size : size;
  // Starts hidden, until there is something to show at the post. The loot lies over the figure,
  // and piece 0 comes last: the pieces are 76 wide but only 70 apart, so the middle one, set
  // lower, covers the edges of its neighbours.
  return box(
    `img_${level}`,
    { x: x - middle, y: y - feet, width, height: feet + 46, visible: false },
    skeleton('', { name: 'ani_hero', x: middle, y: feet, scaleX, scaleY: size }),
    img('', {
      ...(isBoss ? Kit.ribbon : Kit.name_plate),
      name: 'img_name',
      centerX: 0,
      y: feet + 12,
      width: isBoss ? 210 : 140,
      height: isBoss ? 42 : 32,
    }),
    lab('', { ...Words.art, name: 'lab_name', stroke: 4, centerX: 0, y: feet + 18 }),
    loot(2, middle + 70, feet - 42),
    loot(1, middle - 70, feet - 42),
    loot(0, middle, feet - 14),
  );
}

/**
 * The type parameters keep the button's name and those of its kids as literals, so that a label
 * passed in, such as `lab_cure`, becomes a typed field of the page. Kids come last and lie over
 * picture and caption.
 */
const tool = <const N extends string, const K extends readonly AnyEl[]>(
  name: N,
  picture: string,
  text: string,
  [x, y]: [number, number],
  ...kids: K
) =>
  btn(
    name,
    pressable({ ...Kit.btn_round, x, y, width: 68, height: 68 }),
    img('', { skin: `qxwc/${picture}.png`, x: 7, y: 5, width: 54, height: 54 }),
    lab('', { ...Words.art, fontSize: 18, stroke: 4, text, centerX: 0, y: 62 }),
    ...kids,
  );
/**
 * The number in stock, at the button's upper right corner and 6 above its edge.
 */
const stock = <const N extends string>(name: N) =>
  lab(name, { ...Words.power, fontSize: 22, stroke: 5, right: 0, y: -6 });

/**
 * Two chests in one place: the still picture, and the nested one that hops when a reward is ready.
 * The nested one takes no taps, or it would keep them from `img_chest` below.
 */
const chest = box(
  '',
  { x: 520, y: 196, width: 112, height: 150 },
  img('', { ...Kit.glass, width: 112, height: 150 }),
  img('img_chest', { ...CENTRED, x: 56, y: 48, width: 84, height: 84 }),
  nested('view_chest', UI_readyChest, { x: 14, y: 6, scaleX: 0.84, scaleY: 0.84, mouseEnabled: false }),
  lab('', { ...Words.art, fontSize: 18, stroke: 4, text: UIText.TEXT_QXWC_MAIN_LAB_2, centerX: 0, y: 94 }),
  lab('lab_progress', { ...Words.power, fontSize: 22, stroke: 4, centerX: 0, y: 118 }),
);

/**
 * Centred on the x of STAIRS, from 110 above the point to 60 below. It stays hidden until the
 * floor is cleared; on the last floor `lab_end` shows in the same area instead.
 */
const stairs = btn(
  'btn_next',
  { skin: 'qxwc/louti.png', x: STAIRS[0] - 100, y: STAIRS[1] - 110, width: 200, height: 170, visible: false },
  img('img_arrow', { skin: 'qxwc/jiantou.png', centerX: 0, y: 20, width: 64, height: 64 }),
  lab('', { ...Words.banner, fontSize: 34, stroke: 7, text: '下一层', centerX: 0, y: -26 }),
);

/**
 * Six cells of 74 fill the width of 444 exactly. The label for the fallen lies over the life bar.
 */
const strip = list(
  'lst_heros',
  { x: 22, y: 24, width: 444, height: 104, repeatX: 6, repeatY: 1 },
  cell(
    { width: 74, height: 104 },
    itemGrid({ size: HERO, x: 4, y: 4 }),
    lifeBar({ x: 4, y: 84, width: HERO }),
    lab('lab_dead', { ...Words.note, fontSize: 18, text: '阵亡', centerX: 1, y: 82 }),
  ),
);

/**
 * Anchored at 0.7 of its height, so a flame that stretches grows more upwards than downwards.
 */
const fire = <const N extends 0 | 1>(index: N) =>
  img(`img_fire${index}`, {
    skin: 'qxwc/huo.png',
    x: BRAZIERS[index][0],
    y: BRAZIERS[index][1],
    width: 110,
    height: 130,
    anchorX: 0.5,
    anchorY: 0.7,
  });
/**
 * Starts and ends at full size, so the loop closes without a jump. The two fires get different
 * middles, 380 and 620, and so do not flicker in step.
 */
const flicker = (node: string, middle: number) => [
  { node, at: 0, values: { scaleX: 1, scaleY: 1 } },
  { node, at: middle, values: { scaleX: 0.9, scaleY: 1.16 }, ease: 'cubicInOut' as const },
  { node, at: 1000, values: { scaleX: 1, scaleY: 1 }, ease: 'cubicInOut' as const },
];

/**
 * The script entry attaches the controller that the layer later fetches, and hands it the five
 * posts by number. As children they have another order, post 100 first, so the others lie over it.
 * The vault picture is taller than the page and stands on the bottom edge, so its extra height
 * serves taller stages. Both large boxes let taps through, since the upper one may overlap the
 * floor.
 */
export const UI_qixiwuchao = DialogPage(
  'view/zhucheng/rongyaozhanchang/qixiwuchao/UI_qixiwuchao',
  {
    openEffect: null,
    scripts: [
      [
        'biz/module/honor/qxwc/components/GWarQxwcUICtrl',
        { heroNodes: ['img_1', 'img_2', 'img_3', 'img_4', 'img_100'].map((name) => ref(name)) },
      ],
    ],
  },
  img('img_vault', { width: 640, height: 1136 + VAULT_HEADROOM, bottom: 0 }),
  box(
    '',
    { width: 640, height: 1136, bottom: 0, mouseThrough: true },
    fire(0),
    fire(1),
    position(100, POSTS[4]),
    position(3, POSTS[2]),
    position(4, POSTS[3]),
    position(1, POSTS[0]),
    position(2, POSTS[1]),
    stairs,
    lab('lab_end', { ...Words.banner, fontSize: 40, stroke: 8, text: '宝库已探尽', centerX: 0, y: STAIRS[1] - 26 }),
    frame(
      '',
      { x: 4, y: 864, width: 632, height: 150 },
      strip,
      tool('btn_cure', 'huishengwan', UIText.TEXT_QXWC_MAIN_BTN_LAB_1, [468, 26], stock('lab_cure')),
      tool('btn_poison', 'wudusan', UIText.TEXT_QXWC_MAIN_BTN_LAB_2, [538, 26], stock('lab_poison')),
    ),
  ),
  box(
    '',
    { width: 640, height: 400, top: 0, mouseThrough: true },
    box('', { width: 640, y: 140 }, titlePlate('', 460, 'lab_title')),
    img(
      '',
      { ...Kit.glass_line, centerX: 0, y: 182, width: 320, height: 34 },
      lab('', { ...Words.art, stroke: 4, text: UIText.TEXT_QXWC_MAIN_LAB_1, x: 44, centerY: 0 }),
      lab('lab_time', { ...Words.power, fontSize: 20, stroke: 4, x: 140, centerY: 0 }),
    ),
    btnHelp('btn_help', { x: 12, y: 112 }),
    btnClose({ right: 12, top: 112 }),
    tool('btn_rank', 'paihang', UIText.TEXT_QXWC_RANK_TITLE, [16, 196]),
    tool('btn_shop', 'shangdian', UIText.TEXT_QXWC_MAIN_BTN_LAB_3, [16, 294]),
    chest,
  ),
  timeLine('ani_vault', [
    ...flicker('img_fire0', 380),
    ...flicker('img_fire1', 620),
    { node: 'img_arrow', at: 0, values: { y: 20 } },
    { node: 'img_arrow', at: 500, values: { y: 40 }, ease: 'cubicInOut' },
    { node: 'img_arrow', at: 1000, values: { y: 20 }, ease: 'cubicInOut' },
  ]),
);
