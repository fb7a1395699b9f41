/*
 * Lays out the arena's main page: the tier badge in the middle, three round buttons down either
 * side, a row of three opponents and the chests at the foot. The larger groups are built by
 * helpers and joined in the scene at the end. Helpers that return several parts give a tuple,
 * which is spread straight into the scene, so their positions are scene positions. Values that
 * depend on the player have named parts and no text here.
 */
import { UIText } from '../../../core/text/UIText';
import { box, img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../engine/pages/page';
import { barText, progressBar } from '../../../ui/parts/controls/bars';
import { btnAdd, btnClose, btnHelp, btnRound, btnSmallGold, btnSmallGreen } from '../../../ui/parts/controls/buttons';
import { pressable } from '../../../ui/parts/controls/pressable';
import { frame } from '../../../ui/parts/layout/panel';
import { scene } from '../../../ui/parts/layout/scene';
import { pedestal } from '../../../ui/parts/players/pedestal';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { weeklyChest } from '../arena/chestPart';
import { badge, halo, ticketCost } from './parts';

/**
 * Given to both halo and badge, so that they stay on one point when it moves.
 */
const BADGE = { x: 320, y: 296 };
/**
 * The x of the two button columns; the help button lines up with the left one.
 */
const [LEFT, RIGHT] = [18, 558];

/**
 * Makes a button and its caption, 90 further down for each row: row 2 puts the button at 370 and
 * the caption at 430. The caption is 100 wide and starts 18 to the left, so it spans 0 to 100 in
 * the left column and 540 to 640 in the right. `as const` keeps the pair a tuple, so the button's
 * name survives the spread.
 */
const tool = <const N extends string>(name: N, sign: string, text: string, x: number, row: number) =>
  [
    btnRound(name, `zylt/${sign}.png`, { x, y: 190 + 90 * row }),
    lab('', { ...Words.art, fontSize: 18, text, x: x - 18, y: 250 + 90 * row, width: 100, align: 'center' }),
  ] as const;

/**
 * The promotion button and the bar under it share the middle x of 480, so they should be moved
 * together.
 */
const standing = () =>
  [
    halo('img_halo', 460, BADGE),
    badge('img_tier', 250, BADGE),
    img(
      '',
      { ...Kit.ribbon, width: 300, height: 60, centerX: 0, y: 398 },
      lab('', { ...Words.art, text: UIText.TEXT_ZYLT_MAIN_LAB_2, x: 66, centerY: -5 }),
      lab('lab_tier', { ...Words.banner, fontSize: 36, stroke: 6, x: 158, centerY: -5 }),
    ),
    img(
      '',
      { ...Kit.glass, x: 106, y: 326, width: 102, height: 72 },
      lab('', { ...Words.art, fontSize: 18, stroke: 4, text: UIText.TEXT_ZYLT_MAIN_LAB_5, centerX: 0, y: 10 }),
      lab('lab_rank', { ...Words.power, fontSize: 22, stroke: 4, centerX: 0, y: 36 }),
    ),
    img(
      'btn_promotion',
      pressable({ skin: 'zylt/promotion.png', x: 440, y: 288, width: 80, height: 80 }),
      lab('', { ...Words.power, fontSize: 20, text: UIText.TEXT_ZYLT_MAIN_LAB_1, centerX: 0, y: 62 }),
    ),
    progressBar('prg_promotion', { x: 432, y: 375, width: 96, height: 22, fill: 'gold' }, barText('lab_promotion')),
  ] as const;

/**
 * Three cells of 208 fill the list's 624, and the cell is as high as the list, so one row is in
 * view. The figure stands at half the width, and the button leaves 26 on both sides.
 */
const opponent = () =>
  cell(
    { width: 208, height: 340 },
    pedestal('box_figure', { x: 104, y: 186, scaleX: 0.8, scaleY: 0.8, stone: 'bronze' }),
    btnSmallGold('btn_fight', UIText.TEXT_ZLZY_MAIN_BTN_LAB_1, { x: 26, y: 276, width: 156 }, ...ticketCost(14)),
  );

/**
 * The bar and the three chests sit in a box of their own, so that they can be hidden while the
 * labels beside them stay.
 */
const chests = () =>
  frame(
    '',
    { x: 20, y: 858, height: 150 },
    lab('', { ...Words.head, fontSize: 24, text: UIText.TEXT_ZYLT_MAIN_LAB_6, x: 40, y: 28 }),
    lab('', { ...Words.note, fontSize: 18, text: UIText.TEXT_ZYLT_MAIN_LAB_4, x: 40, y: 64 }),
    lab('lab_quality', { ...Words.body, x: 40, y: 92 }),
    lab('lab_wins', { ...Words.body, x: 106, y: 92 }),
    box(
      'box_chests',
      { x: 180, y: 2, width: 400, height: 126 },
      progressBar('prg_chests', { y: 80, width: 352, height: 20, fill: 'gold' }),
      ...[0, 1, 2].map((index) => weeklyChest(index, 58)),
    ),
  );

/**
 * The bands are stacked closely: the ticket strip ends at 514, the opponents run from 516 to 856,
 * and the chests begin at 858. Making one of them higher means moving those below.
 */
export const UI_zylt = DialogPage(
  'view/zylt/UI_zylt',
  {},
  scene(
    'res/ui/zylt_bg.jpg',
    ...standing(),
    img(
      '',
      { ...Kit.glass_line, width: 470, centerX: 0, y: 118 },
      lab('lab_season', { ...Words.art, x: 60, width: 160, align: 'right', centerY: 0 }),
      lab('lab_time', { ...Words.power, fontSize: 20, stroke: 5, x: 228, centerY: 0 }),
    ),
    ...tool('btn_rankReward', 'bands', UIText.TEXT_ZYLT_RANK_TITLES[0]!, LEFT, 0),
    ...tool('btn_rank', 'ranks', UIText.TEXT_ZYLT_RANK_TITLES[1]!, LEFT, 1),
    ...tool('btn_record', 'records', UIText.TEXT_ZYLT_RECORD_TITLE, LEFT, 2),
    ...tool('btn_honor', 'honour', UIText.TEXT_ZYLT_HONOR_TITLE, RIGHT, 0),
    ...tool('btn_tierReward', 'gifts', '段位奖励', RIGHT, 1),
    ...tool('btn_format', 'teams', '布阵', RIGHT, 2),
    list('list_oppo', { x: 8, y: 516, width: 624, height: 340, repeatX: 3 }, opponent()),
    img(
      '',
      { ...Kit.glass, x: 10, y: 462, width: 172, height: 52 },
      img('img_tickets', { x: 6, y: 4, width: 44, height: 44 }),
      lab('lab_tickets', { ...Words.count, fontSize: 22, x: 48, width: 78, align: 'center', centerY: 0 }),
      btnAdd('btn_add', { right: 6, centerY: 0 }),
    ),
    btnSmallGreen('btn_refresh', UIText.TEXT_ZYLT_MAIN_BTN_LAB_1, { x: 510, y: 458, width: 120 }),
    chests(),
    btnHelp('btn_info', { x: LEFT, y: 110 }),
    btnClose({ right: 18, top: 110 }),
  ),
);
