/*
 * Lays out the hub of the trials: a full screen with one column of banners, each with its rewards,
 * red dot and chains.
 */
import { DialogPage, list } from '../../../../engine/pages/page';
import { BANNER_HEIGHTS } from '../../../../ui/tables/banners';
import { BANNER_LIST, bannerCell, chains, hubScreen } from './hubPage';

/**
 * Cell and chains must take the same height, or the chains would not cover the banner.
 */
const HEIGHT = BANNER_HEIGHTS.trials;

export const UI_fuben = DialogPage(
  'view/fuben/UI_fuben',
  {},
  hubScreen(
    '试炼',
    'res/ui/shilian_bg.jpg',
    list(
      'list_trials',
      { ...BANNER_LIST, contentKind: 'ListContent' },
      bannerCell({ height: HEIGHT, scripts: [['service/extension/ui/list/ListItemLayerSplitCtrl']] }, chains(HEIGHT)),
    ),
  ),
);
