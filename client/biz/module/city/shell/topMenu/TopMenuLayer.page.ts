import { Page } from '../../../../../engine/pages/page';
import { topMenu } from './topMenu';

export const UI_topMenu = Page(
  'view/mainMenu/UI_topMenu',
  { width: 640, height: 112, mouseThrough: true },
  ...topMenu({
    gold: { x: 278, y: 22, width: 143, finger: 64 },
    diamond: { x: 425, y: 22, width: 143, finger: 64 },
    recharge: 576,
  }),
);

/** The purses lie above each other, since hosts put buttons of their own over the right end. */
export const UI_topMenu2 = Page(
  'view/mainMenu/UI_topMenu2',
  { width: 640, height: 112, mouseThrough: true },
  ...topMenu({
    gold: { x: 278, y: 2, width: 160, finger: 42 },
    diamond: { x: 278, y: 42, width: 160, finger: 42 },
    recharge: 450,
  }),
);
