/*
 * Lays out the gauntlet map: a painting, the road with its stations and chests, and a bottom frame
 * with earnings, hero strip and buttons. Positions come from route.ts, and the names built here
 * are the ones GgzjLayer looks up to set skins, texts and taps. The road stays hidden until the
 * layer has a map reply to draw.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list, nested, timeLine } from '../../../../../engine/pages/page';
import { btnClose, btnHelp, btnSmallGold, btnSmallGreen } from '../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { lifeBar } from '../../../../../ui/parts/heroes/lifeBar';
import { frame, titlePlate } from '../../../../../ui/parts/layout/panel';
import { UI_readyChest } from '../../../../../ui/parts/progress/readyChest.page';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { UISkin } from '../../../../../ui/tables/UISkin';
import { LEDGES, SKY_ROOM, type Spot, STATION } from './route';

const CHEST = 68;
const HERO = 72;

/**
 * Puts the foot of the building on the spot, not its corner: the spot [100, 776] gives an image at
 * x 44, y 676. Names count from 0 and the plate from 1, so img_0 shows "1"; GgzjLayer finds a
 * station by its level minus 1.
 */
const station = ([x, y]: Spot, index: number) =>
  img(
    '',
    {
      name: `img_${index}`,
      x: x - STATION.width / 2,
      y: y - STATION.foot,
      width: STATION.width,
      height: STATION.height,
    },
    img(
      '',
      { ...Kit.name_plate, centerX: 0, y: STATION.foot - 6, width: 44, height: 26 },
      lab('', { ...Words.art, fontSize: 18, stroke: 3, text: `${index + 1}`, centerX: 0, centerY: 0 }),
    ),
  );

/**
 * Lays the still chest and its animated twin on the same place, the twin scaled by 0.68 to match.
 * The twin starts hidden and takes no pointer, so a tap reaches the still image. The bottom edge
 * lies 6 below the spot: for y 774 the top is 712 and 712 + 68 is 780.
 */
function chest([x, y]: Spot, order: number) {
  const at = { x: x - CHEST / 2, y: y - CHEST + 6 };
  const hopping = { scaleX: CHEST / 100, scaleY: CHEST / 100, mouseEnabled: false, visible: false };
  return [
    img('', { ...at, name: `img_box${order}`, skin: UISkin.BOX_SKIN[0], width: CHEST, height: CHEST }),
    nested('', UI_readyChest, { ...at, ...hopping, name: `view_box${order}` }),
  ];
}

/**
 * The halo is listed before the stations and the swords after them, so one lies behind the
 * buildings and the other in front.
 */
const route = box(
  'box_route',
  { visible: false },
  img('img_halo', { skin: 'ggzj/guang.png', width: 190, height: 190, anchorX: 0.5, anchorY: 0.7 }),
  ...LEDGES.flatMap(({ stations }) => stations).map(station),
  ...LEDGES.flatMap((ledge, index) => chest(ledge.chest, index + 1)),
  box(
    'ani_fight',
    { mouseEnabled: false },
    img('img_swords', { skin: 'ggzj/zhandou.png', width: 64, height: 72, anchorX: 0.5, anchorY: 1 }),
  ),
);

/**
 * The literal type of N keeps the names exact, img_icon1 and lab_1 for example, so that GgzjLayer
 * can index them by slot number.
 */
const earned = <const N extends 1 | 2>(number: N, x: number) =>
  img(
    '',
    { ...Kit.field, x, y: 18, width: 132, height: 36 },
    img(`img_icon${number}`, { x: 2, width: 36, height: 36 }),
    lab(`lab_${number}`, { ...Words.body, x: 44, centerY: 0 }),
  );

/**
 * Six cells of 78 fill the width of 468. The dead mark and the revive button belong to each cell,
 * and showHero switches them by the hero's life.
 */
const strip = list(
  'lst_format',
  { x: 26, y: 62, width: 468, height: 114, repeatX: 6, repeatY: 1 },
  cell(
    { width: 78, height: 114 },
    itemGrid({ size: HERO, x: 4, y: 4 }),
    lifeBar({ x: 4, y: 88, width: HERO }),
    img('img_dead', { skin: 'ggzj/zhenwang.png', x: 6, y: 20, width: 68, height: 40 }),
    btnSmallGreen('btn_revive', UIText.TEXT_RELIFE_BTN_LAB, { x: -11, y: 59, width: 102, scaleX: 0.7, scaleY: 0.64 }),
  ),
);

/**
 * Both the painting and the page box hold to the bottom, so the extra 144 of the painting's 1280
 * stick out above and the road stays under its points. In ani_current the last values equal the
 * first, so the loop has no jump. The swords move inside ani_fight, which leaves the box itself
 * free to be placed at a station.
 */
export const UI_guoguanzhanjiang = DialogPage(
  'view/fuben/guoguanzhanjiang/UI_guoguanzhanjiang',
  { openEffect: null },
  img('img_land', { width: 640, height: 1136 + SKY_ROOM, bottom: 0 }),
  box(
    '',
    { width: 640, height: 1136, bottom: 0, mouseThrough: true },
    box('', { width: 640, y: 140 }, titlePlate('', 320, 'lab_mode')),
    route,
    btnHelp('btn_help', { x: 12, y: 112 }),
    btnClose({ right: 12, top: 112 }),
    frame(
      '',
      { x: 4, y: 816, width: 632, height: 200 },
      lab('', { ...Words.note, text: UIText.TEXT_GGZJ_INFO_LAB_4, x: 46, y: 25 }),
      earned(1, 202),
      earned(2, 346),
      strip,
      btnSmallGold('btn_shop', '坊市', { x: 502, y: 30, width: 104 }),
      btnSmallGreen('btn_relife', UIText.TEXT_RELIFE_BTN_LAB, { x: 502, y: 100, width: 104 }),
    ),
  ),
  timeLine('ani_current', [
    { node: 'img_swords', at: 0, values: { y: -74 } },
    { node: 'img_swords', at: 550, values: { y: -88 }, ease: 'cubicInOut' },
    { node: 'img_swords', at: 1100, values: { y: -74 }, ease: 'cubicInOut' },
    { node: 'img_halo', at: 0, values: { alpha: 0.6 } },
    { node: 'img_halo', at: 550, values: { alpha: 1 }, ease: 'cubicInOut' },
    { node: 'img_halo', at: 1100, values: { alpha: 0.6 }, ease: 'cubicInOut' },
  ]),
);
