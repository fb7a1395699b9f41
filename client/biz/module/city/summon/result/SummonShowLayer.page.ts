/*
 * Lays out the result screen of a draw: backdrop, aura, title, ten cells, cost line, two buttons,
 * and a white sheet listed last so that it covers the rest. SummonShowLayer extends the page,
 * reaches the nodes by their names and decides when they become visible. It also starts the
 * timeline ani1, which brings in the title and its light.
 */
import { box, img, lab, skeleton } from '../../../../../engine/pages/elements';
import { DialogPage, nested, timeLine } from '../../../../../engine/pages/page';
import { btnGold, btnGreen } from '../../../../../ui/parts/controls/buttons';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { SCENE, STAR_HEIGHT, summonPicture, summonSkeleton } from '../summonArt';
import { UI_slot } from './slot.page';

const SCREEN = { width: 640, height: 1136 };
/**
 * Light and title stay invisible until showTitle(). The central anchor lets the timeline scale
 * them about their middle instead of a corner.
 */
const HIDDEN = { x: 320, y: 186, anchorX: 0.5, anchorY: 0.5, visible: false };
const TITLE = { ...HIDDEN, skin: summonPicture('img_title') };
const scaled = (scale: number) => ({ scaleX: scale, scaleY: scale });

/** Three, four and three float above the dais. */
const PLACES = [3, 4, 3].flatMap((count, row) =>
  Array.from({ length: count }, (_, column) => ({ x: 320 + (column - (count - 1) / 2) * 150, y: 334 + row * 176 })),
);

/**
 * The rows of cells are centred on x 320: three at 170, 320 and 470, four at 95, 245, 395 and 545,
 * then three again, with y at 334, 510 and 686. Their order in box_slots is the order of the
 * heroes, and their names run from img_bg1 to img_bg10. In ani1 the echo has a key at 230 ms with
 * alpha 0; without it the echo would fade in from the start instead of appearing at 240 ms, when
 * the title lands.
 */
export const UI_shilianchou = DialogPage(
  'view/zhucheng/zhaomu/UI_shilianchou',
  {},
  box(
    '',
    SCREEN,
    img('', { ...SCENE, skin: STAR_HEIGHT }),
    skeleton('sk_aura', { source: summonSkeleton('aura3'), x: 320, y: 530, ...scaled(1.15), alpha: 0.35 }),
    img('img_light', { ...HIDDEN, skin: 'tongyong/img_guangmang.png', width: 620, height: 620 }),
    img('img_title1', TITLE),
    // Its echo, which flies off as the title lands.
    img('img_title2', TITLE),
    box(
      'box_slots',
      { ...SCREEN, mouseThrough: true },
      ...PLACES.map((place, index) => nested('', UI_slot, { ...place, name: `img_bg${index + 1}` })),
    ),
    img(
      'img_valueframe',
      { ...Kit.glass_line, x: 334, y: 852, width: 240, height: 44 },
      img('img_icon', { x: 34, y: 2, width: 40, height: 40 }),
      lab('lab_num', { ...Words.art, fontSize: 22, x: 80, centerY: 0 }),
    ),
    btnGreen('btn_ok', '', { x: 76, y: 900, width: 220 }),
    btnGold('btn_summon', '', { x: 344, y: 900, width: 220 }),
    img('img_white', { ...SCENE, skin: summonPicture('img_white'), alpha: 0 }),
  ),
  timeLine('ani1', [
    { node: 'img_light', at: 0, values: { ...scaled(0.2), alpha: 0 } },
    { node: 'img_light', at: 300, values: { ...scaled(1), alpha: 1 }, ease: 'cubicOut' },
    { node: 'img_title1', at: 0, values: { ...scaled(2.6), alpha: 0 } },
    { node: 'img_title1', at: 240, values: { ...scaled(1.2), alpha: 1 }, ease: 'cubicIn' },
    { node: 'img_title2', at: 0, values: { ...scaled(1.2), alpha: 0 } },
    { node: 'img_title2', at: 230, values: { ...scaled(1.2), alpha: 0 } },
    { node: 'img_title2', at: 240, values: { ...scaled(1.2), alpha: 0.7 } },
    { node: 'img_title2', at: 600, values: { ...scaled(2), alpha: 0 }, ease: 'cubicOut' },
  ]),
);
