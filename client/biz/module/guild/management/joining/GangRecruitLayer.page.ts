/*
 * Lays out the form for a guild's slogan and its joining rules: a text area, a choice between free
 * entry and approval, and a level with minus and plus buttons. The two choices are separate check
 * boxes here, and keeping exactly one of them selected is left to the view class, as are the
 * limits of the level.
 */
import { GuildTextLength } from '../../../../../../protocol/enums/guild';
import { UIText } from '../../../../../core/text/UIText';
import { check, img, input, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnAdd, btnGold, btnHelp, btnMinus } from '../../../../../ui/parts/controls/buttons';
import { heading, popup } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { textArea } from '../textArea';

/**
 * `y` is the top of the row, and the text is set 19 lower to sit near the middle of the 64 high
 * controls beside it: a row at 250 gives 269.
 */
const caption = (text: string, y: number) => lab('', { ...Words.head, fontSize: 24, text, x: 38, y: y + 19 });

/**
 * The hit area reaches over the label, so the words can be tapped too. At 156 the first choice
 * ends at 320, short of the second at 336. The const type parameter keeps the exact name, so the
 * page's type can know the part by it.
 */
const choice = <const N extends string>(name: N, text: string, x: number) =>
  check(
    name,
    { ...Kit.radio_off, selectedSkin: Kit.radio_on.skin, x, y: 250, hitArea: { x: 0, y: 0, width: 164, height: 64 } },
    lab('', { ...Words.body, text, x: 62, centerY: 0 }),
  );

/**
 * The level field takes numbers of at most four characters, and the slogan's length is bound by
 * `GuildTextLength.SLOGAN`.
 */
export const UI_lianmengzhaomu = DialogPage(
  'view/lianmeng/UI_lianmengzhaomu',
  {},
  popup(
    UIText.TEXT_GANG_RECRUIT_INFO1,
    { height: 530 },
    btnHelp('btn_info', { x: -14, y: -16 }),
    heading(UIText.TEXT_GANG_RECRUIT_INFO2, { centerX: 0, y: 58 }),
    textArea('input_slogan', UIText.TEXT_GANG_RECRUIT_INFO14, GuildTextLength.SLOGAN, 98, 134),
    caption(UIText.TEXT_GANG_RECRUIT_INFO3, 250),
    choice('chk_free', UIText.TEXT_GANG_RECRUIT_INFO6, 156),
    choice('chk_audit', UIText.TEXT_GANG_RECRUIT_INFO11, 336),
    caption(UIText.TEXT_GANG_RECRUIT_INFO4, 326),
    btnMinus('btn_minus', { x: 168, y: 338 }),
    img(
      '',
      { ...Kit.input, x: 224, y: 326, width: 130 },
      input('input_level', {
        ...Words.head,
        x: 10,
        width: 110,
        height: 64,
        align: 'center',
        kind: 'number',
        maxChars: 4,
      }),
    ),
    btnAdd('btn_plus', { x: 370, y: 338 }),
    lab('', { ...Words.head, fontSize: 24, text: UIText.TEXT_GANG_RECRUIT_INFO5, x: 428, y: 345 }),
    btnGold('btn_save', UIText.TEXT_GANG_RECRUIT_INFO12, { x: 160, y: 420, width: 220 }),
  ),
);
