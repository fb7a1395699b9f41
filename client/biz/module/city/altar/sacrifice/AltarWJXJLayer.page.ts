/*
 * Lays out the scene where heroes are chosen for sacrifice: the cauldron with its fire and wheel,
 * an arch of sockets for the chosen, and a board with the hero list, camp tabs and three buttons.
 * The sockets are computed once, when the module loads, one for each hero that may be chosen. The
 * view class fills list and sockets, switches the two words on the quick button and starts `ani1`.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { cell, list, Page, timeLine } from '../../../../../engine/pages/page';
import { btnGreen, btnRed, btnWood } from '../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { campTabs } from '../../../../../ui/parts/layout/tabs';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { backdrop, board, SCREEN, turning, wheel } from '../altarParts';
import { BUTTONS_Y, fire, flickering, MAX_ADD_HERO_COUNT, ROUND, tool } from './sacrificeParts';

const SOCKET = 60;

/** The chosen heroes hang in an arch over the cauldron, from the left. */
const sockets = Array.from({ length: MAX_ADD_HERO_COUNT }, (_, index) => {
  // Ten sockets share 210 degrees, from -15 for the first to 195 for the last, so both ends hang a
  // little below the centre of the arch.
  const angle = ((index / (MAX_ADD_HERO_COUNT - 1)) * 210 - 15) * (Math.PI / 180);
  // The ellipse gives the middle of a socket, and half its size is taken off to get the corner.
  // The first lands at 108, 418 and the last at 472, 418, mirrored about x = 320.
  const [x, y] = [320 - 188 * Math.cos(angle), 402 - 176 * Math.sin(angle)].map((at) => Math.round(at - SOCKET / 2));
  // The item grid has to stay the first child: the view class shows and hides it through
  // `childAt(0)`. The order of the sockets is the order in which chosen heroes fill them.
  return img(
    '',
    { skin: 'jitan/kan.png', x, y, width: SOCKET, height: SOCKET },
    itemGrid({ size: SOCKET, visible: false }, ''),
  );
});

/**
 * Both words lie on the same spot of one button, so just one may be visible at a time. The type
 * parameter keeps the name literal, which gives the page a typed field for it.
 */
const quickWord = <const N extends string>(name: N, text: string) =>
  lab(name, { ...Words.button, strokeColor: '#1f5a1a', text, centerX: 0, centerY: -3 });
/**
 * With starts at 32, 222 and 412, a width of 184 leaves gaps of 6 between the three buttons.
 */
const BUTTON = { width: 184 };

/**
 * Five cells of 112 fill the list's width of 560. The mark of a chosen hero lies over the item
 * grid and ignores the mouse, so that taps reach the grid. Wheel and fire share one timeline: its
 * 24,000 ms hold ten whole flicker cycles of 2,400, so the fire does not jump when it loops.
 */
export const UI_wujiangxianji = Page(
  'view/zhucheng/jitan/UI_wujiangxianji',
  SCREEN,
  backdrop('xianji'),
  wheel(376, 230),
  fire('huo', 396, 150),
  img('', { skin: 'jitan/ding.png', x: 210, y: 346, width: 220, height: 160 }),
  box('box_sockets', {}, ...sockets),
  tool('btn_wujiangshop', 'shangdian', UIText.TEXT_ALTAR_SHOP, 12),
  tool('btn_preview', 'yulan', UIText.TEXT_ALTAR_PREVIEW, 556),
  board(
    lab('lab_xianjinum', { ...Words.body, x: 52, y: 26 }),
    lab('lab_putnum', { ...Words.body, right: 52, y: 26 }),
    img(
      'img_wujiang',
      { ...Kit.field, x: 28, y: 60, width: 572, height: 264 },
      list(
        'list_wujiang',
        { x: 6, y: 4, width: 560, height: 256, repeatX: 5 },
        cell(
          { width: 112, height: 102 },
          itemGrid({ size: 88, x: 12, y: 8 }),
          img('img_select', { ...Kit.cell_chosen, x: 12, y: 8, width: 88, height: 88, mouseEnabled: false }),
        ),
      ),
      emptyHint('box_empty', UIText.TEXT_ALTAR_TIP1, { x: 86, y: 40 }),
    ),
    campTabs({ x: 40, y: 328 }),
    box(
      'boxBtn',
      { y: BUTTONS_Y },
      btnWood('btn_autoxianji', UIText.TEXT_ALTAR_INFO4, { ...BUTTON, x: 32 }),
      btnGreen(
        'btn_quick',
        '',
        { ...BUTTON, x: 222 },
        quickWord('lab_fangru', UIText.TEXT_ALTAR_QUICK_ADD),
        quickWord('lab_quxiao', UIText.TEXT_ALTAR_QUICK_REMOVE),
      ),
      btnRed('btn_xianji', UIText.TEXT_ALTAR_INFO6, { ...BUTTON, x: 412 }),
    ),
  ),
  timeLine('ani1', [...turning(ROUND), ...flickering()]),
);
