/*
 * Lays out the page for a new level: heroes and a ribbon before a large light, the old and new
 * level, and a list of functions. img_click fills the page behind the board, whose mouseThrough
 * lets taps beside its children get there. LevelUpLayer sets the heights of list and board by the
 * number of functions, and the board stays centred at any height. In ani1 the ribbon opens first;
 * heroes and levels repeat their starting values at 160 ms, which holds them back until then.
 */
import { box, img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list, timeLine } from '../../../engine/pages/page';
import { closeHint } from '../../parts/layout/hints';
import { Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';

/**
 * lab_now ends at 640 - 370 = 270 and lab_next begins at 370, both 50 from the middle at 320.
 * Longer numbers therefore grow outwards and leave the arrow between them free.
 */
const level = { ...Words.power, fontSize: 64, stroke: 9 };
/**
 * The anchor makes scaling and turning go about the centre of a node; at the default corner the
 * ribbon and the levels would slide sideways as they grow.
 */
const middle = { anchorX: 0.5, anchorY: 0.5, x: 320 };

/** Everything hangs on the light in the middle; the list of functions is as high as it needs. */
export const UI_shengjidh1 = DialogPage(
  'view/dh/shengjidh1',
  {},
  img('img_click', { skin: 'tongyong/touming.png', left: 0, right: 0, top: 0, bottom: 0 }),
  box(
    'box_board',
    { width: 640, height: 760, centerX: 0, centerY: 0, mouseThrough: true },
    img('img_light', { ...middle, skin: 'tongyong/img_guangmang.png', width: 960, height: 960, y: 190 }),
    img('img_heroes', { skin: 'res/ui/levelup_heroes.png', width: 480, height: 180, centerX: 0, y: -84 }),
    img(
      'img_ribbon',
      { ...Kit.ribbon, ...middle, width: 500, y: 96 },
      lab('', {
        ...Words.banner,
        fontSize: 44,
        stroke: 8,
        letterSpacing: 8,
        text: '等级提升',
        centerX: 4,
        centerY: -8,
      }),
    ),
    box(
      'box_level',
      { ...middle, width: 640, height: 110, y: 206 },
      lab('lab_now', { ...level, right: 370, centerY: 0, color: '#fff6dc' }),
      img('', { skin: 'tongyong/img_jiantou.png', width: 51, height: 36, centerX: 0, centerY: 0 }),
      lab('lab_next', { ...level, x: 370, centerY: 0 }),
    ),
    box(
      'box_functions',
      { width: 640, y: 286 },
      lab('', { ...Words.art, fontSize: 24, text: '功能开启', centerX: 0 }),
      list(
        'list_array',
        { width: 460, centerX: 0, y: 46 },
        cell(
          { width: 460, height: 72 },
          img(
            'img_row',
            { ...Kit.row, width: 460, height: 64 },
            lab('lab_name', { ...Words.head, fontSize: 24, x: 24, centerY: 0 }),
            lab('lab_tip', { ...Words.body, right: 24, centerY: 0 }),
          ),
        ),
      ),
    ),
    closeHint('lab_close', { bottom: 0 }),
  ),
  timeLine('ani1', [
    { node: 'img_ribbon', at: 0, values: { scaleX: 0.2, alpha: 0 } },
    { node: 'img_ribbon', at: 260, values: { scaleX: 1, alpha: 1 }, ease: 'backOut' },
    { node: 'img_heroes', at: 0, values: { y: 0, alpha: 0 } },
    { node: 'img_heroes', at: 160, values: { y: 0, alpha: 0 } },
    { node: 'img_heroes', at: 420, values: { y: -84, alpha: 1 }, ease: 'backOut' },
    { node: 'box_level', at: 0, values: { scaleX: 0.4, scaleY: 0.4, alpha: 0 } },
    { node: 'box_level', at: 160, values: { scaleX: 0.4, scaleY: 0.4, alpha: 0 } },
    { node: 'box_level', at: 460, values: { scaleX: 1, scaleY: 1, alpha: 1 }, ease: 'backOut' },
  ]),
);
