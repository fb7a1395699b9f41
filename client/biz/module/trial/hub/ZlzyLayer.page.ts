/*
 * Lays out the hub of the contests: the shared hub screen with a column of banners. Each banner
 * has a line of text besides its rewards and chains.
 */
import { lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { Words } from '../../../../ui/parts/Words';
import { BANNER_HEIGHTS } from '../../../../ui/tables/banners';
import { BANNER_LIST, bannerCell, chains, hubScreen } from './hubPage';

const HEIGHT = BANNER_HEIGHTS.asura;

/**
 * `top: 210` comes after the spread and so replaces the 190 of `BANNER_LIST`. The text is placed
 * from the bottom of the banner and moves with its height.
 */
export const UI_zhuluzhongyuan = DialogPage(
  'view/zhuluzhongyuan/UI_zhuluzhongyuan',
  {},
  hubScreen(
    '修罗之境',
    'res/ui/xiuluo_bg.jpg',
    list(
      'list_contests',
      { ...BANNER_LIST, top: 210 },
      bannerCell({ height: HEIGHT }, lab('lab_text', { ...Words.power, right: 28, y: HEIGHT - 58 }), chains(HEIGHT)),
    ),
  ),
);
