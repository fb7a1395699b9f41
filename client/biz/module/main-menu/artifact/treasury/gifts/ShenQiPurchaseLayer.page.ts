/*
 * Lays out the page that sells a single artifact. Its picture, name, rewards, price and limit are
 * filled by the layer, and the frame stays hidden until then so that no blank offer is seen. The
 * buy button and the sold stamp occupy the same spot, and the layer shows one or the other by the
 * purchases left.
 */
import { img, lab } from '../../../../../../engine/pages/elements';
import { Page } from '../../../../../../engine/pages/page';
import { btnRed } from '../../../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../../../ui/parts/goods/itemCell';
import { frame } from '../../../../../../ui/parts/layout/panel';
import { BAD, Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';
import { PAGE_AREA, treasuryPicture } from '../treasuryParts';

export const UI_shenqizhigou = Page(
  'view/shenqi2/UI_shenqizhigou',
  PAGE_AREA,
  frame(
    'img_page',
    { ...PAGE_AREA, visible: false },
    img('', { skin: treasuryPicture('img_showcase'), x: 26, y: 26, width: 548, height: 420 }),
    img('img_artifact', { x: 170, y: 100, width: 260, height: 260 }),
    lab('lab_name', { ...Words.banner, fontSize: 48, stroke: 8, centerX: 0, y: 38 }),
    rewardList('list_reward', { x: 140, y: 464, width: 320, height: 100, size: 100 }),
    lab('lab_price', { ...Words.head, color: BAD, x: 140, y: 582 }),
    lab('lab_limit', { ...Words.body, right: 140, y: 586 }),
    btnRed('btn_buy', '购买', { x: 190, y: 630, width: 220 }),
    img('img_sold', { ...Kit.stamp_sold, centerX: 0, y: 632 }),
  ),
);
