/*
 * Lays out the dialog of players who have applied to the guild: a list with two buttons per row, a
 * hint for when it is empty, and two buttons below for clearing the list and for the joining
 * rules. The view class fills the rows and shows or hides the hint.
 */
import { UIText } from '../../../../../core/text/UIText';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { btnGold, btnHelp, btnRed, btnSmallGreen, btnSmallWood } from '../../../../../ui/parts/controls/buttons';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { panel } from '../../../../../ui/parts/layout/panel';
import { playerRow } from '../../../../../ui/parts/players/playerRow';

/**
 * One text entry holds both captions, the refusal first. The order here must match it, or the two
 * buttons would swap their words.
 */
const [REFUSE, ACCEPT] = UIText.TEXT_GANG_APPLY_INFO4;

export const UI_lianmengshenqing = DialogPage(
  'view/lianmeng/UI_lianmengshenqing',
  {},
  panel(
    UIText.TEXT_GANG_APPLY_INFO1,
    { height: 780 },
    btnHelp('btn_info', { x: -14, y: -16 }),
    list(
      'list_players',
      { x: 26, y: 54, width: 548, height: 612, repeatX: 1 },
      playerRow(
        btnSmallWood('btn_refuse', REFUSE!, { x: 334, y: 22 }),
        btnSmallGreen('btn_accept', ACCEPT!, { x: 438, y: 22 }),
      ),
    ),
    emptyHint('box_empty', UIText.TEXT_GANG_APPLY_NONE, { centerX: 0, y: 250 }),
    btnRed('btn_clear', UIText.TEXT_GANG_APPLY_INFO3, { x: 70, y: 676, width: 200 }),
    btnGold('btn_settings', UIText.TEXT_GANG_APPLY_INFO2, { x: 330, y: 676, width: 200 }),
  ),
);
