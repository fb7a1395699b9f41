import { img } from '../../../../engine/pages/elements';
import { Page, timeLine } from '../../../../engine/pages/page';
import { Kit } from '../../../../ui/tables/Kit';

/** Light that comes and goes on a button that deserves a look. */
export const UI_btnEffect = Page(
  'prefab/maincity/btn_effect',
  { width: 72, height: 72, mouseEnabled: false },
  img('img_light', { ...Kit.camp_on, blend: 'add', anchorX: 0.5, anchorY: 0.5, x: 36, y: 36, alpha: 0 }),
  timeLine('ani1', [
    { node: 'img_light', at: 0, values: { alpha: 0, scaleX: 0.7, scaleY: 0.7 } },
    { node: 'img_light', at: 600, values: { alpha: 0.5, scaleX: 1, scaleY: 1 }, ease: 'cubicOut' },
    { node: 'img_light', at: 1500, values: { alpha: 0, scaleX: 1.15, scaleY: 1.15 } },
    { node: 'img_light', at: 2400, values: { alpha: 0 } },
  ]),
);
