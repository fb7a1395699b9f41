import { img } from '../../../engine/pages/elements';
import { Page, timeLine } from '../../../engine/pages/page';
import { UISkin } from '../../tables/UISkin';

/** A chest that can be opened: it hops on its foot until somebody does (`ani1`), and then it bursts open (`ani1_0`). */
export const UI_readyChest = Page(
  'view/parts/UI_readyChest',
  { width: 100, height: 100 },
  img('img_chest', { skin: UISkin.BOX_SKIN[1], width: 100, height: 100, anchorX: 0.5, anchorY: 1, x: 50, y: 100 }),
  img('img_open', {
    skin: UISkin.BOX_SKIN[2],
    width: 100,
    height: 100,
    anchorX: 0.5,
    anchorY: 1,
    x: 50,
    y: 100,
    visible: false,
  }),
  timeLine('ani1', [
    { node: 'img_chest', at: 0, values: { scaleX: 1, scaleY: 1, rotation: 0, y: 100, visible: true } },
    { node: 'img_open', at: 0, values: { visible: false } },
    { node: 'img_chest', at: 120, values: { scaleX: 1.08, scaleY: 0.9 }, ease: 'cubicOut' },
    { node: 'img_chest', at: 280, values: { scaleX: 0.95, scaleY: 1.08, rotation: -6, y: 88 }, ease: 'cubicOut' },
    { node: 'img_chest', at: 420, values: { rotation: 6 }, ease: 'cubicInOut' },
    { node: 'img_chest', at: 540, values: { scaleX: 1.06, scaleY: 0.93, rotation: 0, y: 100 }, ease: 'cubicIn' },
    { node: 'img_chest', at: 680, values: { scaleX: 1, scaleY: 1 }, ease: 'cubicOut' },
    { node: 'img_chest', at: 1500, values: { rotation: 0 } },
  ]),
  timeLine('ani1_0', [
    { node: 'img_chest', at: 0, values: { scaleX: 1, scaleY: 1, rotation: 0, y: 100, visible: true } },
    { node: 'img_chest', at: 70, values: { rotation: -9 } },
    { node: 'img_chest', at: 140, values: { rotation: 9 } },
    { node: 'img_chest', at: 240, values: { scaleX: 1.2, scaleY: 0.75, rotation: 0, visible: false } },
    { node: 'img_open', at: 0, values: { visible: false } },
    { node: 'img_open', at: 240, values: { scaleX: 1.2, scaleY: 0.75, visible: true } },
    { node: 'img_open', at: 380, values: { scaleX: 1.25, scaleY: 1.4 }, ease: 'cubicOut' },
    { node: 'img_open', at: 600, values: { scaleX: 1, scaleY: 1 }, ease: 'backOut' },
  ]),
);
