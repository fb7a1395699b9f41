/*
 * Lays out the dialog for one tower floor: guardian and power above, rewards and two records in
 * the middle, buttons at the bottom. Fixed headings come from `UIText`, while the class that
 * extends the page fills in the floor, the rewards and the records. `btn_quick` and `btn_sweep`
 * occupy the same place, so that class must never show both at once.
 */
import { UIText } from '../../../core/text/UIText';
import { img, lab, skeleton } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnClose, btnGold, btnGreen, btnSmallWood } from '../../../ui/parts/controls/buttons';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { frame, heading, titlePlate } from '../../../ui/parts/layout/panel';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/**
 * Has no x, because the challenge button is moved at run time, depending on whether a second
 * button stands beside it.
 */
const BUTTON = { y: 644, width: 230 };
/**
 * Starts at 315. The challenge button, 230 wide with its middle at 170, ends at 285, which leaves
 * a gap of 30.
 */
const SECOND = { ...BUTTON, x: 315 };

/**
 * Builds one of the two record boxes. `const N` keeps the literal name, so the label is typed as a
 * member of the page. The text set here stays until a record replaces it, and the label is tall
 * enough for the two lines a record takes.
 */
const record = <const N extends string>(name: N, title: string, x: number) =>
  img(
    '',
    { ...Kit.row, x, y: 468, width: 264, height: 124 },
    lab('', { ...Words.head, fontSize: 24, text: title, centerX: 0, y: 14 }),
    lab(name, {
      ...Words.note,
      text: UIText.TEXT_XIULIANTA_DETAIL_4,
      y: 48,
      width: 264,
      height: 60,
      align: 'center',
      valign: 'middle',
    }),
  );

/**
 * `btn_log` starts hidden and appears only when there is a victory to show.
 */
export const UI_xiuliantaxiangqing = DialogPage(
  'view/xiulianta/UI_xiuliantaxiangqing',
  {},
  frame(
    '',
    { height: 750 },
    img('', { skin: 'res/ui/xiulianta_ta1.png', x: -70, y: 46, width: 740, height: 232 }),
    titlePlate('', 340, 'lab_floor'),
    btnClose(),
    skeleton('sk_enemy', { x: 300, y: 262, scaleX: 0.8, scaleY: 0.8 }),
    img(
      '',
      { ...Kit.glass, x: 160, y: 272, width: 280, height: 42 },
      lab('', { ...Words.art, text: UIText.TEXT_XIULIANTA_DETAIL_LAB_3, x: 38, centerY: 0 }),
      lab('lab_power', { ...Words.power, fontSize: 24, x: 138, centerY: 0 }),
    ),
    heading(UIText.TEXT_XIULIANTA_DETAIL_LAB_1, { x: 80, y: 326 }),
    rewardList('list_reward', { centerX: 0, y: 368, height: 82, size: 78 }),
    record('lab_bestTime', UIText.TEXT_XIULIANTA_DETAIL_LAB_2, 32),
    record('lab_bestPower', UIText.TEXT_XIULIANTA_DETAIL_LAB_4, 304),
    btnSmallWood('btn_log', UIText.TEXT_XIULIANTA_DETAIL_BTN_LAB_3, { x: 446, y: 261, width: 132, visible: false }),
    lab('lab_tip', { ...Words.note, fontSize: 19, centerX: 0, y: 608 }),
    btnGold('btn_fight', UIText.TEXT_XIULIANTA_DETAIL_BTN_LAB_1, BUTTON),
    btnGreen('btn_quick', UIText.TEXT_XIULIANTA_DETAIL_BTN_LAB_4, SECOND),
    btnGreen('btn_sweep', '', SECOND, img('img_cost', { skin: Kit.cur_gem.skin, x: 38, y: 15, width: 36, height: 36 })),
  ),
);
