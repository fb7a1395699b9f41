/*
 * Builds the elements of the top bar from a layout, so that two pages can differ in the place of
 * their purses and recharge button and share all the rest. The result is a constant tuple whose
 * element names stay literal types, which lets the pages and their controller reach the elements
 * by name. Later elements are listed after those they lie upon, as each plus button follows its
 * purse.
 */
import { bar, box, btn, html, img, lab } from '../../../../../engine/pages/elements';
import type { AnyEl, Props } from '../../../../../engine/pages/page';
import type { Label } from '../../../../../engine/text/label';
import { redDot } from '../../../../../ui/parts/controls/marks';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/** Where a purse lies; its plus sign has a field around it for the finger. */
interface Purse {
  /**
   * Left edge of the purse within the bar. The plus button is not a child of the purse, so it is
   * placed from this value too.
   */
  x: number;
  y: number;
  /**
   * The amount gets this less 64, so 79 of 143, which leaves room for the coin and the plus sign.
   * Hero experience gets 95 of 143, because the plus sign is hidden while it shows.
   */
  width: number;
  /**
   * Height of the touch field, centred 20 below the top of the purse. Purses 40 apart need a small
   * one: with 42 the fields run from 1 to 43 and from 41 to 83, while 64 would make them overlap
   * by 24.
   */
  finger: number;
}

/**
 * Only what differs between the two bars; a change to anything else in the bar shows in both.
 */
interface Layout {
  gold: Purse;
  /**
   * This purse also holds the hero experience, at the same spot, and the controller shows one of
   * the two at a time.
   */
  diamond: Purse;
  /** The left edge of the chest behind which one pays. */
  recharge: number;
}

/** An amount between the coin and the plus sign. */
const amount = <const N extends string>(name: N, { width }: Purse, props: Props<Label> = {}) =>
  lab(name, { ...Words.count, x: 36, width: width - 64, align: 'center', centerY: -1, ...props });

/** A plus sign of 40 in a field as large as a finger. */
const add = <const N extends string, const K extends readonly AnyEl[]>(
  name: N,
  { x, y, width, finger }: Purse,
  ...marks: K
) =>
  btn(
    name,
    pressable({ x: x + width - 50, y: y + 20 - finger / 2, width: 64, height: finger }),
    img('', { ...Kit.btn_add, x: 12, centerY: 0 }),
    ...marks,
  );
/**
 * Hidden until the controller finds something to point at. As a child it also vanishes with its
 * parent, whatever its own state.
 */
const badge = <const N extends string>(name: N, x: number, y: number) =>
  img(name, { ...Kit.dot, x, y, visible: false });
/**
 * Half the field cancels out against the placing of the button, so the dot lies 10 above the top
 * of the purse for any finger: at 2 in a field of 64, at -9 in one of 42.
 */
const onPlus = <const N extends string>(name: N, { finger }: Purse) => badge(name, 36, finger / 2 - 30);

/** What stands in the top bar. */
export const topMenu = ({ gold, diamond, recharge }: Layout) =>
  [
    img('img_bg', { ...Kit.top_board, width: 640, centerX: 0 }),
    box(
      'img_headBg',
      { x: 4, y: 3, width: 102, height: 108, mouseEnabled: true },
      img('img_head', { x: 9, y: 9, width: 84, height: 84 }),
      img('img_frame', { width: 102, height: 102 }),
      img('', { ...Kit.head_level, x: 17, y: 78 }, lab('lab_lv', { ...Words.count, centerX: 0, centerY: -1 })),
      badge('img_headred', 80, -2),
    ),
    img(
      '',
      { ...Kit.power_back, x: 112, y: 8 },
      img('', { skin: 'tongyong/zhanli.png', width: 30, height: 30, x: 4, y: 2 }),
      lab('fot_fight', { ...Words.power, fontSize: 24, x: 34, width: 120, align: 'center', centerY: -1 }),
    ),
    img(
      'img_vip',
      { ...Kit.vip, x: 110, y: 47, mouseEnabled: true },
      lab('', { ...Words.power, fontSize: 18, text: 'VIP', x: 12, centerY: -1 }),
      lab('fot_vip', { ...Words.power, fontSize: 20, x: 46, width: 26, align: 'center', centerY: -1 }),
    ),
    bar('pro_exp', {
      ...Kit.bar_back,
      x: 194,
      y: 53,
      width: 78,
      height: 22,
      barSkin: Kit.bar_green.skin,
      barGrid: Kit.bar_green.sizeGrid,
    }),
    btn(
      'btn_chongzhi',
      pressable({ x: recharge, y: 4, width: 64, height: 80 }),
      img('', { ...Kit.chest_ready, width: 62, height: 62, centerX: 0, y: -4 }),
      lab('', { ...Words.art, color: '#ffe27a', text: '充值', centerX: 0, y: 52 }),
      redDot({ right: 0, top: 0 }),
    ),
    img(
      '',
      { ...Kit.purse, x: gold.x, y: gold.y, width: gold.width },
      img('', { ...Kit.cur_gold, x: -4, y: -4 }),
      amount('lab_gold', gold),
    ),
    add('btn_gold', gold, onPlus('img_goldred', gold)),
    img(
      '',
      { ...Kit.purse, x: diamond.x, y: diamond.y, width: diamond.width },
      img('img_diamond', { ...Kit.cur_gem, x: -4, y: -4 }),
      img('img_heroexp', { ...Kit.cur_exp, x: -4, y: -4 }),
      amount('lab_diamond', diamond),
      amount('lab_heroexp', diamond, { width: diamond.width - 48 }),
    ),
    add('btn_diamond', diamond, onPlus('img_diamondred', diamond)),
    // The news of the world run below the bar.
    img(
      'img_world',
      { ...Kit.glass_line, x: 112, y: 89, width: 520, height: 32, visible: false },
      box(
        'panel_world',
        { x: 20, width: 480, height: 32, clipped: true },
        html('html_world', { ...Words.art, y: 2, wordWrap: false, letterSpacing: 2 }),
      ),
    ),
  ] as const;
