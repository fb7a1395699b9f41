/*
 * Lays out the start dialog and the question dialog of the questionnaire. The question dialog
 * holds two sheets in the same place, one with options and a small text field, one with a big
 * field alone; the view shows one of them. Positions here are starting values, because the view
 * resizes the option list and moves the small field for each question.
 */
import { LONGEST_ANSWER } from '../../../../protocol/enums/questionnaire';
import { UIText } from '../../../core/text/UIText';
import { box, img, input, lab, scroll } from '../../../engine/pages/elements';
import { type AnyEl, cell, DialogPage, list } from '../../../engine/pages/page';
import { btnClose, btnGold, btnGreen } from '../../../ui/parts/controls/buttons';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { panel } from '../../../ui/parts/layout/panel';
import { INK, Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/**
 * Centred in a width of 600: 190 + 220 + 190. Both dialogs use it.
 */
const BUTTON = { x: 190, width: 220 };

/**
 * The two buttons share one place, so the view must show at most one of them.
 */
export const UI_wenjuankaishi = DialogPage(
  'view/wenjuan/UI_wenjuankaishi',
  {},
  img(
    '',
    { skin: 'res/ui/wenjuan_bg.png', width: 600, height: 630 },
    lab('', { ...Words.head, text: UIText.TEXT_QUESTIONNAIRE_INFO_2, centerX: 0, y: 310 }),
    rewardList('lst_reward', { x: 21, y: 358, width: 558, height: 154, size: 96, named: 'paper', repeatX: 4 }),
    btnGreen('btn_start', UIText.TEXT_QUESTIONNAIRE_INFO_3, { ...BUTTON, y: 520 }),
    btnGold('btn_receive', UIText.TEXT_QUESTIONNAIRE_INFO_4, { ...BUTTON, y: 520 }),
    btnClose(),
  ),
);

/**
 * Leaves 34 on either side of a sheet 600 wide.
 */
const WIDTH = 532;
/**
 * The topic is 76 high, so 8 remain between it and what follows.
 */
const BELOW_TOPIC = 84;
/**
 * The row's picture is 66 high, which leaves a gap of 6 between lines.
 */
const LINE = { width: WIDTH, height: 72 };
/**
 * Shared by the empty and the filled mark, so that the second covers the first exactly.
 */
const MARK = { x: 10, y: 5, width: 56, height: 56 };

/**
 * The input is inset by 18 at the sides and 14 above and below: a frame of 100 gives it 72, one of
 * 460 gives it 432. The parts carry a `name` that repeats in both sheets, so they are found
 * through their sheet and not as fields of the page.
 */
const textField = (height: number) =>
  img(
    '',
    { ...Kit.input, name: 'img_input', y: BELOW_TOPIC, width: WIDTH, height },
    input('', {
      name: 'tit_talk',
      x: 18,
      y: 14,
      width: WIDTH - 36,
      height: height - 28,
      fontSize: 22,
      color: INK,
      multiline: true,
      wordWrap: true,
      maxChars: LONGEST_ANSWER,
      prompt: UIText.TEXT_QUESTIONNAIRE_PROMPT,
    }),
  );

/** Both sheets call their parts alike, so the view finds them in the one that it shows. */
const sheet = <const N extends string, const K extends readonly AnyEl[]>(name: N, ...kids: K) =>
  box(
    name,
    { y: 182, width: 600, height: 650 },
    scroll(
      '',
      { name: 'panel_info', x: 34, width: WIDTH, height: 556 },
      lab('', { ...Words.head, name: 'lab_problem', width: WIDTH, height: 76, valign: 'middle', wordWrap: true }),
      ...kids,
    ),
    btnGold('', UIText.TEXT_QUESTIONNAIRE_CONFIRM, { ...BUTTON, name: 'btn_confirm', y: 568 }),
  );

/**
 * The sheets begin at 182, just under the picture that ends at 180. The list's height of six
 * lines, 432, holds until the view sets it by the number of options. In the big sheet the field
 * ends at 84 + 460 = 544, inside the panel's 556, so it needs no scrolling.
 */
export const UI_wenjuanwenti = DialogPage(
  'view/wenjuan/UI_wenjuanwenti',
  {},
  panel(
    UIText.TEXT_QUESTIONNAIRE_INFO_1,
    { height: 856 },
    img('', { skin: 'res/ui/wenjuan_ti.png', x: 34, y: 50, width: WIDTH, height: 130 }),
    sheet(
      'box_normal',
      list(
        'lst_item',
        { y: BELOW_TOPIC, width: WIDTH, height: 6 * LINE.height, repeatX: 1 },
        cell(
          LINE,
          img('', { ...Kit.row, width: WIDTH, height: 66 }),
          img('img_box', MARK),
          img('img_select', MARK),
          lab('lab_option', { ...Words.head, fontSize: 24, x: 76, y: 19 }),
        ),
      ),
      textField(100),
    ),
    sheet('box_big', textField(460)),
  ),
);
