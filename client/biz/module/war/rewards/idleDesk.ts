/*
 * Builds the idle part of the campaign screen and names the elements its controller script works
 * with. idleDesk gives the tree: the chest with its time bar, two columns of yields, the map's
 * drops and two small buttons. The list of yields is filled exactly across, 2 x 114 + 4 = 232, and
 * two rows take 94 of its 96. The bar starts at 0 and the chest names no animation to play here.
 */
import { box, img, lab, skeleton } from '../../../../engine/pages/elements';
import { cell, list, refs, type ScriptEl } from '../../../../engine/pages/page';
import { barText, progressBar } from '../../../../ui/parts/controls/bars';
import { btnSmallGreen, btnSmallWood } from '../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { redBy } from '../../../common/redPoint/badges';

/** What lies on the desk, 640 x 240. The fight button takes its upper middle, and the chat button its upper right. */
export const idleDesk = () =>
  box(
    '',
    { width: 640, height: 240, mouseThrough: true },
    box(
      'boxDuration',
      { x: 28, y: 50, width: 156, height: 166 },
      skeleton('aniGold', { source: 'view_assets/guaji/ani/chest/skeleton.sk', x: 78, y: 132 }),
      progressBar('pgbDuration', { fill: 'gold', width: 148, x: 4, y: 136, value: 0 }, barText('lblDuration')),
    ),
    list(
      'listReward',
      { x: 188, y: 106, width: 232, height: 96, repeatX: 2, spaceX: 4, spaceY: 6 },
      cell(
        { width: 114, height: 44 },
        img('', { ...Kit.field, width: 114, height: 44 }),
        img('img_icon', { width: 32, height: 32, x: 3, y: 6 }),
        lab('lab_num', { ...Words.body, fontSize: 17, right: 6, centerY: 0 }),
      ),
    ),
    rewardList('listMapDrop', { size: 54, spaceX: 4, x: 446, y: 88, width: 114, height: 56 }),
    btnSmallWood('btnDropDetail', '', { x: 518, y: 148, width: 92 }),
    btnSmallGreen('btnSweep', '', { x: 424, y: 148, width: 92, scripts: [redBy('main.war.btn_sweep')] }),
  );

/**
 * Pairs the script's path with references to elements by name, so a renamed element must be
 * renamed here too. btnOnline and the other online names are not on the desk but come from
 * onlineButton, so the view that carries this script needs both.
 */
export const idleRewardScript: ScriptEl = [
  'biz/module/war/rewards/ZzGuajiRewardCtrl',
  {
    ...refs('boxDuration', 'pgbDuration', 'lblDuration', 'aniGold', 'listReward', 'listMapDrop'),
    ...refs('btnDropDetail', 'btnSweep', 'btnOnline', 'imgOnlineReward', 'labOnlineTime', 'labOnlineGive'),
    ...refs('aniOnlineLight'),
  },
];
