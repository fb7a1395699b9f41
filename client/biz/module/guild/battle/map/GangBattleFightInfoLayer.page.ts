/*
 * Lays out the dialog for one enemy fort: a sheet with its name, power and stars, then the
 * defenders, the rewards, and a lower part. That lower part exists twice in the same place, as
 * three difficulties for a standing fort and as the gain for a ruin, and the view's code shows one
 * of them.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { barText, progressBar } from '../../../../../ui/parts/controls/bars';
import {
  btnGold,
  btnSmallGold,
  btnSmallGreen,
  btnSmallRed,
  btnSmallWood,
} from '../../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../../ui/parts/goods/itemCell';
import { heading, panel } from '../../../../../ui/parts/layout/panel';
import { GOOD, Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { battlePicture, FORT_SKINS, lineup, starRow } from '../parts';

/**
 * In the same proportion of 10 to 9 as the houses on the map and in the list, so the picture is
 * not distorted.
 */
const HOUSE = { x: 14, y: 8, width: 130, height: 117 };
/**
 * Both lower boxes start hidden, since it is not known which one applies until the fort's details
 * have come.
 */
const LOWER = { x: 26, y: 516, width: 548, height: 280, visible: false };

/**
 * One card for a difficulty. The cards start at 0, 186 and 372, and the last ends at 372 + 176 =
 * 548, the full width of the box. The const type parameter keeps the number literal, so names such
 * as `box_level2` stay exact types and the view can reach them by a template string. The button's
 * caption is a text of the defence log without its first and last character.
 */
const difficulty = <const K extends 1 | 2 | 3>(stars: K, button: typeof btnSmallGold) =>
  img(
    `box_level${stars}`,
    { ...Kit.row, x: 186 * (stars - 1), y: 8, width: 176, height: 222 },
    starRow(`box_stars${stars}`, 36, { centerX: 0, y: 20 }),
    lab(`lab_strength${stars}`, { ...Words.head, centerX: 0, y: 68 }),
    lab(`lab_score${stars}`, { ...Words.body, color: GOOD, centerX: 0, y: 104 }),
    button(`btn_level${stars}`, UIText.TEXT_GANG_BATTLE_DEFENCELOG_LAB_5[stars]!.slice(1, -1), {
      x: 22,
      y: 142,
      width: 132,
    }),
  );

/**
 * The cards end at 8 + 222 = 230, which leaves room for the note at 244.
 */
const difficulties = () =>
  box(
    'box_levels',
    LOWER,
    difficulty(1, btnSmallGreen),
    difficulty(2, btnSmallGold),
    difficulty(3, btnSmallRed),
    lab('', { ...Words.note, text: UIText.TEXT_GANG_BATTLE_FIGHTINFO_LAB_4, centerX: 0, y: 244 }),
  );

/**
 * Progress on top, below it a list with room for three attributes, 3 * 34 = 102. Each row reads
 * from left to right: icon, name, present value, arrow, value at the next level. Arrow and next
 * value are filled by the view, which empties them at the highest level.
 */
const gain = () =>
  box(
    'box_gain',
    LOWER,
    heading(UIText.TEXT_GANG_BATTLE_FIGHTINFO_LAB_5, { centerX: 0 }),
    lab('', { ...Words.body, text: UIText.TEXT_GANG_BATTLE_FIGHTINFO_LAB_6, x: 70, y: 42 }),
    progressBar('prg_gain', { fill: 'gold', x: 130, y: 42, width: 344 }, barText('lab_gain')),
    img(
      '',
      { ...Kit.field, x: 64, y: 78, width: 420, height: 118 },
      list(
        'list_gain',
        { x: 24, y: 9, width: 380, height: 102, repeatX: 1 },
        cell(
          { width: 380, height: 34 },
          img('img_icon', { width: 28, height: 28, y: 2 }),
          lab('lab_name', { ...Words.body, x: 38, y: 4 }),
          lab('lab_value', { ...Words.body, x: 150, y: 4 }),
          img('img_next', { ...Kit.arrow_right, width: 28, height: 28, x: 230, y: 2 }),
          lab('lab_next', { ...Words.body, color: GOOD, x: 296, y: 4 }),
        ),
      ),
    ),
    btnGold('btn_gain', UIText.TEXT_GANG_BATTLE_FIGHTINFO_BTN_LAB_1, { x: 184, y: 204 }),
  );

/**
 * Everything is centred on 300: the sheet runs from 26 to 574, and the reward list from 209 to
 * 391. The rubble starts hidden because the stars are shown only after the server has answered.
 */
export const UI_tiaozhanxinxi = DialogPage(
  'view/lianmengzhan/UI_tiaozhanxinxi',
  {},
  panel(
    UIText.TEXT_GANG_BATTLE_FIGHTINFO_TITLE,
    { height: 824 },
    img(
      '',
      { ...Kit.sheet, x: 26, y: 50, width: 548, height: 134 },
      img('', { skin: FORT_SKINS.oppo, ...HOUSE }),
      img('img_rubble', { skin: battlePicture('rubble'), ...HOUSE, visible: false }),
      lab('lab_name', { ...Words.head, x: 160, y: 16 }),
      lab('lab_power', { ...Words.score, fontSize: 24, x: 160, y: 52 }),
      starRow('box_stars', 32, { x: 158, y: 88 }),
      lab('lab_times', { ...Words.body, right: 22, y: 20 }),
      btnSmallWood('btn_log', UIText.TEXT_GANG_BATTLE_FIGHTINFO_LAB_7, { x: 386, y: 58, width: 146 }),
    ),
    heading(UIText.TEXT_GANG_BATTLE_FIGHTINFO_LAB_1, { centerX: 0, y: 194 }),
    lineup('list_heroes', 80, { x: 35, y: 236 }),
    heading(UIText.TEXT_GANG_BATTLE_FIGHTINFO_LAB_2, { centerX: 0, y: 338 }),
    rewardList('list_reward', { x: 209, y: 380, width: 182, height: 86 }),
    lab('', { ...Words.note, text: UIText.TEXT_GANG_BATTLE_FIGHTINFO_LAB_3, centerX: 0, y: 478 }),
    difficulties(),
    gain(),
  ),
);
