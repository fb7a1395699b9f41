/*
 * Lays out the guild battle's main page. Forts, ranking and attempts sit together in `box_map`, so
 * that they can be hidden as one, and a tip has a box of its own. The score, the gain and the side
 * buttons lie outside both and stay when the map goes. Later elements are drawn over earlier ones,
 * so the order within the page matters.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, btn, clip, img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { countdown } from '../../../../../ui/parts/controls/bars';
import { btnClose, btnHelp, btnSmallGold } from '../../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { ON_DARK, Words } from '../../../../../ui/parts/Words';
import { FORT_PLACES } from '../../../../../ui/tables/fortPlaces';
import { Kit } from '../../../../../ui/tables/Kit';
import { battlePicture, starRow } from '../parts';
import { sideButtonY } from './sideButtons';

/**
 * For the small captions on the map; where one needs another size or colour, it overrides that
 * after the spread.
 */
const SMALL = { ...Words.art, fontSize: 17, stroke: 4 };
const HOUSE = { width: 140, height: 126, x: 8 };
/** From the top of a fort's picture to the line that it stands on. */
const FOOT = 118;

/**
 * Builds one fort from the point where it stands. That point is the middle of the slot, hence 78,
 * half of 156: a fort at 300, 500 gets its box at 222, 382. Only the box's name carries the
 * number, counted from 1. The parts inside have the same names in each slot and must be looked up
 * within their box. The fire takes no mouse events, so that a tap on it still reaches the fort.
 */
const fortSlot = ([x, foot]: readonly [number, number], index: number) =>
  box(
    '',
    pressable({ name: `box_fort${index + 1}`, x: x - 78, y: foot - FOOT, width: 156, height: 170 }),
    img('', { name: 'img_fort', ...HOUSE }),
    img('', { name: 'img_rubble', skin: battlePicture('rubble'), ...HOUSE }),
    clip('', {
      name: 'ani_fire',
      source: 'res/ani/effect_ui/UI_judian_huo.ani',
      x: 78,
      y: 48,
      scaleX: 0.95,
      scaleY: 0.75,
      autoPlay: true,
      mouseEnabled: false,
    }),
    img('', { ...Kit.glass, y: 122, width: 156, height: 50 }),
    lab('', { ...Words.art, shades: ON_DARK, fontSize: 19, stroke: 3, name: 'lab_name', centerX: 0, y: 127 }),
    lab('', { ...SMALL, fontSize: 16, color: Words.power.color, name: 'lab_power', centerX: 0, y: 149 }),
    img('', { ...Kit.glass, x: 28, y: 96, width: 100, height: 30 }),
    starRow('', 26, { centerX: 0, y: 98 }),
    img(
      '',
      { ...Kit.btn_round, x: -2, y: 94, width: 34, height: 34 },
      lab('', { ...SMALL, text: `${index + 1}`, centerX: 0, centerY: -1 }),
    ),
  );

/**
 * The score of one side. The two pennants lie symmetrically about 320, from 72 to 308 and from 332
 * to 568. `middle` shifts name, star and number together away from the sign between them, 8 to the
 * left for one's own side and 8 to the right for the enemy's. The literal type of `side` keeps
 * names such as `lab_selfStar` exact.
 */
const pennant = <const S extends 'self' | 'oppo'>(side: S, x: number, middle: number) =>
  img(
    '',
    { skin: battlePicture(`pennant_${side}`), x, width: 236, height: 92 },
    lab(`lab_${side}Name`, { ...Words.art, fontSize: 24, centerX: middle, y: 14 }),
    img('', { skin: 'tongyong/xing_zi1.png', width: 32, height: 32, centerX: middle - 28, y: 45 }),
    lab(`lab_${side}Star`, { ...Words.power, fontSize: 32, x: 112 + middle, y: 44 }),
  );

/**
 * The panel spans the whole width, so it lets taps on its empty parts through to what lies
 * beneath.
 */
const fightPanel = () =>
  box(
    'box_fight',
    { y: 108, width: 640, height: 140, mouseThrough: true },
    pennant('self', 72, -8),
    pennant('oppo', 332, 8),
    img('', { skin: battlePicture('versus'), width: 84, height: 84, centerX: 0, y: 4 }),
    img(
      '',
      { ...Kit.glass_line, width: 260, height: 38, centerX: 0, y: 94 },
      countdown('lab_time', { ...Words.art, fontSize: 22, x: 100, y: 7 }),
    ),
  );

