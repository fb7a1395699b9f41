/*
 * Lays out the choice from an optional pack: a tip, tabs, a sheet with one row for each reward,
 * and the button that confirms. The heights of the frame, the sheet and the list come from
 * ZXLBSelectLayer, which knows how many choices there are.
 */
import { UIText } from '../../../../core/text/UIText';
import { check, img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../engine/pages/page';
import { btnGold } from '../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { namePlate } from '../../../../ui/parts/goods/namePlate';
import { popupNamed } from '../../../../ui/parts/layout/panel';
import { BROWN, Words } from '../../../../ui/parts/Words';
import { packTabs } from '../../../../ui/popups/preview/packTabs';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * With 14 on both sides this fills the sheet's 484. A cell is 120 high but its picture 112, which
 * leaves 8 between two rows.
 */
const ROW = 456;

/** The tabs stand on the sheet with the choices; packs with one page have none. */
export const UI_zixuanlibao = DialogPage(
  'view/beibao/UI_zixuanlibao',
  {},
  popupNamed(
    'img_frame',
    UIText.TEXT_ZXLB_INFO1,
    { height: 400 },
    lab('lab_tip', { ...Words.body, color: BROWN, text: UIText.TEXT_ZXLB_INFO2, centerX: 0, y: 58 }),
    packTabs(),
    img(
      'img_select',
      { ...Kit.sheet, x: 28, width: 484 },
      list(
        'list_array',
        { x: 14, y: 14, width: ROW },
        cell(
          { width: ROW, height: 120 },
          img('img_row', { ...Kit.row, width: ROW, height: 112 }),
          itemGrid({ size: 84, x: 16, y: 12, scripts: [] }),
          namePlate('lab_name', { fontSize: 22, x: 130, y: 42 }),
          check('chk_select', { ...Kit.check_off, selectedSkin: Kit.check_on.skin, x: 376, y: 24 }),
        ),
      ),
    ),
    btnGold('btn_ok', UIText.TEXT_ZXLB_INFO3, { width: 230, centerX: 0, bottom: 30 }),
  ),
);
