/*
 * Lays out the summon view: three scenes and three sets of draw buttons, each stacked in one
 * place, with a row of tabs to choose among them. Small builders give the pools equal parts, and
 * PoolPanel shows the selected pool's share and fills in its prices. Later elements lie over
 * earlier ones, so the order within the page matters.
 */
import { box, btn, img, lab, skeleton } from '../../../../engine/pages/elements';
import { type AnyEl, DialogPage } from '../../../../engine/pages/page';
import { btnClose, btnGold, btnGreen, btnHelp } from '../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../ui/parts/controls/marks';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { SCENE, summonPicture, summonSkeleton } from './summonArt';

/**
 * Shared by the wheel and the summon animation, so that both play around the same point, in the
 * middle of the 640 wide screen.
 */
const WHEEL = { x: 320, y: 390 };
const SCREEN = { width: 640, height: 1136 };
/**
 * Two buttons of 240 leave equal margins: the left one spans 62 to 302, the right one 338 to 578,
 * with 62 beyond it.
 */
const [LEFT, RIGHT, BUTTON] = [62, 338, { y: 786, width: 240 }];
const FREE = '#9eff5d';

/**
 * Hidden at first; selecting a pool makes its scene visible.
 */
const scene = <const N extends string>(name: N, file: string) =>
  img(name, { ...SCENE, skin: `res/ui/zhaomu_${file}.jpg`, visible: false });

/**
 * The name serves twice, as the field's name and as that of its picture.
 */
const tool = <const N extends string>(name: N, y: number) =>
  btn(name, pressable({ skin: summonPicture(name), x: 2, y, width: 96, height: 96 }));

/**
 * Tabs stand 204 apart, 8 more than their width, so the third spans 426 to 622. The frame
 * img_select reaches 8 beyond the tab on every side. It is named through its properties because
 * each tab has one, and PoolPanel searches for it within its own tab.
 */
const poolTab = <const N extends string>(name: N, index: number) =>
  btn(
    name,
    pressable({ skin: summonPicture(name), x: 18 + index * 204, y: 904, width: 196, height: 84 }),
    img('', { name: 'img_select', skin: summonPicture('img_select'), x: -8, y: -8, width: 212, height: 100 }),
    redDot({ right: -4, top: -6 }),
  );

/** It stands above its button. */
const price = () => {
  // The token and the gem share this place, since PoolPanel shows at most one of them. The
  // negative y lifts the price above the button it belongs to.
  const icon = { x: 66, y: -42, width: 40, height: 40 };
  return [
    img('', { ...Kit.glass_line, x: 10, y: -42, width: 220, height: 40 }),
    img('', { ...icon, name: 'img_icon' }),
    img('', { ...Kit.cur_gem, ...icon, name: 'img_yuanbao', visible: false }),
    lab('', { ...Words.art, name: 'lab_num', fontSize: 24, centerX: 18, y: -37 }),
  ] as const;
};

/**
 * The box covers the whole screen, so it must let taps through to what lies beneath it. The button
 * names repeat in each pool and are found within the pool's own box.
 */
const draws = <const N extends string, const K extends readonly AnyEl[]>(name: N, ...kids: K) =>
  box(
    name,
    { ...SCREEN, mouseThrough: true },
    btnGreen('', '', { ...BUTTON, name: 'btn_summon1', x: LEFT }, ...price()),
    btnGold('', '', { ...BUTTON, name: 'btn_summon10', x: RIGHT }, ...price()),
    ...kids,
  );

/**
 * The time is anchored by its right edge, at 62 + 134 = 196, and the caption starts at 200, so a
 * longer time grows to the left and the two stay together. Both are hidden until the pool's state
 * is known.
 */
const countdown = <const T extends string, const C extends string>(time: T, caption: C) =>
  [
    lab(time, { ...Words.art, color: FREE, right: 640 - LEFT - 134, y: 862, visible: false }),
    lab(caption, { ...Words.art, x: LEFT + 138, y: 862, visible: false }),
  ] as const;

/**
 * The friend pool has no countdown labels, so its panel can be given none. img_ani comes last in
 * order to cover everything else while it plays. Its box sits at SCENE's position, which is why
 * SCENE.y is taken off the animation's y: that puts it exactly over the wheel. In the band, the
 * count ends at 440 - 306 = 134 and the text after it starts at 138, so more digits grow to the
 * left.
 */
export const UI_zhaomu = DialogPage(
  'view/zhucheng/zhaomu/UI_zhaomu',
  {},
  box(
    '',
    SCREEN,
    scene('img_bgnormal', 'putong'),
    scene('img_special', 'gaoji'),
    scene('img_bgfriend', 'youqing'),
    skeleton('sk_wheel', WHEEL),
    img(
      '',
      { ...Kit.glass_line, x: 200, y: 112, width: 240, height: 46 },
      img('img_ownicon', { x: 86, y: 23, width: 44, height: 44, anchorX: 0.5, anchorY: 0.5 }),
      lab('lab_ownnum', { ...Words.art, fontSize: 24, centerY: 0 }),
    ),
    btnHelp('btn_help', { x: 18, y: 118 }),
    btnClose({ right: 18, top: 118 }),
    tool('btn_info', 204),
    tool('btn_formation', 308),
    btn(
      'btn_drink',
      pressable({ skin: summonPicture('img_scorering'), x: 530, y: 198, width: 100, height: 100 }),
      box(
        'box_prg',
        { x: 15, y: 85, width: 70, height: 70, rotation: -90 },
        img('img_prg', { skin: summonPicture('img_round'), width: 70, height: 70 }),
      ),
      img('img_drink', { skin: summonPicture('img_score'), x: 20, y: 20, width: 60, height: 60 }),
      skeleton('ani_drink', { source: summonSkeleton('score'), x: 50, y: 50 }),
      lab('', { ...Words.art, text: '积分召唤', centerX: 0, y: 88 }),
      lab('lab_progress', { ...Words.power, fontSize: 18, stroke: 5, centerX: 0, y: 114 }),
    ),
    img(
      'box_text',
      { skin: summonPicture('img_band'), x: 100, y: 690, width: 440, height: 44 },
      lab('lab_count', { ...Words.power, fontSize: 30, color: FREE, right: 306, centerY: -1 }),
      lab('lab_info4', { ...Words.art, fontSize: 24, x: 138, centerY: 0 }),
      lab('', { ...Words.power, fontSize: 34, text: '5', x: 289, centerY: -2 }),
    ),
    draws('box_normal', ...countdown('lab_normaltime', 'lab_info1')),
    draws('box_special', ...countdown('lab_specialtime', 'lab_info2')),
    draws('box_friend'),
    poolTab('btn_normal', 0),
    poolTab('btn_special', 1),
    poolTab('btn_friend', 2),
    box(
      'img_ani',
      { ...SCENE, visible: false },
      img('img_dusk', { ...SCENE, y: 0, skin: 'tongyong/heidi1.png' }),
      skeleton('sk_ani', { source: summonSkeleton('call'), x: WHEEL.x, y: WHEEL.y - SCENE.y, autoPlay: false }),
      lab('', { ...Words.art, fontSize: 22, text: '点击跳过', centerX: 0, y: 940 }),
    ),
  ),
);
