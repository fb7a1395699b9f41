import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { BANNER_LIST, BANNER_WIDTH, bannerCell, HEADROOM, hubScreen } from './hubPage';

const HEIGHT = 176;

export const UI_fuben = DialogPage(
  'view/fuben/UI_fuben',
  {},
  hubScreen(
    '试炼',
    'res/ui/shilian_bg.jpg',
    list(
      'list_trials',
      { ...BANNER_LIST, contentKind: 'ListContent' },
      bannerCell(
        { height: HEIGHT, scripts: [['service/extension/ui/list/ListItemLayerSplitCtrl']] },
        img(
          'img_notopen',
          { skin: 'res/ui/shilian_suo.png', y: HEADROOM, width: BANNER_WIDTH, height: HEIGHT, mouseEnabled: false },
          img('', { ...Kit.lock, centerX: 150, y: 42 }),
          lab('lab_notopen', { ...Words.art, fontSize: 26, centerX: 150, y: 98 }),
        ),
      ),
    ),
  ),
);
