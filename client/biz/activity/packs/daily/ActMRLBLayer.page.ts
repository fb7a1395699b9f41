/*
 * Lays out the daily packs page: a banner with two picture buttons above a board with the list of
 * packs. The small builders nest into each other, a reward cell inside a pack row and the row
 * inside the list, and the names of their nodes are those that the layer's renderers fill.
 */
import { UIText } from '../../../../core/text/UIText';
import { btn, html, img, lab } from '../../../../engine/pages/elements';
import { cell, list, Page } from '../../../../engine/pages/page';
import { btnSmallGold } from '../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../ui/parts/controls/marks';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { listRow } from '../../../../ui/parts/layout/rows';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { banner, board, boardList, SCREEN } from '../../parts/scene';

/**
 * The const type parameter keeps the literal name instead of a plain string, so each button can
 * become a typed field of the page. The layer looks up img_red inside the free gift's button, so
 * the red dot must stay a child of it.
 */
const pictured = <const N extends string>(name: N, skin: string, text: string, x: number) =>
  btn(
    name,
    pressable({ skin, x, y: 276, width: 96, height: 96 }),
    lab('', { ...Words.art, text, centerX: 0, y: 76 }),
    redDot({ right: 0, top: 4 }),
  );

/**
 * The tag lies over the goods and takes no mouse input, so that it does not catch taps meant for
 * the goods beneath.
 */
const reward = () =>
  cell(
    { width: 74, height: 74 },
    itemGrid({ size: 68, x: 4, y: 6 }),
    img(
      'img_double',
      { ...Kit.tag, width: 54, scaleX: 0.85, scaleY: 0.85, mouseEnabled: false },
      lab('', {
        ...Words.art,
        name: 'lab_text',
        fontSize: 18,
        stroke: 3,
        text: UIText.TEXT_MRLB_INFO2,
        x: 6,
        centerY: -2,
      }),
    ),
  );

/**
 * The reward list ends at 124 + 270 = 394, just short of the button at 406. Three cells fit whole
 * (3 × 74 + 2 × 4 = 230), so a fourth is cut off at the edge. The sold stamp lies over the
 * button's place, and the layer hands both to showBuy.
 */
const pack = () =>
  listRow(
    156,
    img('img_gift', { x: 8, y: 22, width: 112, height: 112 }),
    lab('lab_name', { ...Words.head, fontSize: 24, x: 128, y: 12 }),
    html('html_info', { ...Words.note, fontSize: 18, leading: 2, x: 128, y: 44, width: 350, mouseEnabled: false }),
    list('list_reward', { direction: 'horizontal', spaceX: 4, x: 124, y: 68, width: 270, height: 74 }, reward()),
    btnSmallGold('btn_buy', '', { x: 406, y: 78, width: 124 }),
    img('img_buy', { ...Kit.stamp_sold, x: 414, y: 76, visible: false }),
  );

export const UI_meirilibao = Page(
  'view/libao/UI_meirilibao',
  SCREEN,
  banner(
    'meirilibao',
    pictured('btn_mrlb_free', 'libao/free.png', '免费礼包', 36),
    pictured('btn_mrlb_jxsd', 'libao/shop.png', '星辰商店', 152),
  ),
  board(boardList('list_mrlb_mrlblist', pack())),
);
