/*
 * Lays out the fight popup: two sides with head, name, level, rank and team list, and a foot with
 * the skip box and the format and fight buttons. Both sides come from one helper and differ in
 * their ground and in the letter that ends their names. The sides and the `img_own` tag start
 * hidden, and neither the sides nor the foot are given a y here, so code that uses the page has to
 * show and place them.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, check, img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnGold, btnGreen } from '../../../../ui/parts/controls/buttons';
import { headCell } from '../../../../ui/parts/heroes/heroes';
import { popupNamed } from '../../../../ui/parts/layout/panel';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { teamRow } from './teamRow';

/**
 * The letter is typed as a literal, so side A yields `box_sideA`, `lab_nameA` and so on as known
 * names. A width of 548 at x 26 leaves 26 on the right of the 600 wide popup.
 */
const side = <const S extends string>(name: S, ground: typeof Kit.row) =>
  img(
    `box_side${name}`,
    { ...ground, x: 26, width: 548, visible: false },
    headCell({ size: 66, x: 16, y: 9 }, name),
    lab(`lab_name${name}`, { ...Words.head, fontSize: 24, x: 96, y: 14 }),
    lab(`lab_level${name}`, { ...Words.note, x: 96, y: 48 }),
    lab(`lab_rank${name}`, { ...Words.note, x: 216, y: 48 }),
    list(`list_team${name}`, { x: 12, y: 84, width: 524, repeatX: 1 }, teamRow()),
  );

export const UI_zyltxiangqing = DialogPage(
  'view/zylt/UI_zyltxiangqing',
  {},
  popupNamed(
    'img_frame',
    UIText.TEXT_ZYLT_FIGHT_DETAIL_BTN_LAB_2,
    { width: 600, height: 880 },
    side('A', Kit.row_on),
    side('B', Kit.row),
    img(
      'img_own',
      { ...Kit.tag, x: 494, y: 62, width: 66, visible: false },
      lab('', { ...Words.art, text: UIText.TEXT_ZYLT_FIGHT_DETAIL_LAB_5, x: 9, centerY: -2 }),
    ),
    box(
      'box_foot',
      { width: 600, height: 150 },
      lab('', { ...Words.body, fontSize: 20, text: UIText.TEXT_ZYLT_FIGHT_DETAIL_LAB_2, x: 40, y: 8 }),
      lab('', { ...Words.note, fontSize: 19, text: UIText.TEXT_ZYLT_FIGHT_DETAIL_TIP_LAB_1, x: 140, y: 8 }),
      lab('', { ...Words.note, fontSize: 19, text: UIText.TEXT_ZYLT_FIGHT_DETAIL_TIP_LAB_2, x: 140, y: 36 }),
      check('chk_skip', { ...Kit.check_off, selectedSkin: Kit.check_on.skin, x: 28, y: 78 }),
      lab('', { ...Words.body, text: UIText.TEXT_ZYLT_FIGHT_DETAIL_LAB_1, x: 90, y: 98 }),
      btnGreen('btn_format', UIText.TEXT_ZYLT_FIGHT_DETAIL_BTN_LAB_1, { x: 196, y: 74, width: 184 }),
      btnGold('btn_fight', UIText.TEXT_ZYLT_FIGHT_DETAIL_BTN_LAB_2, { x: 390, y: 74, width: 176 }),
    ),
  ),
);
