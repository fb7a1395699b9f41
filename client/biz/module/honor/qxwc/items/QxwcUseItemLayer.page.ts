/*
 * Lays out the dialog for using an item: a sheet that describes the item, a row of fighters to
 * choose from, and two buttons at the foot. Picture, name, count and effect have names but no
 * content here, since `QxwcUseItemLayer` fills them for either kind of item.
 */
import { UIText } from '../../../../../core/text/UIText';
import { img, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnGold, btnWood } from '../../../../../ui/parts/controls/buttons';
import { heading, panel } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { popupPicture } from '../chamberPlan';
import { fighterRow } from '../popupParts';

/**
 * The row of fighters is 112 high and starts at 266, so it ends at 378 and leaves 12 above and
 * below within the field, which spans 254 to 390.
 */
export const UI_qxwc_daoju = DialogPage(
  'view/zhucheng/rongyaozhanchang/qixiwuchao/UI_qxwc_daoju',
  {},
  panel(
    '使用道具',
    { height: 520 },
    img(
      '',
      { ...Kit.sheet, x: 26, y: 54, width: 548, height: 144 },
      img('', { skin: popupPicture('guang'), x: 6, y: 2, width: 140, height: 140 }),
      img('img_item', { x: 30, y: 26, width: 92, height: 92 }),
      lab('lab_name', { ...Words.head, fontSize: 30, x: 150, y: 30 }),
      lab('lab_count', { ...Words.body, right: 28, y: 36 }),
      lab('lab_effect', { ...Words.note, x: 150, y: 86 }),
    ),
    heading(UIText.TEXT_QXWC_USEITEM_LAB_2, { centerX: 0, y: 212, width: 500 }),
    img('', { ...Kit.field, x: 26, y: 254, width: 548, height: 136 }),
    fighterRow('list_target', { y: 266 }),
    btnWood('btn_cancel', UIText.TEXT_BUTTON_CANCEL, { name: 'close', x: 80, y: 412, width: 200 }),
    btnGold('btn_ok', UIText.TEXT_BUTTON_OK, { x: 320, y: 412, width: 200 }),
  ),
);
