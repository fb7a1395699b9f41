/*
 * Lays out the rebirth dialog: the goods given back, the times left, the price and the red button.
 * The labels without a name are fixed captions. `RoleResetLayer` extends this class, fills
 * `list_back`, `lab_times` and `lab_price`, and listens to `btn_reset`.
 */
import { UIText } from '../../../../../../core/text/UIText';
import { img, lab } from '../../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../../engine/pages/page';
import { btnRed } from '../../../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../../../ui/parts/goods/itemCell';
import { popup } from '../../../../../../ui/parts/layout/panel';
import { BROWN, Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';

/**
 * Held by the right edge, so captions of different lengths end at the same point, in front of
 * their values.
 */
const caption = { ...Words.body, color: BROWN, right: 226 };

/**
 * The price reads 0 until `showPrice` first writes it.
 */
export const UI_chongsheng = DialogPage(
  'view/wujiang/UI_chongsheng',
  {},
  popup(
    UIText.TEXT_ROLE_RESET_TITLE,
    { height: 460 },
    lab('', { ...Words.body, text: UIText.TEXT_ROLE_RESET_LAB_1, centerX: 0, y: 64 }),
    img(
      '',
      { ...Kit.field, x: 34, y: 108, width: 472, height: 128 },
      rewardList('list_back', { size: 92, centerX: 0, y: 18, height: 100, spaceX: 18 }),
    ),
    lab('', { ...caption, text: UIText.TEXT_ROLE_RESET_LAB_2, y: 256 }),
    lab('lab_times', { ...Words.body, x: 326, y: 256 }),
    lab('', { ...caption, text: UIText.TEXT_ROLE_RESET_LAB_3, y: 298 }),
    img('', { ...Kit.cur_gem, x: 322, y: 292, width: 36, height: 36 }),
    lab('lab_price', { ...Words.body, text: '0', x: 362, y: 298 }),
    btnRed('btn_reset', UIText.TEXT_ROLE_RESET_BTN_LAB_1, { x: 160, y: 350, width: 220 }),
  ),
);
