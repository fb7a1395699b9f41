import { img } from '../../../../../engine/pages/elements';
import { type KeyEl, Page, timeLine } from '../../../../../engine/pages/page';
import { BoardSkin } from './boardFiles';

const UNTOUCHABLE = { mouseEnabled: false };
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
const LIGHT = { ...MIDDLE, blend: 'add' } as const;
const scale = (both: number) => ({ scaleX: both, scaleY: both });

const flight = (node: string, y: number): KeyEl[] => [
  { node, at: 0, values: { y: 0 } },
  { node, at: 300, values: { y } },
];

/** Along a column; turned, along a row. It reaches across the whole board from any cell. */
export const UI_sanxiao_dh = Page(
  'view/dh/sanxiao_dh',
  UNTOUCHABLE,
  img('img_beam', { ...LIGHT, skin: BoardSkin.beam, width: 110, height: 1160 }),
  img('img_up', { ...LIGHT, skin: BoardSkin.comet }),
  img('img_down', { ...LIGHT, skin: BoardSkin.comet, rotation: 180 }),
  timeLine('ani1', [
    { node: 'img_beam', at: 0, values: { scaleX: 0.4, scaleY: 0.1, alpha: 1 } },
    { node: 'img_beam', at: 110, values: { scaleX: 1, scaleY: 1, alpha: 1 }, ease: 'cubicOut' },
    { node: 'img_beam', at: 380, values: { scaleX: 0.1, alpha: 0 } },
    ...flight('img_up', -680),
    ...flight('img_down', 680),
  ]),
);

const twinkle = (node: string, at: number): KeyEl[] => [
  { node, at: 0, values: { ...scale(0), rotation: 0 } },
  { node, at, values: { ...scale(0), rotation: 0 } },
  { node, at: at + 250, values: { ...scale(1), rotation: 45 } },
  { node, at: at + 500, values: { ...scale(0), rotation: 90 } },
];

export const UI_sanxiao_guangdian = Page(
  'view/dh/sanxiao_guangdian',
  UNTOUCHABLE,
  img('img_1', { ...LIGHT, skin: BoardSkin.sparkle, x: 20, y: -20 }),
  img('img_2', { ...LIGHT, skin: BoardSkin.sparkle, x: -22, y: 14 }),
  img('img_3', { ...LIGHT, skin: BoardSkin.sparkle, x: 16, y: 22 }),
  timeLine('ani1', [...twinkle('img_1', 0), ...twinkle('img_2', 350), ...twinkle('img_3', 700)]),
);

export const UI_chongjibo = Page(
  'view/dh/chongjibo',
  UNTOUCHABLE,
  img('img_rays', { ...LIGHT, skin: BoardSkin.rays }),
  img('img_wave', { ...LIGHT, skin: BoardSkin.wave }),
  timeLine('ani1', [
    { node: 'img_wave', at: 0, values: { ...scale(0.15), alpha: 1 } },
    { node: 'img_wave', at: 250, values: { alpha: 0.9 } },
    { node: 'img_wave', at: 480, values: { ...scale(3.6), alpha: 0 } },
    { node: 'img_rays', at: 0, values: { ...scale(0.4), rotation: 0, alpha: 1 } },
    { node: 'img_rays', at: 160, values: { ...scale(2), alpha: 1 }, ease: 'cubicOut' },
    { node: 'img_rays', at: 480, values: { ...scale(2.4), rotation: 50, alpha: 0 } },
  ]),
);

export const UI_sanxiao_suipian = Page(
  'view/dh/sanxiao_suipian',
  UNTOUCHABLE,
  img('img_splinters', MIDDLE),
  timeLine('ani1', [
    { node: 'img_splinters', at: 0, values: { ...scale(0.4), y: 0, alpha: 1 } },
    { node: 'img_splinters', at: 220, values: { alpha: 1 } },
    { node: 'img_splinters', at: 420, values: { ...scale(1.3) }, ease: 'cubicOut' },
    { node: 'img_splinters', at: 420, values: { y: 46, alpha: 0 }, ease: 'cubicIn' },
  ]),
);
