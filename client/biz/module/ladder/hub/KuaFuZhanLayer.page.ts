/*
 * Lays out the hub as a list of banner cards on a full picture, each with a text and chains.
 */
import { lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { Words } from '../../../../ui/parts/Words';
import { BANNER_HEIGHTS } from '../../../../ui/tables/banners';
import { BANNER_LIST, bannerCell, chains, hubScreen } from '../../trial/hub/hubPage';

/**
 * One height for card and chains, so that the chains fit the card.
 */
const HEIGHT = BANNER_HEIGHTS.ladder;

export const UI_kuafuzhan = DialogPage(
  'view/zhucheng/kuafuzhan/UI_kuafuzhan',
  {},
  hubScreen(
    '位面之战',
    'res/ui/kuafuzhan_bg.jpg',
    list(
      'list_modes',
      { ...BANNER_LIST, spaceY: 12 },
      bannerCell({ height: HEIGHT }, lab('lab_text', { ...Words.art, stroke: 4, x: 28, y: 112 }), chains(HEIGHT)),
    ),
  ),
);
