import { box, img, lab } from '../../../engine/pages/elements';
import { type AnyEl, cell, list } from '../../../engine/pages/page';
import { btnClose } from '../../../ui/parts/controls/buttons';
import { redDot } from '../../../ui/parts/controls/marks';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { SCREEN } from './scene';

export const TAB_WIDTH = 104;
const NAME = { ...Words.art, fontSize: 18, stroke: 4, centerX: 0, y: 85 };
const PLATE = { x: 2, y: 80, width: 100, height: 28 };

const hostTab = () =>
  cell(
    { width: TAB_WIDTH, height: 110 },
    img(
      'img_frame',
      { skin: 'tongyong/touming.png', width: TAB_WIDTH, height: 110 },
      img('img_select', { ...Kit.pictab_on, x: 5, y: 1, width: 94, height: 94 }),
      img('img_icon', { x: 12, y: 8 }),
      img('img_frametitle', { ...Kit.glass, ...PLATE }),
      img('img_selecttitle', { ...Kit.btn_small_gold, ...PLATE }),
      lab('lab_name', { ...NAME, color: '#f0dcb8' }),
      lab('lab_SelectName', { ...NAME, strokeColor: '#7a2c08' }),
      redDot({ right: 2, top: 0 }),
    ),
  );

/** A whole screen for the pages of activities, with their tabs on a beam below them. `TabbedPages` runs it. */
export const activityHost = <const K extends readonly AnyEl[]>(...kids: K) =>
  box(
    '',
    SCREEN,
    // A page's own picture comes late on a slow line.
    img('', { ...Kit.top_board, ...SCREEN }),
    box('img_showbg', SCREEN),
    // A long phone shows it between the beam and the menu.
    img('', { skin: 'res/ui/huodong_valance.jpg', y: 1006, width: SCREEN.width, height: 130 }),
    img('', { ...Kit.menu_board, y: 878, width: SCREEN.width }),
    list('list_type', { x: 8, y: 894, width: 624, height: 110, direction: 'horizontal', spaceX: 8 }, hostTab()),
    img('img_title', { x: 24, y: 112 }),
    btnClose({ right: 12, top: 108 }),
    ...kids,
  );
