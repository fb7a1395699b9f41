/*
 * Lays out the mansion's window. Both tab pages fill the same box and `ZhuGongFuLayer` shows one
 * at a time, while the tabs, the amounts and the shop buttons after them stay for both.
 */
import { box } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnClose } from '../../../../ui/parts/controls/buttons';
import { hallBeam } from '../../../../ui/parts/layout/hallBeam';
import { numberedTabs } from '../../../../ui/parts/layout/tabs';
import { convertPage } from './convert/convertPage';
import { amount, SCREEN, tool } from './mansionParts';
import { recruitPage } from './recruit/recruitPage';

/**
 * Places are 158 apart, so place 3 starts at 6 + 3 * 158 = 480. The `const` type parameter keeps
 * the name literal for the page's type.
 */
const purse = <const N extends string>(name: N, place: number) => amount(name, { x: 6 + place * 158, y: 188 });

export const UI_zhugongfu = DialogPage(
  'view/zhucheng/zhugongfu/UI_zhugongfu',
  {},
  box(
    '',
    SCREEN,
    recruitPage(),
    convertPage(),
    ...hallBeam(184),
    numberedTabs('box_tab', { count: 2, width: 190 }, { x: 320, y: 110 }),
    btnClose({ right: 12, top: 108 }),
    purse('token', 0),
    purse('stone', 1),
    purse('points', 2),
    purse('fairyStone', 3),
    tool('btn_exchange', 0, 236),
    tool('btn_samsara', 548, 236),
  ),
);
