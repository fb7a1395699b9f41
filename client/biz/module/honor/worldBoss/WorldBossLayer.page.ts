/*
 * Lays out the boss's lair in layers: the scene with the bar, the tries and the fight buttons,
 * then a box pinned to the top with the title, the leaders and the tools, and lairLife last. Some
 * parts share a place, and the view shows one or the other by whether the boss is there.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnClose, btnGold, btnGreen, btnHelp } from '../../../../ui/parts/controls/buttons';
import { triesBar } from '../../../../ui/parts/controls/triesBar';
import { titlePlate } from '../../../../ui/parts/layout/panel';
import { Words } from '../../../../ui/parts/Words';
import { bossBar, lair, lairLife, leaders, tool } from '../../boss/lair';
import { FEET } from '../../boss/lairPlan';

/**
 * lab_notice at y 874 lies inside the area of box_tries, 854 to 934, so only one of them may be
 * visible. The sealed picture is centred on FEET, 260 to either side, and ends 10 below it. The
 * top box covers 640 by 480 and must let touches through, or it would block the lair beneath.
 */
export const UI_qiqinmenghuo = DialogPage(
  'view/zhucheng/rongyaozhanchang/qiqinmenghuo/UI_qiqinmenghuo',
  { openEffect: null },
  lair(
    'res/ui/mowang_bg.jpg',
    1.9,
    img('img_dead', { skin: 'boss/sealed.png', x: FEET.x - 260, y: FEET.y - 330, width: 520, height: 340 }),
    bossBar('gold', 790),
    lab('lab_caption', { ...Words.art, text: UIText.TEXT_WORLDBOSS_LAB_3, centerX: 0, y: 778 }),
    box(
      'box_tries',
      { x: 192, y: 854, width: 256, height: 80 },
      triesBar({}, 'btn_buy', [UIText.TEXT_WORLDBOSS_LAB_1, UIText.TEXT_WORLDBOSS_LAB_2]),
    ),
    lab('lab_notice', { ...Words.power, fontSize: 32, centerX: 0, y: 874 }),
    btnGreen('btn_quick', UIText.TEXT_WORLDBOSS_BTN_LAB_4, { x: 74, y: 940, width: 210 }),
    btnGold('btn_fight', UIText.TEXT_WORLDBOSS_BTN_LAB_3, { x: 356, y: 940, width: 210 }),
  ),
  box(
    '',
    { width: 640, height: 480, top: 0, mouseThrough: true },
    box('', { width: 640, y: 144 }, titlePlate('讨伐魔王')),
    btnHelp('btn_help', { x: 12, y: 112 }),
    btnClose({ right: 12, top: 112 }),
    leaders(UIText.TEXT_WORLDBOSS_LAB_4, { x: 6, y: 190 }),
    tool('btn_rankReward', 'trophy', UIText.TEXT_WORLDBOSS_RANK_REWARD_TITLE, { x: 556, y: 190 }),
    tool('btn_reward', 'gift', UIText.TEXT_GANG_BOSS_LAB_1, { x: 556, y: 288 }),
    tool('btn_shop', 'shop', UIText.TEXT_WORLDBOSS_TITLE, { x: 556, y: 386 }),
  ),
  lairLife(),
);
