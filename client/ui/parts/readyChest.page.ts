import { img } from '../../engine/pages/elements';
import { Page, timeLine } from '../../engine/pages/page';
import { UISkin } from '../tables/UISkin';

/** A chest that can be opened: it hops on its foot until somebody does. */
export const UI_readyChest = Page(
  'view/parts/UI_readyChest',
  { width: 100, height: 100 },
  img('img_chest', { skin: UISkin.BOX_SKIN[1], width: 100, height: 100, anchorX: 0.5, anchorY: 1, x: 50, y: 100 }),
  timeLine('ani1', [
    { node: 'img_chest', at: 0, values: { scaleX: 1, scaleY: 1, rotation: 0, y: 100 } },
    { node: 'img_chest', at: 120, values: { scaleX: 1.08, scaleY: 0.9 }, ease: 'cubicOut' },
    { node: 'img_chest', at: 280, values: { scaleX: 0.95, scaleY: 1.08, rotation: -6, y: 88 }, ease: 'cubicOut' },
    { node: 'img_chest', at: 420, values: { rotation: 6 }, ease: 'cubicInOut' },
    { node: 'img_chest', at: 540, values: { scaleX: 1.06, scaleY: 0.93, rotation: 0, y: 100 }, ease: 'cubicIn' },
    { node: 'img_chest', at: 680, values: { scaleX: 1, scaleY: 1 }, ease: 'cubicOut' },
    { node: 'img_chest', at: 1500, values: { rotation: 0 } },
  ]),
);
