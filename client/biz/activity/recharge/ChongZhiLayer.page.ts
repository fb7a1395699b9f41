/*
 * Lays out the recharge window: a banner with glints, a strip for the VIP level, and a board on
 * which three panes lie over one another. The diamond packs, the VIP levels and the privilege shop
 * each have a pane, and the view shows the one of the chosen tab. The strip also exists twice in
 * one place, for the way to the next level and for the highest one. The timeline at the end lights
 * the glints in turn.
 */
import { box, html, img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list, timeLine } from '../../../engine/pages/page';
import { barText, progressBar } from '../../../ui/parts/controls/bars';
import { btnSmallGold } from '../../../ui/parts/controls/buttons';
import { pressable } from '../../../ui/parts/controls/pressable';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { listRow } from '../../../ui/parts/layout/rows';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { activityHost } from '../parts/host';
import { bannerSkin, board, boardList, SCREEN, slogan } from '../parts/scene';
import { rechargeSkin } from './rechargeSkin';
import { vipPane } from './vip/vipPane';

/**
 * Both VIP strips use this place, so switching between them moves nothing.
 */
const STRIP = { ...Kit.row, x: 56, y: 286, width: 336, height: 80 };

/**
 * Hangs over the left edge of the strip: from -44 with a width of 96 it covers the first 52, and
 * the strip's contents begin at 58 or later.
 */
const medal = <const N extends string>(name: N) =>
  img(
    '',
    { skin: rechargeSkin('img_medal'), x: -44, y: -14, width: 96, height: 98 },
    lab(name, { ...Words.power, fontSize: 30, centerX: 0, centerY: 17 }),
  );

/**
 * Three cards of 182 take 546 of the list's 548. The button's picture is drawn at 0.8, about 118
 * wide, so an x of 30 centres it on the card of 178. The price label is a part of the card and not
 * of the button, so it is not scaled with it. The mark `img_first` is hidden until the view shows
 * it.
 */
const packCard = () =>
  cell(
    { width: 182, height: 163 },
    img(
      'img_frame',
      pressable({ skin: rechargeSkin('img_card'), x: 2, width: 178, height: 160 }),
      img('img_icon', { x: 13, y: 8, width: 151, height: 108 }),
      img('', { ...Kit.btn_small_gold, x: 30, y: 114, width: 148, height: 52, scaleX: 0.8, scaleY: 0.8 }),
      lab('lab_gold', { ...Words.button2, fontSize: 22, strokeColor: '#8a4a0c', centerX: 0, centerY: 53 }),
      lab('lab_goldnum', { ...Words.power, fontSize: 25, color: '#e4f6ff', strokeColor: '#0c1c44', centerX: 0, y: 86 }),
      img(
        'img_give',
        { ...Kit.glass, right: 7, y: 7, width: 92, height: 26 },
        lab('', { ...Words.art, fontSize: 16, stroke: 3, text: '赠', x: 7, centerY: 0 }),
        lab('lab_givenum', { ...Words.art, fontSize: 17, stroke: 3, color: '#b6ff8a', centerX: 10, centerY: 0 }),
      ),
      img(
        'img_first',
        { ...Kit.tag, x: 0, y: 6, width: 60, visible: false },
        lab('lab_text', { ...Words.art, fontSize: 18, stroke: 4, x: 9, centerY: -2 }),
      ),
    ),
  );

/**
 * The buy button and the stamp `img_none` share one corner, so a row should show one of them. The
 * price sits inside the button as a picture and a number, which is why the button's own text is
 * empty. The label `lab_tag` lies over its dark plate as a sibling, so hiding one does not hide
 * the other.
 */
const privilegeRow = () =>
  listRow(
    184,
    img('img_sign', { x: 10, y: 10, width: 116, height: 164 }),
    img('img_limiticon', { ...Kit.glass, x: 18, y: 136, width: 100, height: 28 }),
    lab('lab_tag', { ...Words.art, fontSize: 19, stroke: 4, x: 18, y: 139, width: 100, align: 'center' }),
    lab('lab_name', { ...Words.head, x: 140, y: 14 }),
    lab('lab_time', { ...Words.note, right: 22, y: 18 }),
    html('html_info', { ...Words.note, x: 140, y: 50, width: 390, leading: 2 }),
    rewardList('list_reward', { x: 138, y: 102, width: 250, height: 68, size: 68 }),
    btnSmallGold(
      'btn_buy',
      '',
      { x: 398, y: 104, width: 134 },
      img('img_gold', { ...Kit.cur_gem, width: 32, height: 32, x: 16, centerY: -3 }),
      lab('lab_num', { ...Words.button2, strokeColor: '#8a4a0c', centerX: 16, centerY: -3 }),
    ),
    img('img_none', { ...Kit.stamp_sold, x: 412, y: 104 }),
  );

/**
 * Shared by the diamond and the VIP pane: 26 on either side of 548 makes the board's 600. The shop
 * takes the full width instead.
 */
const PANE = { x: 26, y: 28, width: 548, height: 490 };

/** Each glints in its turn. */
const GLINTS = [
  [396, 336],
  [596, 330],
  [560, 190],
] as const;
/**
 * At run time the names end in 0, 1 and 2. The cast gives them all the literal type of the first,
 * so that they pass as names of parts and not as plain strings.
 */
const glint = (index: number) => `img_glint${index as 0}` as const;

/**
 * The part names are the contract with the view, which switches `img_chongzhi`, `img_vip` and
 * `img_tqsc` by tab. The glints start with alpha 0, so they stay unseen unless `ani1` plays. The
 * slogan lies at the height of the strips, and the view shows it where they are hidden.
 */
export const UI_chongzhi = DialogPage(
  'view/chongzhi/UI_chongzhi',
  {},
  box(
    '',
    SCREEN,
    img('img_banner', { skin: bannerSkin('chongzhi'), y: -72, width: 640, height: 1000 }),
    ...GLINTS.map(([x, y], index) =>
      img(glint(index), pressable({ skin: rechargeSkin('img_glint'), x, y, width: 44, height: 44, alpha: 0 })),
    ),
    slogan('lab_slogan', '一朝购得特权，修行事半功倍', { y: 292 }),
    img(
      'img_viptop',
      STRIP,
      medal('fot_vip'),
      html('html_vip_info', { x: 60, y: 9, width: 450, scaleX: 0.88, scaleY: 0.88 }),
      progressBar('prg_vip', { fill: 'gold', x: 58, y: 42, width: 262 }, barText('lab_num')),
    ),
    img(
      'img_vipmax',
      { ...STRIP, visible: false },
      medal('fot_vipmax'),
      lab('', { ...Words.head, text: '已达最高VIP等级', centerX: 20, centerY: 0 }),
    ),
    board(
      box('img_chongzhi', PANE, list('list_congzhi', { width: 548, height: 490, repeatX: 3 }, packCard())),
      vipPane(PANE),
      box('img_tqsc', { width: 600, height: 520 }, boardList('list_tqsd_tqsdlist', privilegeRow())),
    ),
    activityHost(),
  ),
  timeLine(
    'ani1',
    GLINTS.flatMap((_, index) => {
      // Each glint starts when the one before has faded: the third begins at 1600, is brightest at
      // 2000 and is gone at 2400, where the loop can start over without a jump.
      const [node, at] = [glint(index), index * 800];
      return [
        { node, at, values: { alpha: 0, rotation: 0 } },
        { node, at: at + 400, values: { alpha: 1, rotation: 45 } },
        { node, at: at + 800, values: { alpha: 0, rotation: 90 } },
      ];
    }),
  ),
);

export type RechargePage = InstanceType<typeof UI_chongzhi>;
