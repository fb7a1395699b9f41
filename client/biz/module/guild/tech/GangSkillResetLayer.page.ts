/*
 * Lays out the dialog that asks before a line is reset: a wrapping html text on top, a framed list
 * for the goods given back, and a cancel and a reset button side by side below. It holds no
 * behaviour of its own. The class that extends it reaches the parts by the names given here, such
 * as `html_info` and `list_back`, so a name changed here must change there too.
 */
import { UIText } from '../../../../core/text/UIText';
import { html, img } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnRed, btnWood } from '../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { popup } from '../../../../ui/parts/layout/panel';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

export const UI_lianmengchongzhi = DialogPage(
  'view/lianmeng/UI_lianmengchongzhi',
  {},
  popup(
    UIText.TEXT_GANG_SKILL_RESET_INFO2,
    { height: 450 },
    html('html_info', { ...Words.body, x: 44, y: 68, width: 452, leading: 8, wordWrap: true }),
    img(
      '',
      { ...Kit.field, x: 36, y: 202, width: 468, height: 122 },
      rewardList('list_back', { x: 143, y: 16, width: 190, height: 92 }),
    ),
    btnWood('btn_cancel', UIText.TEXT_GANG_SKILL_RESET_INFO4, { x: 60, y: 344 }),
    btnRed('btn_reset', UIText.TEXT_GANG_SKILL_RESET_INFO3, { x: 300, y: 344 }),
  ),
);
