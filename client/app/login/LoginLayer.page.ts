import { UIText } from '../../core/text/UIText';
import { box, btn, check, img, input, lab } from '../../engine/elements';
import { Page, type Props } from '../../engine/page';
import type { TextInput } from '../../engine/textInput';
import { btnBig, btnGold, btnRound } from '../../ui/parts/buttons';
import { INK, Words } from '../../ui/parts/Words';
import { Kit } from '../../ui/tables/Kit';

const EVERYWHERE = { left: 0, right: 0, top: 0, bottom: 0 };
const GOLDEN = '#ffd95a';

/** A name and, on parchment, the field for it. */
const field = <const N extends string>(name: N, title: string, prompt: string, props: Props<TextInput>) =>
  img(
    '',
    { ...Kit.input, x: 112, y: props.y, width: 344 },
    lab('', { ...Words.art, fontSize: 24, text: title, right: 356, centerY: 0 }),
    input(name, { fontSize: 24, color: INK, prompt, maxChars: 32, ...props, ...EVERYWHERE, left: 18, right: 18 }),
  );

/** A word of the consent line; the links among them are as high as a finger. */
const word = <const N extends string>(name: N, text: string, x: number, color: string = Words.art.color) =>
  lab(name, { ...Words.art, text, x, height: 64, valign: 'middle', color });

/** What is to do stands in the lowest fifth, so that the heroes have the rest for themselves. */
export const UI_login = Page(
  'view/login/UI_login',
  EVERYWHERE,
  img('img_bg', { skin: 'res/ui/beijing_bg.jpg', centerX: 0, bottom: 0 }),
  box(
    'box_account',
    { width: 480, height: 250, centerX: 0, bottom: 84 },
    img('', { ...Kit.glass, ...EVERYWHERE }),
    field('input_account', UIText.TEXT_LOGIN_LAB_1, UIText.TEXT_LOGIN_BTN_PROMPT_1, { y: 18 }),
    field('input_password', UIText.TEXT_LOGIN_LAB_2, UIText.TEXT_LOGIN_BTN_PROMPT_2, { y: 90, kind: 'password' }),
    btnGold('btn_login', UIText.TEXT_LOGIN_BTN_LAB_1, { x: 130, y: 164, width: 220 }),
  ),
  box(
    'box_server',
    { width: 460, height: 168, centerX: 0, bottom: 80 },
    img(
      'img_server',
      { ...Kit.glass, width: 460, mouseEnabled: true },
      img('img_state', { x: 18, centerY: 0 }),
      lab('lab_server', { ...Words.art, fontSize: 24, x: 88, centerY: 0 }),
      lab('lab_select', {
        ...Words.art,
        fontSize: 22,
        text: UIText.TEXT_SELECT_SERVER_TITLE,
        color: GOLDEN,
        right: 44,
        centerY: 0,
      }),
      img('', { ...Kit.arrow_right, width: 32, height: 32, right: 10, centerY: 0 }),
    ),
    btnBig('btn_start', UIText.TEXT_LOGIN_BTN_LAB_2, { x: 80, y: 76, width: 300 }),
  ),
  btnBig('btn_authorise', UIText.TEXT_LOGIN_BTN_LAB_1, { width: 300, centerX: 0, bottom: 84 }),
  box(
    'box_user',
    { width: 470, height: 64, centerX: 0, bottom: 16 },
    check('chk_user', { ...Kit.check_off, selectedSkin: Kit.check_on.skin }),
    word('lab_user', UIText.TEXT_LOGIN_USER_1, 66),
    word('lab_agreement', UIText.TEXT_LOGIN_USER_2, 246, GOLDEN),
    word('', UIText.TEXT_LOGIN_USER_3, 326),
    word('lab_privacy', UIText.TEXT_LOGIN_USER_4, 346, GOLDEN),
  ),
  btn(
    'btn_age',
    { ...Kit.glass, x: 14, y: 14, width: 76, height: 92 },
    lab('', { ...Words.power, fontSize: 32, text: '8+', centerX: 0, y: 10 }),
    lab('', { ...Words.art, fontSize: 16, text: '适龄提示', centerX: 0, y: 56 }),
  ),
  btnRound('btn_notice', 'tongyong/youjian_gonggao.png', { right: 20, y: 16 }),
  btnRound('btn_switch', 'tongyong/zl_pata.png', { right: 20, y: 116 }),
  lab('lab_version', { ...Words.note, fontSize: 14, color: '#e6d8e4', right: 12, bottom: 4 }),
);
