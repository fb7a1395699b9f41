/*
 * Lays out four record dialogs of the guild battle: pairings, challenge log, a fort's defence log
 * and the ranking. Each is a panel of the same height around one scrolling list, and small
 * builders make the parts they share. Node names are the contract with the layers that extend
 * these pages, which find their labels, tabs and lists by them.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, btn, digits, html, img, lab } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { btnGold, btnHelp, btnSmallGreen } from '../../../../../ui/parts/controls/buttons';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { heading, headScene, inkHills, panel } from '../../../../../ui/parts/layout/panel';
import { listRow } from '../../../../../ui/parts/layout/rows';
import { ownRankRow, rankRow } from '../../../../../ui/parts/players/ranks';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { UISkin } from '../../../../../ui/tables/UISkin';
import { battlePicture, lineup } from '../parts';

const HEIGHT = { height: 850 };
/**
 * One row per line, from x 26 to 574, which leaves the same 26 at the right of a panel 600 wide.
 */
const COLUMN = { x: 26, width: 548, repeatX: 1 };
/**
 * The own pairing, the list rows and the guild boxes share this height. The own row spans y 98 to
 * 220, so a taller one would soon meet the heading at 230.
 */
const PAIRING = 122;

/**
 * The y given lies within the list of each dialog, since the hint takes the place of missing rows.
 * The layers show and hide it as box_empty.
 */
const noChallenges = (y: number) => emptyHint('box_empty', UIText.TEXT_ZSD_RECORD_TIP, { centerX: 0, y });

/**
 * The label names end in the side, as showPairing expects. Side A gets the pennant_self picture in
 * every pairing, also in those between other guilds.
 */
const guild = <const S extends string>(side: S, x: number) =>
  box(
    '',
    { x, width: 224, height: PAIRING },
    img(
      '',
      { skin: battlePicture(side === 'A' ? 'pennant_self' : 'pennant_oppo'), y: 10, width: 224, height: 50 },
      lab(`lab_name${side}`, { ...Words.art, fontSize: 22, centerX: 0, centerY: -1 }),
    ),
    lab(`lab_level${side}`, { ...Words.note, centerX: 0, y: 64 }),
    lab(`lab_power${side}`, { ...Words.note, centerX: 0, y: 88 }),
  );

/**
 * A function and not a constant, so that the own row and the list row each get elements of their
 * own. In a row 548 wide the guilds cover 12 to 236 and 312 to 536; the middle picture covers 240
 * to 308 and just fits between.
 */
const pairing = () =>
  [
    guild('A', 12),
    img('', { skin: battlePicture('versus'), width: 68, height: 68, centerX: 0, y: 8 }),
    lab('', { ...Words.score, fontSize: 20, text: UIText.TEXT_GANG_BATTLE_VS_LAB_4, centerX: 0, y: 82 }),
    guild('B', 312),
  ] as const;

/**
 * box_own starts hidden, and the layer shows it once a reply brings an own pairing.
 */
export const UI_duizhenliebiao = DialogPage(
  'view/lianmengzhan/UI_duizhenliebiao',
  {},
  panel(
    UIText.TEXT_GANG_BATTLE_VS_LAB_TITLE,
    HEIGHT,
    btnHelp('btn_help', { x: 24, y: 28 }),
    heading(UIText.TEXT_GANG_BATTLE_VS_LAB_1, { centerX: 0, y: 56, width: 400 }),
    img('box_own', { ...Kit.row_on, x: 26, y: 98, width: 548, height: PAIRING, visible: false }, ...pairing()),
    heading(UIText.TEXT_GANG_BATTLE_VS_LAB_2, { centerX: 0, y: 230, width: 400 }),
    list('list_versus', { ...COLUMN, y: 270, height: 512 }, listRow(PAIRING, ...pairing())),
    lab('', { ...Words.note, text: UIText.TEXT_GANG_BATTLE_VS_LAB_3, centerX: 0, y: 794 }),
  ),
);

/**
 * Makes a button and its label from one name, which must be a tab of the log layer. Tabs start in
 * the unchosen look and the layer marks the open one. With x 26 and 302 they span 26 to 298 and
 * 302 to 574, flush with the list below.
 */
const logTab = <const N extends string>(name: N, text: string, x: number) =>
  btn(
    `btn_${name}`,
    { ...Kit.tab_off, x, y: 48, width: 272 },
    lab(`lab_${name}`, { ...Words.head, text, centerX: 0, centerY: 4 }),
  );

