/*
 * Lays out the dialog for one seat: the guardian on the left, the holder and the skills on the
 * right, and below them the title's bonuses, the three evolve choices and the buttons. Numbered
 * controls get their names from small builders, and ZsdDetailLayer reaches them by the same
 * numbers.
 */
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { check, img, lab, skeleton } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnGold, btnWood } from '../../../../ui/parts/controls/buttons';
import { headCell } from '../../../../ui/parts/heroes/heroes';
import { heading, panel } from '../../../../ui/parts/layout/panel';
import { BAD, Words } from '../../../../ui/parts/Words';
import { skillCell } from '../../../../ui/popups/hero/skillCell';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * Shared by both skill lists, which differ only in height on the page. Two cells of 70 with a gap
 * of 12 take 152 of the 164.
 */
const SKILLS = { x: 412, width: 164, height: 84, direction: 'horizontal', spaceX: 12 } as const;

/**
 * The type parameter keeps the number literal, so bonus(0, 258) is known to the compiler as
 * lab_add0 and img_add0. The icon is a child of the label, placed 36 to its left, and is hidden
 * along with it.
 */
const bonus = <const N extends number>(n: N, x: number) =>
  lab(`lab_add${n}`, { ...Words.body, x, y: 478 }, img(`img_add${n}`, { x: -36, centerY: 0, width: 30, height: 30 }));

/**
 * Gives a check box and its caption as two elements, to be spread into the panel. The hit area is
 * 160 wide, so it reaches over the caption, which begins 62 to the right. The boxes stand 172
 * apart, which keeps neighbouring areas from overlapping.
 */
const choice = <const N extends number>(count: N, x: number) =>
  [
    check(`chk_evolve${count}`, {
      ...Kit.check_off,
      selectedSkin: Kit.check_on.skin,
      x,
      y: 542,
      hitArea: { x: 0, y: 0, width: 160, height: 64 },
    }),
    lab('', { ...Words.body, text: format(UIText.TEXT_ZSD_FIGHT_CHECK_LAB, count), x: x + 62, y: 562 }),
  ] as const;

/**
 * The numbers given to bonus and choice must match BONUSES and EVOLUTIONS in ZsdDetailLayer, which
 * builds the control names from them.
 */
export const UI_zhanshendiantiaozhan = DialogPage(
  'view/zhanshendian/UI_zhanshendiantiaozhan',
  {},
  panel(
    UIText.TEXT_ZSD_FIGHT_TITLE,
    { height: 790 },
    img('img_throne', { x: 26, y: 50, width: 280, height: 280 }),
    skeleton('sk_boss', { x: 166, y: 302, scaleX: 0.82, scaleY: 0.82 }),
    img(
      '',
      { ...Kit.glass, x: 56, y: 344, width: 220, height: 44 },
      lab('', { ...Words.art, fontSize: 22, stroke: 3, text: UIText.TEXT_ZSD_FIGHT_LAB_2, centerX: 0, centerY: 0 }),
      lab('lab_evolve', { ...Words.power, centerX: 22, centerY: 0 }),
    ),
    heading(UIText.TEXT_ZSD_FIGHT_LAB_6, { x: 316, y: 54, width: 250 }),
    headCell({ x: 322, y: 94, size: 80 }),
    lab('lab_name', { ...Words.head, fontSize: 24, x: 414, y: 118 }),
    heading(UIText.TEXT_ZSD_FIGHT_LAB_4, { x: 316, y: 196, width: 250 }),
    lab('', { ...Words.note, text: UIText.TEXT_ZSD_FIGHT_LAB_3, x: 320, y: 262 }),
    list('list_active', { ...SKILLS, y: 238 }, skillCell(70)),
    lab('', { ...Words.note, text: UIText.TEXT_ZSD_FIGHT_LAB_5, x: 320, y: 350 }),
    list('list_passive', { ...SKILLS, y: 326 }, skillCell(70)),
    heading(UIText.TEXT_ZSD_FIGHT_LAB_1, { x: 60, y: 422, width: 480 }),
    img('img_title', { x: 36, y: 468, width: 171, height: 43 }),
    bonus(0, 258),
    bonus(1, 432),
    img('', { ...Kit.row, x: 28, y: 532, width: 544, height: 94 }),
    ...choice(1, 44),
    ...choice(5, 216),
    ...choice(10, 388),
    lab('', { ...Words.note, fontSize: 17, color: BAD, text: UIText.TEXT_ZSD_FIGHT_CHECK_LAB2, x: 440, y: 592 }),
    lab('lab_tip', { ...Words.note, centerX: 0, y: 642 }),
    btnWood('btn_record', UIText.TEXT_ZSD_RECORD_TITLE, { x: 84, y: 682, width: 200 }),
    btnGold('btn_fight', UIText.TEXT_ZSD_FIGHT_BTN_LAB_1, { x: 316, y: 682, width: 200 }),
  ),
);
