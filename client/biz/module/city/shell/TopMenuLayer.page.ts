/*
 * Describes two top bars of the same size, which differ in the number they hand to `topMenu`.
 */
import { Page } from '../../../../engine/page';
import { topMenu } from './topMenu';

export const UI_topMenu = Page(
  'view/mainMenu/UI_topMenu',
  { width: 640, height: 112, mouseThrough: true },
  ...topMenu(0),
);

export const UI_topMenu2 = Page(
  'view/mainMenu/UI_topMenu2',
  { width: 640, height: 112, mouseThrough: true },
  ...topMenu(88),
);
