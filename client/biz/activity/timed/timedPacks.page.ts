/*
 * Lays out three activity dialogs as static trees built from the same parts: tabs, a reward list,
 * a time label, a buy button and a close button. Only positions, skins and fixed texts are settled
 * here. Each `btn_buy` starts disabled and without a caption, so code that uses a dialog has to
 * fill in the price and enable it.
 */
import { UIText } from '../../../core/text/UIText';
import { clip, img, lab, skeleton } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnClose, btnGold, btnSmallGreen } from '../../../ui/parts/controls/buttons';
import { titlePlate } from '../../../ui/parts/layout/panel';
import { Words } from '../../../ui/parts/Words';
import { packTabs, shiningRewards, timeLabel } from './packParts';

/**
 * No `y` here, because each dialog sets its own height for the list. In a dialog 600 wide, the
 * centred 550 leaves 25 on either side.
 */
const REWARDS = { centerX: 0, width: 550 };
/**
 * `Words.banner` is spread first so that the size and stroke given after it win.
 */
const headline = (text: string, strokeColor: string, x: number, y: number) =>
  lab('lab_title', { ...Words.banner, fontSize: 76, stroke: 14, strokeColor, text, x, y });

/**
 * The halo, the button and the clip share one centre: the button runs from 150 to 450, and both
 * effects stand at x 300. They start hidden. The clip comes after the button in the tree and
 * ignores the mouse, so that it does not take the button's taps.
 */
export const UI_guanyuxianshilibao = DialogPage(
  'view/huodong/UI_guanyuxianshilibao',
  {},
  img(
    'img_info1',
    { skin: 'res/ui/guanyuxianshilibao_bg.png', width: 600, height: 900 },
    skeleton('ani_role', { x: 310, y: 508, scaleX: 1.46, scaleY: 1.46, autoPlay: false, mouseEnabled: false }),
    titlePlate(UIText.TEXT_ACT_GYXS_INFO0, 420),
    packTabs({ x: 20, y: 44, width: 220 }),
    btnSmallGreen('btn_look', '战斗演示', { x: 430, y: 462, width: 146 }),
    img(
      'img_content',
      { skin: 'res/ui/goumaishouchong_bg.png', x: 26, y: 542, width: 548, height: 104 },
      lab('lab_info1', {
        ...Words.banner,
        fontSize: 44,
        stroke: 8,
        text: UIText.TEXT_ACT_GYXS_INFO1,
        x: 116,
        centerY: 0,
      }),
      shiningRewards('list_cjsc', { x: 326, y: 6, width: 200 }, 76),
    ),
    shiningRewards('list_reward', { ...REWARDS, y: 656 }),
    timeLabel(766),
    img('ui_effect1', {
      skin: 'xianshi/halo.png',
      x: 300,
      y: 836,
      anchorX: 0.5,
      anchorY: 0.5,
      width: 400,
      height: 120,
      visible: false,
    }),
    btnGold('btn_buy', '', { x: 150, y: 802, width: 300, disabled: true }),
    clip('ui_effect2', {
      source: 'res/ani/effect_ui/UI_anniu_guang.ani',
      x: 300,
      y: 836,
      scaleX: 1.45,
      scaleY: 1.45,
      autoPlay: true,
      mouseEnabled: false,
      visible: false,
    }),
    btnClose(),
  ),
);

export const UI_dengjilibao1 = DialogPage(
  'view/huodong/UI_dengjilibao1',
  {},
  img(
    '',
    { skin: 'res/ui/dengjihaoli_bg.png', width: 600, height: 820 },
    headline(UIText.TEXT_ACT_DHLB2_INFO0, '#2a1660', 34, 40),
    packTabs({ x: 26, y: 424 }),
    shiningRewards('list_reward', { ...REWARDS, y: 566 }),
    timeLabel(686),
    btnGold('btn_buy', '', { x: 180, y: 722, width: 240, disabled: true }),
    btnClose(),
  ),
);

/**
 * One text line on both sides of the buy button, which covers 196 to 404: labels start at 34 and
 * 92 on the left, and at 430 and 534 on the right.
 */
const line = { ...Words.art, fontSize: 22, y: 744 };

/**
 * `lab_base` and `lab_left` get no text here; they are the values that follow the captions
 * `lab_info2` and `lab_info1`.
 */
export const UI_yangchenglibao = DialogPage(
  'view/huodong/UI_yangchenglibao',
  {},
  img(
    '',
    { skin: 'res/ui/yangchenglibao_bg.png', width: 600, height: 820 },
    packTabs({ x: 26, y: 28 }),
    headline(UIText.TEXT_ACT_YCLB_INFO0, '#7a1840', 272, 156),
    shiningRewards('list_reward', { ...REWARDS, y: 566 }),
    timeLabel(686),
    lab('lab_info2', { ...line, text: UIText.TEXT_ACT_YCLB_INFO3, x: 34 }),
    lab('lab_base', { ...line, color: '#ffb0a0', x: 92 }),
    btnGold('btn_buy', '', { x: 196, y: 722, width: 208, disabled: true }),
    lab('lab_info1', { ...line, text: UIText.TEXT_ACT_YCLB_INFO1, x: 430 }),
    lab('lab_left', { ...line, color: '#b6ff8a', x: 534 }),
    btnClose(),
  ),
);
