import { box } from '../../../engine/pages/elements';
import { btnClose, btnHelp } from '../controls/buttons';
import { hallBeam } from './hallBeam';
import { numberedTabs } from './tabs';

const SCREEN = { width: 640, height: 1136 };

/**
 * A whole screen whose tabs `img_type1`, `lab_type1` and so on stand on a beam, above the area `img_showbg` for a
 * `PageHost`. A page is as large as the screen, brings its own backdrop and has y 184 to 1004 to itself, but for the
 * two buttons in the upper corners.
 */
export const tabHost = (tabs: { count: number; width: number; fontSize?: number }) =>
  box(
    '',
    SCREEN,
    box('img_showbg', SCREEN),
    ...hallBeam(204),
    numberedTabs('img_type', { ...tabs, labels: 'lab_type', buttons: 'img_type' }, { x: 320, y: 110 }),
    btnHelp('btn_info', { x: 12, y: 192 }),
    btnClose({ right: 12, top: 192 }),
  );
