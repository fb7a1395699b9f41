/*
 * Lays out the search for players: a name field with its button, a band with a count of friends,
 * the list of players and a button that asks for other ones. The hint for an empty result lies
 * over the area of the list, and the view shows or hides it with each answer. The button in a row
 * has no label here, because its wording depends on whether that player was asked.
 */
import { UIText } from '../../../core/text/UIText';
import { img, input, lab } from '../../../engine/pages/elements';
import { DialogPage, list } from '../../../engine/pages/page';
import { btnClose, btnGold, btnSmallGold, btnSmallGreen } from '../../../ui/parts/controls/buttons';
import { emptyHint } from '../../../ui/parts/layout/hints';
import { frame, titlePlate } from '../../../ui/parts/layout/panel';
import { playerRow } from '../../../ui/parts/players/playerRow';
import { INK, Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/**
 * Caption and count share this height on the band. One is held 112 from the left edge, the other
 * 112 from the right, so a longer count grows inwards.
 */
const onBand = { ...Words.art, fontSize: 22, y: 22 };

export const UI_tianjiahaoyou = DialogPage(
  'view/haoyou/UI_tianjiahaoyou',
  {},
  frame(
    '',
    { height: 850 },
    titlePlate(UIText.TEXT_FRIEND_FIND_INFO1, 340, 'lab_title'),
    btnClose(),
    img(
      '',
      { ...Kit.input, x: 34, y: 54, width: 400 },
      input('edit_name', {
        x: 18,
        width: 364,
        height: 64,
        fontSize: 22,
        color: INK,
        maxChars: 20,
        prompt: UIText.TEXT_FRIEND_FIND_INFO2,
      }),
    ),
    btnSmallGold('btn_find', UIText.TEXT_FRIEND_FIND_INFO3, { x: 444, y: 54, width: 122 }),
    img(
      '',
      { skin: 'view_assets/haoyou/img/img_band.png', x: 26, y: 128, width: 548, height: 68 },
      lab('lab_info1', { ...onBand, text: UIText.TEXT_FRIEND_FIND_INFO6, x: 112 }),
      lab('lab_friendnum', { ...onBand, right: 112 }),
    ),
    list(
      'list_array',
      { x: 26, y: 202, width: 548, height: 534, repeatX: 1 },
      playerRow(btnSmallGreen('btn_add', '', { x: 390, y: 22, width: 144 })),
    ),
    emptyHint('box_empty', '没有找到这位修士', { centerX: 0, y: 360 }),
    btnGold('btn_flush', UIText.TEXT_FRIEND_FIND_INFO4, { centerX: 0, y: 746, width: 230 }),
  ),
);
