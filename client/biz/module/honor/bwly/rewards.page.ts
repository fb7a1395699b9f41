import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnGold } from '../../../../ui/parts/buttons';
import { rewardList } from '../../../../ui/parts/itemCell';
import { panel, popup } from '../../../../ui/parts/panel';
import { rankPlate } from '../../../../ui/parts/ranks';
import { listRow } from '../../../../ui/parts/rows';
import { Words } from '../../../../ui/parts/Words';

export const UI_bwly_baozang = DialogPage(
  'view/baoweiluoyang/UI_bwly_baozang',
  {},
  popup(
    UIText.TEXT_BWLY_WAIT_INFO2,
    { height: 510 },
    img('', { skin: 'bwly/hoard.png', centerX: 0, y: 44, width: 340, height: 190 }),
    lab('', { ...Words.body, text: UIText.TEXT_BWLY_BAOZANG_INFO1, centerX: 0, y: 244 }),
    rewardList('list_reward', { centerX: 5, y: 288, width: 468, height: 94, size: 94 }),
    btnGold('btn_get', UIText.TEXT_BWLY_BAOZANG_INFO2, { x: 180, y: 404 }),
  ),
);

export const UI_bwly_paihangjiangli = DialogPage(
  'view/baoweiluoyang/UI_bwly_paihangjiangli',
  {},
  panel(
    UIText.TEXT_BWLY_RANKREWARD_INFO0,
    { height: 820 },
    lab('', { ...Words.head, text: UIText.TEXT_BWLY_RANKREWARD_INFO1, x: 86, y: 48, width: 100, align: 'center' }),
    lab('', { ...Words.head, text: UIText.TEXT_BWLY_RANKREWARD_INFO2, x: 268, y: 48, width: 248, align: 'center' }),
    list(
      'list_band',
      { x: 26, y: 88, width: 548, height: 662, repeatX: 1 },
      listRow(
        100,
        rankPlate({ x: 60, y: 20 }),
        rewardList('list_reward', { x: 242, y: 12, width: 256, height: 76, size: 76 }),
      ),
    ),
    lab('', { ...Words.note, text: UIText.TEXT_BWLY_RANKREWARD_INFO3, centerX: 0, y: 764 }),
  ),
);