export const UI_zhanchangrizhi = DialogPage(
  'view/lianmengzhan/UI_zhanchangrizhi',
  {},
  panel(
    UIText.TEXT_GANG_BATTLE_LOG_TITLE,
    HEIGHT,
    logTab('all', UIText.TEXT_GANG_BATTLE_LOG_LAB_2, 26),
    logTab('mine', UIText.TEXT_GANG_BATTLE_LOG_LAB_3, 302),
    heading(UIText.TEXT_GANG_BATTLE_LOG_LAB_1, { centerX: 0, y: 122 }),
    list(
      'list_log',
      { ...COLUMN, y: 162, height: 572 },
      listRow(
        106,
        lab('lab_time', { ...Words.note, fontSize: 18, x: 20, y: 12 }),
        html('html_text', { ...Words.body, x: 20, y: 38, width: 508 }),
      ),
    ),
    noChallenges(340),
    btnGold('btn_ok', UIText.TEXT_GANG_BATTLE_ACTLIST_BTN_LAB_2, { x: 210, y: 746 }),
  ),
);

/**
 * list_heroes occurs twice: on the dialog for the defenders, and inside each row for a challenger.
 * The sizes follow from `lineup`: 6 * 76 + 50 = 506 fits the sheet of 548, and 6 * 56 + 50 = 386
 * from x 18 ends at 404, just short of the replay button at 410.
 */
export const UI_fangshoujilu = DialogPage(
  'view/lianmengzhan/UI_fangshoujilu',
  {},
  panel(
    UIText.TEXT_GANG_BATTLE_DEFENCELOG_TITLE,
    HEIGHT,
    headScene('fort'),
    inkHills({ x: 26, bottom: 56 }),
    img(
      '',
      { ...Kit.sheet, x: 26, y: 164, width: 548, height: 150 },
      lab('', { ...Words.head, fontSize: 24, text: UIText.TEXT_GANG_BATTLE_DEFENCELOG_LAB_4, x: 20, y: 14 }),
      img('', { skin: 'tongyong/zhanli.png', width: 36, height: 36, x: 340, y: 10 }),
      digits('fot_power', { skin: UISkin.RED_FONT_PATH, x: 380, y: 11, scaleX: 0.7, scaleY: 0.7, spaceX: -6 }),
      lineup('list_heroes', 76, { x: 21, y: 54 }),
    ),
    heading(UIText.TEXT_GANG_BATTLE_DEFENCELOG_LAB_2, { centerX: 0, y: 322 }),
    list(
      'list_records',
      { ...COLUMN, y: 360, height: 424 },
      listRow(
        182,
        lab('lab_level', { ...Words.head, fontSize: 22, right: 114, y: 15 }),
        lab('lab_outcome', { ...Words.head, fontSize: 22, right: 20, y: 15 }),
        lab('lab_name', { ...Words.head, fontSize: 22, x: 20, y: 15 }),
        lab('lab_power', { ...Words.note, x: 20, y: 46 }),
        lab('lab_time', { ...Words.note, right: 20, y: 46 }),
        lab('', { ...Words.note, text: UIText.TEXT_GANG_BATTLE_DEFENCELOG_LAB_3, x: 20, y: 74 }),
        lineup('list_heroes', 56, { x: 18, y: 104 }),
        btnSmallGreen('btn_replay', UIText.TEXT_GANG_BATTLE_DEFENCELOG_BTN_LAB_1, { x: 410, y: 100, width: 126 }),
      ),
    ),
    noChallenges(450),
    lab('', { ...Words.note, text: UIText.TEXT_GANG_BATTLE_DEFENCELOG_LAB_1, centerX: 0, y: 796 }),
  ),
);

/**
 * Takes the middle of the column: 80 gives a label from x 20 to 140 with its text centred.
 */
const column = (text: string, middle: number) =>
  lab('', { ...Words.note, text, x: middle - 60, width: 120, align: 'center', y: 56 });

/**
 * Built anew for the list row and the own row. x counts from the row's left edge, so within the
 * panel the picture starts at 26 + 350 = 376, under the heading centred at 404.
 */
const stars = () =>
  [
    img('', { skin: 'tongyong/xing_zi1.png', x: 350, y: 33, width: 30, height: 30 }),
    lab('lab_star', { ...Words.head, fontSize: 24, x: 382, y: 36 }),
  ] as const;

/**
 * The own row stands outside the list, 20 below its end at 690, and stays hidden until a reply
 * brings the player's entry.
 */
export const UI_lianmengzhanpaihang = DialogPage(
  'view/lianmengzhan/UI_lianmengzhanpaihang',
  {},
  panel(
    UIText.TEXT_GANG_BATTLE_RANK_TITLE,
    HEIGHT,
    column(UIText.TEXT_GANG_BATTLE_RANK_LAB_1, 80),
    column(UIText.TEXT_GANG_BATTLE_RANK_LAB_2, 256),
    column(UIText.TEXT_GANG_BATTLE_RANK_LAB_3, 404),
    column(UIText.TEXT_GANG_BATTLE_RANK_LAB_4, 490),
    list('list_ranks', { ...COLUMN, y: 90, height: 600 }, rankRow('', ...stars())),
    noChallenges(280),
    box('box_own', { x: 26, y: 710, width: 548, height: 100, visible: false }, ownRankRow('', {}, ...stars())),
  ),
);