/**
 * The whole panel is the button. Its list ignores the mouse, or it would catch the taps meant for
 * the panel. There is room for three rows, 3 * 27 = 81.
 */
const rankPanel = () =>
  img(
    'btn_rank',
    { ...Kit.glass, ...pressable({ x: 8, y: 252, width: 196, height: 126 }) },
    lab('', { ...Words.power, fontSize: 20, stroke: 4, text: UIText.TEXT_GANG_BATTLE_RANK_TITLE, centerX: 0, y: 9 }),
    list(
      'list_top',
      { x: 14, y: 38, width: 172, height: 81, repeatX: 1, mouseEnabled: false },
      cell(
        { width: 172, height: 27 },
        lab('lab_rank', { ...SMALL, color: Words.power.color, x: 4, y: 2 }),
        lab('lab_name', { ...SMALL, x: 28, y: 2 }),
      ),
    ),
  );

/**
 * Shows 0 until the view fills in the level. It ends at 410 + 222 = 632, as far from the right
 * edge as the ranking is from the left, and its icon juts out by 24.
 */
const gainBadge = () =>
  img(
    'box_gain',
    { ...Kit.glass, x: 410, y: 250, width: 222, height: 58 },
    img('', { skin: battlePicture('gain'), x: -24, y: -3, width: 64, height: 64 }),
    lab('', { ...SMALL, text: UIText.TEXT_GANG_BATTLE_FIGHTINFO_LAB_6, x: 44, y: 8 }),
    lab('lab_gain', { ...Words.power, fontSize: 22, text: '0', x: 90, y: 5 }),
    lab('', { ...SMALL, fontSize: 15, stroke: 3, text: UIText.TEXT_GANG_BATTLE_MAP_TIP3, x: 44, y: 33 }),
  );

/**
 * One name serves for both the node and its picture, so a new button needs a picture of the same
 * name. The height given here is only the initial one: once the battle is over, the chest and shop
 * buttons stand elsewhere.
 */
const sideButton = <const N extends string>(name: N, place: number) =>
  btn(`btn_${name}`, { skin: battlePicture(`btn_${name}`), x: 552, y: sideButtonY(place), width: 84, height: 92 });

/**
 * The background is 1280 high and fixed to the bottom of a page of 1136, so it reaches 144 above
 * the top and covers taller screens. The forts are numbered before they are reversed, so
 * `box_fort1` is still the first of FORT_PLACES although it is drawn last. Help and close come at
 * the end because they share the band of the fight panel and must lie above it.
 */
export const UI_lianmengzhan = DialogPage(
  'view/lianmengzhan/UI_lianmengzhan',
  {},
  box(
    '',
    { width: 640, height: 1136 },
    img('', { skin: 'res/ui/lianmengzhan_bg.jpg', width: 640, height: 1280, bottom: 0 }),
    box(
      'box_map',
      { width: 640, height: 1136, mouseThrough: true },
      // The nearer ones first, so that no smoke lies over the names behind them.
      ...FORT_PLACES.map(fortSlot).reverse(),
      rankPanel(),
      btnSmallGold('btn_switch', UIText.TEXT_GANG_BATTLE_MAP_BTN_LAB_8[0]!, { x: 14, y: 954, width: 160 }),
      img(
        '',
        { ...Kit.glass, x: 384, y: 964, width: 162, height: 44 },
        lab('lab_times', { ...Words.art, centerX: 0, centerY: -1 }),
      ),
    ),
    box(
      'box_tip',
      { x: 40, y: 380, width: 490, height: 410 },
      img('', { skin: battlePicture('drum'), width: 460, height: 300, centerX: 0 }),
      img(
        '',
        { ...Kit.glass, y: 300, width: 490, height: 110 },
        lab('lab_tip', {
          ...Words.art,
          fontSize: 24,
          text: UIText.TEXT_GANG_BATTLE_MAP_TIP,
          x: 24,
          width: 442,
          height: 110,
          wordWrap: true,
          leading: 8,
          align: 'center',
          valign: 'middle',
        }),
      ),
    ),
    fightPanel(),
    gainBadge(),
    sideButton('duizhen', 0),
    sideButton('atklist', 1),
    sideButton('atklog', 2),
    sideButton('reward', 3),
    sideButton('box', 4),
    sideButton('ach', 5),
    sideButton('shop', 6),
    btnHelp('btn_help', { x: 6, y: 122 }),
    btnClose({ right: 6, top: 122 }),
  ),
);
