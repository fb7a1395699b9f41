/*
 * Lays out the window in which a new player chooses a name: a shade, a framed picture, and on a
 * sheet in its lower part the question, the input and a button with a die, with the button to
 * confirm below. It holds only places and looks; the named nodes are there for the view that uses
 * the page.
 */
import { btn, img, input, lab } from '../../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../../engine/pages/page';
import { btnBig } from '../../../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../../../ui/parts/controls/pressable';
import { INK, Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';

/**
 * Shared by the page and its background picture, so that the two stay equally large.
 */
const SIZE = { width: 600, height: 760 };

/**
 * The parts are centred by their numbers: the sheet leaves 40 on both sides of 600, the lower
 * button 160, and the input 16 on both sides of its field of 360. If a width changes, its x must
 * follow.
 */
export const UI_chuangjianjuese = DialogPage(
  'view/xinshou/UI_chuangjianjuese',
  SIZE,
  img('imgbg', { skin: 'guide_talk/shade.png', sizeGrid: '2,2,2,2', centerX: 0, centerY: 0, mouseEnabled: true }),
  img(
    '',
    { ...SIZE, skin: 'res/ui/chaozhishouchong_bg.png' },
    img('', { skin: 'tongyong/chuangjianjuese.png', centerX: 0, y: -12 }),
    img(
      '',
      { ...Kit.sheet, x: 40, y: 470, width: 520, height: 160 },
      lab('lab_question', { ...Words.head, fontSize: 28, centerX: 0, y: 22 }),
      img(
        '',
        { ...Kit.input, x: 40, y: 72, width: 360 },
        input('tit_name', { x: 16, width: 328, height: 64, fontSize: 26, color: INK, align: 'center' }),
      ),
      btn('btn_random', pressable({ skin: 'guide_talk/dice.png', x: 412, y: 66, width: 76, height: 76 })),
    ),
    btnBig('btn_create', '', { x: 160, y: 642, width: 280 }),
  ),
);
