/*
 * Lays out the donation window: the guild's present and next level side by side, its experience
 * bar, the day's progress with four chests, and three kinds of donation. Small builders make the
 * repeated parts, and their names are put together from a suffix or a number, so a layer can reach
 * them by a regular pattern such as lab_exp1 to lab_exp3.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { barText, progressBar } from '../../../../ui/parts/controls/bars';
import { btnHelp, btnSmallGold } from '../../../../ui/parts/controls/buttons';
import { panel } from '../../../../ui/parts/layout/panel';
import { boxBar } from '../../../../ui/parts/progress/boxBar';
import { GOOD, Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * EXP captions both the experience bar and the gain rows, so the two share one text.
 */
const { TEXT_GANG_JUANXIAN_INFO1: EXP, TEXT_GANG_JUANXIAN_INFO8: PROGRESS, TEXT_GANG_JUANXIAN_INFO9: POINTS } = UIText;

/**
 * A caption at the left and a named value against the right edge, so longer numbers grow towards
 * the caption.
 */
const figure = <const N extends string>(name: N, text: string, y: number) =>
  box(
    '',
    { y, width: 156 },
    lab('', { ...Words.art, stroke: 3, text, x: 14, y: 2 }),
    lab(name, { ...Words.power, fontSize: 24, stroke: 4, right: 14 }),
  );

/** What the guild is, or will be at the next level. */
const standing = <const S extends string>(suffix: S, x: number) =>
  img(
    '',
    { ...Kit.glass, x, y: 116, width: 156, height: 88 },
    figure(`lab_level${suffix}`, UIText.TEXT_GANG_JUANXIAN_INFO2, 12),
    figure(`lab_size${suffix}`, UIText.TEXT_GANG_JUANXIAN_INFO3, 48),
  );

/**
 * Like figure, but smaller and with the value in the colour for gains.
 */
const gain = <const N extends string>(name: N, text: string, y: number) =>
  box(
    '',
    { y, width: 178 },
    lab('', { ...Words.note, text, x: 18 }),
    lab(name, { ...Words.note, color: GOOD, right: 18 }),
  );

/**
 * One donation card. The number sets its place, its picture and the ending of its names: cards 1
 * to 3 start at 26, 211 and 396, leaving 7 between cards 178 wide. The price icon and label are
 * children of the button, so they move with it. K stays a literal type, which keeps names like
 * btn_donate2 known to the compiler.
 */
const kind = <const K extends 1 | 2 | 3>(type: K) =>
  img(
    '',
    { ...Kit.row, x: 26 + (type - 1) * 185, y: 506, width: 178, height: 356 },
    img('', { skin: `lianmeng_juanxian/gift${type}.png`, x: 9, y: 9, width: 160, height: 136 }),
    lab(`lab_vip${type}`, { ...Words.art, centerX: 0, y: 118 }),
    lab('', { ...Words.body, text: UIText.TEXT_GANG_JUANXIAN_INFO7, x: 18, y: 154 }),
    gain(`lab_exp${type}`, EXP, 186),
    gain(`lab_progress${type}`, PROGRESS, 214),
    gain(`lab_points${type}`, POINTS, 242),
    btnSmallGold(
      `btn_donate${type}`,
      '',
      { x: 14, y: 278, width: 150 },
      img(`img_price${type}`, { x: 18, y: 12, width: 34, height: 34 }),
      lab(`lab_price${type}`, { ...Words.button2, x: 50, y: 16, width: 86, align: 'center' }),
    ),
  );

/**
 * The present level uses an empty suffix and the next one Next, giving lab_level and
 * lab_levelNext. The next level's caption and figures share box_next, so both can be hidden at
 * once. The three calls of kind are written out because a mapped array would lose their separate
 * literal names.
 */
export const UI_lianmengjuanxian = DialogPage(
  'view/lianmeng/UI_lianmengjuanxian',
  {},
  panel(
    UIText.TEXT_GANG_JUANXIAN_INFO0,
    { height: 890 },
    btnHelp('btn_info', { x: -14, y: -16 }),
    img(
      '',
      { skin: 'lianmeng_juanxian/court.png', x: 26, y: 50, width: 548, height: 264 },
      standing('', 12),
      box(
        'box_next',
        { x: 380 },
        lab('', {
          ...Words.power,
          fontSize: 22,
          text: UIText.TEXT_GANG_JUANXIAN_INFO6,
          y: 86,
          width: 156,
          align: 'center',
        }),
        standing('Next', 0),
      ),
      lab('', { ...Words.art, text: EXP, x: 18, y: 226 }),
      progressBar('prg_exp', { x: 108, y: 226, width: 424 }, barText('lab_exp')),
    ),
    lab('lab_progress', { ...Words.head, fontSize: 24, centerX: 0, y: 328 }),
    boxBar('box_chests', 4, { x: 44, y: 364, width: 504 }),
    kind(1),
    kind(2),
    kind(3),
  ),
);
