import { digits, img } from '../../../../engine/pages/elements';
import { Page } from '../../../../engine/pages/page';

/** The word hangs on the digits, so that it grows, rises and fades with them. */
export const UI_hero_damage = Page(
  'view/zhandou/hero_damage',
  { width: 200, height: 30, scaleX: 0.85, scaleY: 0.85, mouseEnabled: false },
  digits(
    'lab_damage',
    { width: 200, height: 42, anchorX: 0.5, anchorY: 0.5, align: 'center' },
    img('img_state', { anchorX: 1, anchorY: 0.5, y: 19 }),
  ),
);
