/*
 * Lays out the fund dialog. One tier layout is nested twice at the same spot, and the tabs decide
 * which copy is seen. The lower strip of a tier serves two states that overlap: the list of
 * rewards before the purchase, and the current gift with its time and day count after it. The
 * nodes of the second state start hidden, as does the button, until the layer knows which state
 * applies.
 */
import { UIText } from '../../../core/text/UIText';
import { box, digits, html, img, lab, scroll } from '../../../engine/pages/elements';
import { cell, DialogPage, list, nested, Page } from '../../../engine/pages/page';
import { btnClose, btnGold, btnHelp, btnSmallGreen } from '../../../ui/parts/controls/buttons';
import { itemGrid, rewardList } from '../../../ui/parts/goods/itemCell';
import { frame } from '../../../ui/parts/layout/panel';
import { numberedTabs } from '../../../ui/parts/layout/tabs';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/**
 * Shared by the tier, its sheet and its lower strip. The scroll area inside is 524 wide; its text
 * is set at 582 and scaled by 0.9 to about 523.8, so those numbers have to change together.
 */
const WIDTH = 548;
/**
 * For the lines that are shown only once the fund is bought.
 */
const NOTE = { ...Words.note, fontSize: 18, visible: false };

/**
 * Five cells of 106 fill the 530 of list_reward, and two rows of 112 its height of 224.
 */
const day = () =>
  cell(
    { width: 106, height: 112 },
    img('', { skin: 'jijin/day.png', x: 3, width: 100, height: 108 }),
    lab('lab_day', { ...Words.art, fontSize: 17, stroke: 3, centerX: 0, y: 4 }),
    itemGrid({ size: 72, x: 17, y: 30 }),
  );

/** One of the two tiers. */
export const UI_yuejijin_tier = Page(
  'view/huodong/UI_yuejijin_tier',
  { width: WIDTH, height: 530 },
  img('', { ...Kit.sheet, width: WIDTH, height: 402 }),
  scroll(
    'pal_bg',
    { x: 14, y: 18, width: 524, height: 104 },
    html('html_content', { ...Words.note, width: 582, scaleX: 0.9, scaleY: 0.9, leading: 12, wordWrap: true }),
  ),
  lab('lab_info1', { ...Words.head, fontSize: 24, text: UIText.TEXT_ACT_YJJ_INFO1, x: 16, y: 130 }),
  lab('lab_info4', { ...Words.head, fontSize: 24, text: UIText.TEXT_ACT_YJJ_INFO4, x: 312, y: 130 }),
  digits('fot_value', { skin: 'res/fnt_shuzi_hong.png', x: 372, y: 122, spaceX: -6 }),
  img('', { ...Kit.cur_gem, x: 500, y: 126, width: 34, height: 34 }),
  list('list_reward', { x: 9, y: 170, width: 530, height: 224, repeatX: 5 }, day()),
  img(
    '',
    { ...Kit.row_on, y: 410, width: WIDTH, height: 116 },
    rewardList('list_base', { x: 18, y: 15, width: 340, height: 86 }),
    itemGrid({ size: 86, x: 14, y: 15, visible: false }),
    img('img_time', { ...Kit.field, x: 106, y: 12, width: 258, height: 32, visible: false }),
    lab('lab_info2', { ...NOTE, text: UIText.TEXT_ACT_YJJ_INFO8, x: 116, y: 17 }),
    lab('lab_time', { ...NOTE, x: 200, y: 17 }),
    lab('lab_countday', { ...Words.body, x: 114, y: 48, visible: false }),
    lab('lab_info3', { ...NOTE, text: UIText.TEXT_ACT_YJJ_INFO3, x: 114, y: 79 }),
    btnGold('btn_get', '', { x: 372, y: 22, width: 164, visible: false }),
  ),
);

/**
 * Both tiers use this one place, so exactly one of them should be visible at a time.
 */
const TIER = { x: 26, y: 90 };

/**
 * The frame begins at 236, over the lower 34 of the 270 high picture, and ends at 236 + 644 = 880,
 * the height of the box.
 */
export const UI_yuejijin_128_328 = DialogPage(
  'view/huodong/UI_yuejijin_128_328',
  {},
  box(
    '',
    { width: 600, height: 880 },
    img('', { skin: 'res/ui/yuejijin_bg.png', width: 600, height: 270 }),
    frame(
      '',
      { y: 236, height: 644 },
      numberedTabs('img_type', { count: 2, width: 180, labels: 'lab_type', buttons: 'img_type' }, { x: 210, y: 28 }),
      nested('img_128', UI_yuejijin_tier, TIER),
      nested('img_328', UI_yuejijin_tier, TIER),
      btnSmallGreen('btn_preview', UIText.TEXT_ACT_REWARD_PREVIEW_INFO1, { x: 432, y: 25, width: 138 }),
    ),
    btnHelp('btn_info', { x: 4, y: 30 }),
    btnClose({ right: 0, top: 30 }),
  ),
);
