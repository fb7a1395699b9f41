import { box, digits, img, lab } from '../../../../engine/pages/elements';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { BoardSkin } from './board/boardFiles';
import { type Element, SanxiaoConst } from './model/SanxiaoConst';

const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
export const ICON_SCALE = 0.6;
/** It begins under the feet of the lowest fighters, and reaches the lower edge of the longest screen. */
export const TRAY_Y = 516;
const BOARD = { y: TRAY_Y + 76, width: 640, height: 466 };

const counter = <const E extends Element>(element: E) =>
  img(
    '',
    { skin: BoardSkin.counter, width: 100, height: 44, x: element * 104 - 68, y: TRAY_Y + 19 },
    img(`img_sanxiao${element}`, {
      ...MIDDLE,
      skin: SanxiaoConst.CELL_PATHS[element],
      width: 80,
      height: 80,
      x: 22,
      y: 22,
      scaleX: ICON_SCALE,
      scaleY: ICON_SCALE,
    }),
    lab(`lab_sanxiao${element}`, { ...Words.count, ...MIDDLE, fontSize: 22, x: 69, y: 22 }),
  );

/** The lower half of the fight page in the match-3 phase: moves left, the counters, and the place of the board. */
export const sanxiaoArea = () =>
  box(
    'panel',
    { width: 640, height: 1136, visible: false },
    img('img_tray', { width: 640, height: 700, y: TRAY_Y }),
    img(
      '',
      { skin: BoardSkin.medal, width: 150, height: 116, x: 245, y: TRAY_Y - 106 },
      lab('', { ...Words.art, text: '剩余步数', centerX: 0, y: 28 }),
      digits('fot_bushu', {
        ...MIDDLE,
        skin: BoardSkin.digits,
        width: 90,
        height: 42,
        align: 'center',
        spaceX: -6,
        x: 75,
        y: 80,
        scaleX: 1.25,
        scaleY: 1.25,
      }),
    ),
    counter(1),
    counter(2),
    counter(3),
    counter(4),
    counter(5),
    box('sanxiaopanel', BOARD),
    img('img_huiban', { ...Kit.glass, ...BOARD, x: 36, width: 568, visible: false, mouseEnabled: true }),
  );
