/*
 * Lays out the friends dialog: a row of tabs, one list for all of them and four feet stacked in
 * the same place below it. A list row likewise carries the controls for different uses at once,
 * several on the same spot. The page settles only places and looks, so the code that fills it has
 * to pick the foot and the row controls that are visible, and supply the counts.
 */
import { UIText } from '../../../core/text/UIText';
import { box, img, lab } from '../../../engine/pages/elements';
import { type AnyEl, DialogPage, list } from '../../../engine/pages/page';
import {
  btnGold,
  btnSmallGold,
  btnSmallGreen,
  btnSmallRed,
  btnSmallWood,
  btnWood,
} from '../../../ui/parts/controls/buttons';
import { emptyHint } from '../../../ui/parts/layout/hints';
import { panel } from '../../../ui/parts/layout/panel';
import { tabRow } from '../../../ui/parts/layout/tabs';
import { playerRow } from '../../../ui/parts/players/playerRow';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

const ART = 'view_assets/haoyou/img';
/**
 * The band of a foot is 68 high, so buttons at 78 start 10 below it and have 72 left of the foot's
 * 150.
 */
const BUTTONS = 78;

/**
 * The first of two button places in a row: it spans 322 to 426, and the last one 430 to 534, which
 * leaves a gap of 4.
 */
const first = { x: 322, y: 22, width: 104 };
const last = { x: 430, y: 22, width: 104 };
/**
 * A heart at 334 reaches to 418 and one at 440 to 524, so each lies within one of the two button
 * places and would overlap a button shown there.
 */
const heart = { y: 12, width: 84, height: 84 };

/**
 * Four buttons share the last place and two the first, so at most one control for each place
 * should be visible at a time. btn_speak is the only one hidden from the start; the others need to
 * be switched by whoever renders the row.
 */
const row = playerRow(
  img('img_sendheart', { skin: `${ART}/img_give.png`, x: 440, ...heart }),
  img('img_heart', { skin: `${ART}/img_collect.png`, x: 334, ...heart }),
  btnSmallGreen('btn_speak', UIText.TEXT_FRIEND_INFO2, { ...first, visible: false }),
  btnSmallRed('btn_del', UIText.TEXT_FRIEND_INFO9, last),
  btnSmallGold('btn_giveback', UIText.TEXT_FRIEND_INFO14, last),
  btnSmallWood('btn_refuse', UIText.TEXT_FRIEND_INFO16, first),
  btnSmallGreen('btn_accept', UIText.TEXT_FRIEND_INFO15, last),
  btnSmallWood('btn_remove', UIText.TEXT_FRIEND_INFO17, last),
);

/** What stands below the list in one tab: a band with its count, and its buttons. */
const foot = <const N extends string, const K extends readonly AnyEl[]>(name: N, ...kids: K) =>
  box(
    name,
    { x: 26, y: 668, width: 548, height: 150 },
    img('', { skin: `${ART}/img_band.png`, width: 548, height: 68 }),
    ...kids,
  );

/**
 * Keeps the texts on a band level with each other, whichever foot they belong to.
 */
const onBand = { ...Words.art, fontSize: 22, y: 22 };

/**
 * Gives back icon and number side by side, without a box of their own, to be spread among the
 * children of a foot. The const assertion keeps them a tuple, so the label's name stays known to
 * the types.
 */
const points = <const N extends string>(name: N) =>
  [
    img('', { skin: 'item/dj_youqingdian.png', x: 322, y: 12, width: 44, height: 44 }),
    lab(name, { ...Words.power, fontSize: 24, x: 372, y: 21 }),
  ] as const;

/**
 * The list ends at 112 + 548 = 660 and the feet start at 668, all at the same x and y, so two
 * visible feet would cover each other. btn_del exists twice: the one in the first foot belongs to
 * the page, the one in a row to its list cell.
 */
export const UI_haoyou = DialogPage(
  'view/haoyou/UI_haoyou',
  {},
  panel(
    '道友',
    { height: 850 },
    tabRow('tab_list', UIText.TEXT_FRIEND_INFO1, { x: 26, y: 48 }),
    img('', { ...Kit.sheet, x: 24, y: 110, width: 552, height: 552 }),
    list('list_array', { x: 26, y: 112, width: 548, height: 548, repeatX: 1 }, row),
    emptyHint('img_none', '这里还空无一人', { centerX: 0, y: 280 }),
    foot(
      'img_friendlist',
      lab('lab_info1', { ...onBand, x: 112 }),
      ...points('lab_heart'),
      btnSmallWood('btn_del', UIText.TEXT_FRIEND_INFO6, { x: 10, y: BUTTONS + 4, width: 150 }),
      btnSmallGreen('btn_add', UIText.TEXT_FRIEND_INFO7, { x: 168, y: BUTTONS + 4, width: 150 }),
      btnGold('btn_allsend', UIText.TEXT_FRIEND_INFO8, { x: 328, y: BUTTONS, width: 210 }),
    ),
    foot(
      'img_giftlist',
      lab('', { ...onBand, text: '可领取:', x: 112 }),
      lab('lab_gift_giftnum', { ...onBand, x: 190 }),
      ...points('lab_gift_heart'),
      btnGold('btn_gift_allreceive', UIText.TEXT_FRIEND_INFO10, { x: 159, y: BUTTONS, width: 230 }),
    ),
    foot(
      'img_applylist',
      lab('', { ...onBand, text: '申请数:', x: 226 }),
      lab('lab_apply_applynum', { ...onBand, x: 304 }),
      btnWood('btn_apply_allrefuse', UIText.TEXT_FRIEND_INFO11, { x: 30, y: BUTTONS, width: 230 }),
      btnGold('btn_apply_allaccept', UIText.TEXT_FRIEND_INFO12, { x: 288, y: BUTTONS, width: 230 }),
    ),
    foot(
      'img_blacklist',
      lab('lab_black_blacknum', { ...onBand, centerX: 0 }),
      lab('', { ...Words.note, text: '黑名单中的修士无法向你申请结为道友', centerX: 0, y: 100 }),
    ),
  ),
);
