/*
 * Lays out the hall as a hub screen with a single list of banners, each with a text and chains
 * over its picture. The class that extends it supplies the rows and what a tap does.
 */
import { lab } from '../../../engine/pages/elements';
import { DialogPage, list } from '../../../engine/pages/page';
import { Words } from '../../../ui/parts/Words';
import { BANNER_HEIGHTS } from '../../../ui/tables/banners';
import { BANNER_LIST, bannerCell, chains, hubScreen } from '../trial/hub/hubPage';

/**
 * The cell and its chains both take this height, so they stay in step when it changes.
 */
const HEIGHT = BANNER_HEIGHTS.honour;

export const UI_rongyaozhanchang_dating = DialogPage(
  'view/zhucheng/rongyaozhanchang/UI_rongyaozhanchang_dating',
  {},
  hubScreen(
    '上古战场',
    'res/ui/zhanchang_bg.jpg',
    list(
      'list_modes',
      BANNER_LIST,
      bannerCell(
        { height: HEIGHT },
        lab('lab_text', { ...Words.art, fontSize: 18, stroke: 4, x: 28, y: 88 }),
        chains(HEIGHT),
      ),
    ),
  ),
);
