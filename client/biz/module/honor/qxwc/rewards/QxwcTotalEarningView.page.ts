/*
 * Lays out the dialog for one floor's earnings: a picture, a field with a grid of items on it, and
 * an OK button below.
 */
import { UIText } from '../../../../../core/text/UIText';
import { img } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { btnGold } from '../../../../../ui/parts/controls/buttons';
import { itemTemplate } from '../../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../../ui/parts/layout/panel';
import { Kit } from '../../../../../ui/tables/Kit';
import { chamber } from '../popupParts';

/**
 * Five items of 86 with four gaps of 21 fill the width exactly: 430 + 84 = 514. Two rows need 2 ×
 * 86 + 16 = 188 of the 192 in height.
 */
export const UI_qxwc_shouyi = DialogPage(
  'view/zhucheng/rongyaozhanchang/qixiwuchao/UI_qxwc_shouyi',
  {},
  panel(
    '本层收益',
    { height: 650 },
    chamber('shouyi'),
    img('', { ...Kit.field, x: 26, y: 302, width: 548, height: 220 }),
    list(
      'list_reward',
      { x: 43, y: 318, width: 514, height: 192, repeatX: 5, spaceX: 21, spaceY: 16 },
      itemTemplate({ size: 86 }),
    ),
    btnGold('btn_ok', UIText.TEXT_BUTTON_OK, { name: 'close', x: 200, y: 542, width: 200 }),
  ),
);
