/*
 * Lays out the popup for the treasury's gift pack, with a picture, a greeting and the rewards. The
 * buy button and the stamp for a pack already bought share one spot near the bottom, and both
 * start hidden because the reply decides which of them belongs there.
 */
import { img, lab } from '../../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../../engine/pages/page';
import { btnRed } from '../../../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';
import { treasuryPicture } from '../treasuryParts';

export const UI_shenqilibao = DialogPage(
  'view/shenqi2/UI_shenqilibao',
  {},
  panel(
    '宝库礼包',
    { height: 530 },
    img('', { skin: treasuryPicture('img_hoard'), x: 26, y: 52, width: 548, height: 190 }),
    lab('', { ...Words.head, text: '初入宝库，重礼相赠', centerX: 0, y: 254 }),
    rewardList('list_reward', { x: 140, y: 300, width: 320, height: 100, size: 100 }),
    btnRed('btn_buy', '', { x: 190, y: 420, width: 220, visible: false }),
    img('img_got', { ...Kit.stamp_got, centerX: 0, y: 422, visible: false }),
  ),
);
