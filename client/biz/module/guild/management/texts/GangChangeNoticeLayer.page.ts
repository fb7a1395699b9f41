/*
 * Lays out the pop-up for editing the guild's notice: a text area and a save button, both named
 * for the view.
 */
import { GuildTextLength } from '../../../../../../protocol/enums/guild';
import { UIText } from '../../../../../core/text/UIText';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnGold } from '../../../../../ui/parts/controls/buttons';
import { popup } from '../../../../../ui/parts/layout/panel';
import { textArea } from '../textArea';

/**
 * The area ends at 66 + 176 = 242, which leaves 20 free above the button.
 */
export const UI_lianmenggonggao = DialogPage(
  'view/lianmeng/UI_lianmenggonggao',
  {},
  popup(
    UIText.TEXT_GANG_NOTICE_INFO1,
    { height: 370 },
    textArea('input_notice', UIText.TEXT_GANG_NOTICE_INFO2, GuildTextLength.NOTICE, 66, 176),
    btnGold('btn_save', UIText.TEXT_GANG_NOTICE_INFO4, { x: 160, y: 262, width: 220 }),
  ),
);
