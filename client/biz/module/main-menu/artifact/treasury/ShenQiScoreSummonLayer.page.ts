/*
 * Lays out the popup in which score is exchanged for a summon. The title, picture and promise are
 * fixed here, while the VIP line and the cost slot start without values and are filled by the
 * layer's constructor from the configured terms.
 */
import { img, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnGold } from '../../../../../ui/parts/controls/buttons';
import { costSlot } from '../../../../../ui/parts/goods/costs';
import { popup } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { treasuryPicture } from './treasuryParts';

export const UI_shenqijifen = DialogPage(
  'view/shenqi2/UI_shenqijifen',
  {},
  popup(
    '积分召唤',
    { height: 550 },
    img('', { skin: treasuryPicture('img_orb'), x: 30, y: 50, width: 480, height: 230 }),
    lab('', { ...Words.head, text: '必得一件神品神器的整套碎片', centerX: 0, y: 288 }),
    lab('lab_vip', { ...Words.note, centerX: 0, y: 328 }),
    costSlot({ x: 195, y: 370, width: 150 }),
    btnGold('btn_summon', '召唤', { x: 180, y: 436 }),
  ),
);
