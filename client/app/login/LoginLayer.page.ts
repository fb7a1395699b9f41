/*
 * Describes the login screen as three layers: the background, the sparks above it, and box_front
 * with all controls. Account fields, server choice and the authorise button take the same place
 * near the bottom, so the code that uses the page has to show one of them at a time. Consent works
 * the line below them through its node names. In ani_intro the background shrinks from 1.08 to 1
 * in 1200 ms, growing from its bottom centre because of its anchor, while box_front stays
 * invisible until 400 and is full at 900. The sparks lie outside box_front and so do not fade with
 * it.
 */
import { UIText } from '../../core/text/UIText';
import type { Button } from '../../engine/controls/button';
import type { TextInput } from '../../engine/controls/textInput';
import { box, btn, check, img, input, lab } from '../../engine/pages/elements';
import { Page, type Props, timeLine } from '../../engine/pages/page';
import { btnBig, btnGold } from '../../ui/parts/controls/buttons';
import { pressable } from '../../ui/parts/controls/pressable';
import { INK, Words } from '../../ui/parts/Words';
import { Kit } from '../../ui/tables/Kit';
import { sparks } from './sparks';

/**
 * Pins a node to all four sides of its parent. Where it is spread, later keys win: the input in
 * `field` takes it first and then sets left and right to 18, which leaves 290 - 36 = 254 for the
 * typing.
 */
const EVERYWHERE = { left: 0, right: 0, top: 0, bottom: 0 };
/**
 * Marks the words that lead somewhere: the server choice and the two legal texts. `word` takes it
 * in place of its usual colour. The pieces of the consent line stand at x values set by hand, so a
 * text of another length needs them moved.
 */
const GOLDEN = '#ffd95a';
/**
 * Serves both as the field's width and to place its title: a right of 298 in a parent 290 wide
 * ends the title 8 to the left of the field. With x at 84 the field ends at 374, which leaves 18
 * before the login button at 392; a wider field would run into it.
 */
const FIELD = 290;

/** A name and, on parchment, the field for it. */
const field = <const N extends string>(name: N, title: string, y: number, props: Props<TextInput>) =>
  img(
    '',
    { ...Kit.input, x: 84, y, width: FIELD },
    lab('', { ...Words.art, fontSize: 24, text: title, right: FIELD + 8, centerY: 0 }),
    input(name, { ...EVERYWHERE, left: 18, right: 18, fontSize: 24, color: INK, maxChars: 32, ...props }),
  );

/** A word of the consent line; the links among them are as high as a finger. */
const word = <const N extends string>(name: N, text: string, x: number, color: string = Words.art.color) =>
  lab(name, { ...Words.art, text, x, height: 64, valign: 'middle', color });

/** A round picture at the edge, with its name below. */
const tool = <const N extends string>(name: N, text: string, skin: string, props: Props<Button>) =>
  btn(
    name,
    pressable({ ...Kit.btn_round, ...props }),
    img('', { skin, width: 44, height: 44, centerX: 0, centerY: -2 }),
    lab('', { ...Words.art, text, centerX: 0, y: 58 }),
  );

/** What is to do stands in the lowest fifth, so that the heroes have the rest for themselves. */
export const UI_login = Page(
  'view/login/UI_login',
  EVERYWHERE,
  img('img_bg', {
    skin: 'res/ui/beijing_bg.jpg',
    width: 640,
    height: 1280,
    anchorX: 0.5,
    anchorY: 1,
    centerX: 0,
    bottom: 0,
  }),
  ...sparks(240),
  box(
    'box_front',
    EVERYWHERE,
    box(
      'box_account',
      { width: 576, height: 168, centerX: 0, bottom: 84 },
      img('', { ...Kit.glass, ...EVERYWHERE }),
      field('input_account', UIText.TEXT_LOGIN_LAB_1, 16, { prompt: UIText.TEXT_LOGIN_BTN_PROMPT_1 }),
      field('input_password', UIText.TEXT_LOGIN_LAB_2, 88, {
        prompt: UIText.TEXT_LOGIN_BTN_PROMPT_2,
        kind: 'password',
      }),
      btnGold('btn_login', UIText.TEXT_LOGIN_BTN_LAB_1, { x: 392, y: 48, width: 166 }),
    ),
    box(
      'box_server',
      { width: 460, height: 168, centerX: 0, bottom: 84 },
      img(
        'img_server',
        { ...Kit.glass, width: 460, height: 64, mouseEnabled: true },
        img('img_state', { x: 18, centerY: 0 }),
        lab('lab_server', { ...Words.art, fontSize: 24, x: 90, centerY: 0 }),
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
      btnBig('btn_start', UIText.TEXT_LOGIN_BTN_LAB_2, { x: 80, y: 78, width: 300 }),
    ),
    btnBig('btn_authorise', UIText.TEXT_LOGIN_BTN_LAB_1, { width: 300, centerX: 0, bottom: 88 }),
    box(
      'box_user',
      { width: 466, height: 64, centerX: 0, bottom: 18 },
      check('chk_user', { ...Kit.check_off, selectedSkin: Kit.check_on.skin }),
      word('', UIText.TEXT_LOGIN_USER_1, 66),
      word('lab_agreement', UIText.TEXT_LOGIN_USER_2, 246, GOLDEN),
      word('', UIText.TEXT_LOGIN_USER_3, 326),
      word('lab_privacy', UIText.TEXT_LOGIN_USER_4, 346, GOLDEN),
    ),
    btn(
      'btn_age',
      pressable({ ...Kit.glass, x: 14, y: 14, width: 76, height: 92 }),
      lab('', { ...Words.power, fontSize: 32, text: '8+', centerX: 0, y: 10 }),
      lab('', { ...Words.art, fontSize: 16, text: UIText.TEXT_USERAGREEMENT_TITLE[2]!, centerX: 0, y: 56 }),
    ),
    tool('btn_notice', UIText.TEXT_ANNOUNCEMENT_TITLE, 'tongyong/youjian_gonggao.png', { x: 554, y: 14 }),
    tool('btn_switch', UIText.TEXT_SETTING_BTN_LAB_1, Kit.camp_1.skin, { x: 554, bottom: 780 }),
    lab('lab_version', { ...Words.note, fontSize: 14, color: '#e6d8e4', right: 10, bottom: 2 }),
  ),
  timeLine('ani_intro', [
    { node: 'img_bg', at: 0, values: { scaleX: 1.08, scaleY: 1.08 } },
    { node: 'img_bg', at: 1200, values: { scaleX: 1, scaleY: 1 }, ease: 'cubicOut' },
    { node: 'box_front', at: 0, values: { alpha: 0 } },
    { node: 'box_front', at: 400, values: { alpha: 0 } },
    { node: 'box_front', at: 900, values: { alpha: 1 } },
  ]),
);
