/*
 * Builds the ranking view from top to bottom: a row of tabs for the kinds, the first place on its
 * dais, and a framed list with the player's own row under it. Header, list rows and own row share
 * the same column constants, so a column is moved in one place. The page holds positions and fixed
 * words; RankLayer fills the named parts and switches them on and off.
 */
import { UIText } from '../../../core/text/UIText';
import { box, btn, img, lab, skeleton } from '../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../engine/pages/page';
import { btnClose, btnGold } from '../../../ui/parts/controls/buttons';
import { redDot } from '../../../ui/parts/controls/marks';
import { pressable } from '../../../ui/parts/controls/pressable';
import { frame } from '../../../ui/parts/layout/panel';
import { listRow } from '../../../ui/parts/layout/rows';
import { scene } from '../../../ui/parts/layout/scene';
import { rankPlate } from '../../../ui/parts/players/ranks';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { UISkin } from '../../../ui/tables/UISkin';
import { holderHead } from './holder';

/**
 * Size of the cell, of its two backgrounds and the height of the list, so a tab fills its cell
 * exactly.
 */
const TAB = { width: 132, height: 92 };
/**
 * Leaves 4 free on each side and below: 4 + 124 + 4 is 132, and 60 + 28 + 4 is 92.
 */
const TAB_TITLE = { x: 4, y: 60, width: 124, height: 28 };
/**
 * Shared by the plain and the chosen name, which lie on the same spot and differ in colour.
 */
const TAB_NAME = { ...Words.art, stroke: 4, centerX: 0, y: 63 };
const ROW = 72;
/** The columns of the list, of its header and of the own row. */
const NAME_X = 190;
/**
 * Positions count from a row's left edge. The header sits in the frame itself, where rows begin at
 * 26, so it adds that: 26 + 384 puts its value column at 410.
 */
const VALUE = { x: 384, width: 150, align: 'center' } as const;

/**
 * Holds each look twice, plain and chosen, one over the other; RankLayer.showTab makes one set
 * visible and hides the other.
 */
const kindTab = () =>
  cell(
    TAB,
    img(
      'img_frame',
      { ...Kit.glass, ...TAB },
      img('img_select', { ...Kit.row_on, ...TAB }),
      img('img_icon', { centerX: 0, y: 5, width: 56, height: 56 }),
      img('img_frametitle', { ...Kit.sign_locked, ...TAB_TITLE }),
      img('img_selecttitle', { ...Kit.sign, ...TAB_TITLE }),
      lab('lab_name', TAB_NAME),
      lab('lab_SelectName', { ...TAB_NAME, color: Words.power.color }),
      img('img_red', { ...Kit.dot, right: 0, top: 0 }),
    ),
  );

/**
 * Starts hidden and is shown once a ranking with a first place has arrived. The word 'one' given
 * to holderHead sets its parts apart from those of the list and of the own row, which would
 * otherwise share names on one page.
 */
const firstPlace = () =>
  box(
    'pal_one',
    { y: 210, width: 640, height: 370, visible: false },
    skeleton('ani_one', { x: 320, y: 268 }),
    img(
      '',
      { ...Kit.glass, x: 160, y: 292, width: 320, height: 76 },
      img('', { skin: UISkin.GANG_RANK_SKIN[1], x: 8, y: 8, width: 52, height: 60 }),
      holderHead(64, 6, 64, 'one'),
      lab('lab_onename', { ...Words.art, fontSize: 24, stroke: 4, x: 140, y: 9 }),
      lab('lab_oneinfo', { ...Words.power, fontSize: 24, stroke: 4, x: 140, y: 41 }),
    ),
    btnGold('btn_worship', '', { x: 486, y: 295, width: 136 }),
  );

/**
 * In the frame the list runs from 54 to 318 and the own row from 322 to 398, so the own row stays
 * in view while the list scrolls. A medal picture and a number are both centred in the own row's
 * small box, so either one stands in the same place.
 */
export const UI_paihangbang = DialogPage(
  'view/UI_paihangbang',
  {},
  scene(
    'res/ui/paihangbang_bg.jpg',
    firstPlace(),
    list('list_type', { x: 12, y: 114, width: 546, height: TAB.height, repeatY: 1, spaceX: 6 }, kindTab()),
    btnClose({ right: 10, top: 126 }),
    btn(
      'btn_reward',
      pressable({ ...Kit.chest_closed, x: 12, y: 366, width: 96, height: 96 }),
      lab('', { ...Words.art, text: '进度奖励', centerX: 0, y: 84 }),
      redDot({ right: 0, top: 8 }),
    ),
    frame(
      '',
      { x: 20, y: 580, height: 424 },
      lab('', { ...Words.note, text: UIText.TEXT_RANK_INFO1, x: 60, y: 28 }),
      lab('', { ...Words.note, text: UIText.TEXT_RANK_INFO2, x: 26 + NAME_X, y: 28 }),
      lab('lab_topinfo1', { ...Words.note, ...VALUE, x: 26 + VALUE.x, y: 28 }),
      list(
        'list_array',
        { x: 26, y: 54, width: 548, height: 264, repeatX: 1 },
        listRow(
          ROW,
          rankPlate({ x: 4, y: 6 }),
          holderHead(112, 6, 60),
          lab('lab_name', { ...Words.head, fontSize: 24, x: NAME_X, centerY: 0 }),
          lab('lab_info1', { ...Words.score, ...VALUE, centerY: 0 }),
        ),
      ),
      img(
        'pal_self',
        { ...Kit.row_on, x: 26, y: 322, width: 548, height: ROW + 4 },
        box(
          '',
          { x: 4, y: 8, width: 100, height: 60 },
          img('img_selfrank', { width: 52, height: 60, centerX: 0 }),
          lab('lab_selfrank', { ...Words.art, fontSize: 22, centerX: 0, centerY: 0 }),
        ),
        holderHead(112, 8, 60, 'self'),
        lab('', { ...Words.note, fontSize: 18, text: UIText.TEXT_RANK_INFO8, x: NAME_X, y: 12 }),
        lab('lab_selfname', { ...Words.head, fontSize: 24, x: NAME_X, y: 36 }),
        lab('lab_selfinfo', { ...Words.score, ...VALUE, centerY: 0 }),
      ),
    ),
  ),
);
