/*
 * Lays out the boss lair in three layers: the scene with the fight controls at the bottom, a strip
 * along the top, and the closing lairLife part. Helpers shared with other lairs supply elements
 * that are not named here, such as the boss figure and its life bar. The layer class fills the
 * result by element name.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../engine/pages/page';
import { btnClose, btnGold, btnGreen, btnHelp } from '../../../../ui/parts/controls/buttons';
import { triesBar } from '../../../../ui/parts/controls/triesBar';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { frame } from '../../../../ui/parts/layout/panel';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { bossBar, lair, lairLife, leaders, tool } from '../../boss/lair';
import { FEET } from '../../boss/lairPlan';

/**
 * A cell of the boss strip. Later elements are drawn over earlier ones, so the lock and the tick
 * lie on the portrait. The portrait has its own box, which lets the layer grey it without greying
 * the lock, the tick or the order label.
 */
const chapter = () =>
  cell(
    { width: 90, height: 100 },
    img('img_select', { skin: 'boss/chosen.png', x: 1, width: 88, height: 88 }),
    box(
      'box_head',
      { x: 9, y: 8, width: 72, height: 72 },
      img('', { ...Kit.cell_empty, width: 72, height: 72 }),
      img('img_icon', { x: 3, y: 3, width: 66, height: 66 }),
      img('', { skin: 'boss/chapter.png', width: 72, height: 72 }),
    ),
    img('img_lock', { ...Kit.lock, x: 27, y: 24, width: 36, height: 36 }),
    img('img_cleared', { ...Kit.tick, x: 52, y: 2, width: 34, height: 34 }),
    lab('lab_order', { ...Words.art, fontSize: 18, stroke: 4, centerX: 0, y: 74 }),
  );

/**
 * A caption with its reward list 30 below, returned as a tuple so that both can be spread into the
 * frame as direct children. The const type parameter and `as const` keep the literal name, from
 * which the page's typed field is derived.
 */
const rewards = <const N extends string>(name: N, text: string, x: number, width: number) =>
  [
    lab('', { ...Words.body, fontSize: 21, text, x, y: 24 }),
    rewardList(name, { x, y: 54, width, height: 66, size: 66 }),
  ] as const;

/**
 * The killed stamp starts hidden until a boss is shown, and is centred on the feet by taking off
 * 130, half its width of 260. The top box covers 640 by 480 of the scene, so it needs mouseThrough
 * for taps on its empty parts to reach what lies beneath.
 */
export const UI_lianmengboss = DialogPage(
  'view/lianmeng/UI_lianmengboss',
  { openEffect: null },
  lair(
    'res/ui/lianmeng_boss_bg.jpg',
    1.6,
    img('img_killed', { skin: 'boss/killed.png', x: FEET.x - 130, y: 520, width: 260, height: 150, visible: false }),
    frame(
      '',
      { x: 4, y: 782, width: 632, height: 234 },
      ...rewards('list_battle', UIText.TEXT_GANG_BOSS_LAB_1, 40, 220),
      ...rewards('list_kill', UIText.TEXT_GANG_BOSS_LAB_2, 304, 296),
      lab('', { ...Words.note, fontSize: 18, text: UIText.TEXT_GANG_BOSS_TIP1, right: 42, y: 27 }),
      triesBar({ x: 34, y: 128 }, 'btn_buy', [UIText.TEXT_GANG_BOSS_LAB_4, UIText.TEXT_GANG_BOSS_LAB_3]),
      btnGreen('btn_sweep', UIText.TEXT_GANG_BOSS_BTN_LAB_3, { x: 300, y: 133, width: 140 }),
      btnGold('btn_fight', UIText.TEXT_GANG_BOSS_BTN_LAB_2, { x: 448, y: 133, width: 152 }),
    ),
  ),
  box(
    '',
    { width: 640, height: 480, top: 0, mouseThrough: true },
    img('', { ...Kit.glass, x: 6, y: 112, width: 556, height: 106 }),
    list('list_boss', { x: 14, y: 115, width: 540, height: 100, direction: 'horizontal' }, chapter()),
    btnClose({ right: 8, top: 112 }),
    bossBar('red', 240),
    lab('lab_bossName', { ...Words.name, fontSize: 30, centerX: 0, y: 222 }),
    leaders(UIText.TEXT_GANG_BOSS_LAB_5, { x: 6, y: 310 }),
    tool('btn_reward', 'trophy', UIText.TEXT_GANG_BOSS_BTN_LAB_1, { x: 556, y: 312 }),
    btnHelp('btn_help', { x: 560, y: 410 }),
  ),
  lairLife(),
);
