/*
 * Lays out the dialog for a guild's name, mark and flag: the flag preview on top, three flag
 * choices, two input fields and the pay button. Headings and prompts are fixed here, while the VIP
 * note, the button's caption and its cost are named labels without text, for the layer to fill
 * according to whether it creates or renames.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, input, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnGold, btnHelp } from '../../../../ui/parts/controls/buttons';
import { heading, popup } from '../../../../ui/parts/layout/panel';
import { INK, Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { UISkin } from '../../../../ui/tables/UISkin';
import { guildFlag } from '../parts/header';

const CHOICE = { width: 124, height: 124 };

/**
 * The flags stand 148 apart, 24 more than a tile's width, so flag 3 starts at 60 + 2 * 148 = 356.
 * The literal type keeps names such as btn_flag3 exact, which lets the layer reach them by number.
 */
const choice = <const F extends 1 | 2 | 3>(flag: F) =>
  img(
    `btn_flag${flag}`,
    { ...Kit.row, ...CHOICE, x: 60 + (flag - 1) * 148, y: 288 },
    img(`img_chosen${flag}`, { ...Kit.row_on, ...CHOICE }, img('', { ...Kit.tick, right: -6, top: -8 })),
    img('', { skin: UISkin.FLAG_PATH[flag], width: 96, height: 100, centerX: 0, centerY: 0 }),
  );

/**
 * Only the input gets a name, as only it is read later; the literal type N carries that name into
 * the page's type.
 */
const field = <const N extends string>(name: N, caption: string, prompt: string, maxChars: number, y: number) =>
  box(
    '',
    { x: 40, y, width: 460, height: 64 },
    lab('', { ...Words.head, fontSize: 24, text: caption, centerY: 0 }),
    img(
      '',
      { ...Kit.input, x: 120, width: 340 },
      input(name, { x: 18, width: 304, height: 64, fontSize: 24, color: INK, prompt, maxChars }),
    ),
  );

export const UI_chuangjianlianmeng = DialogPage(
  'view/lianmeng/UI_chuangjianlianmeng',
  {},
  popup(
    UIText.TEXT_GANG_CREATE_INFO0,
    { height: 730 },
    btnHelp('btn_info', { x: -14, y: -16 }),
    guildFlag({ x: 188, y: 60, scaleX: 1.7, scaleY: 1.7 }),
    heading(UIText.TEXT_GANG_CREATE_INFO1, { centerX: 0, y: 242 }),
    choice(1),
    choice(2),
    choice(3),
    field('input_name', UIText.TEXT_GANG_CREATE_INFO3, UIText.TEXT_GANG_CREATE_INFO6, 6, 434),
    field('input_abbr', UIText.TEXT_GANG_CREATE_INFO4, UIText.TEXT_GANG_CREATE_INFO7, 1, 508),
    lab('lab_vip', { ...Words.note, centerX: 0, y: 590 }),
    btnGold(
      'btn_create',
      '',
      { x: 115, y: 622, width: 310 },
      lab('lab_action', { ...Words.button, strokeColor: '#8a4a0c', x: 34, width: 136, align: 'center', centerY: -3 }),
      img('', { ...Kit.cur_gem, x: 180, y: 15, width: 36, height: 36 }),
      lab('lab_cost', { ...Words.button2, strokeColor: '#8a4a0c', x: 220, centerY: -3 }),
    ),
  ),
);
