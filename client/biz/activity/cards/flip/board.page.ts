/*
 * Defines two pages of the flip-card event: the board with its grid of cards, and the dialog in
 * which the grand prize is chosen. Each has a cell template of its own for its list. Sizes,
 * spacing and list widths are fitted to each other, so a change to one of them has to be carried
 * through to the others.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, btn, img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage, list, Page } from '../../../../engine/pages/page';
import { btnAdd, btnGold, btnHelp, btnSmallGold, btnWood } from '../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { popup } from '../../../../ui/parts/layout/panel';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { UISkin } from '../../../../ui/tables/UISkin';
import { banner, SCREEN, timeLeft } from '../../parts/scene';

/**
 * Five cards and four gaps fill the list exactly: 5 × 104 + 4 × 10 = 560. Four rows take 4 × 118 +
 * 3 × 5 = 487 of its 490, so all 20 cards fit without scrolling.
 */
const CARD = { width: 104, height: 118 };
const SLOT = { width: 100, height: 100 };
/**
 * Makes x and y name the middle of an image instead of its corner, which also lets it rotate about
 * its middle.
 */
const CENTRED = { anchorX: 0.5, anchorY: 0.5 };

/**
 * The shine is centred at 52, 59, half the card's size, and at 220 wide it reaches 58 beyond
 * either side. The back has the size of the face and comes last, over the item. CardTable scales
 * box_card, so everything that should turn with the card has to be inside it.
 */
const card = () =>
  cell(
    CARD,
    box(
      'box_card',
      pressable(CARD),
      img('img_target', { skin: 'fanpai/shine.png', x: 52, y: 59, width: 220, height: 220, ...CENTRED }),
      img('img_select', { skin: 'fanpai/face.png', ...CARD }),
      itemGrid({ x: 11, y: 18, size: 82 }),
      img('img_base', { skin: 'fanpai/back.png', ...CARD }),
    ),
  );

/**
 * Several parts start hidden because they depend on the state of the round: btn_flush, which comes
 * up once the grand prize is turned, and img_prize, which appears when one is chosen, in the place
 * where img_none stood. The img_target here is the slot that opens the choice; the img_target
 * inside a cell is the shine behind a card. They share a name but not a parent, so a path that
 * means the latter has to go through list_array.
 */
export const UI_fanpai = Page(
  'view/huodong/fanpai/UI_fanpai',
  SCREEN,
  banner(
    'fanpai_board',
    timeLeft({ x: 14, y: 206, width: 250 }),
    lab('lab_turn', { ...Words.banner, fontSize: 44, stroke: 8, x: 24, y: 252 }),
    lab('lab_tip', { ...Words.art, text: UIText.TEXT_ACT_FP_CHOUJIANG_INFO7, x: 28, y: 334 }),
    btnSmallGold('btn_flush', UIText.TEXT_ACT_FP_CHOUJIANG_INFO2, { x: 24, y: 308, width: 170, visible: false }),
    img(
      '',
      { ...Kit.glass, x: 404, y: 120, width: 150, height: 44 },
      img('img_cost', { x: 2, width: 44, height: 44 }),
      lab('lab_cost', { ...Words.art, fontSize: 24, text: '0', x: 44, width: 64, align: 'center', centerY: 0 }),
      btnAdd('btn_add', { right: 2, y: 2 }),
    ),
    btnHelp('btn_info', { right: 12, y: 186 }),
    btn(
      'btn_preview',
      pressable({ ...Kit.chest_open, x: 546, y: 268, width: 84, height: 84 }),
      lab('', { ...Words.art, text: UIText.TEXT_ZHUGONGFU_YULAN_INFO1, centerX: 0, y: 80 }),
    ),
    box(
      'img_target',
      pressable({ x: 270, y: 236, ...SLOT }),
      img(
        'img_none',
        { skin: UISkin.COLOR_FRAME[0], ...SLOT },
        img('', { skin: UISkin.ICON_NONE, x: 15, y: 15, width: 70, height: 70 }),
        img('', { skin: UISkin.COLOR_CIRCLE[0], ...SLOT }),
      ),
      itemGrid({ mouseEnabled: false, visible: false }, 'img_prize'),
      img(
        'img_reselect',
        { ...Kit.tag, x: 62, y: -14, width: 62, visible: false },
        lab('', { ...Words.art, fontSize: 16, stroke: 3, text: '更换', x: 12, centerY: -2 }),
      ),
    ),
    img(
      '',
      { ...Kit.ribbon, x: 220, y: 342, width: 200, height: 52 },
      lab('', { ...Words.power, fontSize: 22, text: '终极大奖', centerX: 0, y: 8 }),
    ),
    list('list_array', { x: 40, y: 402, width: 560, height: 490, repeatX: 5, spaceX: 10, spaceY: 5 }, card()),
  ),
);

/**
 * The item grid takes no mouse input, so a press on the icon counts for the choice around it. Both
 * img_select and img_tick mark the chosen cell and are switched together.
 */
const choice = () =>
  cell(
    { width: 124, height: 156 },
    box(
      'box_choice',
      { width: 124, height: 152 },
      img('img_select', { ...Kit.row_on, width: 124, height: 152 }),
      itemGrid({ x: 12, y: 10, mouseEnabled: false }),
      lab('lab_tip', { ...Words.note, centerX: 0, y: 120 }),
      img('img_tick', { ...Kit.tick, x: 80, y: -2 }),
    ),
  );

/**
 * Four choices and three gaps fill the list's width: 4 × 124 + 3 × 4 = 508. Two rows take 2 × 156
 * + 6 = 318 of its 320, and further ones have to be scrolled to.
 */
export const UI_zhongjidajiang = DialogPage(
  'view/huodong/fanpai/UI_zhongjidajiang',
  {},
  popup(
    UIText.TEXT_ACT_FP_SETTING_INFO0,
    { width: 580, height: 546 },
    lab('lab_info1', { ...Words.body, text: UIText.TEXT_ACT_FP_SETTING_INFO1, centerX: 0, y: 64 }),
    list('list_array', { x: 36, y: 106, width: 508, height: 320, repeatX: 4, spaceX: 4, spaceY: 6 }, choice()),
    btnWood('btn_cancel', UIText.TEXT_BUTTON_CANCEL, { x: 80, y: 440 }),
    btnGold('btn_ok', UIText.TEXT_BUTTON_OK, { x: 320, y: 440 }),
  ),
);
